import { defineSystem } from '../../../core/declare';
import { SLEEP } from '../../common/activity';

export const speaker = () =>
  defineSystem({
    id: 'smc_speaker',
    singleton: [{ name: 'game', component: 'smcGameState' }],
    entities: [{ name: 'speakers', components: ['speakerBtn', 'uiButton'] }],
    system({ game, speakers }) {
      const step = game.state.speakerState;
      if (step === SLEEP) return;
      game.state.speakerState = SLEEP;
      for (const { uiButton } of speakers) {
        if (step === 'enableSpeakerBtn') uiButton.enable();
        else uiButton.disable();
      }
    },
  });
