import { defineSystem } from '../../core/declare';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { setOpen } from '../common/pieces';

const SHOW_VAVERIZA_WORD_DUR = 4; // seconds
/** What the host hears of a matching card that nobody took. */
const MISSED = 'Missed answer';

/** For a while the card can be taken. Whoever lets another word go is shown the next one. */
export const answer = () =>
  defineSystem({
    id: 'snap_user_input',
    singleton: [
      { name: 'game', component: 'snapGameState' },
      { name: 'questions', component: 'snapQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    entities: [{ name: 'vaverizas', components: ['snapVaveriza', 'click', 'hitTest'] }],
    state: { elapsedTime: 0 },
    system({ game, questions, hotStreakCounter, vaverizas, state: memory }, dt) {
      if (game.state.userInputState !== 'waitForUserAnswer') return;
      setOpen(vaverizas, true);
      memory.elapsedTime += dt;
      const isOver = memory.elapsedTime >= SHOW_VAVERIZA_WORD_DUR;
      const isTaken = !isOver && vaverizas.some(entityQueries.wasClicked);
      if (!isOver && !isTaken) return;

      memory.elapsedTime = 0;
      setOpen(vaverizas, false);
      game.state.userInputState = SLEEP;
      const word = questions.state.currentVaverizaWord;
      const isMatch = word === questions.getCurrentWordStr();
      if (!isTaken && !isMatch) return game.setGlobalState('showReplacementWord');
      questions.setCurrentEnteredAnswer(isTaken ? word : MISSED);
      if (isTaken && isMatch) hotStreakCounter.soundFirst();
      game.setGlobalState(isTaken && isMatch ? 'correctAnswer' : 'wrongAnswer');
    },
  });
