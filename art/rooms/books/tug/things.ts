// The belt, and what else lies about on the beach.
import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../../drawing/shapes';

export const RED = '#E2483D';
export const SAND = '#DFC084';

/** Red with white spots, like the rest of what its owner wears under his robe. */
export const rope = (d: string, wide = 18) =>
  stroke(d, lineOf(RED), wide + 9) +
  stroke(d, RED, wide) +
  stroke(d, C.white, wide * 0.44).replace('/>', ` stroke-dasharray="0.1 ${wide * 1.3}"/>`);

/** The end of the rope; it hangs from (0, 0). */
export const tassel = () =>
  shape(leaf(-8, 10, 74, 26, 196) + leaf(0, 10, 82, 28, 180) + leaf(8, 10, 74, 26, 164), C.gold, 4, {
    line: 9,
  }) + shape(oval(0, 6, 19, 17), C.gold, 4, { line: 9 });

/** What pushes the sand up from below. */
export const furrow = (way: string, from = 15, to = 6) =>
  fill(
    limb(
      way.replace(/,(\d+)/g, (_, y) => `,${Number(y) + 5}`),
      from,
      to,
    ),
    mix(SAND, C.earth, 0.35),
    0.7,
  ) + fill(limb(way, from, to), '#F7E3B4');

export const mug = (colour: string = C.coral) =>
  stroke('M42 -62Q84 -66 74 -36T34 -22', lineOf(colour), 20) +
  stroke('M42 -62Q84 -66 74 -36T34 -22', colour, 9) +
  shape('M-50 -78H50Q50 -4 22 0H-22Q-50 -4 -50 -78Z', colour, 6, {
    line: 9,
    inside: fill(oval(-24, -46, 8) + oval(6, -30, 8) + oval(30, -54, 8), C.white, 0.9),
  }) +
  shape(oval(0, -78, 50, 12), '#B8743C', 2, { line: 8 });

/** Tea that has left its mug, about (0, 0). */
export const spilt = () =>
  shape(leaf(0, 0, 74, 34, 20, 0.1) + leaf(-8, 4, 54, 26, -34), '#B8743C', 4, { line: 7 }) +
  shape(oval(40, -86, 10, 12) + oval(-52, -62, 8, 10) + oval(4, -104, 7, 9), '#B8743C', 2, { line: 6 });

/** Against the sun; its stick stands on (0, 0). */
export const parasol = (colour: string) =>
  shape(box(-9, -400, 18, 400, 8), C.cream, 4, { line: 9 }) +
  shape(
    'M-250 -330C-230 -480 -110 -540 0 -540S230 -480 250 -330Q208 -360 166 -332Q124 -362 84 -332Q42 -362 0 -332Q-42 -362 -84 -332Q-124 -362 -166 -332Q-208 -360 -250 -330Z',
    colour,
    12,
    {
      inside: fill(
        'M-166 -320C-160 -440 -80 -530 0 -545C-40 -520 -80 -440 -84 -320ZM0 -320V-545C50 -520 84 -440 84 -320ZM166 -320C160 -440 100 -520 0 -545C130 -530 260 -440 260 -320Z',
        C.white,
        0.92,
      ),
    },
  ) +
  shape(oval(0, -544, 14), C.gold, 3, { line: 8 });

export const iceCream = () =>
  shape('M-40 -10L0 -130L40 -10Z', '#E7B06A', 5, {
    line: 9,
    inside: stroke('M-40 -40L20 0M-30 -80L50 -20M40 -40L-20 0M30 -80L-50 -20', '#B9793F', 4, 0.6),
  });

export const bucket = () =>
  shape('M-54 -6L-42 -104H42L54 -6Z', C.blue, 7, {
    line: 9,
    inside: fill(box(-80, -30, 160, 14), C.white, 0.85),
  });

export const sandal = () =>
  shape(pebble(0, -52, 150, 54, 0.6, 0.9), '#7A4A33', 6, { line: 9 }) +
  shape('M-44 -36Q-20 -104 50 -44L30 -26Q-6 -66 -24 -26Z', C.gold, 4, { line: 8 });

/** Who has come to a sudden stop. */
export const dust = (x: number, y: number, s: number) =>
  at(
    x,
    y,
    fill(
      pebble(-60, -40, 96, 60) +
        pebble(0, -74, 120, 92) +
        pebble(64, -44, 100, 64) +
        pebble(10, -20, 180, 36),
      '#FFF3D2',
    ) + stroke('M-84 -8Q-96 -34 -62 -38M24 -66Q54 -62 54 -34', '#DDBB80', 5, 0.8),
    s,
  );

export const jerk = (d: string) => stroke(d, C.white, 8, 0.9);
