import { at, fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval, pebble, star } from '../../drawing/shapes';

const TURN = 2 * Math.PI;
const round = (x: number, y: number, r: number) => pebble(x, y - r, 2 * r, 2 * r);

/** Puffs that fly apart: their way from the middle, their size, and when they are gone. */
const PUFFS = [
  [0, 0, 30, 5],
  [30, 0.02, 25, 6],
  [29, 0.19, 22, 5.4],
  [33, 0.36, 26, 6.6],
  [28, 0.53, 21, 5.2],
  [34, 0.69, 27, 7],
  [30, 0.86, 22, 6],
] as const;

/** The cloud when wood or glass gives way, 128 by 126 round (64, 63): bursts, hangs, thins out; its last picture is empty. */
export function cloud(frame: number) {
  if (frame > 6) return '';
  const grown = [0.55, 0.95, 1.06, 1.04, 1, 0.96, 0.92][frame] ?? 1;
  const puffs = PUFFS.map(([way, turn, size, end]) => {
    const left = Math.max(0, Math.min(1, (end - frame) / 3.4));
    const out = way * (0.7 + 0.1 * frame);
    const angle = turn * TURN + frame * 0.05;
    return { x: 64 + out * Math.cos(angle), y: 63 + out * Math.sin(angle) * 0.92, r: size * grown * left };
  }).filter(({ r }) => r > 2);
  const all = (share: number, dx: number, dy: number) =>
    puffs.map(({ x, y, r }) => round(x + dx * r, y + dy * r, r * share)).join('');
  return [
    fill(all(1, 0.05, 0.06), mix('#e8cfa4', C.dusk, 0.12), 0.5),
    fill(all(1, 0, 0), '#fff1d6', 0.96),
    fill(all(0.62, -0.16, -0.18), C.white, 0.9),
  ].join('');
}

const PAPERS = [C.gold, '#7fd0ee', C.coral, C.white, C.leaf, C.purple];
/** Bits of paper on a ring round (48.5, 61.5). */
const confetti = (reach: number, size: number, alpha = 1) =>
  Array.from({ length: 12 }, (_, i) => {
    const angle = (i / 12) * TURN + 0.2;
    const out = reach * (i % 2 ? 1 : 0.76);
    const bit = fill(
      box(-size, -size * 0.6, 2 * size, size * 1.2, 1),
      PAPERS[i % PAPERS.length] ?? C.gold,
      alpha,
    );
    return at(48.5 + out * Math.cos(angle), 61.5 + out * 1.22 * Math.sin(angle), bit, 1, i * 47);
  }).join('');

/** The bang of a box of confetti, 97 by 123 round (48.5, 61.5). */
export const bang = (frame: number) =>
  [
    () =>
      fill(oval(48.5, 61.5, 30), '#fff3b0', 0.6) +
      fill(star(48.5, 61.5, 36, 9, 0.6), C.white) +
      confetti(14, 3),
    () =>
      shape(star(48.5, 61.5, 45, 9, 0.62), C.gold, 4, { line: 5 }) +
      fill(star(48.5, 61.5, 31, 9, 0.62), C.white) +
      confetti(34, 4),
    () =>
      fill(star(48.5, 61.5, 46, 9, 0.7), C.orange, 0.55) +
      fill(star(48.5, 61.5, 35, 9, 0.62), '#fff3b0', 0.9) +
      confetti(42, 4.4),
    () => fill(star(48.5, 61.5, 42, 9, 0.5), '#fff3b0', 0.35) + confetti(44, 3.6, 0.85),
  ][frame]?.() ?? '';

/** Tongues of water: their way from the middle, and how high they reach. */
const TONGUES = [
  [-38, 26],
  [-20, 45],
  [1, 58],
  [22, 42],
  [39, 24],
] as const;
const SPLASH = { width: 120, height: 84 };

/** What falls into the sea throws up a crown of it, 120 by 84; its foot lies behind the waves. */
export function splash(frame: number) {
  const height = [0.5, 0.9, 1.1, 1.06, 0.86, 0.55, 0.22][frame] ?? 0;
  const width = 0.55 + 0.1 * frame;
  const middle = SPLASH.width / 2;
  const crown = (share: number) => {
    const tongues = TONGUES.map(([x, up]) => {
      const [root, tip] = [middle + x * width * 0.75, middle + x * width * 1.2];
      const top = SPLASH.height - up * height * share;
      const [half, r] = [14 * share, 5.5 * share * Math.min(1, height)];
      const bend = (top + 2 * SPLASH.height) / 3;
      return (
        `M${root - half} ${SPLASH.height}Q${tip - r} ${bend} ${tip - r} ${top + r}` +
        `A${r} ${r} 0 0 1 ${tip + r} ${top + r}Q${tip + r} ${bend} ${root + half} ${SPLASH.height}Z`
      );
    });
    return tongues.join('');
  };
  return fill(crown(1), '#8ed8f6', 0.95) + fill(crown(0.74), C.white, 0.95);
}

/** A drop of water, 14 by 14. */
export const drop = () => fill(round(7, 7, 6), '#9adcf7', 0.95) + fill(round(6, 6, 3.6), C.white, 0.95);

/** One of the dots that a marble leaves in the air, 12 by 12. */
export const dot = () => fill(round(6, 6, 4.4), C.white, 0.9);

/** A bit of glass, 18 by 18. */
export const sliver = () =>
  shape('M3 5L12 2.500L15.500 9L7 15.500Z', '#bfeaf2', 1.6, {
    line: 2.4,
    lit: 0.8,
    inside: fill('M4 5L8 3L12 14L8 16Z', C.white, 0.7),
  });

/** Smoke as soft as icing sugar, 64 or 36 across. */
export const smoke = (size: number, colour: string) => {
  const r = size / 2;
  return (
    fill(round(r, r, r - 1) + round(r * 0.6, r * 1.2, r * 0.5), mix(colour, C.dusk, 0.1), 0.5) +
    fill(round(r * 0.96, r * 0.94, r * 0.86), colour, 0.95) +
    fill(round(r * 0.8, r * 0.74, r * 0.46), C.white, 0.8)
  );
};

/** 156 by 156. */
export const prize = (isWon: boolean) =>
  isWon
    ? shape(star(78, 84, 64, 5, 0.56), C.gold, 9, {
        line: 17,
        inside: fill(star(78, 84, 38, 5, 0.56), mix(C.gold, C.white, 0.45)),
      }) + fill(oval(58, 64, 7, 5), C.white, 0.9)
    : shape(star(78, 84, 64, 5, 0.56), '#c9dcea', 7, { line: 0, lit: 0, shade: 0.12 }) +
      `<path d="${star(78, 84, 64, 5, 0.56)}" fill="none" stroke="#9db9cd" stroke-width="6" stroke-linejoin="round"/>`;

/** A little star, 20 by 20. */
export const glitter = (colour: string) =>
  fill(star(10, 10.5, 9, 5, 0.52), colour) + stroke(star(10, 10.5, 9, 5, 0.52), colour, 1.5);
