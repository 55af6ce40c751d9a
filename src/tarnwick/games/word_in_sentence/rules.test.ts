import { expect, test } from 'vitest';
import { layLines } from '../common/sentence';
import { piecesOf, placesFor } from './rules';

test.each([
  { word: 'mat', sentence: 'The cat sat on the mat.', places: ['mat.'], why: 'signs stay with their word' },
  { word: 'the', sentence: 'The cat sat on the mat.', places: ['The', 'the'], why: 'either place is right' },
  { word: 'Monday', sentence: 'On monday we swim.', places: ['monday'], why: 'capitals make no difference' },
  {
    word: "can't",
    sentence: `"I can't," he said.`,
    places: [`can't,"`],
    why: 'an apostrophe belongs to the word',
  },
  {
    word: 'ice cream',
    sentence: 'Ice cream melts.',
    places: ['Ice', 'cream', 'melts.'],
    why: 'else all will do',
  },
])('"$word" belongs to $places: $why', ({ word, sentence, places }) => {
  const found = placesFor(word, piecesOf(sentence)).filter(({ isPlace }) => isPlace);
  expect(found.map(({ piece }) => piece)).toEqual(places);
});

test('words go to the next line where one is full, and one that is too long stands alone', () => {
  const { places, width, lines } = layLines([50, 40, 30, 200, 10], 10, 110);
  expect(places.map(({ x, line }) => [line, x])).toEqual([
    [0, 0],
    [0, 60],
    [1, 0],
    [2, 0],
    [3, 0],
  ]);
  expect({ width, lines }).toEqual({ width: 210, lines: 4 });
});
