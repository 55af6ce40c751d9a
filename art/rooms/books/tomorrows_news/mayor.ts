// The mayor, who is a hen, in her chain of office. She stands on (0, 0), 310 high.
import { eyes } from '../../../drawing/figures/face';
import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { leaf, oval, pebble } from '../../../drawing/shapes';

const FEATHERS = '#F8EBD5';

type Mayor = {
  look?: [number, number];
  isFaint?: boolean;
  /** Degrees by which her wings are raised. */
  wings?: readonly [number, number];
  isShouting?: boolean;
};

const claw = (x: number) => `M${x} -34V-4M${x} -6L${x - 24} 6M${x} -6V10M${x} -6L${x + 24} 6`;
const feet = claw(-34) + claw(34);

export function mayor({ look = [0, 0], isFaint = false, wings = [0, 0], isShouting = false }: Mayor = {}) {
  const wing = (turn: number) =>
    at(0, 0, shape(leaf(0, 0, 132, 74, 188, 0.1), mix(FEATHERS, C.earth, 0.16), 7, { line: 10 }), 1, turn);
  const links = Array.from({ length: 9 }, (_, i) => {
    const t = (i - 4) / 4;
    return oval(t * 84, -112 + 34 * (1 - t * t), 11);
  }).join('');
  const beak = isShouting
    ? shape('M-22 -186H22L0 -212Z', C.gold, 3, { line: 8 }) +
      shape(oval(0, -168, 19, 20), C.plum, 2, { line: 7 }) +
      shape('M-18 -156H18L0 -138Z', C.gold, 3, { line: 8 })
    : shape('M-20 -186H20L0 -152Z', C.gold, 4, { line: 9 });
  return [
    stroke(feet, lineOf(C.orange), 17) + stroke(feet, C.orange, 8),
    shape(
      leaf(-16, -282, 62, 42, -20) + leaf(6, -290, 74, 46, 6) + leaf(28, -280, 58, 40, 32),
      '#E0434F',
      5,
      { line: 10 },
    ),
    at(-94, -160, wing(wings[0])) + at(94, -160, wing(-wings[1])),
    shape(pebble(0, -302, 226, 286, 0.66, 0.8), FEATHERS, 13, {
      line: 11,
      inside: stroke(
        'M-60 -52q12 14 24 0M-12 -40q12 14 24 0M36 -52q12 14 24 0',
        mix(FEATHERS, C.earth, 0.4),
        5,
      ),
    }),
    shape(links + oval(0, -66, 22), C.gold, 4, { line: 8 }) + fill(oval(0, -66, 9), '#C9822A'),
    isFaint
      ? stroke('M-60 -214Q-40 -194 -20 -214M20 -214Q40 -194 60 -214', C.dusk, 9)
      : eyes(0, -216, 62, FEATHERS, { gap: 1.24, look, lid: 0.12 }),
    beak,
    shape(leaf(-6, -150, 30, 20, 184) + leaf(8, -150, 30, 20, 172), '#E0434F', 3, { line: 7 }),
  ].join('');
}
