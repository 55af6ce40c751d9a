import { useRef } from 'react';
import { flushSync } from 'react-dom';
import { ExerciseIcon } from '../icons';
import { LoadingButton } from './LoadingButton';

type Props = {
  /** Nothing is left to mark. */
  marked: boolean;
  onMarkActivity(): void;
  onActivityReachedEnd(): void;
};

/** Marks a whole exercise; then it is the way on. */
export function SubmitContinueButton({ marked, onMarkActivity, onActivityReachedEnd }: Props) {
  const wayOn = useRef<HTMLButtonElement>(null);
  function submit() {
    flushSync(onMarkActivity);
    wayOn.current?.focus(); // "Submit" has gone from under the keyboard
  }
  if (marked)
    return <LoadingButton ref={wayOn} text="Continue" icon="chevronRight" onClick={onActivityReachedEnd} />;
  return (
    <button type="button" className="ExerciseButton ExerciseButton--main" onClick={submit}>
      <ExerciseIcon icon="tick" />
      Submit
    </button>
  );
}
