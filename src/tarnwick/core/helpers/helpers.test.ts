import { expect, test } from 'vitest';
import * as lists from './arrayUtils';
import { blendColours, isGrey, toHashHex, toHsl, toRgb, toZeroHex } from './colourUtils';
import { copyProps, mergeDeep } from './objectUtils';
import { randomDecimalNumber, randomNumber } from './randomUtils';
import * as texts from './stringUtils';
import { defaultTo } from './valueUtils';

const oneTo = (length: number) => Array.from({ length }, (_, i) => i + 1);

test('a seed fixes the order of a list, and leaves the list alone', () => {
  const words = ['ship', 'chat', 'shop', 'fish', 'much'];
  expect(lists.randomiseWithSeed(words, 7)).toEqual(lists.randomiseWithSeed(words, 7));
  expect(lists.randomiseWithSeed(words)).toEqual(lists.randomiseWithSeed(words, 1));
  expect(words).toEqual(['ship', 'chat', 'shop', 'fish', 'much']);
  const orders = oneTo(40).map((seed) => lists.randomiseWithSeed(words, seed).join());
  expect(new Set(orders).size).toBeGreaterThan(25);
});

// An activity that a student has begun must show the same order after an update of the client.
test('the order of a seed never changes', () => {
  expect(lists.randomiseWithSeed(oneTo(8), 12345678)).toEqual([1, 7, 6, 3, 4, 8, 5, 2]);
});

test('no element keeps its place, where that can be had', () => {
  for (let i = 0; i < 20; i++)
    expect(lists.compareArrayObjectPositions(oneTo(3), lists.randomiseNoOriginalIndexes(oneTo(3)))).toBe(
      true,
    );
  expect(lists.randomiseNoOriginalIndexes(['a', 'a'])).toEqual(['a', 'a']);
});

test.each([
  { items: 10, min: 1, max: 4, sizes: [4, 3, 3] },
  { items: 11, min: 1, max: 10, sizes: [6, 5] },
  { items: 41, min: 1, max: 10, sizes: [9, 9, 9, 9, 5] },
  { items: 8, min: 1, max: 4, sizes: [4, 4] },
  { items: 3, min: 5, max: 10, sizes: [3] },
  { items: 5, min: 1, max: 2, sizes: [2, 2, 1] },
  { items: 0, min: 1, max: 4, sizes: [] },
])('$items items in chunks of $min to $max: $sizes', ({ items, min, max, sizes }) => {
  const chunks = lists.chunkEvenly(oneTo(items), min, max);
  expect(chunks.map((chunk) => chunk.length)).toEqual(sizes);
  expect(chunks.flat()).toEqual(oneTo(items));
});

test('words are found without regard to case', () => {
  const sorted = ['apple', 'Banana', 'cherry'];
  for (const word of ['APPLE', 'banana', 'cherry']) expect(lists.isStringInArray(sorted, word)).toBe(true);
  for (const word of ['a', 'box', 'zebra']) expect(lists.isStringInArray(sorted, word)).toBe(false);
  expect(lists.isStringInArray([], 'apple')).toBe(false);
});

test('lists are changed in place where callers rely on it', () => {
  const repeated = ['a', 'a', 'b', 'a'];
  lists.removeDuplicates(repeated);
  expect(repeated).toEqual(['a', 'b']);
  expect(lists.fillWithRandomUnique(['a'], ['a', 'b', 'c'], 3).toSorted()).toEqual(['a', 'b', 'c']);
  expect(lists.areArraysEqual([1, 1, 2], [1, 2, 2])).toBe(false);
});

test('random numbers keep their bounds', () => {
  const numbers = oneTo(200).map(() => randomNumber(1, 3));
  expect(new Set(numbers)).toEqual(new Set([1, 2, 3]));
  expect(() => lists.chooseRandomElement([])).toThrow('First param must be smaller than second');
  expect(() => randomDecimalNumber(0.125, 1)).toThrow('too many decimals');
});

