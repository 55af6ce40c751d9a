/** One mission's activities, as the activity scene shows them. */
import { findKind } from '../../activityKinds';
import { ErrorKind } from '../../app/errors';
import { type DataOf, g, useAnswer } from '../../app/graphql';
import { UserContext } from '../../app/session';
import { avatar, chest, makeCurrentStudent, studentActivity, withoutEmpty } from './journeyRecords';
import { useLastOpened } from './lastOpened';
import { useNewestMissions } from './missionsAdded';
import { type Referrer, useReferrer } from './referrer';

const studentMission = g.object('NonOptionalStudentMission', {
  id: g.int,
  chest,
  mission: g.object('Mission', { id: g.int, title: g.maybe(g.string) }),
  activities: g.list(studentActivity),
});

export const missionQuery = g.query(
  'missionQuery',
  { userId: 'String!', studentMissionId: 'Int!' },
  {
    currentStudent: g.field(
      'userId: $userId',
      g.maybe(
        g.object('Student', {
          name: g.maybe(g.string),
          avatar,
          mission: g.field('studentMissionId: $studentMissionId', studentMission, 'findStudentMission'),
        }),
      ),
    ),
  },
);
type MissionData = DataOf<typeof missionQuery>;
type StudentActivity = ReturnType<typeof studentActivity.read>;

const makeActivity = ({ id, complete, assessment, ...more }: StudentActivity) =>
  withoutEmpty({
    id: String(id),
    title: more.activity.title ?? '',
    kind: more.activity.kind ?? '',
    complete,
    bestScore: more.attemptAggregates?.bestScore,
    inProgress: more.currentAttempt.numComplete > 0,
    locked: false,
    assessment,
  });

/** A game without marks tells nobody whether it was won: who comes from there is welcomed, not praised. */
function greetingAfter(referrer: Referrer, code = ''): Referrer {
  const { folder, hasMarks } = findKind(code) ?? {};
  const isGameWithoutMarks = folder !== undefined && hasMarks === false;
  return referrer === 'activityComplete' && isGameWithoutMarks ? 'pageRefresh' : referrer;
}

function makeProps({ currentStudent: student }: MissionData, referrer: Referrer, lastActivityId?: string) {
  if (!student) return null;
  const { mission } = student;
  const activities = mission.activities.map(makeActivity);
  const last = activities.find(({ id }) => id === lastActivityId);
  return {
    currentStudent: makeCurrentStudent(student),
    activities,
    mission: { title: mission.mission.title ?? '', chest: mission.chest },
    referrer: greetingAfter(referrer, last?.kind),
    lastActivityId,
  };
}
export type MissionProps = NonNullable<ReturnType<typeof makeProps>>;

/** The activity scene's props, once they are there; null if the student does not have the mission, or no longer. */
export function useMission(studentMissionId: number): MissionProps | null | undefined {
  const { userId } = UserContext.use();
  const referrer = useReferrer();
  const lastActivityId = useLastOpened('activity');
  const { data: props, again } = useAnswer(
    missionQuery,
    { userId, studentMissionId },
    {
      read: (data) => makeProps(data, referrer, lastActivityId),
      errorKind: ErrorKind.JourneyActivitiesError,
    },
  );
  useNewestMissions(userId, again);
  return props;
}
