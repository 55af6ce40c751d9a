import { createContextModule } from '../../app/contextModule';

type OnQuestion = (questionIndex: number, savedState: string) => void;

/** What exercises tell the page that plays them. `savedState` is the exercise as it is at that moment. */
export type ExerciseEvents = {
  onActivityStarted(): void;
  onQuestionStarted: OnQuestion;
  onQuestionPassed: OnQuestion;
  onQuestionFailed: OnQuestion;
  onActivityReachedEnd(): void;
  /** Every question is marked. */
  onActivityCompleted(): void;
  onExit(): void;
  /** Questions are open that are about to be handed in: they may have been answered on another computer. */
  lookElsewhere?(): void;
};

const doNothing = () => {};
export const ExerciseEventsContext = createContextModule<ExerciseEvents>({
  onActivityStarted: doNothing,
  onQuestionStarted: doNothing,
  onQuestionPassed: doNothing,
  onQuestionFailed: doNothing,
  onActivityReachedEnd: doNothing,
  onActivityCompleted: doNothing,
  onExit: doNothing,
});
