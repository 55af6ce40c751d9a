import { expect, test } from 'vitest';
import { activity } from './fixtures';
import { getIcon, isScoreable } from './kindIcons';
import { groupByLearningMode } from './learningModes';

const mode = (kind: string) => ({ kind, label: 'Explore' });

test.each([
  { why: 'a lesson', more: { kind: 'Instructional' }, shown: 'LEARN: Learn' },
  { why: 'a sentence game teaches too', more: { kind: 'ss' }, shown: 'LEARN: Learn' },
  { why: 'an assessment, whatever its kind', more: { kind: 'ss', assessment: true }, shown: 'TEST: Test' },
  { why: 'any other game', more: { kind: 'fc' }, shown: 'PRACTICE: Practice' },
  { why: "the page's own words", more: { learningMode: mode('TEST') }, shown: 'TEST: Explore' },
  { why: 'a mode that nobody knows', more: { learningMode: mode('PLAY') }, shown: 'PRACTICE: Practice' },
  {
    why: 'a word that every object knows',
    more: { learningMode: mode('constructor') },
    shown: 'PRACTICE: Practice',
  },
])('$why stands under $shown', ({ more, shown }) => {
  const [[tile] = []] = groupByLearningMode([Object.freeze(activity('1', more))]);
  expect(`${tile?.learningMode.kind}: ${tile?.learningMode.label}`).toBe(shown);
});

test('groups stand in order of learning, their activities in the order of the page', () => {
  const groups = groupByLearningMode([
    activity('a', { assessment: true }),
    activity('b', { kind: 'ss' }),
    activity('c', { assessment: true }),
  ]);
  expect(groups.map((group) => group.map(({ id }) => id))).toEqual([['b'], ['a', 'c']]);
});

test.each([
  { kind: 'FC', icon: 'FCIcon', hasScore: true },
  { kind: 'Lesson', icon: 'SDIcon', hasScore: false },
  { kind: 'Instructional', icon: 'VideoIcon', hasScore: false },
  { kind: 'constructor', icon: 'DefaultIcon', hasScore: true },
  { kind: '', icon: 'DefaultIcon', hasScore: true },
])('kind "$kind" shows $icon', ({ kind, icon, hasScore }) => {
  expect(getIcon(kind)).toBe(icon);
  expect(isScoreable({ kind })).toBe(hasScore);
});
