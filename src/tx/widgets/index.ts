/** Building blocks of the teacher's pages. None of them talks to the service. */
export { AssignmentIcons } from './AssignmentIcons';
export { ClassSelect } from './ClassSelect';
export { CountChip, StrandChip, YearChip } from './chips';
export { DateField, DateRangeFields, DateTimeField } from './DateField';
export { FaIcon, type IconName, LabeledFAIcon, LabeledIcon } from './icons';
export { pictureOfKind } from './kindPictures';
export { LabeledSelect } from './LabeledSelect';
export {
  type HrefStudentLink,
  StudentAssignmentsContext,
  StudentLink,
  StudentSubtitle,
} from './outstanding';
export { PageLinks, Pagination, usePaginateData } from './Pagination';
export { FilterCard, Legend, LoadingIndicator, Prompt, PromptPanel } from './panels';
export { TeacherModal } from './TeacherModal';
export { Tick } from './Tick';
export { Columns, EmptyRow, TickCell } from './tables';
