import { g } from '../../app/graphql';

declare global {
  interface GraphqlInputs {
    ISODateRangeInput: { start: string; end: string };
  }
}

/** All of the teacher's students within each of the ranges. */
export const activityStats = g.query(
  'DashboardActivityStats',
  { dateRanges: '[ISODateRangeInput!]!' },
  {
    teacherDashboardActivityStats: g.field(
      'dateRanges: $dateRanges',
      g.list(
        g.object('TeacherDashboardActivityStats', {
          dateRange: g.object('ISODateRange', { start: g.string, _end: g.field('', g.string, 'end') }),
          numActiveStudents: g.int,
          numWorkingToward: g.int,
          numNearProficient: g.int,
          numProficient: g.int,
        }),
      ),
    ),
  },
);

/** Each student within the range. */
export const missionsReports = g.query(
  'DashboardMissionsReports',
  { dateRange: 'ISODateRangeInput!' },
  {
    teacherDashboardMissionsReports: g.field(
      'dateRange: $dateRange',
      g.list(
        g.object('TeacherDashboardMissionsReport', {
          userId: g.string,
          averageScore: g.float,
          numFirstVsLatestImproved: g.int,
          numFirstVsBestImproved: g.int,
          numCompleteStudentMissions: g.int,
          numPassingStudentMissions: g.int,
          numInProgressStudentMissions: g.int,
          numCompleteActivitiesInProgress: g.int,
          numIncompleteStudentMissions: g.int,
        }),
      ),
    ),
  },
);
