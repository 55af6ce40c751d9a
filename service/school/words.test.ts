import { expect, test } from 'vitest';
import { wordLists } from '../seeds/wordLists';
import lines from '../seeds/words.tsv?raw';
import { withoutSigns, wordStore, wordsOfList } from './words';

const rows = lines.trim().split('\n');

/** What keeps a word from being played; undefined when nothing does. */
function faultOf(row: string) {
  const [name = '', year = '', sounds = '', sentence = '', ...more] = row.split('\t');
  const pieces = sentence.split(' ').map(withoutSigns);
  if (more.length > 0 || !/^[0-8]$/.test(year)) return 'four columns, the second a year';
  if (!/^[a-z'-]{1,20}$/i.test(name)) return 'at most 20 letters';
  // "m a_e t" is "mate"
  const spelling = sounds.replace(/(\S)_(\S) (\S+)/g, '$1$3$2').replaceAll(' ', '');
  if (sounds !== '-' && spelling !== name.toLowerCase()) return `its sounds spell "${spelling}"`;
  if (pieces.includes('')) return 'a sentence with single blanks between its words';
  if (!pieces.some((piece) => piece.toLowerCase() === name.toLowerCase())) return 'a sentence that holds it';
  return undefined;
}

test('the games can play every word of the store', () => {
  const faults = rows.flatMap((row) => (faultOf(row) ? [`${row}: needs ${faultOf(row)}`] : []));
  expect(faults).toEqual([]);
  expect(wordStore.size, 'no word stands there twice').toBe(rows.length);
});

test('every list of the curriculum has 4 to 30 different words of the store', () => {
  for (const [list, names] of Object.entries(wordLists)) {
    const words = wordsOfList(list as keyof typeof wordLists).map(({ name }) => name);
    const missing = names.split(' ').filter((name) => !words.includes(name));
    expect(missing, `"${list}" has words that words.tsv has not, or not in this spelling`).toEqual([]);
    expect(new Set(words).size, list).toBe(words.length);
    expect(words.length, list).toBeGreaterThanOrEqual(4);
    expect(words.length, list).toBeLessThanOrEqual(30);
  }
});
