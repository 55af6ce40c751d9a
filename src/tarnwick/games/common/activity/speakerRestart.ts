import { defineSystem } from '../../../core/declare';
import { CLICK, SPEAKER_BTN } from '../../../ui';
import { type CreateSystem, gameOf, type OwnOrder, type Prefix } from './activitySystem';

/** A press begins what is said anew, also while it is heard. It comes before the vocals. */
export const createSpeakerRestart =
  <P extends Prefix>(prefix: P, order: OwnOrder<P, 'vocalState'>): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_speaker_btn`,
      singleton: [{ name: 'uiState', component: 'uiState' }],
      entities: [{ name: 'speakers', components: ['speakerBtn', 'uiButton'] }],
      system({ uiState, speakers }) {
        const { state } = gameOf(engine, prefix);
        const canAsk = speakers.some(({ uiButton }) => uiButton.state.enabled);
        if (!canAsk || state.vocalState === 'activityComplete') return;
        uiState.onEvent(SPEAKER_BTN, CLICK, () => {
          state.vocalState = order;
        });
      },
    });
