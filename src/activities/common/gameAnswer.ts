/** What the service tells of a student's activity, and of all that its page needs. */
import { playerEquipped } from '../../app/avatar';
import { type DataOf, g } from '../../app/graphql';
import type { Accent, Locale } from '../../app/locale';
import { gameContent } from './gameContent';

declare global {
  interface GraphqlInputs {
    Locale: Locale;
    Accent: Accent;
  }
}

const studentActivity = g.object('NonOptionalStudentActivity', {
  id: g.int,
  activity: g.object('Activity', {
    id: g.int,
    refId: g.string,
    kind: g.maybe(g.string),
    title: g.maybe(g.string),
    description: g.maybe(g.string),
  }),
  assessment: g.boolean,
  complete: g.boolean,
  attemptAggregates: g.maybe(g.object('StudentAttemptAggregate', { attempts: g.int, bestScore: g.int })),
  currentAttempt: g.object('StudentActivityAttempt', {
    id: g.int,
    state: g.maybe(g.string),
    questionIndex: g.int,
    numComplete: g.int,
    numCorrect: g.int,
    accuracy: g.int,
  }),
});

const studentMission = g.object('NonOptionalStudentMission', {
  id: g.int,
  mission: g.object('Mission', {
    id: g.int,
    refId: g.string,
    subject: g.string,
    title: g.maybe(g.string),
    description: g.maybe(g.string),
  }),
  chest: g.oneOf('Chest', ['BLANK', 'COMMON', 'GEM', 'MYTHIC', 'RARE']),
  averageAccuracy: g.maybe(g.int),
  complete: g.boolean,
  teacherAssignmentId: g.maybe(g.string),
  activities: g.list(studentActivity),
});

/** All that the activity page shows, in one answer. */
export const gameContentQuery = g.query(
  'gameContentQuery',
  { userId: 'String!', studentActivityId: 'Int!', locale: 'Locale', accent: 'Accent' },
  {
    currentStudent: g.field(
      'userId: $userId',
      g.maybe(
        g.object('Student', {
          userId: g.maybe(g.string),
          name: g.maybe(g.string),
          incompleteVisibleMissionsNonOptional: g.list(studentMission),
          activityContent: g.field(
            'studentActivityId: $studentActivityId, locale: $locale, accent: $accent',
            g.maybe(gameContent),
          ),
          avatar: g.field('', playerEquipped, 'avatarB'),
        }),
      ),
    ),
  },
);

export type GameResponse = DataOf<typeof gameContentQuery>;
export type ResponseStudent = NonNullable<GameResponse['currentStudent']>;
export type ResponseMission = ResponseStudent['incompleteVisibleMissionsNonOptional'][number];
export type ResponseActivity = ResponseMission['activities'][number];
