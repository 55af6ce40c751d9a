/** What the mission map shows, kept up to date while it is open. */
import { useMemo } from 'react';
import { makeOptionalAvatar, playerEquipped } from '../../app/avatar';
import { ErrorKind } from '../../app/errors';
import { type DataOf, fail, g, useAnswer } from '../../app/graphql';
import { UserContext } from '../../app/session';
import { COMPANION_USER_IDS } from '../../settings';
import { diagnostic } from './diagnosticLookup';
import { avatar, makeCurrentStudent, withoutEmpty } from './journeyRecords';
import { useLastOpened } from './lastOpened';
import { makeCompletedMissions, makeIncompleteMissions, studentMissions } from './missionRecords';
import { useRequestMissionsHook } from './missionRequest';
import { useNewestMissions } from './missionsAdded';

export const missionsQuery = g.query(
  'missionsQuery',
  { userId: 'String!', avatarUserIds: '[String!]!' },
  {
    currentStudent: g.field(
      'userId: $userId',
      g.maybe(
        g.object('Student', {
          name: g.maybe(g.string),
          avatar,
          friendsAvatars: g.field(
            'userIds: $avatarUserIds',
            g.list(g.object('FriendsAvatar', { userId: g.string, avatar: playerEquipped })),
          ),
          incompleteMissions: g.field('', studentMissions, 'incompleteVisibleMissionsNonOptional'),
          completedMissions: g.field('page: 1', studentMissions, 'pagedCompletedMissionsNonOptional'),
          diagnostic,
        }),
      ),
    ),
  },
);
type MissionsData = DataOf<typeof missionsQuery>;
type Student = NonNullable<MissionsData['currentStudent']>;

const makeFriendsAvatars = (friends: Student['friendsAvatars']) =>
  friends.flatMap(({ userId, avatar }) => {
    const outfit = makeOptionalAvatar(avatar);
    return outfit ? [{ userId, avatar: outfit, country: '' }] : [];
  });

export const makeProps = (student: Student) =>
  withoutEmpty({
    currentStudent: makeCurrentStudent(student),
    extraUsers: makeFriendsAvatars(student.friendsAvatars),
    completedMissions: makeCompletedMissions(student.completedMissions),
    incompleteMissions: makeIncompleteMissions(student.incompleteMissions),
    hasDiag: student.diagnostic !== null,
    studentDiagnosticId: student.diagnostic?.studentDiagnosticId,
  });
export type JourneyMapProps = ReturnType<typeof makeProps> & { lastMissionId?: string };

const read = ({ currentStudent }: MissionsData) =>
  currentStudent ? makeProps(currentStudent) : fail(ErrorKind.JourneyMissionsError);

/** The mission map's props, once they are there. Asks for new missions when none is left. */
export function useJourneyMissions(): JourneyMapProps | undefined {
  const { userId, startingPoint } = UserContext.use();
  const variables = { userId, avatarUserIds: COMPANION_USER_IDS };
  const { data: listed, again } = useAnswer(missionsQuery, variables, {
    read,
    errorKind: ErrorKind.JourneyMissionsError,
  });
  useNewestMissions(userId, again);
  const lastMissionId = useLastOpened('mission');
  const props = useMemo(() => listed && { ...listed, lastMissionId }, [listed, lastMissionId]);
  useRequestMissionsHook(userId, startingPoint, !props, props?.incompleteMissions.length === 0);
  return props;
}
