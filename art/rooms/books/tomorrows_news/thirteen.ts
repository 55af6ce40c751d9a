import { at, fill, shape, soft, stroke } from '../../../drawing/paint';
import { C, mix, tinted } from '../../../drawing/palette';
import { box, leaf, limb, pebble } from '../../../drawing/shapes';
import { mayor } from './mayor';
import { air, bell, house, light, SKIES, tower } from './town';
import { back } from './townsfolk';

const DARK = '#3E3470';
/** Far up in the shade of the belfry, beside the bell: two ears and a hammer. */
const ringer = () =>
  fill(
    pebble(26, -96, 46, 42, 0.58) +
      leaf(10, -82, 46, 15, 200, 0.1) +
      leaf(42, -82, 46, 15, 160, -0.1) +
      limb('26,-52 26,0', 15, 21),
    DARK,
  ) +
  stroke('M18 -42L-6 -66M-2 -58L-20 -74', DARK, 7) +
  at(-20, -76, fill(box(-7, -15, 14, 30, 3), DARK), 1, -48);

const SKIN = '#D98A4A';
const onion = (s = 1, turn = 0) =>
  at(
    0,
    0,
    shape('M0 -44C8 -30 34 -24 34 4C34 26 18 36 0 36S-34 26 -34 4C-34 -24 -8 -30 0 -44Z', SKIN, 6, {
      line: 8,
      inside: stroke('M-6 -36Q-24 0 -6 40M8 -36Q26 0 8 40', mix(SKIN, C.dusk, 0.25), 4),
    }) + stroke('M0 -42Q4 -54 -2 -62', '#9A7A3A', 6),
    s,
    turn,
  );

const HEAP = [
  [-136, -12],
  [-84, -34],
  [-20, -24],
  [44, -36],
  [100, -30],
  [142, -8],
  [-110, 6],
  [-52, 0],
  [8, -4],
  [64, 0],
  [112, 6],
] as const;

function crate() {
  const board = (y: number) => shape(box(-180, y, 360, 42, 6), '#C08A54', 6, { line: 10 });
  const onions = (from: number, to: number) =>
    HEAP.slice(from, to).map(([x, y], i) => at(x, y, onion(0.95, ((i * 47) % 60) - 30)));
  return [
    onions(0, 6).join(''),
    at(90, 14, mayor({ isFaint: true, wings: [60, 104] }), 0.86, -50),
    onions(6, 11).join(''),
    board(16) + board(64) + board(112),
    shape(box(-170, 8, 28, 170, 5) + box(142, 8, 28, 170, 5), '#A9744A', 5, { line: 9 }),
  ].join('');
}

const THROWN = [
  [650, 470, 24],
  [734, 410, -40],
  [1010, 470, 60],
  [920, 400, 130],
] as const;

/** Noon on Wednesday. */
export function thirteen() {
  const crowd = (row: number, y: number, s: number, tone: string, gap: readonly [number, number] = [0, 0]) =>
    Array.from({ length: 9 }, (_, i) => {
      const x = -40 + i * 160 + (row % 2) * 84 + ((i * 53) % 30);
      if (x > gap[0] && x < gap[1]) return '';
      return at(x, y + ((i * 37) % 26), tinted(back(i * 3 + row * 5), tone), s);
    }).join('');
  return [
    air(SKIES.noon, 640),
    light(1010, 90, 520, '#FFF6D0', 0.9),
    soft(box(-20, 590, 1240, 240), '#E7CFA2', 4),
    at(60, 610, house(1, 190, 330, [0, 0, 0, 0])),
    at(262, 610, house(2, 170, 220, [0, 0, 0, 0])),
    at(950, 610, house(0, 180, 250, [0, 0, 0, 0])),
    at(1150, 610, house(3, 190, 350, [0, 0, 0, 0])),
    at(600, 690, tower({ time: [12, 0], inBelfry: at(-24, -140, bell(), 0.72, 8) + ringer() }), 0.79),
    stroke(
      'M500 246Q486 276 500 306M474 230Q454 276 474 322M700 246Q714 276 700 306M726 230Q746 276 726 322',
      C.white,
      7,
      0.8,
    ),
    crowd(0, 640, 0.42, '#EADFF5'),
    crowd(1, 730, 0.58, '#D9C9EA'),
    THROWN.map(([x, y, turn]) => at(x, y, onion(0.9, turn))).join(''),
    at(850, 670, crate()),
    crowd(2, 890, 0.84, '#A18DC0', [600, 1080]),
  ].join('');
}
