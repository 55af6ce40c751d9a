import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout } from 'node:timers/promises';
import { makeSigningKey } from '../identity/keys';
import { ownLists } from '../seeds/ownLists';
import { people } from '../seeds/people';
import { beginStudent } from './begin';
import { change, isChanging, openDatabase } from './database';
import { eventLog } from './eventLog';
import { followCurriculum, learnPastCurriculum } from './pastCurriculum';
import { pushes } from './pushes';
import { records } from './records';
import { enrol } from './results';
import type { SchoolState } from './state';
import { bringUpToDate, readOldSchool, takeOverSchool } from './takeOver';
import { learnMissions } from './wordListMissions';

/** The month in which the sample school's year begins: all that its students have done lies within the year. */
const halfAYearAgo = () => ((new Date().getMonth() + 6) % 12) + 1;

/** The running school: what it knows, how it tells the pages, how it remembers. */
export async function openSchool(dataFolder: string, isFresh: boolean) {
  const oldFile = join(dataFolder, 'school.json');
  if (isFresh) rmSync(oldFile, { force: true }); // first: an empty database would take it over again
  const database = openDatabase(dataFolder, isFresh);
  const state: SchoolState = {
    signingKeys: records(database, 'signingKeys'),
    settings: records(database, 'settings'),
    sessions: records(database, 'sessions'),
    counters: records(database, 'counters'),
    students: records(database, 'students'),
    missions: records(database, 'missions', 'userId'),
    completedMissions: records(database, 'completedMissions', 'userId'),
    results: records(database, 'results'),
    attendance: records(database, 'attendance'),
    wordLists: records(database, 'wordLists'),
    wordRequests: records(database, 'wordRequests'),
    wordListMissions: records(database, 'wordListMissions', 'listId'),
    certificates: records(database, 'certificates'),
    curriculum: records(database, 'curriculum'),
  };
  const events = eventLog(database);
  const told = pushes();
  const parts = [...Object.values(state), told];
  const school = {
    state,
    events,
    pushes: told,
    newId() {
      const counter = state.counters.get('ids');
      if (!counter || !isChanging(database)) throw new Error('Only a change needs new ids.');
      counter.next += 1;
      return counter.next - 1;
    },
    /** The only way to change the school. */
    change: <Result>(work: () => Result) => change(database, parts, work),
    /** Takes what is older than this out of the log of events, little by little: nobody has to wait. */
    async forgetEvents(before: number) {
      while (database.open && events.forgetBefore(before)) await setTimeout(50);
    },
    /** Leaves the whole school in its one file, if the disk has room for that. */
    close() {
      try {
        database.exec('PRAGMA wal_checkpoint(TRUNCATE)');
      } catch (error) {
        console.error(`The school stays in two files: ${(error as Error).message}`);
      }
      database.close();
    },
  };

  const ownKey = state.signingKeys.get('own');
  const old = ownKey ? undefined : readOldSchool(oldFile);
  const signingKey = ownKey ?? old?.signingKey ?? (await makeSigningKey());
  school.change(() => {
    if (!ownKey) state.signingKeys.set('own', signingKey);
    if (!state.settings.has('own')) state.settings.set('own', { schoolYearCommencesMonth: halfAYearAgo() });
    if (!state.counters.has('ids')) state.counters.set('ids', { next: 1 });
    if (old) takeOverSchool(old, school);
    for (const list of ownLists()) if (!state.wordLists.has(list.id)) state.wordLists.set(list.id, list);
    learnPastCurriculum(state);
    learnMissions(state);
  });
  bringUpToDate(database, school);
  followCurriculum(school);
  school.change(() => {
    for (const person of people)
      if (person.kind === 'student' && !state.students.has(person.userId))
        enrol(state, beginStudent(person, school.newId));
  });
  return { ...school, signingKey };
}

export type School = Awaited<ReturnType<typeof openSchool>>;
