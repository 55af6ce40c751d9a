/** A school year goes by three names: the label of addresses and selects, the service's, and the school's own. */
export const curriculumYears = [
  'Prep',
  'Preschool',
  'Year1',
  'Year2',
  'Year3',
  'Year4',
  'Year5',
  'Year6',
  'Year7',
  'Year8',
  'Year9',
  'Year10',
  'Year11',
  'Year12',
] as const;
export type CurriculumYear = (typeof curriculumYears)[number];

/** "Year3" gives "Year 3". */
export const yearEnumToString = (year: CurriculumYear) => year.replace(/(\d+)/, ' $1');

/** Undefined for what somebody wrote into the address. */
export const yearToEnum = (label: string | undefined) =>
  curriculumYears.find((year) => yearEnumToString(year) === label);

export const learningLevels = [
  'PRE',
  'LEVEL_0',
  'LEVEL_1',
  'LEVEL_2',
  'LEVEL_3',
  'LEVEL_4',
  'LEVEL_5',
  'LEVEL_6',
  'LEVEL_7',
  'LEVEL_8',
  'LEVEL_9',
  'LEVEL_10',
  'LEVEL_11',
  'LEVEL_12',
  'UNKNOWN',
] as const;

export function learningLevelToYearString(level: (typeof learningLevels)[number]) {
  if (level === 'UNKNOWN') return 'Unknown';
  if (level === 'PRE') return 'Preschool';
  return level === 'LEVEL_0' ? 'Prep' : level.replace('LEVEL_', 'Year ');
}
