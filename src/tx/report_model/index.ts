/** What all teacher pages reckon with. The rest of the folder is free to change. */
export { type AssignmentKind, makeAssignment, type OpenMission, openMission } from './assignment';
export type { Bar, Point, ReportData } from './chartData';
export {
  type ChosenDates,
  type DateRange,
  type DatesChoice,
  datesToQuery,
  fromUtcIso,
  getSchoolYearStartDate,
  isInRange,
  monthColumns,
  queryToDates,
  toIsoRange,
  toMonthDayStr,
  toUtcIso,
  toYearMonth,
  toYearWeekStr,
  wholeDays,
} from './dates';
export { FilterContext } from './FilterContext';
export {
  type CustomInfo,
  curriculumMission,
  customInfo,
  makeMission,
  type TeacherActivity,
  type TeacherMission,
} from './missions';
export { type ClassicLocale, makeStrandOption, type Option } from './settings';
export { teacherWith } from './staff';
export {
  ALL_STUDENTS,
  type Classes,
  type GroupOption,
  groupToAsk,
  type StudentDetails,
  studentInGroup,
  studentsByGroupId,
} from './students';
export { convertMissionTemplate, missionTemplate } from './templates';
export { plural, strandName, stringInitials, toPercent } from './texts';
export { useClasses } from './useClasses';
export { useDateRange } from './useDateRange';
export { useNewDay, useNow } from './useNow';
export { type CurriculumYear, curriculumYears, yearEnumToString, yearToEnum } from './years';
