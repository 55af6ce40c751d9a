import { type ComponentProps, type KeyboardEvent, type MouseEvent, type Ref, useState } from 'react';
import { ExerciseIcon } from '../icons';

type Props = {
  text: string;
  icon: ComponentProps<typeof ExerciseIcon>['icon'];
  onClick(): void;
  ref?: Ref<HTMLButtonElement>;
};

/** The key that pressed the button before this one is still down. */
const ignoreHeldKey = (event: KeyboardEvent) => event.repeat && event.preventDefault();

/** A last step that takes a moment: once pressed, it says so for good. */
export function LoadingButton({ text, icon, onClick, ref }: Props) {
  const [isLoading, setLoading] = useState(false);
  function press({ detail }: MouseEvent) {
    if (detail > 1) return; // the rest of a double click on the button that stood here
    setLoading(true);
    onClick();
  }
  return (
    <button
      ref={ref}
      type="button"
      className="ExerciseButton ExerciseButton--main"
      onClick={press}
      onKeyDown={ignoreHeldKey}
    >
      {isLoading ? 'Loading' : text}
      {isLoading ? <span className="ExerciseButton-spinner" /> : <ExerciseIcon icon={icon} />}
    </button>
  );
}
