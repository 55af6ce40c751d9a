import { type ReactNode, useState } from 'react';
import type { DataOfKind } from '../document';
import {
  ExerciseEventsContext,
  QuestionsContext,
  useExerciseStore,
  useMarking,
  useShownAnswers,
  writeState,
} from '../model';
import { DrawerProvider } from '../reading';
import { ExerciseNavigation } from './ExerciseNavigation';
import { ExerciseProgress } from './ExerciseProgress';
import { QuestionSummary } from './QuestionSummary';

type Props = DataOfKind<'ExerciseLayoutContainer'> & { children: ReactNode };

/** Shows one question after the other, and at the end how they went. Questions out of sight keep their answers. */
export function ExerciseLayoutContainer({ questionCount, stimuliPresent = false, children }: Props) {
  const { state, getState } = useExerciseStore();
  const events = ExerciseEventsContext.use();
  const marking = useMarking(questionCount);
  const [questionIndex, setQuestionIndex] = useState(0);
  const { isAnswerVisible, toggleAnswer } = useShownAnswers();
  const isAtEnd = questionIndex === questionCount;

  function changeQuestion(index: number) {
    events.onQuestionStarted(index, writeState(getState()));
    setQuestionIndex(index);
  }

  const step = marking.getStep(questionIndex);
  const steps = Array.from({ length: questionCount }, (_, index) => marking.getStep(index));
  const isWrong = step.mark?.questionCorrect === false;
  const questions = {
    ...marking,
    isQuestionVisible: (index: number) => index === questionIndex,
    isAnswerVisible,
  };
  return (
    <QuestionsContext.Provider value={questions}>
      <DrawerProvider isOpenAtFirst={stimuliPresent}>
        <div className="ExerciseLayoutContainer" hidden={isAtEnd}>
          <ExerciseProgress {...{ steps, questionIndex }} reached={questionIndex + 1} />
          {children}
          <ExerciseNavigation
            {...{ questionIndex, questionCount, step }}
            onChangeQuestion={changeQuestion}
            onSubmit={state.mode === 'Activity' ? () => marking.markQuestion(questionIndex) : undefined}
            onToggleAnswer={
              isWrong && marking.isAnswerOffered(questionIndex)
                ? () => toggleAnswer(questionIndex)
                : undefined
            }
            isAnswerVisible={isAnswerVisible(questionIndex)}
          />
        </div>
      </DrawerProvider>
      {isAtEnd && (
        <QuestionSummary
          steps={steps}
          isMarked={marking.isAllMarked}
          onChangeQuestion={changeQuestion}
          onMarkActivity={marking.markActivity}
          onActivityReachedEnd={events.onActivityReachedEnd}
        />
      )}
    </QuestionsContext.Provider>
  );
}
