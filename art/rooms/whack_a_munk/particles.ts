// What flies when a card bursts, a heart fills or a run ends.
import { clip, fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, curve, leaf, oval, star } from '../../drawing/shapes';
import { spark } from '../../drawing/things';
import { puff as cloudPuff } from '../jigsaw/particles';

const stops = (list: readonly (readonly [offset: number, alpha: number])[]) =>
  list
    .map(([offset, alpha]) => `<stop offset="${offset}" stop-color="#fff" stop-opacity="${alpha}"/>`)
    .join('');

/** White light that fades from the middle of a shape to its edge. */
const shine = `<radialGradient id="shine">${stops([
  [0, 1],
  [0.25, 0.82],
  [0.5, 0.4],
  [0.75, 0.11],
  [1, 0],
])}</radialGradient>`;

/** A round glow of 48 about (0, 0). */
export const glow = () => shine + fill(oval(0, 0, 24), 'url(#shine)');

/** Light that rises from a hole, 60 by 48 about (0, 0). */
export const holeGlow = () => shine + fill(oval(0, 0, 29, 23), 'url(#shine)', 0.9);

/** The glow of a board, 46 by 33 about (0, 0), soft at all four sides. */
export function boardGlow() {
  const side = (id: string, x: number, y: number) =>
    `<linearGradient id="${id}" x1="0" y1="0" x2="${x}" y2="${y}">${stops([
      [0, 0],
      [0.12, 0.3],
      [0.26, 1],
      [0.74, 1],
      [0.88, 0.3],
      [1, 0],
    ])}</linearGradient>`;
  const whole = 'M-23 -16.5H23V16.5H-23Z';
  return `${side('across', 1, 0)}${side('down', 0, 1)}<mask id="upright">${fill(whole, 'url(#down)')}</mask><g mask="url(#upright)">${fill(whole, 'url(#across)')}</g>`;
}

/** Puffs of dust, 64 across: those of the clouds, and one turned round. */
export const puff = (kind: number) =>
  kind < 3 ? cloudPuff(kind) : `<g transform="scale(-1 1)">${cloudPuff(0)}</g>`;

/** Torn pieces of a white card, 48 across; some still show its rounded edge. */
const BITS = [
  'M-20 -12Q-19 -18 -12 -18L10 -16L5 -7L13 -1L4 5L8 14L-14 16L-16 4L-20 -2Z',
  'M-14 -15L-4 -10L4 -16L16 -13Q20 -11 20 -6L18 12L6 8L-2 15L-8 7L-18 9L-13 -2Z',
  'M-16 -8L-6 -14L2 -9L13 -13L17 2L9 6L11 13L-6 11L-12 15L-18 4Z',
  'M-9 -14L3 -17L6 -8L14 -5L10 4L15 13L-1 16L-5 8L-14 9L-11 -3Z',
];
export const cardBit = (kind: number) =>
  shape(BITS[kind] ?? '', C.white, 4, { lit: 0, shade: 0.16, line: 5 });

export const smallStar = () => spark(0, 0, 15);

// Confetti: the paper of a planet of writers.
export const COLOURS = {
  red: '#EE4B5E',
  blue: '#35A9EC',
  purple: '#A678DC',
  green: '#57C26E',
  yellow: C.gold,
};
export type Colour = keyof typeof COLOURS;

const paper = (d: string, colour: string, fold: string) =>
  stroke(d, lineOf(colour), 3) + fill(d, colour) + clip(d, fill(fold, mix(colour, C.white, 0.4)));

/** 24 across. */
export const smallConfetti = (colour: Colour) => {
  const shapes: Record<Colour, string> = {
    red: box(-5, -8, 10, 16, 2),
    blue: oval(0, 0, 7),
    purple: 'M-8 7L0 -9L8 7Z',
    green: box(-7, -7, 14, 14, 3),
    yellow: box(-4, -9, 8, 18, 2),
  };
  return paper(shapes[colour], COLOURS[colour], 'M-14 -14H14L-14 6Z');
};

/** 48 across. */
export const bigConfetti = (colour: Colour) => {
  const shapes: Record<Colour, string> = {
    red: 'M0 17Q-19 4 -19 -7Q-19 -17 -10 -17Q-3 -17 0 -10Q3 -17 10 -17Q19 -17 19 -7Q19 4 0 17Z',
    blue: oval(0, 0, 15),
    purple: leaf(0, 16, 34, 24, 0),
    green: box(-11, -17, 22, 34, 4),
    yellow: star(0, 1, 20, 5, 0.52),
  };
  return paper(shapes[colour], COLOURS[colour], 'M-26 -26H26L-26 12Z');
};

const CURLS = '-34,0 -24,-10 -12,9 1,-9 13,9 25,-8 35,0';
const TURNED = ['-24,-10 -18,-2 -12,9', '1,-9 7,0 13,9', '25,-8 31,-6 35,0']
  .map((each) => curve(each))
  .join('');

/** A curled ribbon, 84 by 36. It lies, since what flies looks where it flies: down. */
export const ribbon = (colour: Colour) => {
  const [front, back] = [COLOURS[colour], mix(COLOURS[colour], C.dusk, 0.3)];
  return stroke(curve(CURLS), lineOf(front), 12) + stroke(curve(CURLS), back, 8) + stroke(TURNED, front, 8);
};
