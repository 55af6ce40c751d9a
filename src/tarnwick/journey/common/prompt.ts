import type { Context } from '../../core/context';
import type { EntityView } from '../../core/declare';
import { createGlovePointerFactory, type GloveType, TAP } from '../../glove_pointer';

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

/** Lets a hand press the first of some things, at a place counted from its corner. */
export const createPointing =
  ({ engine }: Context, layer: number) =>
  ([target]: readonly EntityView<'display'>[], dx: number, dy: number, type: GloveType = TAP) => {
    if (!target) return;
    const { x, y } = target.display.state;
    createGlovePointerFactory({ engine }).createGlovePointer({
      x: x + dx,
      y: y + dy,
      layer,
      metadata: { type },
    });
  };
