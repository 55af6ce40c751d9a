import {
  type Play,
  type Prefix,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_PASSED_ON_REPEAT_ATTEMPT,
  settle,
} from '../activity';

type AnyPlay = Pick<Play<Prefix>, 'tell'> & {
  state: { feedbackState: string; promptState: string; vocalState: string };
  questions: Parameters<typeof settle>[0]['questions'];
};

/** What follows a tap. A wrong one never ends the question: the same word is asked for until it is found. */
export const wordChoiceSteps = {
  correctAnswer(play: AnyPlay) {
    play.state.feedbackState = 'showCorrectAnswerFeedback';
    play.state.promptState = 'stopPromptTimer';
    const isFirst = play.questions.isFirstAttemptForThisQuestion();
    settle(play, isFirst ? QUESTION_PASSED : QUESTION_PASSED_ON_REPEAT_ATTEMPT);
  },
  wrongAnswer({ state, tell }: AnyPlay) {
    state.feedbackState = 'showWrongAnswerFeedback';
    state.promptState = 'stopPromptTimer';
    state.vocalState = 'exit';
    tell(QUESTION_FAILED);
  },
};
