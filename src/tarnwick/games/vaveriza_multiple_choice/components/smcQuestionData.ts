import { defineComponent, type Instance } from '../../../core/declare';
import {
  currentQuestion,
  type Question,
  type QuestionListState,
  questionListHelpers,
  questionListState,
} from '../../common/activity';
import { MAX_WRONG_ATTEMPTS } from '../constants';

/** Beside the word: the other words on the cards, and those clicked by mistake. */
type Choice = Question & { altWordsAr: string[]; wrongResponsesAr: string[] };
const current = (state: QuestionListState) => currentQuestion(state) as Choice;

const smcQuestionData = defineComponent({
  type: 'smcQuestionData',
  state: questionListState(),
  helpers: {
    ...questionListHelpers('smc'),
    getCurrentAltWords: (state: QuestionListState) => [...current(state).altWordsAr],
    addWrongAnswer(state: QuestionListState, word: string) {
      current(state).wrongResponsesAr.push(word);
    },
    isFirstAttemptForThisQuestion: (state: QuestionListState) => current(state).wrongResponsesAr.length === 0,
    hasMadeTooManyWrongAttempts: (state: QuestionListState) =>
      current(state).wrongResponsesAr.length >= MAX_WRONG_ATTEMPTS,
  },
});
export default smcQuestionData;

declare global {
  interface Components {
    smcQuestionData: Instance<typeof smcQuestionData>;
  }
}
