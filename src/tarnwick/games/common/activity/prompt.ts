import { defineSystem } from '../../../core/declare';
import { type CreateSystem, gameOf, type OwnOrder, type Prefix } from './activitySystem';
import { SLEEP } from './gameState';

type Prompt<P extends Prefix> = {
  /** Silence before the prompt is heard. */
  seconds: number;
  /** The order that it gives to the vocals. */
  order: OwnOrder<P, 'vocalState'>;
  /** Every so many prompts of the activity say more. */
  detailed?: { every: number; order: OwnOrder<P, 'vocalState'> };
  /** The next one is counted from where this one begins, not from its end. */
  countsFromStart?: boolean;
};

/** Helps a child who does nothing for a while, again and again; only speech holds it back. */
export const createPrompt =
  <P extends Prefix>(
    prefix: P,
    { seconds, order, detailed, countsFromStart = false }: Prompt<P>,
  ): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_prompt`,
      entities: [],
      state: { promptTimer: 0, promptCount: 0, isPrompting: false },
      system({ state: memory }, dt) {
        const { state } = gameOf(engine, prefix);
        switch (state.promptState) {
          case 'resetPromptTimer': // the child is busy, and gets the short prompt first
            memory.promptCount = 0;
            state.promptState = 'startPromptTimer';
            break;
          case 'startPromptTimer':
            memory.promptTimer = 0;
            state.promptState = 'checkPromptTimer';
            break;
          case 'checkPromptTimer':
            memory.isPrompting &&= state.vocalState !== SLEEP;
            memory.promptTimer =
              state.vocalState === SLEEP || memory.isPrompting ? memory.promptTimer + dt : 0;
            if (memory.promptTimer < seconds) break;
            memory.promptCount += 1;
            state.vocalState = detailed && memory.promptCount % detailed.every === 0 ? detailed.order : order;
            memory.isPrompting = countsFromStart;
            state.promptState = countsFromStart ? 'startPromptTimer' : 'waitForPromptVocalComplete';
            break;
          case 'waitForPromptVocalComplete':
            if (state.vocalState === 'playlistComplete') state.promptState = 'startPromptTimer';
            break;
          case 'stopPromptTimer':
            state.promptState = SLEEP;
        }
      },
    });
