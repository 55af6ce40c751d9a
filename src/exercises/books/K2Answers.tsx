import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { onePress } from '../../app/presses';
import { ExerciseIcon } from '../icons';
import { useSubmit } from '../model';
import { ActivityContext, QuestionMarkClass } from '../one_by_one';

/** The answers, how they came out, and the next step: the only strong colour on the page. */
export function K2Answers({ children }: { children: ReactNode }) {
  const { currentQuestionIndex, currentQuestionStep } = ActivityContext.use();
  const { mark } = currentQuestionStep;
  const panel = useRef<HTMLElement>(null);
  const isMarked = mark !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new question begins at its top
  useLayoutEffect(() => {
    if (panel.current) panel.current.scrollTop = isMarked ? panel.current.scrollHeight : 0;
  }, [currentQuestionIndex, isMarked]);
  return (
    <main className="K2Answers" ref={panel}>
      <div className="K2Answers-options">{children}</div>
      <div className="K2Answers-foot">
        <QuestionMarkClass>
          <div role="status">
            {mark && (
              <p className={`MarkStatusPanel ${mark.questionCorrect ? 'CorrectPanel' : 'IncorrectPanel'}`}>
                <ExerciseIcon icon={mark.questionCorrect ? 'tick' : 'cross'} />
                {mark.questionCorrect ? 'Correct' : 'Incorrect'}
              </p>
            )}
          </div>
          <div className="SubmitAnswerPanel">
            <Steps />
          </div>
        </QuestionMarkClass>
      </div>
    </main>
  );
}

/** "Submit", then "Next", and "Complete" when every question is marked. */
function Steps() {
  const activity = ActivityContext.use();
  const { currentQuestionStep: step, activityEnded, finishedLastQuestion } = activity;
  const { submit, next } = useSubmit(activity.onMarkActivityQuestion);
  const isComplete = activityEnded || finishedLastQuestion;
  return (
    <>
      {!isComplete && !step.mark && (
        <button type="button" className="Button MarkButton" disabled={!step.responses} onClick={submit}>
          Submit
          <ExerciseIcon icon="tick" />
        </button>
      )}
      {(isComplete || step.mark) && (
        <button
          {...next}
          type="button"
          className="Button NextButton"
          disabled={activityEnded}
          onClick={onePress(isComplete ? activity.onSetActivityEnd : activity.onNextQuestion)}
        >
          {isComplete ? 'Complete' : 'Next'}
          <ExerciseIcon icon="arrowRight" />
        </button>
      )}
    </>
  );
}
