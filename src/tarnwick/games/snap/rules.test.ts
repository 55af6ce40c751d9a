import { expect, test } from 'vitest';
import { cardsAtStart, dealWord } from './rules';

test.each([
  { others: ['ant', 'bee', 'cat'], shown: ['ant', 'bee', 'cat', 'dog', 'ant'] },
  { others: ['ant', 'bee'], shown: ['ant', 'bee', 'ant', 'dog', 'ant'] },
  { others: [], shown: ['dog', 'dog'] },
])('without luck the cards beside $others are $shown', ({ others, shown }) => {
  const cards = cardsAtStart();
  expect(shown.map(() => dealWord(cards, 'dog', others, () => 0.9))).toEqual(shown);
});

test('with luck the first card is the one', () =>
  expect(dealWord(cardsAtStart(), 'dog', ['ant'], () => 0.1)).toBe('dog'));
