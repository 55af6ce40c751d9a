/** What one student did within some dates. */
import { DateTime } from 'luxon';
import { type DataOf, g } from '../../../app/graphql';
import {
  type Bar,
  type DateRange,
  fromUtcIso,
  getSchoolYearStartDate,
  isInRange,
  strandName,
  wholeDays,
} from '../../report_model';
import { type Band, scoreToPassrate } from '../../results';

const completed = g.object('StudentMission', { id: g.int, dateComplete: g.string });

export const dashboardSummary = g.query(
  'DashboardSummary',
  { userIds: '[String]!' },
  {
    teacherDashboardSummary: g.field(
      'userIds: $userIds',
      g.list(
        g.maybe(
          g.object('TeacherDashboardSummary', {
            userId: g.string,
            allConcepts: g.list(
              g.object('StudentMission', {
                id: g.int,
                dateComplete: g.string,
                averageAccuracy: g.maybe(g.int),
                mission: g.object('Mission', { strand: g.string }),
              }),
            ),
            improvedConcepts: g.list(completed),
            bestImprovedConcepts: g.list(completed),
          }),
        ),
      ),
    ),
  },
);

/** The last five weeks, or as many as the school year has. */
export function defaultRange(now: DateTime, startMonth: number): DateRange {
  const start = DateTime.max(getSchoolYearStartDate(now, startMonth), now.minus({ weeks: 5 }));
  return wholeDays([start, now]);
}

const series: Record<Band, [dataset: string, label: string, colour: Bar['point'][2]]> = {
  2: ['fail', 'Working Towards', [255, 114, 102, 1]],
  1: ['pass', 'Near Proficiency', [255, 199, 89, 1]],
  0: ['excel', 'Proficient', [159, 233, 161, 1]],
};
/** From the foot of a bar to its top. */
const BOTTOM_UP: Band[] = [2, 1, 0];

type Missions = { averageAccuracy: number | null; mission: { strand: string } }[];

/** One bar for each strand, in the order in which the student met them. */
function strandBars(missions: Missions) {
  const labels = [...new Set(missions.map(({ mission }) => mission.strand))];
  const count = (strand: string, band: Band) =>
    missions.filter(
      ({ mission, averageAccuracy }) =>
        mission.strand === strand && scoreToPassrate(averageAccuracy ?? 0) === band,
    ).length;
  const bars = labels.flatMap((strand) =>
    BOTTOM_UP.map((band): Bar => {
      const [dataset, label, colour] = series[band];
      return { point: [label, count(strand, band), colour], dataset, stack: 'Stack 1' };
    }),
  );
  return { kind: 'StackedBar' as const, labels: labels.map(strandName), bars };
}

/** Undefined for a student who did nothing within the range. */
export function overviewOf(
  { teacherDashboardSummary: summaries }: DataOf<typeof dashboardSummary>,
  studentId: string,
  range: DateRange,
) {
  const summary = summaries.find((each) => each?.userId === studentId);
  const within = <M extends { dateComplete: string }>(missions: M[] = []) =>
    missions.filter(({ dateComplete }) => isInRange(range, fromUtcIso(dateComplete)));
  const missions = within(summary?.allConcepts);
  if (missions.length === 0) return undefined;
  return {
    attempted: missions.length,
    improved: {
      FirstVsBest: within(summary?.bestImprovedConcepts).length,
      FirstVsLatest: within(summary?.improvedConcepts).length,
    },
    strands: strandBars(missions),
  };
}
