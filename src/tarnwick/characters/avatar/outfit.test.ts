import { expect, test } from 'vitest';
import { completeOutfit, type Item, texturesOf, wornParts } from './outfit';

const item = (name: string, textures: string[], tint?: string[]): Item => ({
  slot: { name },
  textures,
  tint,
});

test.each([
  { why: 'nothing but a face', items: [], textures: ['male_face'] },
  { why: 'a face without a picture', items: [item('face', [''])], textures: ['male_face'] },
  { why: 'a shirt without sleeves', items: [item('torso', ['vest'])], textures: ['male_face', 'vest'] },
  {
    why: 'a shirt with sleeves',
    items: [item('torso', ['shirt', 'sleeves'])],
    textures: ['male_face', 'shirt', 'sleeves'],
  },
  { why: 'one shoe', items: [item('feet', ['shoeL'])], textures: ['male_face', 'shoeL'] },
  {
    why: 'two hats: the later one',
    items: [item('head', ['cap']), item('head', ['crown'])],
    textures: ['male_face', 'crown'],
  },
  { why: 'a place that nobody has', items: [item('tail', ['bow'])], textures: ['male_face'] },
])('$why', ({ items, textures }) => {
  const outfit = completeOutfit(items, {});
  expect(texturesOf(outfit)).toEqual(textures);
  expect(wornParts(outfit)).toHaveLength(textures.length);
});

test.each([
  [null, '0x90b541'],
  ['0xe0e1e3', '0xe0e1e3'],
  ['#ABCDEF', '0xabcdef'],
])('a skin of %s is drawn in %s', (tint, colour) => {
  expect(completeOutfit([], { tint }).skinColour).toBe(colour);
});
