import { isMoveOver, startMove } from '../../characters/vaveriza';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';

/** The right Vaveriza cheers; then all of them leave. */
export const correctFeedback = ({ engine }: Context) =>
  defineSystem({
    id: 'smc_correct_feedback',
    singleton: [{ name: 'game', component: 'smcGameState' }],
    entities: [
      { name: 'vaverizas', components: ['smcVaveriza', 'vaveriza', 'character', 'loiter'] },
      { name: 'texts', components: ['smcText'] },
    ],
    system({ game, vaverizas, texts }) {
      const { state } = game;
      const right = vaverizas.filter(({ smcVaveriza }) => smcVaveriza.state.mark === 'right');
      if (state.feedbackState === 'showCorrectAnswerFeedback') {
        startMove(right, 'correct');
        for (const { smcVaveriza } of right) {
          const { word } = smcVaveriza.state;
          engine.entityApi.destroyAllEntitiesInList(
            texts.filter(({ smcText }) => smcText.state.word === word),
          );
        }
        state.feedbackState = 'waitForEndOfCorrectAnswerFeedback';
      } else if (state.feedbackState === 'waitForEndOfCorrectAnswerFeedback') {
        if (!isMoveOver(right, 'correct')) return;
        for (const { smcVaveriza } of right) smcVaveriza.state.mark = 'none';
        state.feedbackState = SLEEP;
        game.setGlobalState('exitVaverizas');
      }
    },
  });
