import {
  type defineGameState,
  orders,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
  SLEEP,
  settle,
} from '../activity';

/** Goes into the game state of such a game. */
export const lookCoverWriteState = {
  globalState: orders(
    'setupNextQuestion',
    'look',
    'say',
    'cover',
    'write',
    'correctAnswer',
    'wrongAnswer',
    'exit',
  ),
  driverState: orders('look', 'say', 'cover'),
  stepLabelState: orders('init', 'look', 'say', 'cover', 'write', 'check', 'exit'),
  vocalState: orders('hearWord', 'hearWordAndSentence'),
};
export type LookCoverWriteState = ReturnType<typeof defineGameState<typeof lookCoverWriteState>>['state'];

/** For the driver, in seconds. */
export const lookCoverWriteWaits = {
  look: { seconds: 1.5, next: 'say' },
  say: { seconds: 2, untilHeard: true, next: 'cover' },
  cover: { seconds: 1, next: 'write' },
} as const;

type Play = Parameters<typeof settle>[0] & {
  state: LookCoverWriteState;
  next(step: LookCoverWriteState['globalState']): void;
};

/** One try for each word: a wrong answer is final. */
function mark(play: Play, isRight: boolean) {
  const { state } = play;
  state.stepLabelState = 'check';
  state.feedbackState = isRight ? 'showCorrectAnswerFeedback' : 'showWrongAnswerFeedback';
  state.promptState = 'stopPromptTimer';
  state.userInputState = SLEEP;
  if (!isRight) state.vocalState = 'exit';
  settle(play, isRight ? QUESTION_PASSED : QUESTION_FAILED);
}

/** Look at the word, say it, see it covered, write it, check it. */
export const lookCoverWriteSteps = {
  setupNextQuestion({ state, tell, next }: Play) {
    state.uiLayoutState = 'setupNextQuestion';
    tell(QUESTION_STARTED);
    next('look');
  },
  look({ state }: Play) {
    state.driverState = 'look';
    state.stepLabelState = 'look';
  },
  say({ state }: Play) {
    state.driverState = 'say';
    state.stepLabelState = 'say';
    state.vocalState = 'hearWord';
  },
  cover({ state }: Play) {
    state.driverState = 'cover';
    state.stepLabelState = 'cover';
    state.userInputState = 'cover';
  },
  write({ state }: Play) {
    state.stepLabelState = 'write';
    state.userInputState = 'write';
    state.promptState = 'startPromptTimer';
  },
  correctAnswer: (play: Play) => mark(play, true),
  wrongAnswer: (play: Play) => mark(play, false),
  exit({ state, next }: Play) {
    state.stepLabelState = 'exit';
    state.vocalState = 'exit';
    next('incrementQuestionIndex');
  },
};
