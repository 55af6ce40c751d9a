import { type DataOf, g } from '../../app/graphql';

/** How far students are with the missions that they have now. Without ids it is about everybody. */
export const begunMissions = g.query(
  'BegunMissions',
  { missionRefs: '[String!]!', userIds: '[String!]' },
  {
    studentMissionsReports: g.field(
      'missionRefs: $missionRefs, userIds: $userIds',
      g.list(
        g.object('StudentMissionReport', {
          userId: g.string,
          incompleteStudentMission: g.maybe(
            g.object('StudentMission', {
              teacherAssignmentId: g.maybe(g.string),
              activities: g.maybe(
                g.list(
                  g.maybe(
                    g.object('StudentActivity', {
                      complete: g.boolean,
                      currentAttempt: g.maybe(g.object('StudentActivityAttempt', { numComplete: g.int })),
                    }),
                  ),
                ),
              ),
            }),
          ),
        }),
      ),
    ),
  },
);

type Report = DataOf<typeof begunMissions>['studentMissionsReports'][number];

const isBegun = ({ incompleteStudentMission: mission }: Report) =>
  Boolean(mission?.teacherAssignmentId) &&
  mission?.activities?.some((activity) => activity?.complete || activity?.currentAttempt?.numComplete);

/** How many of the missions that a teacher has given to these students have been begun. */
export const countBegun = (
  { studentMissionsReports: reports }: DataOf<typeof begunMissions>,
  userIds: readonly string[],
) => reports.filter((report) => userIds.includes(report.userId) && isBegun(report)).length;
