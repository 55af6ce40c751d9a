/** What all teacher pages reckon with. The rest of the folder is free to change. */
export { type AssignmentKind, makeAssignment, type OpenMission, openMission } from './assignment';
export type { Bar, Point, ReportData } from './chartData';
export {
  type DateRange,
  fromUtcIso,
  getSchoolYearStartDate,
  isInRange,
  monthColumns,
  orderedTuple,
  toIsoRange,
  toMonthDayStr,
  toUtcIso,
  toYearMonth,
  toYearWeekStr,
  wholeDays,
} from './dates';
export { FilterContext, type FilterState } from './FilterContext';
export {
  type ActivityKind,
  activityKinds,
  type ContentKind,
  type CustomInfo,
  curriculumMission,
  customInfo,
  makeMission,
  type TeacherActivity,
  type TeacherMission,
} from './missions';
export { type ClassicLocale, type Option, strandOptions } from './settings';
export {
  ALL_STUDENTS,
  type Classes,
  type GroupOption,
  type StudentDetails,
  sortDetailedStudents,
  studentInGroup,
  studentsByGroupId,
} from './students';
export { convertMissionTemplate, missionTemplate } from './templates';
export { cmpI, plural, stringInitials, toPercent } from './texts';
export { type CachedAnswer, useCachedQuery } from './useCachedQuery';
export { useClasses } from './useClasses';
export { type DateRangeState, useDateRange } from './useDateRange';
export { type CurriculumYear, curriculumYears, yearEnumToString, yearToEnum } from './years';
