import { createContextModule } from '../../app/contextModule';
import type { Step } from '../model';

const doNothing = () => {};

/** The way through an exercise whose layout shows one question after the other. */
export const ActivityContext = createContextModule({
  currentQuestionIndex: -1, // other layouts have none
  currentQuestionStep: {} as Step,
  questionCount: 0,
  questionsCorrect: 0,
  questionsIncorrect: 0,
  onPreviousQuestion: doNothing,
  onNextQuestion: doNothing,
  onChangeQuestion: (_questionIndex: number): void => {},
  /** After the last question. */
  isEndscreenShowing: false,
  onGotoEndScreen: doNothing,
  onMarkActivityQuestion: doNothing,
  onMarkActivity: doNothing,
  /** Every question is marked. */
  finishedLastQuestion: false,
  activityEnded: false,
  onSetActivityEnd: doNothing,
  onExit: doNothing,
  /** Whether the right answer of the current question is on show; undefined where there is none to look at. */
  isCorrectAnswerVisible: undefined as boolean | undefined,
  onToggleShowCorrectAnswer: doNothing,
  /** What the layout shows beside the question. */
  questionTab: 0,
  onSetQuestionTab: (_tab: number): void => {},
});
