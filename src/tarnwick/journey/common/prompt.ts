export const PROMPT_TIMER_DUR = 10; // seconds

/** Counts the quiet time of a scene and calls `show` whenever it has lasted long enough. */
export function runPromptTimer(
  game: Pick<Components['jmsGameState' | 'jasGameState']['state'], 'promptState'>,
  memory: { promptTimer: number },
  dt: number,
  show: () => void,
) {
  if (game.promptState === 'startPromptTimer') {
    memory.promptTimer = 0;
    game.promptState = 'checkPromptTimer';
  } else if (game.promptState === 'checkPromptTimer') {
    memory.promptTimer += dt;
    if (memory.promptTimer < PROMPT_TIMER_DUR) return;
    show();
    game.promptState = 'startPromptTimer';
  }
}