test('merging: later sources win, nothing is shared with them, no prototype is touched', () => {
  const source = { popup: { texts: ['a'] } };
  const merged = mergeDeep({ popup: { size: 1 } }, source, undefined, { popup: { size: 2 } });
  expect(merged).toEqual({ popup: { size: 2, texts: ['a'] } });
  expect(merged.popup.texts).not.toBe(source.popup.texts);
  mergeDeep({}, JSON.parse('{"__proto__": {"polluted": true}}'));
  expect({}).not.toHaveProperty('polluted');
  expect(copyProps({ a: null, b: 1 }, { a: 2 }, true)).toEqual({ b: 1 });
});

test('0 is set, an empty text is not', () => {
  expect([defaultTo(0, 5), defaultTo('', 5), defaultTo(null, 5)]).toEqual([0, 5, 5]);
});

test.each([
  { word: 'Hello!', clean: 'hello' },
  { word: "'quoted'", clean: 'quoted' },
  { word: "don't", clean: "don't" },
  { word: 'Été,', clean: 'été' },
  { word: '-', clean: '' },
])('$word is compared as "$clean"', ({ word, clean }) => {
  expect(texts.sanitise(word)).toBe(clean);
});

test('texts', () => {
  expect([undefined, null, '', ' \n', 'a'].map(texts.isEmpty)).toEqual([true, true, true, true, false]);
  expect(texts.truncateWord('elephant', 6)).toBe('ele...');
  expect(texts.removeAllWhitespace('a b\t\n\r')).toBe('a b');
  expect(texts.getAllSubstrings('abc')).toEqual(['a', 'ab', 'abc', 'b', 'bc', 'c']);
  expect(texts.censorWordFromSentence('The Ship, a ship.', 'ship')).toBe('The ____, a ship.');
  expect(texts.convertHTMLCodesBackToString('&quot;It&apos;s 1 &lt 2&quot;')).toBe('"It\'s 1 < 2"');
  expect(texts.isSpeakerAllowedForThisWord('...')).toBe(false);
  expect(['ann@home.co.uk', 'Ann@home.uk'].map(texts.isValidEmail)).toEqual([true, false]);
});

test('colours read every form and come back the same', () => {
  expect([toHashHex('0x0C9CE5'), toZeroHex('#0c9ce5'), toHashHex('white'), toHashHex(255)]).toEqual([
    '#0c9ce5',
    '0x0c9ce5',
    '#ffffff',
    '#0000ff',
  ]);
  for (const colour of ['#0c9ce5', '#e54545', '#123456', '#808080'])
    expect(toHashHex(toHsl(colour))).toBe(colour);
  expect(toRgb('#f80')).toEqual({ r: 255, g: 136, b: 0, a: 1 });
  expect(isGrey('#777777')).toBe(true);
  expect(() => toRgb('#12')).toThrow('Not a colour: #12');
});

test.each([
  { colour: { h: 240, s: 100, l: 25 }, hex: '#000080', why: 'in percent' },
  { colour: { h: 240, s: 1, l: 0.25 }, hex: '#000080', why: 'in fractions' },
  { colour: { h: 240, s: 1.1, l: 0.25 }, hex: '#000080', why: 'a springy tween shoots past 1' },
])('hue, saturation and lightness $why', ({ colour, hex }) => {
  expect(toHashHex(colour)).toBe(hex);
});

test.each([
  { percent: 0, colour: '#ff0000' },
  { percent: 50, colour: '#ff00ff', why: 'the short way from red to blue' },
  { percent: 100, colour: '#0000ff' },
  { percent: 130, colour: '#0000ff' },
])('$percent of the way from red to blue is $colour', ({ percent, colour }) => {
  expect(toHashHex(blendColours(['#ff0000', '#0000ff'], percent))).toBe(colour);
});
