import { expect, test } from 'vitest';
import { fontSizeFor } from './fontSize';

const RULES = [
  [4, 30],
  [8, 25],
] as const;

test.each([
  { texts: ['ant', 'bee'], size: 30 },
  { texts: ['ant', 'grasshop'], size: 25 },
])('$texts are written in $size', ({ texts, size }) => expect(fontSizeFor(texts, RULES)).toBe(size));

test('a text that is too long is named', () =>
  expect(() => fontSizeFor(['ant', 'butterfly'], RULES)).toThrow("8 chars. Word: 'butterfly'"));
