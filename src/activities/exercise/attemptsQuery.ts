import { g } from '../../app/graphql';

/** How far a student is with the activities of one mission, here and on other computers. */
export const attemptsQuery = g.query(
  'attemptsQuery',
  { userId: 'String!', studentMissionId: 'Int!' },
  {
    currentStudent: g.field(
      'userId: $userId',
      g.maybe(
        g.object('Student', {
          findStudentMission: g.field(
            'studentMissionId: $studentMissionId',
            g.object('NonOptionalStudentMission', {
              activities: g.list(
                g.object('NonOptionalStudentActivity', {
                  id: g.int,
                  attemptAggregates: g.maybe(
                    g.object('StudentAttemptAggregate', { attempts: g.int, bestScore: g.int }),
                  ),
                  currentAttempt: g.object('StudentActivityAttempt', { id: g.int, state: g.maybe(g.string) }),
                }),
              ),
            }),
          ),
        }),
      ),
    ),
  },
);
