import { type ReactNode, useState } from 'react';
import {
  ExerciseEventsContext,
  QuestionsContext,
  useExerciseStore,
  useMarking,
  useShownAnswers,
  writeState,
} from '../model';
import { ActivityContext } from './ActivityContext';

/** Leads through the questions. A saved exercise goes on behind as many questions as are marked, whichever those are. */
export function QuestionByQuestion({
  questionCount,
  children,
}: {
  questionCount: number;
  children: ReactNode;
}) {
  const { state, getState } = useExerciseStore();
  const events = ExerciseEventsContext.use();
  const marking = useMarking(questionCount);
  const [current, setCurrent] = useState(state.questionsComplete);
  const { isAnswerVisible, toggleAnswer } = useShownAnswers();
  const [questionTab, onSetQuestionTab] = useState(0);
  const [activityEnded, setActivityEnded] = useState(false);

  const questions = { ...marking, isQuestionVisible: (index: number) => index === current, isAnswerVisible };
  const activity = {
    currentQuestionIndex: current,
    currentQuestionStep: marking.getStep(current),
    questionCount,
    questionsCorrect: state.questionsCorrect,
    questionsIncorrect: state.questionsIncorrect,
    onPreviousQuestion: () => setCurrent(Math.max(0, current - 1)),
    onNextQuestion() {
      const next = current + 1;
      if (next !== questionCount) events.onQuestionStarted(next, writeState(getState()));
      setCurrent(next);
    },
    onChangeQuestion: setCurrent,
    isEndscreenShowing: current === questionCount,
    onGotoEndScreen: () => setCurrent(questionCount),
    onMarkActivityQuestion: () => marking.markQuestion(current),
    onMarkActivity: marking.markActivity,
    finishedLastQuestion: marking.isAllMarked,
    activityEnded,
    onSetActivityEnd() {
      setActivityEnded(true);
      events.onActivityReachedEnd();
    },
    onExit: events.onExit,
    isCorrectAnswerVisible: marking.isAnswerOffered(current) ? isAnswerVisible(current) : undefined,
    onToggleShowCorrectAnswer: () => marking.isAnswerOffered(current) && toggleAnswer(current),
    questionTab,
    onSetQuestionTab,
  };
  return (
    <QuestionsContext.Provider value={questions}>
      <ActivityContext.Provider value={activity}>{children}</ActivityContext.Provider>
    </QuestionsContext.Provider>
  );
}
