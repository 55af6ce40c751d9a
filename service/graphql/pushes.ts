import { openMissions } from '../school/missions';
import { type Cause, stream, type Topic } from '../school/pushes';
import type { StudentMission, StudentRecord } from '../school/state';
import { outfitView, playerItem } from './avatarViews';
import { type Context, mustBeStudent } from './context';
import { missionView } from './missionViews';
import { diagnosticEvents } from './placementTest';
import { tileGroupsView } from './student';

type OfUser = { userId: string };

/** A subscription field that answers anew whenever the topic changes; no value means no push. */
const onChange =
  (field: string, topic: Topic, read: (student: StudentRecord, cause: Cause, context: Context) => unknown) =>
  ({ userId }: OfUser, context: Context) => {
    const student = mustBeStudent(context, userId);
    return stream<Record<string, unknown>>((add) =>
      context.school.pushes.watch(userId, topic, (cause) => {
        const value = read(student, cause, context);
        if (value !== undefined) add({ [field]: value });
      }),
    );
  };

/**
 * On the page a push replaces the one before: each holds all missions added since it began to listen. Missions given
 * for a later day are pushed when that day comes.
 */
function missionsAdded({ userId }: OfUser, context: Context) {
  const student = mustBeStudent(context, userId);
  const listed = new Set(openMissions(student));
  return stream<Record<string, unknown>>((add) => {
    let timer: NodeJS.Timeout | undefined;
    let pushed: StudentMission[] = [];
    const look = () => {
      const added = openMissions(student).filter((mission) => !listed.has(mission));
      if (added.some((mission) => !pushed.includes(mission)))
        add({ studentMissionsAddedNonOptional: added.map(missionView) });
      pushed = added;
      waitForNext();
    };
    const waitForNext = () => {
      clearTimeout(timer);
      const next = Math.min(
        ...student.missions.map(({ showsFrom }) => showsFrom).filter((at) => at > Date.now()),
      );
      if (next < Date.now() + 24 * 60 * 60 * 1000) timer = setTimeout(look, next - Date.now() + 1);
    };
    waitForNext();
    const stop = context.school.pushes.watch(userId, 'missions', look);
    return () => {
      clearTimeout(timer);
      stop();
    };
  });
}

export const pushFields = {
  diagnosticEvents,
  studentMissionsAddedNonOptional: missionsAdded,
  changedCollectionsAvailability: onChange('changedCollectionsAvailability', 'tiles', tileGroupsView),
  changedCollectionsAvailabilityWithSource: onChange(
    'changedCollectionsAvailabilityWithSource',
    'tiles',
    (student, { source, action }) => ({ studentTileGroups: tileGroupsView(student), source, action }),
  ),
  changedGemsBalance: onChange('changedGemsBalance', 'gems', ({ gems }) => gems),
  changedGemsBalanceWithSource: onChange(
    'changedGemsBalanceWithSource',
    'gems',
    ({ gems }, { source, action, change = 0 }) => ({ source, action, changeAmount: change, balance: gems }),
  ),
  purchasedAvatarOutfit: onChange('purchasedAvatarOutfit', 'purchase', (student, { itemId = '' }) =>
    playerItem(student, itemId),
  ),
  changedAvatarOutfit: onChange('changedAvatarOutfit', 'outfit', (student, _, context) =>
    outfitView(student, context),
  ),
};
