import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { makeSigningKey } from '../identity/keys';
import { ownLists } from '../seeds/ownLists';
import { people } from '../seeds/people';
import { beginStudent } from './begin';
import { change, openDatabase } from './database';
import { eventLog } from './eventLog';
import { pushes } from './pushes';
import { records } from './records';
import type { SchoolState } from './state';
import { readOldSchool, takeOver } from './takeOver';
import { learnMission } from './wordListMissions';

/** Ten classes: those that are at work, and those that teachers read about. */
const STUDENTS_IN_MEMORY = 300;

/** The month in which the sample school's year begins: all that its students have done lies within the year. */
const halfAYearAgo = () => ((new Date().getMonth() + 6) % 12) + 1;

/** The running school: what it knows, how it tells the pages, how it remembers. */
export async function openSchool(dataFolder: string, isFresh: boolean) {
  const database = openDatabase(dataFolder, isFresh);
  const state: SchoolState = {
    signingKeys: records(database, 'signingKeys'),
    settings: records(database, 'settings'),
    sessions: records(database, 'sessions'),
    counters: records(database, 'counters'),
    students: records(database, 'students', STUDENTS_IN_MEMORY),
    wordLists: records(database, 'wordLists'),
    wordRequests: records(database, 'wordRequests'),
    wordListMissions: records(database, 'wordListMissions'),
    certificates: records(database, 'certificates'),
  };
  const told = pushes();
  const parts = [...Object.values(state), told];
  const school = {
    state,
    events: eventLog(database),
    pushes: told,
    newId() {
      const { next } = state.counters.get('ids') ?? { next: 1 };
      state.counters.set('ids', { next: next + 1 });
      return next;
    },
    /** The only way to change the school. */
    change: <Result>(work: () => Result) => change(database, parts, work),
    /** Leaves the whole school in its one file. */
    close() {
      database.exec('PRAGMA wal_checkpoint(TRUNCATE)');
      database.close();
    },
  };

  const oldFile = join(dataFolder, 'school.json');
  if (isFresh) rmSync(oldFile, { force: true });
  const ownKey = state.signingKeys.get('own');
  const old = ownKey ? undefined : readOldSchool(oldFile);
  const signingKey = ownKey ?? old?.signingKey ?? (await makeSigningKey());
  school.change(() => {
    state.signingKeys.set('own', signingKey);
    if (!state.settings.has('own')) state.settings.set('own', { schoolYearCommencesMonth: halfAYearAgo() });
    if (old) takeOver(old, school);
    for (const person of people)
      if (person.kind === 'student' && !state.students.has(person.userId))
        state.students.set(person.userId, beginStudent(person, school.newId));
    for (const list of ownLists()) if (!state.wordLists.has(list.id)) state.wordLists.set(list.id, list);
  });
  for (const [ref, parts] of state.wordListMissions.entries()) learnMission(ref, parts, state);
  return { ...school, signingKey };
}

export type School = Awaited<ReturnType<typeof openSchool>>;
