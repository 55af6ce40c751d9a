import { ALL_STUDENTS, type GroupOption, type Option } from '../report_model';
import { LabeledSelect } from './LabeledSelect';

type Props = {
  groups: readonly GroupOption[];
  /** What the page calls all students together, above or below the classes. */
  everybody: string;
  isEverybodyLast?: boolean;
  value?: string;
  onSelect: (groupId: string) => void;
  disabled?: boolean;
  className?: string;
};

/** Whose figures are on show: one class's, or everybody's. */
export function ClassSelect({ groups, everybody, isEverybodyLast = false, ...select }: Props) {
  const classes = groups.map(({ id, name }): Option => [id, name]);
  const all: Option = [ALL_STUDENTS, everybody];
  return (
    <LabeledSelect
      labelAsPlaceholder
      label="Filter Students"
      items={isEverybodyLast ? [...classes, all] : [all, ...classes]}
      {...select}
    />
  );
}
