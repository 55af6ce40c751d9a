import type { ComponentProps } from 'react';
import { ExerciseIcon } from '../icons';

type Props = Pick<ComponentProps<typeof ExerciseIcon>, 'icon'> & {
  name: string;
  className: string;
  onClick(): void;
};

/** A button without words. Its name is heard. */
export const IconButton = ({ icon, name, className, onClick }: Props) => (
  <button type="button" className={className} aria-label={name} onClick={onClick}>
    <ExerciseIcon icon={icon} />
  </button>
);
