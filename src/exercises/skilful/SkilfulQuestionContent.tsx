import { type ReactNode, useEffect, useLayoutEffect, useRef } from 'react';
import { ignoreHeldKey, onePress } from '../../app/presses';
import { ExerciseIcon } from '../icons';
import { isAnswered, useExerciseStore, useSubmit } from '../model';
import { ActivityContext } from '../one_by_one';
import { SkilfulEndScreen } from './SkilfulEndScreen';

/** The card: above it where the student is, in it the question, below it the next step. */
export function SkilfulQuestionContent({ children }: { children: ReactNode }) {
  const { isEndscreenShowing, currentQuestionIndex, currentQuestionStep } = ActivityContext.use();
  const scroller = useRef<HTMLDivElement>(null);
  const isMarked = currentQuestionStep.mark !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question begins at its top, and so does its mark
  useLayoutEffect(() => {
    if (scroller.current) scroller.current.scrollTop = 0;
  }, [currentQuestionIndex, isMarked]);
  const isFirst = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the keyboard goes on from the question that has come into view
  useEffect(() => {
    if (!isFirst.current) scroller.current?.focus();
    isFirst.current = false;
  }, [currentQuestionIndex, isEndscreenShowing]);
  return (
    <main className="SkilfulQuestion">
      <div className="SkilfulQuestion-card" hidden={isEndscreenShowing}>
        <CardHeader />
        <section
          className="SkilfulQuestion-content SkilfulQuestion-scroller"
          ref={scroller}
          tabIndex={-1}
          aria-label={`Question ${currentQuestionIndex + 1}`}
        >
          <MarkStatus />
          {children}
        </section>
        <CardFooter />
      </div>
      {isEndscreenShowing && <SkilfulEndScreen />}
    </main>
  );
}

function CardHeader() {
  const { currentQuestionIndex, questionCount, ...activity } = ActivityContext.use();
  const number = Math.min(currentQuestionIndex + 1, questionCount);
  return (
    <div className="SkilfulQuestion-header">
      <button
        type="button"
        className="SkilfulQuestion-summary"
        aria-label="Progress Summary"
        onClick={activity.onGotoEndScreen}
      >
        <ExerciseIcon icon="list" />
      </button>
      <div className="SkilfulQuestion-progress">
        <span>
          {number} of {questionCount}
        </span>
        <span className="ActivityProgressMeter">
          <span style={{ width: `${(number / questionCount) * 100}%` }} />
        </span>
        <span className="CorrectCount" role="img" aria-label={`Correct: ${activity.questionsCorrect}`}>
          <ExerciseIcon icon="tick" />
          {activity.questionsCorrect}
        </span>
        <span className="IncorrectCount" role="img" aria-label={`Incorrect: ${activity.questionsIncorrect}`}>
          <ExerciseIcon icon="cross" />
          {activity.questionsIncorrect}
        </span>
      </div>
    </div>
  );
}

/** Green while the right answer is on show, too. */
function MarkStatus() {
  const { currentQuestionStep, isCorrectAnswerVisible } = ActivityContext.use();
  const { mark } = currentQuestionStep;
  const isRight = isCorrectAnswerVisible || mark?.questionCorrect;
  return (
    <div role="status">
      {mark && (
        <div className={`SkilfulMarkStatus ${isRight ? 'correct' : 'wrong'}`}>
          <ExerciseIcon icon={isRight ? 'tick' : 'cross'} />
          <span className="ExerciseHiddenText">
            {isCorrectAnswerVisible ? 'The right answer' : isRight ? 'Correct' : 'Incorrect'}
          </span>
        </div>
      )}
    </div>
  );
}

function CardFooter() {
  const { state } = useExerciseStore();
  const activity = ActivityContext.use();
  const { currentQuestionStep: step, isCorrectAnswerVisible: isAnswerVisible } = activity;
  const { submit, next } = useSubmit(activity.onMarkActivityQuestion);
  const canSubmit = state.mode === 'Activity' && !activity.activityEnded && !step.mark;
  const canLook = isAnswerVisible !== undefined && step.mark && !step.mark.questionCorrect;
  return (
    <nav className="SkilfulQuestion-footer" aria-label="Questions">
      {activity.currentQuestionIndex > 0 ? (
        <button type="button" className="SkilfulButton" onClick={onePress(activity.onPreviousQuestion)}>
          <ExerciseIcon icon="arrowLeft" />
          Back
        </button>
      ) : (
        <span />
      )}
      <div>
        {canSubmit && (
          <button
            type="button"
            className="SkilfulButton MarkButton"
            disabled={!isAnswered(step)}
            onClick={submit}
          >
            Submit
          </button>
        )}
        {canLook && ( // it stands where "Submit" was
          <button
            type="button"
            className="SkilfulButton ShowCorrectAnswerButton"
            onClick={activity.onToggleShowCorrectAnswer}
            onKeyDown={ignoreHeldKey}
          >
            {isAnswerVisible ? 'Show My Answer' : 'Show Correct Answer'}
          </button>
        )}
      </div>
      <button {...next} type="button" className="SkilfulButton" onClick={onePress(activity.onNextQuestion)}>
        Next
        <ExerciseIcon icon="arrowRight" />
      </button>
    </nav>
  );
}
