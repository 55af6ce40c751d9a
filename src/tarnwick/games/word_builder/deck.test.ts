import { expect, test } from 'vitest';
import { readDeck, settle } from './deck';

test.each([
  { taken: [0, 1, 2, 3, 4, 5], moves: [], why: 'a whole pyramid stands' },
  { taken: [0, 1, 2, 3, 4], moves: [], why: 'so does every part of it that a word fills' },
  {
    taken: [1, 2, 3, 4, 5],
    moves: [
      [2, 0],
      [5, 2],
    ],
    why: 'without its left foot both balls above it roll down',
  },
  { taken: [0, 3, 2, 4], moves: [], why: 'two balls lean on each other over a gap' },
  { taken: [19], moves: [[19, 16]], why: 'a ball alone rolls to the deck' },
  { taken: [6, 8], moves: [[8, 7]], why: 'beside the one that it lay on' },
])('balls on $taken: $why', ({ taken, moves }) => {
  expect(settle(taken).map(({ from, to }) => [from, to])).toEqual(moves);
});

test('the deck is read row by row, across both pyramids', () => {
  expect(readDeck([...'abcdefghijklmnopqrst'])).toBe('tpslforkicenqjhgabdm');
});
