import type { MouseEvent, ReactNode } from 'react';
import { ExerciseIcon } from '../icons';
import { QuestionsContext, type Step } from '../model';
import { ActivityContext } from '../one_by_one';
import { ignoreHeldKey, isRestOfDoubleClick } from '../presses';

/** All questions at a glance, over the card. Here an assessment is marked, and every exercise ends. */
export function SkilfulEndScreen() {
  const { questionCount, onChangeQuestion } = ActivityContext.use();
  const { getStep } = QuestionsContext.use();
  return (
    <div className="SkilfulQuestion-card">
      <h2 className="EndScreenHeader">Progress Summary</h2>
      <div className="SkilfulQuestion-content">
        <table className="EndScreenTable">
          <thead>
            <tr>
              <td />
              <th scope="col">QUESTION</th>
              <th scope="col">ANSWER</th>
              <td />
            </tr>
          </thead>
          <tbody>
            {Array.from({ length: questionCount }, (_, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a question is its number
              <QuestionRow key={index} number={index + 1} step={getStep(index)}>
                <button
                  type="button"
                  className="EndScreenPlayIcon"
                  aria-label={`Question ${index + 1}`}
                  onClick={() => onChangeQuestion(index)}
                >
                  <ExerciseIcon icon="play" />
                </button>
              </QuestionRow>
            ))}
          </tbody>
        </table>
      </div>
      <div className="EndScreenFooter">
        <LastStep />
      </div>
    </div>
  );
}

type RowProps = { number: number; step: Step; children: ReactNode };
const QuestionRow = ({ number, step: { responses, mark }, children }: RowProps) => (
  <tr>
    <th scope="row">{number}</th>
    <td>{responses ? 'Attempted' : 'Not Attempted'}</td>
    <td className={mark && (mark.questionCorrect ? 'correct' : 'wrong')}>
      {mark && <ExerciseIcon icon={mark.questionCorrect ? 'tick' : 'cross'} />}
      {!mark ? '---' : mark.questionCorrect ? 'Correct' : 'Incorrect'}
    </td>
    <td>{children}</td>
  </tr>
);

/** "Submit" marks what is not marked yet; then "Continue" stands in its place, and not for the same double click. */
function LastStep() {
  const { finishedLastQuestion, activityEnded, onMarkActivity, onSetActivityEnd } = ActivityContext.use();
  const isMarked = finishedLastQuestion || activityEnded;
  const press = (event: MouseEvent) => {
    if (!isMarked) onMarkActivity();
    else if (!isRestOfDoubleClick(event)) onSetActivityEnd();
  };
  return (
    <button
      type="button"
      className="SkilfulButton MarkButton"
      disabled={activityEnded}
      onClick={press}
      onKeyDown={ignoreHeldKey}
    >
      {isMarked ? 'Continue' : 'Submit'}
    </button>
  );
}
