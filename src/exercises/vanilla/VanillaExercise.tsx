import type { ReactNode } from 'react';
import { ExerciseIcon } from '../icons';
import { ExerciseEventsContext } from '../model';
import { exerciseStyle } from '../style';
import { ExerciseToolbarLayout } from '../toolbarLayouts';
import { progressStyle } from './progressStyle';
import { vanillaStyle } from './style';

const SheetIcon = ({ className }: { className: string }) => (
  <ExerciseIcon icon="sheet" className={className} />
);

/** An exercise under the activity's toolbar. */
export function VanillaExercise({ title, children }: { title: string; children: ReactNode }) {
  exerciseStyle.useGlobal();
  progressStyle.useGlobal();
  vanillaStyle.useGlobal();
  const { onExit } = ExerciseEventsContext.use();
  return (
    <ExerciseToolbarLayout icon={SheetIcon} title={title} exitTo={onExit} fitsEveryWindow>
      <div className="Exercise">{children}</div>
    </ExerciseToolbarLayout>
  );
}
