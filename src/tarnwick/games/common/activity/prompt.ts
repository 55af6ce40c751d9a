import { defineSystem } from '../../../core/declare';
import { type CreateSystem, gameOf, type Prefix } from './activitySystem';
import { SLEEP } from './gameState';

type Prompt = {
  /** Silence before the prompt is heard. */
  seconds: number;
  /** The order that it gives to the vocals. */
  order: string;
};

/** Helps a child who does nothing for a while, again and again; only speech holds it back. */
export const createPrompt =
  (prefix: Prefix, { seconds, order }: Prompt): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_prompt`,
      entities: [],
      state: { promptTimer: 0 },
      system({ state: memory }, dt) {
        const { state } = gameOf(engine, prefix);
        switch (state.promptState) {
          case 'startPromptTimer':
            memory.promptTimer = 0;
            state.promptState = 'checkPromptTimer';
            break;
          case 'checkPromptTimer':
            memory.promptTimer = state.vocalState === SLEEP ? memory.promptTimer + dt : 0;
            if (memory.promptTimer < seconds) break;
            state.vocalState = order;
            state.promptState = 'waitForPromptVocalComplete';
            break;
          case 'waitForPromptVocalComplete':
            if (state.vocalState === 'playlistComplete') state.promptState = 'startPromptTimer';
            break;
          case 'stopPromptTimer':
            state.promptState = SLEEP;
        }
      },
    });
