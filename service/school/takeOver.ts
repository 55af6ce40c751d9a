import { existsSync, readFileSync } from 'node:fs';
import type { JWK } from 'jose';
import { findPerson } from '../seeds/people';
import { beginStudent } from './begin';
import type { School } from './school';
import type { StudentRecord, WordRequest } from './state';
import { idOfRequest } from './wordLists';

const KINDS = ['sessions', 'wordLists', 'wordListMissions', 'certificates'] as const;

/** How services kept a school before they had a database: as one JSON file. */
type OldSchool = Partial<Record<(typeof KINDS)[number], Record<string, never>>> & {
  signingKey?: JWK;
  nextId: number;
  students: Record<string, StudentRecord & { countedEvents?: string[] }>;
  wordRequests?: WordRequest[];
};

export const readOldSchool = (file: string): OldSchool | undefined =>
  existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : undefined;

/** Puts everything into its new place. The file stays as it was. */
export function takeOver(
  old: OldSchool,
  { state, events, newId }: Pick<School, 'state' | 'events' | 'newId'>,
) {
  state.counters.set('ids', { next: old.nextId });
  for (const kind of KINDS)
    for (const [id, record] of Object.entries(old[kind] ?? {})) state[kind].set(id, record);
  for (const request of old.wordRequests ?? []) state.wordRequests.set(idOfRequest(request), request);
  for (const [userId, { countedEvents = [], ...record }] of Object.entries(old.students)) {
    const person = findPerson(userId);
    if (person?.kind !== 'student') continue;
    // What that service did not know of a student begins as in a new school.
    state.students.set(userId, { ...beginStudent(person, newId), ...record });
    // Their texts stand in the log of that time. A page may still send them again.
    for (const id of countedEvents) events.add(userId, id, null);
  }
}
