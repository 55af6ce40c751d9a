import { expect, test } from 'vitest';
import { answerWith, orderOfLetters, placesIn } from './letters';

const BANNED = ['ass', 'rape', 'shit', 'tit'];

/** The cards that lie open after each letter, hidden ones as blanks, but for the whole word. */
const rowsOf = (word: string, order: readonly number[]) =>
  order
    .slice(0, -1)
    .map((_, turn) =>
      [...word].map((letter, place) => (order.indexOf(place) <= turn ? letter : ' ')).join(''),
    );

test.each(['grape', 'class', 'title', 'this'])('"%s" shows nothing bad on the way', (word) => {
  for (let times = 0; times < 50; times += 1) {
    const order = orderOfLetters(word, BANNED);
    const asked = order.map((place) => word[place]).join('');
    expect([...order].sort()).toEqual([...placesIn(word)]);
    for (const shown of [asked, ...rowsOf(word, order)])
      expect(BANNED.filter((bad) => shown.includes(bad))).toEqual([]);
  }
});

test('a word that cannot but show it is asked for all the same', () => {
  expect(orderOfLetters('ass ass', BANNED)).toHaveLength(6);
});

test.each([
  { word: 'cat', letter: 'a', place: 1, answer: '_ a _', why: 'a place for each letter' },
  { word: "can't", letter: 't', place: 0, answer: 't _ _ _ _', why: 'a wrong place, too' },
])('"$letter" at $place in "$word" is "$answer": $why', ({ word, letter, place, answer }) => {
  expect(answerWith(word, letter, place)).toBe(answer);
});
