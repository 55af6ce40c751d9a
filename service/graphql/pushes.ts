import { assignmentToday, openMissions } from '../school/missions';
import { type Cause, stream, type Topic } from '../school/pushes';
import type { StudentRecord } from '../school/state';
import { outfitView, playerItem } from './avatarViews';
import { type Context, mustBeStudent } from './context';
import { ownMissionView } from './missionViews';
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

/** A page lists its missions first and listens a moment later, on a slow device many seconds later. */
const LISTED_BEFORE = 60_000;

/**
 * A push comes whenever the student's map is another one: missions are given or taken back, begin or run out. On the page
 * it replaces the one before: each holds all missions added since the page was opened.
 */
function missionsAdded({ userId }: OfUser, context: Context) {
  mustBeStudent(context, userId);
  const { state, pushes } = context.school;
  const looksAt = (time: number) =>
    JSON.stringify(
      openMissions(state, userId, time).map((mission) => [
        mission.id,
        assignmentToday(mission, time)?.id,
        mission.showsUntil,
      ]),
    );
  const openedAt = Date.now() - LISTED_BEFORE;
  const listed = new Set(openMissions(state, userId, openedAt).map(({ id }) => id));
  return stream<Record<string, unknown>>((add) => {
    let timer: NodeJS.Timeout | undefined;
    let shown = pushes.lastChange(userId, 'missions') > openedAt ? undefined : looksAt(openedAt);
    const look = () => {
      const looks = looksAt(Date.now());
      const added = openMissions(state, userId).filter(({ id }) => !listed.has(id));
      if (looks !== shown) add({ studentMissionsAddedNonOptional: added.map(ownMissionView) });
      shown = looks;
      waitForNext();
    };
    const waitForNext = () => {
      clearTimeout(timer);
      const next = Math.min(
        ...state.missions
          .of(userId)
          .flatMap(({ showsFrom, showsUntil, assignment }) => [
            showsFrom,
            showsUntil ?? 0,
            assignment?.startsAt ?? 0,
          ])
          .filter((at) => at > Date.now()),
      );
      if (next < Date.now() + 24 * 60 * 60 * 1000) timer = setTimeout(look, next - Date.now() + 1);
    };
    look();
    const stop = pushes.watch(userId, 'missions', look);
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
