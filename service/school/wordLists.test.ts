import { expect, test } from 'vitest';
import { ownLists } from '../seeds/ownLists';
import { type Place, searchWords, wordsNamed } from './wordLists';
import { wordsOfList } from './words';

test('the sample lists hold words of the store, each list under an id of its own', () => {
  const lists = ownLists();
  expect(new Set(lists.map(({ id }) => id)).size).toBe(lists.length);
  for (const { name, words } of lists) {
    expect(
      wordsOfList(words).map((word) => word.name.toLowerCase()),
      name,
    ).toEqual(words);
    expect(words.length, name).toBeGreaterThanOrEqual(4);
  }
});

test.each<[text: string, place: Place, first: string[], why: string]>([
  ['cat', 'Contains', ['cat'], 'the word itself stands first'],
  [' CAT  ', 'StartsWith', ['cat'], 'case and blanks around it do not count'],
  ['don’t', 'StartsWith', ["don't"], 'nor does the kind of apostrophe'],
  ['cat. ', 'StartsWith', ['cat'], 'nor the full stop that a tablet makes of two blanks'],
  ['knight', 'EndsWith', ['knight'], 'the end of a word'],
  ['  ', 'Contains', [], 'blanks are no search'],
  ['%', 'Contains', [], 'signs are only signs'],
])('searching for "%s" (%s) finds %j first: %s', (text, place, first) => {
  expect(searchWords(text, place).slice(0, 1)).toEqual(first);
});

test('pasted names are found once each, in their order', () => {
  expect(wordsNamed(['Dog', 'zzz', '', 'cat', 'dog', 'Monday. '])).toEqual(['dog', 'cat', 'monday']);
});
