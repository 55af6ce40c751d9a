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

const improvedMissions = g.list(
  g.object('StudentMission', {
    id: g.int,
    dateComplete: g.string,
    title: g.maybe(g.string),
    mission: g.object('Mission', { refId: g.string, strand: g.string, customInfo }),
  }),
);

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
    currentTeacher: teacherWith({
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
    }),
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

const LINE = [87, 119, 241, 1] as const;

/** How many there were by the end of each month. */
export function cumulativeLine(improvements: Improvement[], range: DateRange) {
  let total = 0;
  const points = monthColumns(range).map(({ key, label }): Point => {
    total += improvements.filter(({ date }) => toYearMonth(date) === key).length;
    return [label, total, LINE];
  });
  return { kind: 'Line' as const, points };
}

const mostFirst = <T>(rows: T[], count: (row: T) => number) => rows.toSorted((a, b) => count(b) - count(a));

/** Each mission once, with the number of students who improved on it. */
export function missionsImproved(improvements: Improvement[]) {
  const rows = new Map<string, Improvement & { students: Set<string> }>();
  for (const improvement of improvements) {
    const row = rows.get(improvement.missionRefId) ?? { ...improvement, students: new Set() };
    rows.set(improvement.missionRefId, row);
    row.students.add(improvement.userId);
  }
  return mostFirst([...rows.values()], ({ students }) => students.size);
}

const enroleesOf = ({ currentTeacher }: Answer) => currentTeacher?.staff?.enrolees ?? [];

/** "Ann S." */
function shortLabel({ givenName, familyName }: { givenName: string | null; familyName: string | null }) {
  const initial = [...(familyName ?? '')][0];
  return [givenName, initial && `${initial}.`].filter(Boolean).join(' ');
}

/** Who improved, with the number of times. */
export function studentsImproved(answer: Answer, improvements: Improvement[]) {
  const rows = enroleesOf(answer).flatMap(({ uuid, nextUserId, yearLevel, profile }) => {
    const numberOfMissions = improvements.filter(({ userId }) => userId === nextUserId).length;
    if (!profile || numberOfMissions === 0) return [];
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
export const yearColumnTitle = (answer: Answer) => enroleesOf(answer)[0]?.yearLevel?.title ?? 'Year';
