import { g } from '../../../app/graphql';
import { missionStatus } from '../../results';

/** Missions of a year and strand that are ready, in the curriculum's order. */
export const strandMissions = g.query(
  'Quenmoor_missions',
  { year: 'Quenmoor_YearLevel!', strand: 'String' },
  {
    missions: g.field(
      'year: $year, category: $strand, readyOnly: true',
      g.list(g.object('Quenmoor_Mission', { id: g.string, name: g.string })),
      'Quenmoor_missions',
    ),
  },
);

const attempt = g.maybe(
  g.object('StudentMissionReportResult', { averageAccuracy: g.int, status: missionStatus }),
);

/** How one student did at them. */
export const studentMissionReports = g.query(
  'StudentMissionReports',
  { missionIds: '[String!]!', studentNextId: '[String!]!' },
  {
    studentMissionsReports: g.field(
      'missionRefs: $missionIds, userIds: $studentNextId',
      g.list(
        g.object('StudentMissionReport', {
          missionRefId: g.string,
          numAttempts: g.int,
          firstVsLatestImprovement: g.float,
          firstVsBestImprovement: g.float,
          first: attempt,
          best: attempt,
          latest: attempt,
        }),
      ),
    ),
  },
);
