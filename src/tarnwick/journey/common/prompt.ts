import { CHECK_PROMPT_TIMER, SLEEP, START_PROMPT_TIMER, STOP_PROMPT_TIMER } from './scene';

export const PROMPT_TIMER_DUR = 10; // seconds

/** Counts the quiet time of a scene and calls `show` whenever it has lasted long enough. */
export function runPromptTimer(
  game: { promptState: string },
  memory: { promptTimer: number },
  dt: number,
  show: () => void,
) {
  if (game.promptState === START_PROMPT_TIMER) {
    memory.promptTimer = 0;
    game.promptState = CHECK_PROMPT_TIMER;
  } else if (game.promptState === CHECK_PROMPT_TIMER) {
    memory.promptTimer += dt;
    if (memory.promptTimer < PROMPT_TIMER_DUR) return;
    show();
    game.promptState = START_PROMPT_TIMER;
  } else if (game.promptState === STOP_PROMPT_TIMER) game.promptState = SLEEP;
}
