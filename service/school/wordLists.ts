/** Word lists that people make themselves: who may read and change them, and where they are found. */
import { visibleText } from '../../src/my_words/visibleText';
import { FEWEST_WORDS, MOST_WORDS } from '../../src/my_words/wordList';
import { spellingOf } from '../../src/spellingOf';
import { withStraightQuotes } from '../../src/straightQuotes';
import { isUuid } from '../ids';
import { findPerson, studentsOf } from '../seeds/people';
import { notAllowed, Refusal } from './refusal';
import { resultsOf } from './results';
import type { OwnWordList, SchoolState, WordRequest } from './state';
import { wordStore } from './words';

const LONGEST_NAME = 200;

/** Reports lead to the missions that were made of a list, whoever has given them. */
function givenToOwnStudents(state: SchoolState, listId: string, userId: string) {
  const adult = findPerson(userId);
  const missions = new Map(state.wordListMissions.entries(listId));
  if (!adult || adult.kind === 'student' || missions.size === 0) return undefined;
  for (const student of studentsOf(adult))
    for (const { ref } of [...state.missions.of(student.userId), ...resultsOf(state, student.userId)])
      if (missions.has(ref)) return missions.get(ref);
  return undefined;
}

/**
 * Its owner may read a list, everybody at school those that are shared, and grown-ups what their students were given of it.
 * Undefined where there is no list yet: the client then makes one under this id.
 */
export function readList(state: SchoolState, id: string, userId: string) {
  const list = state.wordLists.get(id);
  if (!list || list.ownerId === userId || list.status === 'Shared') return list;
  const given = givenToOwnStudents(state, id, userId);
  if (!given) throw notAllowed('the word list is private.');
  const { name, words } = { ...list, ...given };
  return { ...list, name, words };
}

function mustOwn(list: OwnWordList, userId: string) {
  if (list.ownerId !== userId) throw notAllowed('the word list belongs to somebody else.');
  return list;
}
/** What students have been given keeps its name and its words. */
function mustBeOpen(list: OwnWordList, userId: string) {
  if (mustOwn(list, userId).isAssigned) throw notAllowed('the word list has been given to students.');
  return list;
}
function mayShare(userId: string, status: OwnWordList['status']) {
  if (status === 'Shared' && findPerson(userId)?.kind === 'student')
    throw notAllowed('only teachers share word lists.');
}

type Saved = Pick<OwnWordList, 'id' | 'name' | 'words'> & { status?: OwnWordList['status'] | null };

/** Makes the list, or changes it as a whole. */
export function saveList(state: SchoolState, userId: string, { id, words, status, ...given }: Saved) {
  const name = visibleText(given.name);
  const before = state.wordLists.get(id);
  if (before) mustBeOpen(before, userId);
  if (!isUuid(id)) throw new Refusal('A word list has a UUID.');
  if (name.trim() === '' || name.length > LONGEST_NAME)
    throw new Refusal('The word list needs a short name.');
  const spellings = [...new Set(words.map((word) => word.toLowerCase()))];
  const unknown = spellings.find((word) => !wordStore.has(word));
  if (unknown !== undefined) throw new Refusal(`The word store has no word "${unknown}".`);
  if (spellings.length < FEWEST_WORDS || spellings.length > MOST_WORDS)
    throw new Refusal(`A word list has ${FEWEST_WORDS} to ${MOST_WORDS} words.`);
  const next = status ?? before?.status ?? 'Private';
  mayShare(userId, next);
  const { createdAt = Date.now() } = before ?? {};
  state.wordLists.set(id, {
    id,
    ownerId: userId,
    name,
    status: next,
    words: spellings,
    createdAt,
    isAssigned: false,
  });
}

/** Comes before or after the list is saved without these words: either order ends the same. */
export function removeWords(state: SchoolState, userId: string, id: string, words: readonly string[]) {
  const list = state.wordLists.get(id);
  if (!list) return 0;
  const kept = mustBeOpen(list, userId).words.filter((word) => !words.includes(word));
  const count = list.words.length - kept.length;
  list.words = kept;
  return count;
}

/** Shares, hides or puts away lists: all of them or none. */
export function changeStatus(
  state: SchoolState,
  userId: string,
  ids: readonly string[],
  status: OwnWordList['status'],
) {
  mayShare(userId, status);
  const lists = ids.flatMap((id) => state.wordLists.get(id) ?? []).map((list) => mustOwn(list, userId));
  for (const list of lists) list.status = status;
  return lists;
}

export type Place = 'StartsWith' | 'Contains' | 'EndsWith';

/** Texts that look the same to a reader are the same. */
const plain = (text: string) => withStraightQuotes(text).toLowerCase().replace(/\s+/g, ' ').trim();

const isAt: Record<Place, (text: string, part: string) => boolean> = {
  StartsWith: (text, part) => text.startsWith(part),
  Contains: (text, part) => text.includes(part),
  EndsWith: (text, part) => text.endsWith(part),
};

export type Wanted = {
  status: OwnWordList['status'];
  name?: string | null;
  place?: Place | null;
  authorId?: string | null;
};

/** A user's own lists (those that are shared too), the own ones in the archive, or all that the school shares. */
export function findLists({ wordLists }: SchoolState, userId: string, wanted: Wanted) {
  const { status, name, place, authorId } = wanted;
  const part = plain(name ?? '');
  const isWanted = (list: OwnWordList) =>
    status === 'Shared'
      ? list.status === 'Shared'
      : list.ownerId === userId && (list.status === 'Archived') === (status === 'Archived');
  return wordLists
    .entries()
    .map(([, list]) => list)
    .filter(isWanted)
    .filter((list) => isAt[place ?? 'Contains'](plain(list.name), part))
    .filter(({ ownerId }) => !authorId || ownerId === authorId)
    .sort((a, b) => b.createdAt - a.createdAt || a.name.localeCompare(b.name));
}

const MOST_FOUND = 100;

/** The word itself first, then the easiest. */
export function searchWords(text: string, place: Place) {
  const part = spellingOf(plain(text));
  if (part === '') return [];
  const found = [...wordStore.keys()].filter((word) => isAt[place](word, part));
  return [...found.filter((word) => word === part), ...found.filter((word) => word !== part)].slice(
    0,
    MOST_FOUND,
  );
}

/** The words of the store with these names, each once. */
export const wordsNamed = (names: readonly string[]) =>
  [...new Set(names.map(plain).map(spellingOf))].filter((name) => wordStore.has(name));

const LONGEST_WORD = 50;
const LONGEST_SENTENCE = 500;

/** A teacher asks for a word once. */
export const idOfRequest = ({ userId, name }: Pick<WordRequest, 'userId' | 'name'>) => `${userId} ${name}`;

/** Notes a word that a teacher misses; answers why it can't be had. */
export function requestWord(state: SchoolState, userId: string, word: string, sentence: string) {
  const name = word.trim();
  if (name === '' || name.length > LONGEST_WORD) return ['This is no word.'];
  if (sentence.length > LONGEST_SENTENCE) return ['The sentence is too long.'];
  if (wordStore.has(plain(name))) return ['The word store has this word already.'];
  const id = idOfRequest({ userId, name });
  if (!state.wordRequests.has(id)) state.wordRequests.set(id, { userId, name, sentence, at: Date.now() });
  return [];
}
