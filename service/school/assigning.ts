import { uuidOf } from '../ids';
import { hasBegun } from './marks';
import { type KnownMission, missionsToCome, openMissions, takeUp } from './missions';
import { Refusal } from './refusal';
import type { School } from './school';

/** From when and until when, in milliseconds; null means at once and for good. */
export type Window = { startsAt: number | null; endsAt: number | null };

export function checkWindow({ startsAt, endsAt }: Window) {
  if (endsAt === null) return;
  if (endsAt <= Math.max(startsAt ?? 0, Date.now()))
    throw new Refusal('The assignment would end before it starts.');
}

type Task = { mission: KnownMission; teacherId: string; window: Window };

/** Gives a mission to a student. One that is there already becomes the teacher's, with all that was played. */
export function assign(school: School, userId: string, { mission, teacherId, window }: Task) {
  const { startsAt, endsAt } = window;
  const now = Date.now();
  const open = openMissions(school.state, userId, now).find(({ ref }) => ref === mission.ref);
  if (open?.assignment === null) open.isInSequence = true;
  const given = takeUp(school.state, userId, mission, school.newId);
  // Nothing disappears from a child's map that the learning sequence gave or that the child has begun.
  if (!open?.isInSequence && !(open && hasBegun(open))) given.showsFrom = startsAt ?? open?.showsFrom ?? now;
  given.showsUntil = endsAt;
  given.assignment = {
    id: given.assignment?.id ?? uuidOf(`assignment ${given.id} ${now}`),
    teacherId,
    startsAt,
  };
  school.pushes.announce(userId, 'missions', { source: 'teacher', action: 'added' });
}

/** Takes an open mission back; what was played stays. What the learning sequence gave stays the sequence's. */
export function unassign(school: School, userId: string, ref: string) {
  const now = Date.now();
  const taken = missionsToCome(school.state, userId, now).find(
    (mission) => mission.ref === ref && mission.assignment,
  );
  if (!taken) return;
  taken.assignment = null;
  taken.showsFrom = Math.min(taken.showsFrom, now);
  taken.showsUntil = taken.isInSequence ? null : now;
  school.pushes.announce(userId, 'missions', { source: 'teacher', action: 'removed' });
}
