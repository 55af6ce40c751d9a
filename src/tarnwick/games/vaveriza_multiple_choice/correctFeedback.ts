import { isMoveOver, startMove } from '../../characters/vaveriza';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';

/** The right Vaveriza cheers with its word; then all of them leave. */
export const correctFeedback = () =>
  defineSystem({
    id: 'smc_correct_feedback',
    singleton: [{ name: 'game', component: 'smcGameState' }],
    entities: [{ name: 'vaverizas', components: ['smcVaveriza', 'vaveriza', 'character', 'loiter'] }],
    system({ game, vaverizas }) {
      const { state } = game;
      const right = vaverizas.filter(({ smcVaveriza }) => smcVaveriza.state.mark === 'right');
      if (state.feedbackState === 'showCorrectAnswerFeedback') {
        startMove(right, 'correct');
        state.feedbackState = 'waitForEndOfCorrectAnswerFeedback';
      } else if (state.feedbackState === 'waitForEndOfCorrectAnswerFeedback') {
        if (!isMoveOver(right, 'correct')) return;
        for (const { smcVaveriza } of right) smcVaveriza.state.mark = 'none';
        state.feedbackState = SLEEP;
        game.setGlobalState('exitVaverizas');
      }
    },
  });
