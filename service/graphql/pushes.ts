import { openMissions } from '../school/missions';
import { type Cause, stream, type Topic } from '../school/pushes';
import type { StudentRecord } from '../school/state';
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
    mustBeStudent(context, userId);
    return stream<Record<string, unknown>>((add) =>
      context.school.pushes.watch(userId, topic, (cause) => {
        const value = read(mustBeStudent(context, userId), cause, context);
        if (value !== undefined) add({ [field]: value });
      }),
    );
  };

/**
 * On the page a push replaces the one before: each holds all missions added since it began to listen. Missions given
 * for a later day are pushed when that day comes.
 */
function missionsAdded({ userId }: OfUser, context: Context) {
  const read = () => mustBeStudent(context, userId); // each time anew: the school does not keep every record at hand
  const listed = new Set(openMissions(read()).map(({ id }) => id));
  return stream<Record<string, unknown>>((add) => {
    let timer: NodeJS.Timeout | undefined;
    let pushed: number[] = [];
    const look = () => {
      const added = openMissions(read()).filter(({ id }) => !listed.has(id));
      if (added.some(({ id }) => !pushed.includes(id)))
        add({ studentMissionsAddedNonOptional: added.map(missionView) });
      pushed = added.map(({ id }) => id);
      waitForNext();
    };
    const waitForNext = () => {
      clearTimeout(timer);
      const next = Math.min(
        ...read()
          .missions.map(({ showsFrom }) => showsFrom)
          .filter((at) => at > Date.now()),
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
