import { type ComponentProps, type MouseEvent, useState } from 'react';
import { ExerciseIcon } from '../icons';

type Props = { text: string; icon: ComponentProps<typeof ExerciseIcon>['icon']; onClick(): void };

/** A last step that takes a moment: once pressed, it says so for good. */
export function LoadingButton({ text, icon, onClick }: Props) {
  const [isLoading, setLoading] = useState(false);
  function press({ detail }: MouseEvent) {
    if (detail > 1) return; // the rest of a double click on the button that stood here
    setLoading(true);
    onClick();
  }
  return (
    <button type="button" className="ExerciseButton ExerciseButton--main" onClick={press}>
      {isLoading ? 'Loading' : text}
      {isLoading ? <span className="ExerciseButton-spinner" /> : <ExerciseIcon icon={icon} />}
    </button>
  );
}
