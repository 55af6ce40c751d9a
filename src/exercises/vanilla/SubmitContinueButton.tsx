import { useRef } from 'react';
import { flushSync } from 'react-dom';
import { ignoreSamePress } from '../../app/presses';
import { ExerciseIcon } from '../icons';
import { type Step, useSubmitAll } from '../model';
import { LoadingButton } from './LoadingButton';

type Props = {
  /** The questions: it asks before it marks one without an answer. */
  steps: Step[];
  /** Nothing is left to mark. */
  marked: boolean;
  onMarkActivity(): void;
  onActivityReachedEnd(): void;
};

/** Marks a whole exercise; then it is the way on. */
export function SubmitContinueButton({ steps, marked, onMarkActivity, onActivityReachedEnd }: Props) {
  const wayOn = useRef<HTMLButtonElement>(null);
  const { label, warning, submit } = useSubmitAll(steps, () => {
    flushSync(onMarkActivity);
    wayOn.current?.focus(); // "Submit" has gone from under the keyboard
  });
  if (marked)
    return <LoadingButton ref={wayOn} text="Continue" icon="chevronRight" onClick={onActivityReachedEnd} />;
  return (
    <>
      <span role="status" className="SubmitWarning">
        {warning}
      </span>
      <button
        type="button"
        className="ExerciseButton ExerciseButton--main"
        onClick={submit}
        onKeyDown={ignoreSamePress}
      >
        <ExerciseIcon icon="tick" />
        {label}
      </button>
    </>
  );
}
