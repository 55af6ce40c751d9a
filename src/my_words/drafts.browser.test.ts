import { afterEach, expect, test, vi } from 'vitest';
import { type Draft, idOfNewList, openDraft } from './drafts';

const draftOf = (name: string, more: Partial<Draft> = {}): Draft => ({
  name,
  words: [{ id: 'word-cat', word: 'cat', state: 'New' }],
  typed: '',
  isNew: true,
  known: new Set([undefined]),
  ...more,
});
/** A page in which somebody writes, and which is thrown away then: it lets go, and says nothing. */
async function leave(userId: string, listId: string, draft: Draft) {
  const page = await openDraft(userId, listId);
  await page.keep(draft);
  page.close();
}
async function find(userId: string, listId: string) {
  const page = await openDraft(userId, listId);
  page.close();
  return page.found;
}
afterEach(() => void vi.restoreAllMocks());

test('a list comes back as it was left, to its own user and under its own name, until it is given up', async () => {
  const draft = draftOf('Pets', { typed: 'eleph', isNew: false, known: new Set(['["Pets",[]]']) });
  await leave('ari', 'pets', draft);
  expect(await find('bo', 'pets')).toBeUndefined();
  expect(await find('ari', 'birds')).toBeUndefined();
  const page = await openDraft('ari', 'pets');
  expect(page.found).toMatchObject(draft);
  await page.remove();
  page.close();
  expect(await find('ari', 'pets')).toBeUndefined();
});

test('of two tabs with one list, each has its own', async () => {
  const first = await openDraft('cleo', 'pets');
  await first.keep(draftOf('In the first'));
  const second = await openDraft('cleo', 'pets');
  expect(second.found).toBeUndefined();
  await second.keep(draftOf('In the second'));
  first.close();
  second.close();
  const found = [await openDraft('cleo', 'pets'), await openDraft('cleo', 'pets')];
  expect(found.map((page) => page.found?.name).sort()).toEqual(['In the first', 'In the second']);
});

test('the next new list is the one that was never saved, unless it is open or of years ago', async () => {
  await leave('dee', 'stored', draftOf('Stored', { isNew: false }));
  await leave('dee', 'begun', draftOf('Begun'));
  expect(await idOfNewList('dee')).toBe('begun');
  const page = await openDraft('dee', 'begun');
  expect(await idOfNewList('dee')).not.toBe('begun');
  page.close();
  const now = Date.now();
  vi.spyOn(Date, 'now').mockReturnValue(now + 2 * 365 * 24 * 60 * 60 * 1000);
  expect(await idOfNewList('dee')).not.toBe('begun');
  expect(await find('dee', 'stored')).toBeUndefined();
});

test('a browser that refuses its storage keeps nothing, and nobody from writing', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  vi.spyOn(IDBDatabase.prototype, 'transaction').mockImplementation(() => {
    throw new DOMException('No room', 'QuotaExceededError');
  });
  const page = await openDraft('eli', 'pets');
  await page.keep(draftOf('Pets'));
  await page.remove();
  page.close();
  expect(await find('eli', 'pets')).toBeUndefined();
  expect(await idOfNewList('eli')).toMatch(/^[\da-f-]{36}$/);
});
