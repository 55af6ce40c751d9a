import { expect, test } from 'vitest';
import { at, clip, fill } from '../drawing/paint';
import { box } from '../drawing/shapes';
import { sheetOfParts } from './parts';

const head = fill(box(0, 0, 20, 10), '#cd6035');
const frame = (body: string) => () => ({ width: 100, height: 50, body });
const layersOf = (...bodies: string[]) => {
  const frames = Object.fromEntries(bodies.map((body, i) => [`${i}`, frame(body)]));
  const { build } = sheetOfParts(frames, 1);
  return { count: build.parts.length, layers: build.drawn.map(({ layers }) => layers) };
};

test('what frames have in common is drawn once, wherever groups move, turn and clip it', () => {
  const aside = at(40, 20, head, 1.5, 30);
  const belowTheEdge = clip(box(0, 0, 100, 25), at(10, 20, head));
  const { count, layers } = layersOf(head, aside, belowTheEdge, at(5, 5, aside + head));
  expect(count).toBe(1);
  expect(layers.map((each) => each.length).sort()).toEqual([1, 1, 1, 2]);
  expect(layers.flat().filter((layer) => layer.length > 7)).toHaveLength(1); // with an outline
});

test('a colour that stands outside the group is missed while the art is made, not by a child', () => {
  const gradient = '<linearGradient id="dawn"><stop stop-color="#fff"/></linearGradient>';
  expect(() => layersOf(gradient + at(5, 5, fill(box(0, 0, 20, 10), 'url(#dawn)')))).toThrow(
    'has its colour',
  );
});
