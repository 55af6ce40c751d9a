import { ExerciseIcon } from '../icons';
import { ExitButton } from '../one_by_one';

/** The way out, in the same corner of every page. */
export const Leave = () => (
  <ExitButton className="MainNav">
    <ExerciseIcon icon="leave" />
    <span className="ExerciseHiddenText">Exit</span>
  </ExitButton>
);
