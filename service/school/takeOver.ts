/** Schools of before: kept as one JSON file, or with all of a student's work in one record. */
import { existsSync, readFileSync } from 'node:fs';
import type { JWK } from 'jose';
import type Sqlite from 'libsql';
import { findPerson } from '../seeds/people';
import { beginStudent } from './begin';
import type { EventLog } from './eventLog';
import { totalsOf } from './marks';
import { enrol } from './results';
import type {
  Attempt,
  EndedAttempt,
  SchoolState,
  StudentActivity,
  StudentMission,
  StudentRecord,
  WordRequest,
} from './state';
import { learnMissions } from './wordListMissions';
import { idOfRequest } from './wordLists';

type OldAttempt = Attempt & {
  /** What one of long ago came to, in place of its single results. */
  total?: { correct: number; complete: number; at: number };
};
type OldMission = Omit<StudentMission, 'userId' | 'activities'> & {
  activities: (Omit<StudentActivity, 'current' | 'finished'> & {
    current: OldAttempt;
    finished: OldAttempt[];
  })[];
};
export type OldStudent = Partial<StudentRecord> & {
  missions?: OldMission[];
  lastLogin?: number | null;
  countedEvents?: string[];
};

const KINDS = ['sessions', 'wordLists', 'wordListMissions', 'certificates'] as const;

type OldSchool = Partial<Record<(typeof KINDS)[number], Record<string, never>>> & {
  signingKey?: JWK;
  nextId: number;
  students: Record<string, OldStudent>;
  wordRequests?: WordRequest[];
};

const endedOf = (attempt: OldAttempt): EndedAttempt => {
  const { id, questionIndex, total } = attempt;
  return total ? { id, questionIndex, correct: total.correct, complete: total.complete } : totalsOf(attempt);
};
const timesOf = ({ results, total }: OldAttempt) => [
  ...Object.values(results).map(({ at }) => at),
  ...(total ? [total.at] : []),
];

type Target = { state: SchoolState; newId: () => number };

/** Of the database, so that nobody looks through it again. */
const FORM = 1;

/** What that service did not know of a student begins as in a new school. */
function takeOverStudent({ state, newId }: Target, userId: string, old: OldStudent) {
  const person = findPerson(userId);
  if (person?.kind !== 'student') return;
  const begun = beginStudent(person, newId);
  const { missions, lastLogin = begun.lastLogin, countedEvents, ...record } = old;
  const attempts = missions?.flatMap(({ activities }) =>
    activities.flatMap(({ current, finished }) => [current, ...finished]),
  );
  enrol(state, {
    record: { ...begun.record, ...record },
    missions:
      missions?.map(({ activities, ...mission }) => ({
        ...mission,
        userId,
        activities: activities.map((each) => ({ ...each, finished: each.finished.map(endedOf) })),
      })) ?? begun.missions,
    lastLogin,
    answeredAt: attempts?.flatMap(timesOf) ?? begun.answeredAt,
  });
}

/** Takes apart the records that held all of a student's work. */
export function takeOverStudents(
  database: Sqlite.Database,
  target: Target & { change: (work: () => void) => void },
) {
  const { user_version: form } = database.prepare('PRAGMA user_version').get() as { user_version: number };
  if (form >= FORM) return;
  for (const row of database.prepare('SELECT id FROM students').all())
    target.change(() => {
      const { id } = row as { id: string };
      const old: OldStudent | undefined = target.state.students.get(id);
      if (old?.missions) takeOverStudent(target, id, old);
    });
  database.exec(`PRAGMA user_version = ${FORM}`);
}

export const readOldSchool = (file: string): OldSchool | undefined =>
  existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;

/** Puts everything into its new place. The file stays as it was. */
export function takeOverSchool(old: OldSchool, target: Target & { events: EventLog }) {
  const { state, events } = target;
  state.counters.set('ids', { next: old.nextId });
  for (const kind of KINDS)
    for (const [id, record] of Object.entries(old[kind] ?? {})) state[kind].set(id, record);
  for (const request of old.wordRequests ?? []) state.wordRequests.set(idOfRequest(request), request);
  learnMissions(state);
  for (const [userId, student] of Object.entries(old.students)) {
    takeOverStudent(target, userId, student);
    // Their texts stand in the log of that time. A page may still send them again.
    for (const id of student.countedEvents ?? []) events.add(userId, id, null);
  }
}
