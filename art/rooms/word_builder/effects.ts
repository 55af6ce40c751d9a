// What flies through the air when shots fall: small pictures that the game throws about, about as big as they are shown.
import { at, fill, shape, soft, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { box, leaf, oval, pebble } from '../../drawing/shapes';

const FOAM = '#F6FBFD';
const WATER = '#C4EDF6';

/** White light, soft to its edge, 64 by 64. */
export const glow = () =>
  `<radialGradient id="wbGlow"><stop stop-color="#fff"/><stop offset="0.35" stop-color="#fff" stop-opacity="0.62"/><stop offset="0.7" stop-color="#fff" stop-opacity="0.16"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>${fill(oval(32, 32, 32), 'url(#wbGlow)')}`;

/** Grey to white: the game gives them their colours. */
export const flame = (kind: number) =>
  at(
    44,
    86,
    kind
      ? fill(
          leaf(-12, 0, 62, 36, -24, 0.1) + leaf(12, 0, 70, 34, 20, -0.08) + leaf(0, 0, 82, 44, 0),
          '#bdbdbd',
        ) + fill(leaf(0, 0, 58, 26, 0), C.white)
      : fill(leaf(-6, 0, 84, 52, -6, 0.12) + leaf(14, 0, 54, 30, 34, -0.1), '#bdbdbd') +
          fill(leaf(-4, 0, 52, 28, -4, 0.1), C.white),
  );

type Heap = readonly (readonly [x: number, y: number, width: number, height: number])[];
const heap = (parts: Heap) =>
  parts.map(([x, y, width, height]) => pebble(x, y, width, height, 0.55, 0.8)).join('');

const PUFFS: readonly Heap[] = [
  [
    [-24, -30, 56, 56],
    [16, -42, 62, 64],
    [30, -6, 46, 44],
    [-6, -4, 62, 46],
  ],
  [
    [-14, -44, 58, 60],
    [24, -26, 56, 54],
    [-30, -10, 48, 44],
    [6, -2, 56, 42],
  ],
  [
    [0, -40, 76, 74],
    [-30, -12, 42, 40],
    [32, -8, 40, 40],
  ],
];
const GLINTS = [
  'M-40 -8A18 18 0 0 1 -26 -22M-4 -24A20 20 0 0 1 14 -36',
  'M-32 -22A20 20 0 0 1 -16 -36M8 -6A16 16 0 0 1 20 -18',
  'M-24 -14A26 26 0 0 1 -4 -32',
];
/** The taps blow foam, not smoke; 112 by 104. */
export const dustPuff = (kind: number) =>
  at(56, 54, soft(heap(PUFFS[kind] ?? []), FOAM, 8) + stroke(GLINTS[kind] ?? '', '#BFDDEA', 4, 0.8));

/** A ring on the water, 220 by 52. */
export const splashRing = () =>
  stroke(oval(110, 26, 102, 20), C.white, 6, 0.85) + stroke(oval(110, 27, 72, 12), C.white, 4, 0.5);

const COLUMNS: readonly (readonly (readonly [
  x: number,
  length: number,
  width: number,
  turn: number,
  bend?: number,
])[])[] = [
  [
    [-34, 92, 32, -34, -0.1],
    [-14, 132, 38, -12],
    [10, 168, 46, 3],
    [32, 104, 34, 30, 0.08],
  ],
  [
    [-26, 124, 40, -20, -0.06],
    [6, 150, 44, -2],
    [30, 122, 36, 20, 0.06],
    [44, 78, 28, 42, 0.1],
  ],
  [
    [-40, 76, 28, -46, -0.1],
    [-18, 156, 44, -8],
    [16, 134, 40, 12, 0.04],
  ],
  [
    [-28, 104, 34, -28, -0.08],
    [0, 176, 42, 0],
    [28, 110, 34, 27, 0.08],
  ],
];
/** Water that a shot throws up, 230 by 200; it stands on the picture's lower edge. */
export function splash(kind: number) {
  const crown = (COLUMNS[kind] ?? [])
    .map(([x, length, width, turn, bend]) => leaf(x, -6, length, width, turn, bend))
    .join('');
  return at(
    115,
    182,
    stroke(crown, C.white, 8, 0.95) +
      soft(crown + pebble(0, -34, 100, 36), WATER, 7) +
      soft(pebble(-48, -14, 50, 26) + pebble(-8, -20, 56, 34) + pebble(36, -16, 56, 30), FOAM, 5),
  );
}

/** Flecks, 56 by 44. */
export const foamFleck = (kind: number) =>
  at(
    28,
    24,
    soft(
      kind
        ? pebble(-10, -12, 26, 24) + pebble(10, -16, 28, 30)
        : pebble(-14, -8, 20, 18) + pebble(4, -18, 30, 32) + pebble(18, -4, 16, 14),
      FOAM,
      4,
    ),
  );

const DROPS = [
  [30, 18, 0],
  [24, 16, 12],
  [20, 15, -10],
  [14, 12, 0],
] as const;
/** 28 by 40. */
export function droplet(kind: number) {
  const [length = 0, width = 0, turn = 0] = DROPS[kind] ?? [];
  const d = leaf(14, 20 + length / 2, length, width * 1.3, turn);
  return (
    stroke(d, C.white, 4, 0.9) + fill(d, WATER) + fill(oval(11.5, 20 + length * 0.18, 2.4, 3.4), C.white)
  );
}

/** The crocodiles' masts are pencils: shavings and chips, 52 by 52. */
export function shard(kind: number) {
  const paint = [C.gold, C.coral, C.gold, C.orange][kind] ?? C.gold;
  if (kind < 2)
    return at(
      26,
      28,
      shape('M-20 9C-18 -17 16 -19 20 7Q7 -3 -2 9Q-11 0 -20 9Z', C.cream, 2, {
        line: 5,
        inside: stroke('M-20 7C-16 -17 16 -19 20 5', paint, 6),
      }),
      1,
      kind ? 40 : -14,
    );
  return at(
    26,
    26,
    shape(
      kind === 2 ? 'M-20 -7L14 -9L22 0L12 8L-22 6L-14 0Z' : 'M-14 -8L12 -6L18 4L4 3L-2 9L-18 5Z',
      C.cream,
      2,
      {
        line: 5,
        inside: fill(box(-30, -14, 60, 12), paint),
      },
    ),
    1,
    kind === 2 ? -24 : 18,
  );
}
