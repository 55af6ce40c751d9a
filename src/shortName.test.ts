import { expect, test } from 'vitest';
import { shortName } from './shortName';

test.each([
  ['Ann', 'smith ', 'Ann S'],
  [' Ann', '', 'Ann'],
  ['', 'Smith', 'S'],
])('a certificate calls "%s" "%s" "%s"', (givenName, familyName, name) => {
  expect(shortName({ givenName, familyName })).toBe(name);
});
