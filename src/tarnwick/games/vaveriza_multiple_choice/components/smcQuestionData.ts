import type { Instance } from '../../../core/declare';
import { currentQuestion, defineQuestionList, type Question } from '../../common/activity';

/** Beside the word: the other words on the cards. */
type Choice = Question & { altWordsAr: string[] };

const smcQuestionData = defineQuestionList('smcQuestionData', {
  helpers: {
    getCurrentAltWords: (state) => [...(currentQuestion(state) as Choice).altWordsAr],
  },
});
export default smcQuestionData;

declare global {
  interface Components {
    smcQuestionData: Instance<typeof smcQuestionData>;
  }
}
