import { expect, test } from 'vitest';
import { gamesFor } from './gameTypes';

test.each([
  ['Prep', false],
  ['Year2', false],
  ['Year3', true],
  ['Year10', true],
  [undefined, true],
])('Code Phrase is among the games for %s: %s', (yearLevel, isThere) => {
  const names = gamesFor(yearLevel).map(({ name }) => name);
  expect(names).toContain('Bubbles');
  expect(names.includes('Code Phrase')).toBe(isThere);
});
