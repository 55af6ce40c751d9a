import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { SLEEP } from '../../common/activity';

/** The right Vaveriza cheers; then all of them leave. */
export const correctFeedback = ({ engine }: Context) =>
  defineSystem({
    id: 'smc_correct_feedback',
    singleton: [{ name: 'game', component: 'smcGameState' }],
    entities: [
      { name: 'right', components: ['smcCorrectAnswer', 'smcVaveriza', 'vaveriza', 'character', 'loiter'] },
      { name: 'texts', components: ['smcText'] },
    ],
    system({ game, right, texts }) {
      const { state } = game;
      if (state.feedbackState === 'showCorrectAnswerFeedback') {
        for (const { smcVaveriza, vaveriza, character, loiter } of right) {
          if (vaveriza.state.correctAnimStarted) continue;
          loiter.disable();
          character.playWonPoint();
          const { word } = smcVaveriza.state;
          engine.entityApi.destroyAllEntitiesInList(
            texts.filter(({ smcText }) => smcText.state.word === word),
          );
        }
        state.feedbackState = 'waitForEndOfCorrectAnswerFeedback';
      } else if (state.feedbackState === 'waitForEndOfCorrectAnswerFeedback') {
        if (!right.every(({ vaveriza }) => vaveriza.state.correctAnimComplete)) return;
        for (const { id } of right) engine.entityApi.removeComponent(id, 'smcCorrectAnswer');
        state.feedbackState = SLEEP;
        game.setGlobalState('exitVaverizas');
      }
    },
  });
