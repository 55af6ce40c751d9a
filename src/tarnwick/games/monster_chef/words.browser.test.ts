import { expect, test } from 'vitest';
import { kitchenWord } from './fixtures';
import { cansFor, deal } from './words';

const names = (word: Parameters<typeof cansFor>[0]) =>
  cansFor(word)
    .map(({ name }) => name)
    .join(' ');

test.each([
  { word: kitchenWord('cap', 'c a p', 'b a_e d'), cans: 'c a p b d', why: 'no silent e, none to mislead' },
  { word: kitchenWord('cape', 'c a_e p', 'b i_e'), cans: 'c a_e p b i_e', why: 'one among others' },
  {
    word: kitchenWord('at', 'a t', 'b c d e f g h i j k l m n o p q r s'),
    cans: 'a t b c d e f g h i j k l m n o p q',
    why: 'the shelves are full',
  },
])('the shelves for "$word.name": $why', ({ word, cans }) => expect(names(word)).toBe(cans));

test('a word is as many questions as it has sounds, side by side; without any it is left out', () => {
  const words = [kitchenWord('cap', 'c a p'), kitchenWord('psst', ''), kitchenWord('at', 'a t')];
  const dealt = deal({ words }, 1).map(({ wordObj, phoneme, board }) => [wordObj.name, phoneme.name, board]);
  const [first, second] = dealt[0]?.[0] === 'cap' ? ['cap', 'at'] : ['at', 'cap'];
  const soundsOf = (name = '', board = 0) => [...name].map((letter) => [name, letter, board]);
  expect(dealt).toEqual([...soundsOf(first, 0), ...soundsOf(second, 1)]);
});
