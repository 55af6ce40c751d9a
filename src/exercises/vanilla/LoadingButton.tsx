import { type ComponentProps, type Ref, useState } from 'react';
import { ignoreSamePress } from '../../app/presses';
import { ExerciseIcon } from '../icons';

type Props = {
  text: string;
  icon: ComponentProps<typeof ExerciseIcon>['icon'];
  onClick(): void;
  ref?: Ref<HTMLButtonElement>;
};

/** A last step that takes a moment: once pressed, it says so for good. */
export function LoadingButton({ text, icon, onClick, ref }: Props) {
  const [isLoading, setLoading] = useState(false);
  function press() {
    setLoading(true);
    onClick();
  }
  return (
    <button
      ref={ref}
      type="button"
      className="ExerciseButton ExerciseButton--main"
      onClick={press}
      onKeyDown={ignoreSamePress}
    >
      {isLoading ? 'Loading' : text}
      {isLoading ? <span className="ExerciseButton-spinner" /> : <ExerciseIcon icon={icon} />}
    </button>
  );
}
