import { expect, test } from 'vitest';
import { wordLists } from '../seeds/wordLists';
import { withoutSigns, wordsOfList } from './words';

const lists = Object.keys(wordLists) as (keyof typeof wordLists)[];

test.each(lists)('the games can play the list "%s"', (list) => {
  const words = wordsOfList(list);
  expect(words.length).toBeGreaterThanOrEqual(4);
  expect(words.length).toBeLessThanOrEqual(30);
  expect(new Set(words.map(({ name }) => name)).size).toBe(words.length);
  for (const { name, sentence } of words) {
    expect(name.length, name).toBeLessThanOrEqual(20);
    const pieces = sentence.split(' ').map(withoutSigns);
    expect(pieces, `pieces between single blanks in "${sentence}"`).not.toContain('');
    expect(pieces, `the sentence of "${name}"`).toContainEqual(
      expect.stringMatching(new RegExp(`^${name}$`, 'i')),
    );
  }
});
