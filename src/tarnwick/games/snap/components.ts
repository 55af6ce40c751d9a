import { defineTag, type Instance, type Tag } from '../../core/declare';
import {
  currentQuestion,
  defineGameState,
  defineQuestionList,
  orders,
  type Question,
} from '../common/activity';
import { cardsAtStart, dealWord } from './rules';

const snapGameState = defineGameState('snapGameState', {
  globalState: orders(
    'setupNextQuestion',
    'enterVaverizas',
    'waitForUserAnswer',
    'showReplacementWord',
    'correctAnswer',
    'wrongAnswer',
  ),
  backgroundState: orders('init', 'setupNextQuestion'),
  characterState: orders('enter', 'replace', 'cheer', 'beSad'),
  userInputState: orders('waitForUserAnswer'),
});

/** Beside the word: those on the cards that don't match, and the size of all of them. */
type Pair = Question & { distractorsAr: string[]; fontSize: number };
const snapQuestionData = defineQuestionList('snapQuestionData', {
  state: cardsAtStart(),
  helpers: {
    getFontSize: (state) => (currentQuestion(state) as Pair).fontSize,
    generateWordForVaveriza: (state) => {
      const { wordObj, distractorsAr } = currentQuestion(state) as Pair;
      return dealWord(state, wordObj.name.trim(), distractorsAr);
    },
  },
});

const snapVaveriza = defineTag('snapVaveriza');

export const components = [snapGameState, snapQuestionData, snapVaveriza];

declare global {
  interface Components {
    snapGameState: Instance<typeof snapGameState>;
    snapQuestionData: Instance<typeof snapQuestionData>;
    snapVaveriza: Tag;
  }
}
