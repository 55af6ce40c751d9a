import { appendFile, rm } from 'node:fs/promises';
import { join } from 'node:path';
import { makeSigningKey } from '../identity/keys';
import { ownLists } from '../seeds/ownLists';
import { people } from '../seeds/people';
import { beginStudent } from './begin';
import { pushes } from './pushes';
import { savedFile } from './savedFile';
import type { SchoolState } from './state';
import { learnMission } from './wordListMissions';

/** The running school: what it knows, how it tells the pages, how it remembers. */
export async function openSchool(dataFolder: string, isFresh: boolean) {
  const file = savedFile<SchoolState>(join(dataFolder, 'school.json'));
  const eventLog = join(dataFolder, 'events.jsonl');
  if (isFresh) await Promise.all([file.forget(), rm(eventLog, { force: true })]);
  const saved = await file.load();
  const state: SchoolState = {
    signingKey: saved?.signingKey ?? (await makeSigningKey()),
    sessions: {},
    nextId: 1,
    students: {},
    wordRequests: [],
    wordListMissions: {},
    certificates: {},
    ...saved,
    wordLists: { ...Object.fromEntries(ownLists().map((list) => [list.id, list])), ...saved?.wordLists },
  };
  const newId = () => state.nextId++;
  // What a newer service knows of a student and the saved school does not yet, begins as in a new school.
  for (const person of people)
    if (person.kind === 'student')
      state.students[person.userId] = { ...beginStudent(person, newId), ...state.students[person.userId] };
  for (const [ref, parts] of Object.entries(state.wordListMissions)) learnMission(ref, parts, state);
  await file.save(state);

  // What could not be written waits for the next save: the event has been counted and will not count again.
  let unwritten = '';
  async function writeEvents() {
    const lines = unwritten;
    unwritten = '';
    if (lines === '') return;
    await appendFile(eventLog, lines).catch((error) => {
      unwritten = lines + unwritten;
      throw error;
    });
  }
  return {
    state,
    newId,
    pushes: pushes(),
    async save() {
      await file.save(state);
      await writeEvents();
    },
    /** The next save keeps the learning event as it came, one a line. */
    noteEvent(event: unknown) {
      unwritten += `${JSON.stringify(event)}\n`;
    },
  };
}

export type School = Awaited<ReturnType<typeof openSchool>>;
