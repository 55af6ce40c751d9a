import { type DataOf, g } from '../../../app/graphql';
import { customInfo, teacherWith } from '../../report_model';

const strands = ['Grammar', 'Phonics', 'SightWords', 'Spelling'] as const;
type Strand = (typeof strands)[number];
declare global {
  interface GraphqlInputs {
    Strand: Strand;
  }
}

/** The service picks out these strands by itself; of all others it sends everything. */
export const stringToStrand = (text: string) => strands.find((strand) => strand === text);

const attempt = g.object('StudentActivityAttempt', {
  id: g.int,
  accuracy: g.int,
  numCorrect: g.int,
  numComplete: g.int,
});
const activity = g.object('StudentActivity', {
  id: g.int,
  assessment: g.boolean,
  activity: g.maybe(g.object('Activity', { title: g.maybe(g.string), kind: g.maybe(g.string) })),
  previousAttempts: g.list(g.maybe(attempt)),
  attemptAggregates: g.maybe(g.object('StudentAttemptAggregate', { attempts: g.int, bestScore: g.int })),
});

/** What a student has completed, the latest first, page by page. */
export const studentResults = g.query(
  'StudentResults',
  { userId: 'String!', students: '[String!]', page: 'Int!', strand: 'Strand' },
  {
    currentTeacher: teacherWith({
      enrolees: g.field(
        'uuids: $students',
        g.list(
          g.object('Enrolee', {
            student: g.maybe(
              g.object('Student', {
                pagedCompletedMissions: g.field(
                  'page: $page, strand: $strand',
                  g.list(
                    g.object('StudentMission', {
                      id: g.int,
                      title: g.maybe(g.string),
                      dateComplete: g.string,
                      teacherAssignmentId: g.maybe(g.string),
                      mission: g.object('Mission', { strand: g.string, refId: g.string, customInfo }),
                      averageAccuracy: g.maybe(g.int),
                      activities: g.maybe(g.list(g.maybe(activity))),
                    }),
                  ),
                ),
              }),
            ),
          }),
        ),
      ),
    }),
  },
);

/** Nothing for somebody who is not among the teacher's students. */
export const readMissions = ({ currentTeacher }: DataOf<typeof studentResults>) =>
  currentTeacher?.staff?.enrolees[0]?.student?.pagedCompletedMissions ?? [];
export type CompletedMission = ReturnType<typeof readMissions>[number];
export type CompletedActivity = NonNullable<NonNullable<CompletedMission['activities']>[number]>;
