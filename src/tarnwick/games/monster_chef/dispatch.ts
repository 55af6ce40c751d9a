import { createDispatch, QUESTION_FAILED, QUESTION_PASSED, QUESTION_STARTED } from '../common/activity';

type Questions = Components['mcQuestionData'];

const asked = (questions: Questions) => ({ question: questions.getCurrentQuestionNumber() });
const answered = (questions: Questions) => ({
  ...asked(questions),
  answers: questions.getCurrentEnteredAnswer(),
});

/** A question is one sound of a word: it has a number, but no id and no name. */
export const dispatch = createDispatch('mc', {
  [QUESTION_STARTED]: (host, questions) => host.questionStarted(asked(questions)),
  [QUESTION_PASSED]: (host, questions) => host.questionPassed(answered(questions)),
  [QUESTION_FAILED]: (host, questions) => host.questionFailed(answered(questions)),
});
