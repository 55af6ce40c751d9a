import { ExerciseIcon } from '../icons';
import { isAnswered, type Step } from '../model';

type Props = {
  steps: Step[];
  /** How far the student has come among them. */
  reached: number;
  /** The question on show, where there is only one. */
  questionIndex?: number;
};

const signs = { right: 'tick', wrong: 'cross', answered: undefined, open: undefined } as const;

function lookOf(step: Step): keyof typeof signs {
  if (step.mark) return step.mark.questionCorrect ? 'right' : 'wrong';
  return isAnswered(step) ? 'answered' : 'open';
}

/** How far the student is. It lies in the toolbar, where it takes no room from the questions. */
export function ExerciseProgress({ steps, reached, questionIndex }: Props) {
  return (
    <div className="ExerciseProgress">
      <span>
        {reached} of {steps.length}
      </span>
      {steps.map((step, index) => {
        const look = lookOf(step);
        const sign = signs[look];
        return (
          <i
            // biome-ignore lint/suspicious/noArrayIndexKey: a question is its number
            key={index}
            className={`ExerciseProgress-dot ${look} ${index === questionIndex ? 'current' : ''}`}
          >
            {sign && <ExerciseIcon icon={sign} />}
          </i>
        );
      })}
    </div>
  );
}
