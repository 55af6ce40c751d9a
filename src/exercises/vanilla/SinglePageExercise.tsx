import { type ReactNode, useState } from 'react';
import { ExerciseEventsContext, QuestionsContext, type Step, useMarking } from '../model';
import { DrawerProvider } from '../reading';

type Runner = {
  steps: Step[];
  /** Marks every question that is not marked yet. */
  onMarkActivity(): void;
  isMarked: boolean;
  onActivityReachedEnd(): void;
  /** Shows or hides all right answers at once, as soon as the question is marked. */
  onToggleShowAnswer(questionIndex: number): void;
  showAnswer: boolean;
};
type Props = {
  questionCount: number;
  sideBarVisible?: boolean;
  children(runner: Runner): ReactNode;
};

/** Runs an exercise whose questions all stand on one page. */
export function SinglePageExercise({ questionCount, sideBarVisible = false, children }: Props) {
  const { onActivityReachedEnd } = ExerciseEventsContext.use();
  const marking = useMarking(questionCount);
  const [showAnswer, setShowAnswer] = useState(false);
  const questions = { ...marking, isQuestionVisible: () => true, isAnswerVisible: () => showAnswer };
  const runner: Runner = {
    steps: Array.from({ length: questionCount }, (_, index) => marking.getStep(index)),
    onMarkActivity: marking.markActivity,
    isMarked: marking.isAllMarked,
    onActivityReachedEnd,
    onToggleShowAnswer: (index) => marking.getStep(index).mark && setShowAnswer(!showAnswer),
    showAnswer,
  };
  return (
    <QuestionsContext.Provider value={questions}>
      <DrawerProvider isOpenAtFirst={sideBarVisible}>{children(runner)}</DrawerProvider>
    </QuestionsContext.Provider>
  );
}
