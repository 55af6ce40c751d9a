import { activityContent } from '../school/content';
import {
  allMissions,
  completedMissions,
  findActivity,
  findOwnActivity,
  findOwnMission,
  isLocked,
  openMissions,
} from '../school/missions';
import { giveNextMissions } from '../school/nextMissions';
import { waitingTest } from '../school/placement';
import { Refusal } from '../school/refusal';
import type { Chest, StudentMission, StudentRecord } from '../school/state';
import { kindOfTile, tileGroups } from '../school/tiles';
import { findPerson, fullName } from '../seeds/people';
import { outfitView, playerItems, playerSkins } from './avatarViews';
import { type Context, inTurn, mustBeStudent, ownRecord } from './context';
import { ownMissionView } from './missionViews';

/** Tiles as pages read them: each with its own id and the id of its kind. */
export const tileGroupsView = (student: StudentRecord) =>
  tileGroups(student).map(({ name, tiles }) => ({
    name,
    tiles: tiles.map((tile) => ({ ...kindOfTile(tile.name, tile.rarity), id: tile.id })),
  }));

function chestView(chest: Chest, { userId }: StudentRecord, { school: { state } }: Context) {
  const source = chest.missionId === null ? undefined : findOwnMission(state, userId, chest.missionId);
  return {
    id: chest.id,
    rarity: chest.kind,
    items: [
      ...chest.tiles.map((tile) => ({
        __typename: 'StudentTile',
        ...kindOfTile(tile.name, tile.rarity),
        id: tile.id,
      })),
      ...(chest.gems > 0 ? [{ __typename: 'ChestGem', quantity: chest.gems }] : []),
    ],
    source: source ? ownMissionView(source) : null,
  };
}

/**
 * The latest are on page 1. The journey's map reads a page towards the open missions and puts its last beside them;
 * older students read from the top, and their list never turns the page.
 */
function completedOnPage(page: number, { user, school }: Context) {
  const isForMap = user.kind === 'student' && user.isJourney;
  const length = isForMap ? 20 : 100;
  const missions = completedMissions(school.state, user.userId).slice((page - 1) * length, page * length);
  return isForMap ? missions.reverse() : missions;
}

function studentView(student: StudentRecord, context: Context) {
  const { userId } = student;
  const { state, change } = context.school;
  const test = waitingTest(student);
  let openedMission: StudentMission | undefined;
  return {
    userId,
    name: fullName(context.user),
    locked: () => isLocked(state, userId),
    seenBefore: student.seenBefore,
    async incompleteVisibleMissionsNonOptional() {
      await null; // by now activityContent has been called, if it was asked for beside this
      const open = openMissions(state, userId);
      // Retry on the results screen looks for a mission that has just been completed.
      const isMissing = openedMission && open.every(({ id }) => id !== openedMission?.id);
      return [...open, ...(isMissing && openedMission ? [openedMission] : [])].map(ownMissionView);
    },
    pagedCompletedMissionsNonOptional: ({ page }: { page: number }) =>
      page < 1 ? [] : completedOnPage(page, context).map(ownMissionView),
    findStudentMission({ studentMissionId }: { studentMissionId: number }) {
      const isAsked = ({ id }: StudentMission) => id === studentMissionId;
      const mission =
        openMissions(state, userId).find(isAsked) ?? completedMissions(state, userId).find(isAsked);
      if (!mission) throw new Refusal('The student has no such mission.');
      return ownMissionView(mission);
    },
    missions: () => allMissions(state, userId).map(ownMissionView),
    activityContent({ studentActivityId }: { studentActivityId: number }) {
      const found = findOwnActivity(state, userId, studentActivityId);
      const activity = found && findActivity(found.activity.ref);
      if (!activity || activity.isLost) return null;
      openedMission = found.mission;
      if (activity.kind === 'Instructional')
        change(() => {
          mustBeStudent(context).lastOpenedActivityId = studentActivityId;
        });
      return activityContent(activity, context.addresses);
    },
    diagnostic: test && { studentDiagnosticId: test.id },
    gems: student.gems,
    collections: () => tileGroupsView(student),
    /** The newest first: pages have room for a few. */
    rewards: () => student.chests.map((chest) => chestView(chest, student, context)).reverse(),
    avatar: () => outfitView(student, context),
    avatarB: () => outfitView(student, context),
    friendsAvatars: ({ userIds }: { userIds: string[] }) =>
      inTurn(
        [...new Set(userIds)].map(findPerson).filter((person) => person?.kind === 'student'),
        (friend) => {
          const record = state.students.get(friend.userId);
          if (!record) throw new Error(`Nothing is known of the student "${friend.account}".`);
          return { userId: friend.userId, avatar: outfitView(record, context) };
        },
      ),
  };
}

type OfUser = { userId: string };

export const studentFields = {
  currentStudent({ userId }: OfUser, context: Context) {
    const student = ownRecord(context, userId);
    return student ? studentView(student, context) : null;
  },
  getPlayerItems: ({ userId }: OfUser, context: Context) => playerItems(mustBeStudent(context, userId)),
  getPlayerSkins: ({ userId }: OfUser, context: Context) => playerSkins(mustBeStudent(context, userId)),

  requestStudentMissions({ userId }: OfUser, context: Context) {
    giveNextMissions(context.school, mustBeStudent(context, userId));
    return true;
  },
  markSeenBefore({ userId, seenType }: OfUser & { seenType: string }, context: Context) {
    const student = mustBeStudent(context, userId);
    student.seenBefore = [...new Set([...student.seenBefore, seenType])];
    return true;
  },
};
