import type { MouseEvent } from 'react';
import { ExerciseIcon } from '../icons';
import { isAnswered, type Step } from '../model';
import { SubmitContinueButton } from './SubmitContinueButton';
import { SceneFigures, sceneOf } from './scenes';

type Props = {
  steps: Step[];
  /** Nothing is left to mark. */
  isMarked: boolean;
  onChangeQuestion(questionIndex: number): void;
  onMarkActivity(): void;
  onActivityReachedEnd(): void;
};

/** After the last question: how each one went, with the way back to it and the way on. */
export function QuestionSummary({ steps, isMarked, onMarkActivity, onActivityReachedEnd, ...props }: Props) {
  return (
    <section
      className="QuestionSummary ExerciseScene"
      style={sceneOf(steps.length)}
      aria-label="All questions"
    >
      <ol>
        {steps.map((step, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a question is its number
          <li key={index}>
            <QuestionButton step={step} index={index} onClick={() => props.onChangeQuestion(index)} />
          </li>
        ))}
      </ol>
      <div className="QuestionSummary-wayOn">
        <SubmitContinueButton marked={isMarked} {...{ steps, onMarkActivity, onActivityReachedEnd }} />
      </div>
      <SceneFigures questionIndex={steps.length} />
    </section>
  );
}

function marked({ mark }: Step) {
  if (!mark) return { status: 'Not marked', colour: 'white' };
  return mark.questionCorrect
    ? { status: 'Correct', colour: 'green', icon: 'tick' as const }
    : { status: 'Incorrect', colour: 'red', icon: 'cross' as const };
}

type ButtonProps = { step: Step; index: number; onClick(event: MouseEvent): void };
function QuestionButton({ step, index, onClick }: ButtonProps) {
  const isAttempted = isAnswered(step) || step.mark !== undefined;
  const { status, colour, icon } = marked(step);
  return (
    <button type="button" className={`QuestionButton ${colour}`} onClick={onClick}>
      <b>Question {index + 1}</b>
      <span>{isAttempted ? 'Attempted' : 'No attempt'}</span>
      <ExerciseIcon icon={isAttempted ? 'star' : 'starOutline'} className="QuestionButton-star" />
      <span>{status}</span>
      {icon ? <ExerciseIcon icon={icon} className="QuestionButton-mark" /> : <span />}
      <ExerciseIcon icon="chevronRight" className="QuestionButton-way" />
    </button>
  );
}
