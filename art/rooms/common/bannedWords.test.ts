import { expect, test } from 'vitest';
import { bannedWords } from './bannedWords';

test('both lists are there with their plurals and what is done, but no word that children learn', () => {
  const banned = new Set(bannedWords(['swallow', 'cockpit', 'titmouse']));
  const missing = ['poo', 'poos', 'arse', 'boobies', 'farted', 'shagging', 'cig', 'beers', 'stoned'].filter(
    (word) => !banned.has(word),
  );
  expect(missing).toEqual([]);
  // "swallow" stands in a list, "banana" as one that is hardly ever meant badly
  const innocent = ['swallow', 'cockpit', 'titmouse', 'banana', 'kid'].filter((word) => banned.has(word));
  expect(innocent).toEqual([]);
});
