import { expect, test } from 'vitest';
import type { ListWord } from '../../my_words';
import { namesNotFound, split } from './BulkImport';
import { type RequestedWord, withNames, worthKeeping } from './WordRequests';

test.each([
  ['cat, dog\nfish', ['cat', 'dog', 'fish'], 'blanks, commas and line breaks'],
  [' cat,,dog ,\n', ['cat', 'dog'], 'nothing between them is no word'],
  ['cat\tdog', ['cat', 'dog'], 'a row of a spreadsheet'],
  ["1. goat; 2. don't. 3)hen", ['goat', "don't", 'hen'], 'a numbered list'],
  ['“owl” (2nd) dogs’ their/there', ['owl', '2nd', 'dogs’', 'their', 'there'], 'quotes, brackets, slashes'],
  ["'fox', ‘2nd’. (‘can’t’) 'tis", ['fox', '2nd', 'can’t', "'tis"], 'single quotes'],
  ['ele\u00ADphant', ['elephant'], 'a web page says unseen where a word may break'],
  ['', [], 'nothing at all'],
])('"%s" holds the words %j: %s', (text, names) => {
  expect(split(text)).toEqual(names);
});

test('a line of signs in a pasted page does not stop the browser', () => {
  const begin = performance.now();
  expect(split(`cat${'-'.repeat(50_000)}dog ${"'".repeat(50_000)}`)).toHaveLength(1);
  expect(performance.now() - begin).toBeLessThan(2000);
});

test('only what the store does not have is missing, once', () => {
  const found = ["don't", 'Monday'].map((word): ListWord => ({ id: word, word, state: 'New' }));
  expect(namesNotFound(['Don’t', 'monday', 'Zzz', 'zzz'], found)).toEqual(['zzz']);
});

test('a requested word keeps its row, and one with a sentence waits for its turn', () => {
  const open = (name: string, sentence = ''): RequestedWord => ({ name, sentence, state: 'open' });
  const words = withNames([open('orc', 'An orc sat down.')], ['orc', 'elf', 'gnome']);
  expect(words).toEqual([open('orc', 'An orc sat down.'), open('elf'), open('gnome')]);
  const [orc, elf, gnome] = words as [RequestedWord, RequestedWord, RequestedWord];
  expect([orc, elf, { ...gnome, state: 'requested' as const }].filter(worthKeeping)).toHaveLength(2);
});
