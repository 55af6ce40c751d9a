import { afterEach, expect, test } from 'vitest';
import { isStringInArray } from '../core/helpers/arrayUtils';
import type { TestView } from '../testing';
import { startScene } from '../testing/startScene';
import { createDictionaryData, DEFAULT_DICTIONARY_URL, dictionaryPackage, shuffleClean } from './index';

let view: TestView;
afterEach(() => view?.leave());

async function listsOf(addresses: Parameters<typeof createDictionaryData>[0], files = {}) {
  const withData = {
    register: ({ engine }: Pick<TestView, 'engine'>) => engine.addSingletons(createDictionaryData(addresses)),
  };
  const widget = { packages: [dictionaryPackage, withData], build: () => {} };
  view = await startScene({ moments: {}, widget }, { files });
  view.run(0.1);
  return view.singleton('dictionaryData').state;
}

test('words are found in the packaged lists, whatever their case', async () => {
  const addresses = { dictionaryURL: DEFAULT_DICTIONARY_URL, bannedWordsURL: '' }; // empty: nobody chose a list
  const { dictionaryWords, bannedWords } = await listsOf(addresses);
  for (const word of ['cat', 'Lighthouse', "didn't", 'self-portrait'])
    expect(isStringInArray(dictionaryWords, word), word).toBe(true);
  expect(bannedWords.length).toBeGreaterThan(2000);
  expect(bannedWords.filter((word) => !isStringInArray(bannedWords, word))).toEqual([]);
  expect(dictionaryWords.filter((word) => isStringInArray(bannedWords, word))).toEqual([]);
});

test('a list with the line breaks of another system is the same list', async () => {
  const files = { 'en_au_banned_words.txt': 'Bad\r\nworse\rworst\n' };
  const { dictionaryWords, bannedWords } = await listsOf({}, files);
  expect(bannedWords).toEqual(['bad', 'worse', 'worst', '']);
  expect(dictionaryWords).toEqual([]);
});

test('letters are shuffled until they spell nothing bad, and never for ever', () => {
  const read = (letters: readonly string[]) => letters.join('');
  for (let times = 0; times < 50; times += 1)
    expect(read(shuffleClean([...'dab'], read, ['ab', 'ad', 'bad']))).toMatch(/^(bda|dba)$/);
  expect(shuffleClean(['b', 'ad'], read, ['ad', 'bad'])).toEqual(['ad', 'b']);
});
