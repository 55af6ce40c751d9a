// A word bubble with its passenger: a small fish on its way home from school.
import { eyes, type Face, mouth } from '../../drawing/figures/face';
import { at, fill, pair, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { leaf, oval, pebble } from '../../drawing/shapes';

/** Three families, so that those side by side differ a little. */
const FAMILIES = [
  { scales: '#F7A23E', fins: '#F27C4A', cap: '#3F6FC0' },
  { scales: '#F6C247', fins: '#EE9440', cap: '#8A5CC0' },
  { scales: '#F4876B', fins: '#E0647A', cap: '#2F8C9C' },
] as const;
export type Family = 0 | 1 | 2;
const AIR = '#E6F7FC';

type Swim = { fins?: number; family?: Family; isBlinking?: boolean };

/** The fish, seen almost from the front, 170 wide; (0, 0) is its lowest point. `fins` turns its fins up, in degrees. */
export function minnow({ fins = 0, family = 0, isBlinking, ...face }: Face & Swim = {}) {
  const { scales, fins: colour, cap: cloth } = FAMILIES[family];
  const isGlad = face.mood === 'glad';
  const line = 11;
  const fin = () => shape(leaf(0, 0, 68, 46, -108, 0.12), colour, 5, { line });
  return [
    shape(leaf(44, -58, 74, 46, 44, -0.16) + leaf(48, -50, 66, 42, 96, 0.16), colour, 6, { line }), // tail
    pair(fin, 54, -34, -fins),
    shape(pebble(0, -122, 138, 122, 0.58, 0.8), scales, 9, {
      line,
      inside: fill(oval(0, -8, 46, 42), C.cream),
    }),
    isBlinking
      ? stroke('M-50 -68Q-32 -56 -14 -68M14 -68Q32 -56 50 -68', lineOf(scales), 8)
      : eyes(0, -68, 56, scales, { gap: 1.12, ...face }),
    mouth(0, isGlad ? -36 : -30, isGlad ? 34 : 26, face.mood),
    cap(cloth),
  ].join('');
}

/** The flat cap of the fish school. */
const cap = (cloth: string) =>
  shape('M-36 -104Q0 -92 36 -104V-126H-36Z', cloth, 3, { line: 10 }) +
  shape('M-62 -128L0 -146L62 -128L0 -110Z', cloth, 3, { line: 10 }) +
  stroke('M0 -128L44 -122V-98', C.gold, 7) +
  fill(oval(44, -94, 8, 10), C.gold);

/** How round the bubble is at a moment (0 to 1) of its wobble. */
const wobble = (moment: number) => {
  const sway = Math.sin(moment * 2 * Math.PI);
  return { width: 190 + 5 * sway, height: 116 - 4 * sway };
};

function film(moment: number, air = AIR) {
  const { width, height } = wobble(moment);
  const bubble =
    shape(oval(0, 0, 95, 58), mix(air, C.sky, 0.5), 5, { line: 6, lit: 0.6, shade: 0.1 }) +
    fill(oval(0, 1, 86, 50), air) +
    stroke('M-76 -11Q-68 -35 -45 -43', C.white, 7);
  return `<g transform="translate(101.5 63) scale(${(width / 190).toFixed(3)} ${(height / 116).toFixed(3)})">${bubble}</g>`;
}

/** 203 by 132. The word is written over its middle. */
export function wordBubble(moment = 0, family: Family = 0) {
  const turn = moment * 2 * Math.PI;
  const isBlinking = moment >= 0.5 && moment < 0.57;
  // it rows twice while the bubble wobbles once, and each stroke lifts it a little later
  const pupil = minnow({
    look: [Math.round(Math.sin(turn) * 2) / 4, -1], // so small, nobody sees more
    fins: 15 * Math.sin(2 * turn),
    family,
    isBlinking,
  });
  const lift = 1.2 + 1.2 * Math.sin(2 * turn - 0.9);
  return film(moment) + at(101.5, 130 - lift, pupil, 0.27, +(2.5 * Math.sin(turn - 0.5)).toFixed(2));
}

/** The wrong bubble shudders: its fish shakes its head. */
export const shudderingBubble = (moment: number, family: Family = 0) =>
  film(moment * 3, '#FBE3E2') +
  at(
    101.5 + 7 * Math.sin(moment * 4 * Math.PI),
    129.5,
    minnow({ look: [Math.sin(moment * 4 * Math.PI), 0], family }),
    0.28,
  );

/** 446 by 293, the bubble's middle at (223, 146.5): drops fly, and the fish jumps for joy. `moment` 0 to 1. */
export function burst(moment: number, family: Family = 0) {
  const reach = 0.62 + 0.38 * moment;
  const drops = Array.from({ length: 16 }, (_, i) => {
    const angle = (i / 16) * 2 * Math.PI + 0.2;
    const [dx, dy] = [Math.sin(angle) * 186 * reach, -Math.cos(angle) * 118 * reach];
    const r = (i % 2 ? 8.5 : 13) * (1.15 - 0.4 * moment);
    return (
      fill(oval(dx, dy, r), AIR) +
      stroke(oval(dx, dy, r), mix(C.sky, C.press, 0.3), 2.5) +
      fill(oval(dx - r * 0.3, dy - r * 0.3, r * 0.3), C.white)
    );
  });
  // what is left of the film flies outwards
  const shreds = [20, 80, 150, 215, 290].map((degrees, i) => {
    const at = (turn: number) =>
      `${(Math.sin((degrees + turn) / 57.3) * 134 * reach).toFixed(1)} ${(-Math.cos((degrees + turn) / 57.3) * 84 * reach).toFixed(1)}`;
    return stroke(
      `M${at(0)}A${134 * reach} ${84 * reach} 0 0 1 ${at(26 + i * 3)}`,
      C.white,
      7 - 3 * moment,
      0.85,
    );
  });
  return at(
    223,
    146.5,
    shreds.join('') +
      drops.join('') +
      at(0, 44 - 26 * moment, minnow({ mood: 'glad', fins: 34, family }), 0.62),
  );
}
