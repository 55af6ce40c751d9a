import { expect, test } from 'vitest';
import { mission } from './fixtures';
import { linesOf, resultOf } from './rules';

const assigned = { missionTitle: 'Rhymes', teacherAssigned: true };

test.each([
  { of: { missionTitle: '' }, lines: ['Mystery Mission'], why: 'every mission has a name' },
  { of: { missionTitle: 'a'.repeat(41) }, lines: [`${'a'.repeat(37)}...`], why: 'long titles are cut' },
  {
    of: { ...assigned, teacherName: 'Ms Rosewood', dueDate: 'in 3 days' },
    lines: ['Rhymes', 'Ms Rosewood', 'Due: in 3 days'],
    why: 'an assigned one tells by whom and until when',
  },
  {
    of: { ...assigned, dueDate: 'in 3 days' },
    lines: ['Rhymes', 'Due: in 3 days'],
    why: 'no teacher is known',
  },
  {
    of: { ...assigned, teacherAssigned: false, dueDate: 'in 3 days' },
    lines: ['Rhymes'],
    why: 'only assigned missions are due',
  },
])('the hover card says $lines: $why', ({ of, lines }) => {
  expect(linesOf(mission('1', of))).toEqual(lines);
});

test.each([
  [85, 'mastered'],
  [84, 'passed'],
  [65, 'passed'],
  [64, 'failed'],
  [0, 'failed'],
])('%i percent counts as %s', (accuracy, result) => {
  expect(resultOf(accuracy, { percentToMaster: 85, percentToPass: 65 })).toBe(result);
});
