import { expect, test } from 'vitest';
import { laySlots, mixLetters, slotsToPush, spellableWords } from './rules';

const read = (letters: readonly string[]) => letters.join('');
const balls = { width: 100, gap: 0, edge: 10, middleY: 625, letter: { x: 0, y: -50 } };

test.each([
  { word: 'tac', never: ['tac', 'cat', 'act'], why: 'neither the word nor what is banned' },
  { word: 'oo', never: [], why: 'some words have one order only' },
])('letters of "$word" are mixed: $why', ({ word, never }) => {
  for (let times = 0; times < 50; times += 1) {
    const order = mixLetters(word, read, ['act', 'cat']);
    expect(order.toSorted()).toEqual([...word].sort());
    expect(never).not.toContain(read(order));
  }
});

test('a word of 20 letters has room, one of 21 is left out; blanks at its edges do not count', () => {
  const words = [20, 21].map((length) => ({ id: '', name: ` ${'a'.repeat(length)} ` }));
  expect(spellableWords({ words }, 7)).toEqual([{ wordObj: { id: '', name: 'a'.repeat(20) } }]);
});

test.each([
  { count: 1, stage: 1280, scale: 1, first: 590 },
  { count: 13, stage: 1280, scale: 1260 / 1300, first: 10 },
  { count: 11, stage: 1024, scale: 1004 / 1100, first: 10 },
])('$count slots on a stage $stage wide', ({ count, stage, scale, first }) => {
  const row = laySlots(count, stage, balls);
  expect(row.scale).toBeCloseTo(scale);
  expect(row.slots).toHaveLength(count);
  expect(row.slots[0]?.x).toBeCloseTo(first);
  expect(row.slots[0]?.y).toBeCloseTo(625 - 50 * scale);
});

test.each([
  { row: 'xxx.', from: 1, way: 1, moves: [2, 1], why: 'the farthest first' },
  { row: '.xxx', from: 1, way: 1, moves: [], why: 'no free slot to the right, though there is one' },
  { row: '.xxx', from: 2, way: -1, moves: [1, 2], why: 'to the left' },
  { row: '.xx.', from: 0, way: 1, moves: [], why: 'nothing lies there' },
] as const)('in "$row" slot $from gives way: $why', ({ row, from, way, moves }) => {
  expect(
    slotsToPush(
      [...row].map((slot) => slot === 'x'),
      from,
      way,
    ),
  ).toEqual(moves);
});
