import { defineSystem } from '../../core/declare';
import { CLICK } from '../../ui';
import { SPEAKER_BTN } from '../common/hud';

/** A press begins the sentence anew, also while it is heard. */
export const speaker = () =>
  defineSystem({
    id: 'sj_speaker_btn',
    singleton: [
      { name: 'game', component: 'sjGameState' },
      { name: 'uiState', component: 'uiState' },
    ],
    entities: [{ name: 'speakers', components: ['speakerBtn', 'uiButton'] }],
    system({ game, uiState, speakers }) {
      if (!speakers.some(({ uiButton }) => uiButton.state.enabled)) return;
      uiState.onEvent(SPEAKER_BTN, CLICK, () => {
        game.state.vocalState = 'hearSentence';
      });
    },
  });
