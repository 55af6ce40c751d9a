import { expect, test } from 'vitest';
import { outcomeOf } from './rules';

const usual = { percentToMaster: 85, percentToPass: 65 };

test.each([
  { right: 17, of: 20, outcome: 'won', why: 'exactly 85 is enough' },
  { right: 6, of: 7, outcome: 'won' },
  { right: 16, of: 20, outcome: 'tied' },
  { right: 13, of: 20, outcome: 'tied', why: 'exactly 65 is enough' },
  { right: 12, of: 20, outcome: 'lost' },
  { right: 0, of: 1, outcome: 'lost' },
  {
    right: 1,
    of: 2,
    outcome: 'won',
    student: { percentToMaster: 50, percentToPass: 20 },
    why: 'each student has goals',
  },
])('$right of $of: $outcome $why', ({ right, of, outcome, student = usual }) => {
  expect(outcomeOf({ numCorrect: right, data: Array(of).fill(null) }, student)).toBe(outcome);
});
