import { shape } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { star } from '../../drawing/shapes';
import type { Animation, Key } from '../../rigging/animation';
import { type Rig, slot } from '../../rigging/rig';

const COUNT = 14;
const COLOURS = [C.gold, C.white, C.coral, C.sky];
const names = Array.from({ length: COUNT }, (_, i) => `star${i}`);

export const STARS: Rig = {
  bones: { root: ['', 0, 0], ...Object.fromEntries(names.map((name) => [name, ['root', 0, 0] as const])) },
  slots: names.map((name, i) => {
    const colour = i % COLOURS.length;
    return slot(name, name, {
      [`star${colour}`]: () => shape(star(0, 0, 26), COLOURS[colour] ?? C.gold, 5, { line: 9 }),
    });
  }),
};

/** Flies out in a ring, slows down, falls a little and is gone. */
const flight = (name: string, i: number): Key[] => {
  const angle = ((i + (i % 2) * 0.3) / COUNT) * 2 * Math.PI;
  const reach = i % 2 ? 250 : 330;
  const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach * 0.8];
  const start = 0.02 + (i % 3) * 0.05;
  const gone = { sx: 0, sy: 0 };
  return [
    [0, { [name]: gone }],
    [start, { [name]: gone }, 'even'],
    [start + 0.55, { [name]: { x, y, rot: 140, sx: 1, sy: 1 } }, 'out'],
    [start + 1.1, { [name]: { x: x * 1.08, y: y * 1.08 + 50, rot: 220, ...gone } }, 'in'],
    [1.3, { [name]: gone }, 'jump'],
  ];
};

export const Star_Anim: Animation = { seconds: 1.3, keys: names.flatMap(flight) };
