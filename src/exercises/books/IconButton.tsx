import type { ComponentProps, MouseEvent, Ref } from 'react';
import { ExerciseIcon } from '../icons';

type Props = Pick<ComponentProps<typeof ExerciseIcon>, 'icon'> & {
  name: string;
  className: string;
  onClick(event: MouseEvent): void;
  ref?: Ref<HTMLButtonElement>;
};

/** A button without words. Its name is heard. */
export const IconButton = ({ icon, name, className, onClick, ref }: Props) => (
  <button type="button" className={className} aria-label={name} onClick={onClick} ref={ref}>
    <ExerciseIcon icon={icon} />
  </button>
);
