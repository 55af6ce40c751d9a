import { createClick, createCustomCursor, createHitTest } from '../../../core/componentFactories';
import { TYPE_RECT } from '../../../core/components/hitTestTypes';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { HAND_CURSOR } from '../../../core/helpers/cursors';
import { createKeyChoice, entityQueries } from '../../../ui';
import { SLEEP } from '../../common/activity';
import { HIT_HEIGHT, HIT_WIDTH } from '../constants';

/** Makes the Vaverizas clickable while an answer is awaited, and marks the first click. */
export const vaverizaInteraction = ({ engine }: Context) => {
  const { entityApi } = engine;
  const touchable = [
    createClick(),
    createHitTest({ type: TYPE_RECT, width: HIT_WIDTH, height: HIT_HEIGHT }),
    createCustomCursor(HAND_CURSOR),
  ];

  return defineSystem({
    id: 'smc_vaveriza_interaction',
    singleton: [
      { name: 'game', component: 'smcGameState' },
      { name: 'questions', component: 'smcQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [
      { name: 'vaverizas', components: ['smcVaveriza'] },
      { name: 'clickable', components: ['smcVaveriza', 'click', 'hitTest'] },
    ],
    system({ game, questions, hotStreakCounter, vaverizas, clickable }) {
      if (game.state.characterState !== 'waitForUserAnswer') return;
      for (const { id, smcVaveriza } of vaverizas) {
        const { state } = smcVaveriza;
        if (state.enabled || state.locked) continue;
        state.enabled = true;
        entityApi.addComponent(id, [...touchable, createKeyChoice(state.word)]);
      }
      const clicked = entityQueries.getClickedEntity(clickable);
      if (!clicked) return;

      for (const { id, smcVaveriza } of clickable) {
        smcVaveriza.state.enabled = false;
        entityApi.removeComponent(id, ['click', 'hitTest', 'customCursor', 'keyChoice']);
      }
      const { word } = clicked.smcVaveriza.state;
      clicked.smcVaveriza.state.locked = true;
      game.state.characterState = SLEEP;
      questions.setCurrentEnteredAnswer(word);

      if (word !== questions.getCurrentWordStr()) {
        entityApi.addComponent(clicked.id, 'smcWrongAnswer');
        questions.addWrongAnswer(word);
        return game.setGlobalState('wrongAnswer');
      }
      entityApi.addComponent(clicked.id, 'smcCorrectAnswer');
      if (!questions.isFirstAttemptForThisQuestion())
        return game.setGlobalState('correctAnswerOnRepeatAttempt');
      hotStreakCounter.increment();
      hotStreakCounter.state.numCorrectInARow = 1; // each right answer sounds like the first
      game.setGlobalState('correctAnswerOnFirstAttempt');
    },
  });
};
