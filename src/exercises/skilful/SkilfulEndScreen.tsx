import { ignoreSamePress, onePress } from '../../app/presses';
import { ExerciseIcon } from '../icons';
import { isAnswered, QuestionsContext, type Step, useSubmitAll } from '../model';
import { ActivityContext } from '../one_by_one';

/** The card with the question has gone, and the focus with it. */
const takeFocus = (card: HTMLElement | null) => card?.focus();

/** All questions at a glance, over the card. Here an assessment is marked, and every exercise ends. */
export function SkilfulEndScreen() {
  const { questionCount, onChangeQuestion } = ActivityContext.use();
  const { getStep } = QuestionsContext.use();
  const steps = Array.from({ length: questionCount }, (_, index) => getStep(index));
  return (
    <section className="SkilfulQuestion-card" ref={takeFocus} tabIndex={-1} aria-label="Progress Summary">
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
            {steps.map((step, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a question is its number
              <QuestionRow key={index} index={index} step={step} onOpen={onChangeQuestion} />
            ))}
          </tbody>
        </table>
      </div>
      <div className="EndScreenFooter">
        <LastStep steps={steps} />
      </div>
    </section>
  );
}

type RowProps = { index: number; step: Step; onOpen: (index: number) => void };
/** A press anywhere on it opens the question; one of the button arrives here, too. */
const QuestionRow = ({ index, step: { responses, mark }, onOpen }: RowProps) => (
  <tr onClick={() => onOpen(index)}>
    <th scope="row">{index + 1}</th>
    <td>{isAnswered({ responses }) ? 'Attempted' : 'Not Attempted'}</td>
    <td className={mark && (mark.questionCorrect ? 'correct' : 'wrong')}>
      {mark && <ExerciseIcon icon={mark.questionCorrect ? 'tick' : 'cross'} />}
      {!mark ? '---' : mark.questionCorrect ? 'Correct' : 'Incorrect'}
    </td>
    <td>
      <button type="button" className="EndScreenPlayIcon" aria-label={`Question ${index + 1}`}>
        <ExerciseIcon icon="play" />
      </button>
    </td>
  </tr>
);

/** "Submit" marks what is not marked yet; then "Continue" stands in its place, and not for the same double click. */
function LastStep({ steps }: { steps: Step[] }) {
  const { finishedLastQuestion, activityEnded, onMarkActivity, onSetActivityEnd } = ActivityContext.use();
  const isMarked = finishedLastQuestion || activityEnded;
  const { label, warning, submit } = useSubmitAll(steps, onMarkActivity);
  return (
    <div>
      <span role="status" className="SubmitWarning">
        {warning}
      </span>
      <button
        type="button"
        className="SkilfulButton MarkButton"
        disabled={activityEnded}
        onClick={isMarked ? onePress(onSetActivityEnd) : submit}
        onKeyDown={ignoreSamePress}
      >
        {isMarked ? 'Continue' : label}
      </button>
    </div>
  );
}
