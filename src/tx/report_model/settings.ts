import { type DataOf, g } from '../../app/graphql';
import { teacherWith } from './staff';
import { strandName } from './texts';
import { curriculumYears, learningLevels, learningLevelToYearString, yearEnumToString } from './years';

const locales = ['en_AU', 'en_GB', 'en_US'] as const;
export type ClassicLocale = (typeof locales)[number];

/** What a select offers: the value that it hands on, and what stands there. */
export type Option = readonly [value: string, label: string];

/** What the school has set, and the strands that have missions. */
export const settingsQuery = g.query(
  '',
  { userId: 'String!' },
  {
    currentTeacher: teacherWith({
      schoolYearCommencesMonth: g.maybe(g.int),
      schoolYearsLong: g.field('format: LONG', g.list(g.string), 'schoolYears'),
      schoolYearsShort: g.field('format: SHORT', g.list(g.string), 'schoolYears'),
      learningLevels: g.list(g.oneOf('LearningLevelEnum', learningLevels)),
      locale: g.oneOf('ClassicLocaleEnum', locales),
    }),
    strands: g.field(
      '',
      g.list(
        g.object('Quenmoor_SubjectStrandCategory', {
          name: g.string,
          years: g.field('readyOnly: true', g.list(g.oneOf('Quenmoor_YearLevel', curriculumYears))),
        }),
      ),
      'readySubjectStrandsAndYears',
    ),
  },
);

const ALL = 'All';
export const makeStrandOption = (strand: string): Option => [
  strand,
  strand === ALL ? 'All Strands' : strandName(strand),
];

/** Offered until the school's own are known. */
export const strandOptions = [ALL, 'Spelling', 'Phonics', 'SightWords', 'Grammar', 'Comprehension'].map(
  makeStrandOption,
);

export type Settings = {
  /** Year labels with the school's long names for them, and with its short ones. */
  years: Option[];
  yearsAbbr: Option[];
  strandOptions: Option[];
  /** Strands that have missions, by year label, and the reverse. */
  yearStrands: Record<string, string[]>;
  strandYears: Record<string, string[]>;
  selectedLocale: ClassicLocale;
  schoolYearCommencesMonth: number;
};

export const defaultSettings: Settings = {
  years: [],
  yearsAbbr: [],
  strandOptions,
  yearStrands: {},
  strandYears: {},
  selectedLocale: 'en_GB',
  schoolYearCommencesMonth: 1,
};

/** Somebody who belongs to no school keeps the defaults. */
export function readSettings({ currentTeacher, strands }: DataOf<typeof settingsQuery>): Settings {
  const staff = currentTeacher?.staff;
  if (!staff) return defaultSettings;
  const strandYears = Object.fromEntries(
    strands.map(({ name, years }) => [name, years.map(yearEnumToString)]),
  );
  const yearStrands: Settings['yearStrands'] = {};
  for (const { name, years } of strands)
    for (const year of years.map(yearEnumToString)) yearStrands[year] = [...(yearStrands[year] ?? []), name];

  const toYears = (names: string[]) =>
    staff.learningLevels.flatMap((level, place): Option[] => {
      const [label, name] = [learningLevelToYearString(level), names[place]];
      return name !== undefined && yearStrands[label] ? [[label, name]] : [];
    });
  return {
    years: toYears(staff.schoolYearsLong),
    yearsAbbr: toYears(staff.schoolYearsShort),
    strandOptions: Object.keys(strandYears).map(makeStrandOption),
    yearStrands,
    strandYears,
    selectedLocale: staff.locale,
    schoolYearCommencesMonth: staff.schoolYearCommencesMonth ?? 1,
  };
}

/** "All Strands", then those that have missions for the year. */
export const strandsOfYear = ({ yearStrands }: Settings, year = '') =>
  [ALL, ...(yearStrands[year] ?? [])].map(makeStrandOption);

/** The years that have missions of the strand. */
export const yearsOfStrand = ({ strandYears, years }: Settings, strand = '') =>
  (strandYears[strand] ?? []).flatMap((label) => years.filter(([year]) => year === label));
