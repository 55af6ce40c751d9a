/** Schools of before: kept as one JSON file, with all of a student's work in one record, or with results reckoned otherwise. */
import { existsSync, readFileSync } from 'node:fs';
import type { JWK } from 'jose';
import type Sqlite from 'libsql';
import { findPerson } from '../seeds/people';
import { beginStudent } from './begin';
import type { EventLog } from './eventLog';
import { totalsOf } from './marks';
import { enrol, resultRows } from './results';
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

type Step = (database: Sqlite.Database, target: Target & { change: (work: () => void) => void }) => void;

/** Takes apart the records that held all of a student's work. */
const takeApart: Step = (database, target) => {
  for (const row of database.prepare('SELECT id FROM students').all())
    target.change(() => {
      const { id } = row as { id: string };
      const old: OldStudent | undefined = target.state.students.get(id);
      if (old?.missions) takeOverStudent(target, id, old);
    });
};

/** Films and the like counted in full for a mission's mark. All marks change at once: reports compare them. */
const reckonResults: Step = (database, { state: { completedMissions, results }, change }) => {
  const rows = database.prepare('SELECT id FROM results').all() as { id: string }[];
  // Read before the change, which would keep all that it looks up: years of a whole school.
  const news = rows.map(({ id }) => [id, resultRows(completedMissions.of(id))] as const);
  change(() => {
    for (const [id, missions] of news) results.set(id, missions);
  });
};

/** The first leads from a database of form 0 to one of form 1, and so on. Each can be begun again after a crash. */
const steps = [takeApart, reckonResults];

/** Takes the steps that this database has not taken yet. A new one has nothing to change, and the newest form. */
export function bringUpToDate(database: Sqlite.Database, target: Parameters<Step>[1]) {
  const { user_version: form } = database.prepare('PRAGMA user_version').get() as { user_version: number };
  for (const [place, step] of steps.entries()) {
    if (place < form) continue;
    step(database, target);
    database.exec(`PRAGMA user_version = ${place + 1}`);
  }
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
