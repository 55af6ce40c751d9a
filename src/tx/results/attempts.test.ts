import { expect, test } from 'vitest';
import { mergeAttempts } from './attempts';

const attempt = (score: string) => (score === '' ? undefined : { score, status: 'UNKNOWN' as const });

test.each([
  ['80%', '80%', '80%', '80% 80% 80%', 'all the same'],
  ['60%', '80%', '80%', '60% | 80% 80%', 'the best was the latest'],
  ['80%', '80%', '60%', '80% 80% | 60%', 'the first was the best'],
  ['60%', '80%', '60%', '60% | 80% | 60%', 'the first and the latest are no neighbours'],
  ['', '', '', ' | | ', 'none yet'],
  ['', '-', '-', ' | - -', 'the first is unknown'],
])('first %j, best %j, latest %j are drawn as %j: %s', (first, best, latest, drawn) => {
  const blocks = mergeAttempts(attempt(first), attempt(best), attempt(latest));
  const text = blocks.map(({ span, result }) =>
    Array(span)
      .fill(result?.score ?? '')
      .join(' '),
  );
  expect(text.join(' | ').replaceAll('  ', ' ')).toBe(drawn);
});
