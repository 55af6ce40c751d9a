import { defineSystem } from '../../../core/declare';
import { type CreateSystem, gameOf, type Prefix } from './activitySystem';
import { SLEEP } from './gameState';

/** Greys the speaker button out while nobody should ask for the word. It comes after the vocals, which enable it. */
export const createSpeakerSwitch =
  (prefix: Prefix): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_speaker`,
      entities: [{ name: 'speakers', components: ['speakerBtn', 'uiButton'] }],
      system({ speakers }) {
        const { state } = gameOf(engine, prefix);
        const step = state.speakerState;
        if (step === SLEEP) return;
        state.speakerState = SLEEP;
        for (const { uiButton } of speakers) {
          if (step === 'enableSpeakerBtn') uiButton.enable();
          else uiButton.disable();
        }
      },
    });
