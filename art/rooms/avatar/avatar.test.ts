import { expect, test } from 'vitest';
import { rasterise } from '../../drawing/raster';
import { boundsOf } from '../../making/pack';
import { poseAt, timelinesOf } from '../../rigging/animation';
import { apply } from '../../rigging/place';
import { placeBones } from '../../rigging/rig';
import { AVATAR } from './figure';
import { MOVES } from './moves';
import { drawingOf, slotOf, TEXTURE_BOXES, TEXTURES } from './textures';

const SOLE: readonly [number, number] = [0, 44]; // below the ankle
const GROUND = 0;

/** The lower foot's height at moments all through a move. */
const soles = (name: keyof typeof MOVES) => {
  const timelines = timelinesOf(MOVES[name]);
  return Array.from({ length: 60 }, (_, i) => {
    const bones = placeBones(AVATAR.bones, poseAt(timelines, (i / 59) * MOVES[name].seconds));
    return Math.max(...['footL', 'footR'].map((foot) => apply(bones[foot] ?? [1, 0, 0, 1, 0, 0], SOLE)[1]));
  });
};

test.each(Object.keys(MOVES) as (keyof typeof MOVES)[])(
  '%s: the avatar stands on the ground, never in it',
  (name) => {
    const heights = soles(name);
    expect(Math.max(...heights)).toBeLessThan(GROUND + 5);
    expect(heights[0]).toBeCloseTo(GROUND, 0);
    expect(heights.at(-1)).toBeCloseTo(GROUND, 0);
  },
);

test.each(TEXTURES)('%s is drawn and not cut off by the box of its slot', (name) => {
  const [x, y, width, height] = TEXTURE_BOXES[slotOf(name)];
  const picture = rasterise({ x, y, width, height, body: drawingOf(name) });
  const seen = boundsOf(picture);
  expect(seen.width).toBeGreaterThan(40);
  const alpha = (column: number, row: number) => picture.data[(row * width + column) * 4 + 3];
  const rim = Array.from({ length: width }, (_, i) => [alpha(i, 0), alpha(i, height - 1)]).concat(
    Array.from({ length: height }, (_, i) => [alpha(0, i), alpha(width - 1, i)]),
  );
  expect(rim.flat().filter(Boolean)).toEqual([]);
});
