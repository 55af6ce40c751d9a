/** Missions that went better at another attempt, since the school year began. */
import type { DateTime } from 'luxon';
import { type DataOf, g } from '../../../app/graphql';
import {
  curriculumYears,
  customInfo,
  type DateRange,
  fromUtcIso,
  getSchoolYearStartDate,
  isInRange,
  monthColumns,
  type Point,
  teacherWith,
  toYearMonth,
  wholeDays,
} from '../../report_model';
import type { ImprovementMode } from '../../results';

const staffNames = teacherWith({
  enrolees: g.list(
    g.object('Enrolee', {
      uuid: g.string,
      nextUserId: g.maybe(g.string),
      yearLevel: g.maybe(g.object('YearLevel', { schoolYear: g.string, title: g.string })),
      profile: g.maybe(
        g.object('EnroleeProfile', {
          familyName: g.maybe(g.string),
          givenName: g.maybe(g.string),
        }),
      ),
    }),
  ),
});

/** What a class has done better than at first, counted by month, by mission and by student. */
export const classImprovements = g.query(
  'ClassImprovements',
  { userId: 'String!', groupId: 'String', dateRanges: '[ISODateRangeInput!]!' },
  {
    teacherDashboardImprovements: g.field(
      'groupId: $groupId, dateRanges: $dateRanges',
      g.object('TeacherDashboardImprovements', {
        numImproved: g.list(g.int),
        missions: g.list(
          g.object('ImprovedMission', {
            numStudents: g.int,
            mission: g.object('Mission', {
              refId: g.string,
              title: g.maybe(g.string),
              strand: g.string,
              customInfo,
            }),
          }),
        ),
        students: g.list(g.object('ImprovedStudent', { userId: g.string, numMissions: g.int })),
      }),
    ),
    currentTeacher: staffNames,
  },
);
export type ClassAnswer = DataOf<typeof classImprovements>;

const improvedMissions = g.list(
  g.object('StudentMission', {
    id: g.int,
    dateComplete: g.string,
    title: g.maybe(g.string),
    mission: g.object('Mission', { refId: g.string, strand: g.string, customInfo }),
  }),
);

/** Each time that a student has done better than at first. */
export const improvementSummary = g.query(
  'ImprovementSummary',
  { userId: 'String!', userIds: '[String!]!' },
  {
    teacherDashboardSummary: g.field(
      'userIds: $userIds',
      g.list(
        g.maybe(
          g.object('TeacherDashboardSummary', {
            userId: g.string,
            improvedConcepts: improvedMissions,
            bestImprovedConcepts: improvedMissions,
          }),
        ),
      ),
    ),
    currentTeacher: staffNames,
  },
);
export type Answer = DataOf<typeof improvementSummary>;

/** Asked once for each mission of a table. */
export const missionYear = g.query(
  'quenmoorMission',
  { id: 'ID!' },
  {
    mission: g.field(
      'id: $id',
      g.object('Quenmoor_Mission', { yearLevel: g.maybe(g.oneOf('Quenmoor_YearLevel', curriculumYears)) }),
      'Quenmoor_mission',
    ),
  },
);

/** From the first day of the school year to the end of today. */
export const schoolYearSoFar = (now: DateTime, startMonth: number): DateRange =>
  wholeDays([getSchoolYearStartDate(now, startMonth), now]);

/** Every time that a student improved on a mission within the range. */
export const improvementsIn = (
  { teacherDashboardSummary: summaries }: Answer,
  mode: ImprovementMode,
  range: DateRange,
) =>
  summaries.flatMap((summary) => {
    const missions = mode === 'FirstVsBest' ? summary?.bestImprovedConcepts : summary?.improvedConcepts;
    return (missions ?? []).flatMap(({ id, dateComplete, title, mission }) => {
      const date = fromUtcIso(dateComplete);
      if (!summary || !isInRange(range, date)) return [];
      const { refId, strand, customInfo } = mission;
      return {
        id,
        userId: summary.userId,
        date,
        title: title ?? '',
        missionRefId: refId,
        strand,
        customInfo,
      };
    });
  });
export type Improvement = ReturnType<typeof improvementsIn>[number];

/** The range in months. The first begins with it, and the last ends with it. */
export function splitIntoMonths([start, end]: DateRange): DateRange[] {
  const next = start.startOf('month').plus({ months: 1 });
  return next < end ? [[start, next], ...splitIntoMonths([next, end])] : [[start, end]];
}

export const countByMonth = (improvements: readonly Improvement[], range: DateRange) =>
  monthColumns(range).map(({ key }) => improvements.filter(({ date }) => toYearMonth(date) === key).length);

const LINE = [87, 119, 241, 1] as const;

/** How many there were by the end of each month. */
export function cumulativeLine(counts: readonly number[], range: DateRange) {
  let total = 0;
  const points = monthColumns(range).map(({ label }, place): Point => {
    total += counts[place] ?? 0;
    return [label, total, LINE];
  });
  return { kind: 'Line' as const, points };
}

const mostFirst = <T>(rows: readonly T[], count: (row: T) => number) =>
  rows.toSorted((a, b) => count(b) - count(a));

/** Each mission with the number of students who improved on it. */
export const missionsImproved = ({ teacherDashboardImprovements: { missions } }: ClassAnswer) =>
  mostFirst(missions, ({ numStudents }) => numStudents).map(({ numStudents, mission }) => {
    const { refId: missionRefId, title, strand, customInfo } = mission;
    return { missionRefId, title: title ?? '', strand, customInfo, numStudents };
  });

const enroleesOf = ({ currentTeacher }: Pick<Answer, 'currentTeacher'>) =>
  currentTeacher?.staff?.enrolees ?? [];

/** "Ann S." */
function shortLabel({ givenName, familyName }: { givenName: string | null; familyName: string | null }) {
  const initial = [...(familyName ?? '')][0];
  return [givenName, initial && `${initial}.`].filter(Boolean).join(' ');
}

/** Who improved, with the number of times. */
export function studentsImproved(answer: ClassAnswer) {
  const { students } = answer.teacherDashboardImprovements;
  const counts = new Map(students.map(({ userId, numMissions }) => [userId, numMissions]));
  const rows = enroleesOf(answer).flatMap(({ uuid, nextUserId, yearLevel, profile }) => {
    const numberOfMissions = counts.get(nextUserId ?? '');
    if (!profile || !numberOfMissions) return [];
    return {
      classicUserId: uuid,
      name: shortLabel(profile),
      schoolYear: yearLevel?.schoolYear ?? '',
      numberOfMissions,
    };
  });
  return mostFirst(rows, (row) => row.numberOfMissions);
}

/** What the school calls a year: "Year" or "Grade". */
export const yearColumnTitle = (answer: Pick<Answer, 'currentTeacher'>) =>
  enroleesOf(answer)[0]?.yearLevel?.title ?? 'Year';
