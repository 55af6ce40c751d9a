import { uuidOf } from '../ids';
import { assignmentOf, type KnownMission, missionsToCome, newMission } from './missions';
import { Refusal } from './refusal';
import type { School } from './school';
import type { StudentMission, StudentRecord } from './state';

/** From when and until when, in milliseconds; null means at once and for good. */
export type Window = { startsAt: number | null; endsAt: number | null };

export function checkWindow({ startsAt, endsAt }: Window) {
  if (endsAt === null) return;
  if (endsAt <= Math.max(startsAt ?? 0, Date.now()))
    throw new Refusal('The assignment would end before it starts.');
}

const hasBegun = ({ activities }: StudentMission) =>
  activities.some(({ current, finished }) => finished.length > 0 || Object.keys(current.results).length > 0);

type Task = { mission: KnownMission; teacherId: string; window: Window };

/** Gives a mission to a student. One that is there already becomes the teacher's, with all that was played. */
export function assign(school: School, student: StudentRecord, { mission, teacherId, window }: Task) {
  const { startsAt, endsAt } = window;
  const now = Date.now();
  let given = missionsToCome(student, now).find(({ ref }) => ref === mission.ref);
  if (!given) {
    // What has run out makes room for the new one.
    student.missions = student.missions.filter(
      ({ ref, completedAt }) => ref !== mission.ref || completedAt !== null,
    );
    given = newMission(mission, school.newId);
    student.missions.push(given);
  } else if (given.assignment === null) given.isInSequence = true;
  const isOnShow = given.showsFrom <= now;
  // Nothing that a child has begun disappears from its map.
  if (!isOnShow || !hasBegun(given)) given.showsFrom = startsAt ?? Math.min(given.showsFrom, now);
  given.showsUntil = endsAt;
  given.assignment = {
    id: assignmentOf(given, now)?.id ?? uuidOf(`assignment ${given.id} ${now}`),
    teacherId,
    startsAt,
  };
  school.pushes.announce(student.userId, 'missions', { source: 'teacher', action: 'added' });
}

/** Takes an open mission back. What the learning sequence gave stays the sequence's. */
export function unassign(student: StudentRecord, ref: string) {
  const taken = student.missions.find(
    (mission) => mission.ref === ref && mission.completedAt === null && mission.assignment !== null,
  );
  if (taken?.isInSequence)
    Object.assign(taken, {
      assignment: null,
      showsFrom: Math.min(taken.showsFrom, Date.now()),
      showsUntil: null,
    });
  else if (taken) student.missions = student.missions.filter((mission) => mission !== taken);
}
