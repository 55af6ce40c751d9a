import { defineSystem } from '../../core/declare';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { setOpen } from '../common/pieces';

/** Opens the Vaverizas to clicks while an answer is awaited, and marks the first click. */
export const vaverizaInteraction = () =>
  defineSystem({
    id: 'smc_vaveriza_interaction',
    singleton: [
      { name: 'game', component: 'smcGameState' },
      { name: 'questions', component: 'smcQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [{ name: 'vaverizas', components: ['smcVaveriza', 'click', 'hitTest'] }],
    system({ game, questions, hotStreakCounter, vaverizas }) {
      if (game.state.characterState !== 'waitForUserAnswer') return;
      const free = vaverizas.filter(({ smcVaveriza }) => !smcVaveriza.state.isLocked);
      setOpen(free, true);
      const clicked = entityQueries.getClickedEntity(free);
      if (!clicked) return;

      setOpen(vaverizas, false);
      game.state.characterState = SLEEP;
      const vaveriza = clicked.smcVaveriza.state;
      const isRight = vaveriza.word === questions.getCurrentWordStr();
      vaveriza.isLocked = true;
      vaveriza.mark = isRight ? 'right' : 'wrong';
      questions.setCurrentEnteredAnswer(vaveriza.word);

      if (!isRight) {
        questions.addWrongAnswer(vaveriza.word);
        game.setGlobalState('wrongAnswer');
      } else if (questions.isFirstAttemptForThisQuestion()) {
        hotStreakCounter.soundFirst();
        game.setGlobalState('correctAnswerOnFirstAttempt');
      } else game.setGlobalState('correctAnswerOnRepeatAttempt');
    },
  });
