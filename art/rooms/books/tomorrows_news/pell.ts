// The newspaper's only reporter, left-handed, on most days with ink to show for it.
import { eyes } from '../../../drawing/figures/face';
import { at, clip, draw, fill, flip, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../../drawing/shapes';

export const SKIN = '#7CC4CF';
const SHIRT = '#F7EFDF';
const DUNGAREES = '#8A4468';
const SHOES = '#E9B44C';
export const RIBBON = '#E8434F';
export const INK = '#1F2F6B';

type Point = [x: number, y: number];
const pointsOf = (way: string) =>
  way
    .trim()
    .split(/\s+/)
    .map((each) => each.split(',').map(Number) as Point);
const mirrored = (way: string) =>
  pointsOf(way)
    .map(([x, y]) => `${-x},${y}`)
    .join(' ');

type Look = {
  /** Where the pupils go, -1 to 1: right and down. */
  look?: [number, number];
  /** How far the lids have fallen, 0 to 1. */
  lid?: number;
  /** How far the inner ends of the brows are raised: worried above 0, cross below. */
  worry?: number;
  /** How high the brows are. */
  brows?: number;
  mouth?: 'flat' | 'wry' | 'smile' | 'small' | 'down' | 'open';
  isRed?: boolean;
  /** Degrees by which each ear lifts, the one on the viewer's left first. */
  ears?: readonly [number, number];
};

const MOUTHS = {
  flat: 'M-17 0H17',
  wry: 'M-18 3Q4 6 20 -6',
  smile: 'M-20 -5Q0 13 20 -5',
  small: 'M-8 0Q0 3 8 0',
  down: 'M-16 6Q0 -7 16 6',
} as const;

const ear = (turn: number) => shape(leaf(0, 0, 214, 70, -158 + turn, -0.12), SKIN, 8, { line: 11 });

/** Tied round an ear that hangs from (0, 0). */
const bow = () =>
  shape(leaf(0, 0, 40, 26, 150) + leaf(0, 0, 46, 26, 200), RIBBON, 3, { line: 8 }) +
  shape(leaf(0, 0, 42, 32, -74) + leaf(0, 0, 42, 32, 74), RIBBON, 4, { line: 8 }) +
  shape(oval(0, 0, 10), RIBBON, 2, { line: 7 });

const pencilBehindEar = () =>
  at(
    -96,
    -150,
    shape(box(-46, -6, 74, 13, 2), C.gold, 3, { line: 7 }) +
      shape('M28 -6L48 0.5L28 7Z', C.cream, 2, { line: 7 }) +
      shape(box(-54, -6, 12, 13, 4), C.coral, 2, { line: 7 }),
    1,
    -28,
  );

/** Her chin is at (0, 0). From behind there is no face. */
export function pellHead({
  look = [0, 0],
  lid = 0.2,
  worry = 0,
  brows = 0,
  mouth = 'flat',
  isRed = false,
  ears = [0, 0],
  isFromBehind = false,
}: Look & { isFromBehind?: boolean } = {}) {
  const tied = at(-26, 96, bow(), 0.92, 8);
  const left = ear(ears[0]) + (isFromBehind ? at(0, 0, tied, 1, ears[0]) : '');
  const right =
    flip(() => ear(ears[1])) +
    (isFromBehind
      ? ''
      : at(
          0,
          0,
          flip(() => tied),
          1,
          -ears[1],
        ));
  const pair = at(-84, -140, left) + at(84, -140, right);
  const tuft = isFromBehind
    ? leaf(2, -190, 52, 28, 20) + leaf(-6, -190, 40, 24, -24)
    : leaf(-10, -188, 64, 32, 42, 0.16) + leaf(-8, -186, 40, 26, -12);
  const skull = shape(pebble(0, -202, 218, 204, 0.58, 0.68) + tuft, SKIN, 11);
  if (isFromBehind) return skull + pair;
  const brow = (s: number) =>
    `M${s * 62} ${-132 - brows + worry * 5}Q${s * 44} ${-142 - brows - worry * 2} ${s * 22} ${-132 - brows - worry * 9}`;
  return [
    pair,
    pencilBehindEar(),
    skull,
    at(
      look[0] * 9,
      look[1] * 6,
      [
        isRed ? fill(oval(-70, -54, 30, 18) + oval(70, -54, 30, 18), C.coral, 0.75) : '',
        eyes(0, -92, 56, SKIN, { gap: 1.34, look, lid }),
        stroke(brow(-1) + brow(1), lineOf(SKIN), 8),
        fill(oval(0, -62, 9, 6), C.dusk, 0.36),
        mouth === 'open'
          ? fill(oval(0, -34, 12, 14), C.plum) + fill(oval(0, -27, 7, 5), C.coral)
          : at(0, -36, stroke(MOUTHS[mouth], C.plum, 6.5)),
      ].join(''),
    ),
  ].join('');
}

type Hand = 'rest' | 'fist' | 'flat';
/** It goes on downwards from the wrist at (0, 0), thumb on the right; the ink is where it drags over wet words. */
const hand = (how: Hand, isInky: boolean) => {
  const ink = isInky ? fill(oval(-22, 28, 13, 30), INK, 0.85) : '';
  if (how === 'flat')
    return shape(pebble(0, -8, 46, 66, 0.5) + limb('12,14 30,32', 9, 8), SKIN, 5, { line: 10, inside: ink });
  return (
    shape(limb('10,12 27,24', 10, 9), SKIN, 4, { line: 10 }) +
    shape(pebble(0, -9, 50, 52, 0.6), SKIN, 5, { line: 10, inside: ink }) +
    (how === 'fist'
      ? stroke('M-12 22V38M2 24V40', lineOf(SKIN), 5)
      : stroke('M-8 28V40M6 28V40', lineOf(SKIN), 5))
  );
};

type Arm = {
  /** From the shoulder over the elbow to the wrist. */
  way: string;
  hand?: Hand;
  /** Degrees by which the hand turns against the forearm. */
  turn?: number;
  /** Shows the palm's other side: the thumb changes sides. */
  isTurned?: boolean;
  /** In the hand, under its fingers; (0, 0) is the middle of the palm. */
  held?: string;
};

/** An arm over all else; rolled sleeves leave the forearm bare. */
export function arm({ way, hand: how = 'rest', turn = 0, isTurned = false, held = '' }: Arm, isLeft = false) {
  const points = pointsOf(way);
  const [[sx, sy], [ex, ey], [wx, wy]] = [points[0], points[1], points.at(-1)] as [Point, Point, Point];
  const angle = (Math.atan2(wy - ey, wx - ex) * 180) / Math.PI - 90;
  const drawn = () => hand(how, isLeft);
  const below = (share: number) => `${ex + (wx - ex) * share},${ey + (wy - ey) * share}`;
  return [
    shape(limb(`${below(0.26)} ${below(0.6)} ${wx},${wy}`, 15, 14), SKIN, 5, { line: 10 }),
    shape(limb(`${sx},${sy} ${(sx + ex) / 2},${(sy + ey) / 2} ${below(0.1)}`, 22, 21), SHIRT, 6, {
      line: 10,
      shade: 0.18,
    }),
    fill(oval(sx * 0.6, sy + 6, 12, 18), SHIRT), // no line between sleeve and shirt
    at(wx, wy, at(0, 22, held) + (isTurned ? flip(drawn) : drawn()), 1, angle + turn),
  ].join('');
}

type Leg = { way: string; toes?: number };
/** Shin and shoe; the trousers, which are rolled up, are drawn with the rest of the dungarees. */
function leg({ way, toes = 0 }: Leg, side: number) {
  const points = pointsOf(way);
  const [x, y] = points.at(-1) as Point;
  const [kx, ky] = points.at(-2) as Point;
  const hem: Point = [x + (kx - x) * 0.46, y + (ky - y) * 0.46];
  const end: Point = [x + (kx - x) * 0.7, y + (ky - y) * 0.7]; // its round end lies under the cuff
  const [dx, dy] = [x - kx, y - ky];
  const along = (Math.atan2(dy, dx) * 180) / Math.PI - 90;
  return {
    trousers: limb([...points.slice(0, -1), end].map((each) => each.join()).join(' '), 35, 26),
    under:
      shape(limb(`${hem.join()} ${x},${y}`, 16, 14), SKIN, 4, { line: 10 }) +
      at(
        x,
        y,
        shape(pebble(side * 14, -18, 80, 42, 0.62), SHOES, 5, {
          line: 10,
          inside: fill(box(-60, 12, 130, 20), C.white),
        }) + stroke(`M${side * 6 - 7} -6h15`, C.white, 5),
        1,
        toes,
      ),
    cuff: at(
      hem[0],
      hem[1],
      shape(box(-29, -9, 58, 19, 8), mix(DUNGAREES, C.white, 0.3), 3, { line: 9 }),
      1,
      along,
    ),
  };
}

const STRAPS = { front: 'M-40 -354L-44 -418M40 -354L44 -418', back: 'M-46 -300L34 -418M46 -300L-34 -418' };

const strapsOf = (isFromBehind: boolean) => {
  const straps = isFromBehind ? STRAPS.back : STRAPS.front;
  return stroke(straps, lineOf(DUNGAREES), 19) + stroke(straps, DUNGAREES, 10);
};

function body(legs: readonly [Leg, Leg], isFromBehind: boolean) {
  const [a, b] = [leg(legs[0], -1), leg(legs[1], 1)];
  const bib = isFromBehind
    ? 'M-54 -300Q0 -322 54 -300L71 -236V-168Q0 -146 -71 -168V-236Z'
    : 'M-46 -362H46L54 -290L71 -236V-168Q0 -146 -71 -168V-236L-54 -290Z';
  return [
    a.under + b.under,
    shape(pebble(0, -430, 142, 250, 0.6, 0.84), SHIRT, 9, { line: 10, shade: 0.18 }),
    strapsOf(isFromBehind),
    draw(
      { d: a.trousers, colour: DUNGAREES, size: 7, line: 10 },
      { d: b.trousers, colour: DUNGAREES, size: 7, line: 10 },
      { d: bib, colour: DUNGAREES, size: 7, line: 10, shade: 0 },
    ),
    isFromBehind
      ? stroke('M-56 -230H-16V-196Q-36 -184 -56 -196ZM56 -230H16V-196Q36 -184 56 -196Z', lineOf(DUNGAREES), 4)
      : fill(oval(-39, -350, 7) + oval(39, -350, 7), C.gold) +
        stroke('M-24 -322H24V-296Q0 -282 -24 -296Z', lineOf(DUNGAREES), 4),
    a.cuff + b.cuff,
  ].join('');
}

export type Pell = Look & {
  /** Her right and her left arm, as points from shoulder to wrist; facing us, the right one is on the viewer's left. */
  right?: Arm | null;
  left?: Arm | null;
  legs?: readonly [Leg, Leg];
  tilt?: number;
  isFromBehind?: boolean;
  /** Hangs on her back or over her shoulder, behind or before her. */
  behind?: string;
  front?: string;
};

const HANGING = '-52,-396 -76,-312 -76,-232';
/** Standing on (0, 0), 650 high. */
export function pell({
  right,
  left,
  legs = [{ way: '-36,-206 -38,-110 -40,-22' }, { way: '36,-206 38,-110 40,-22' }],
  tilt = 0,
  isFromBehind = false,
  behind = '',
  front = '',
  ...face
}: Pell = {}) {
  const [hanging, other] = isFromBehind ? [mirrored(HANGING), HANGING] : [HANGING, mirrored(HANGING)];
  const arms =
    (right === null ? '' : arm({ isTurned: isFromBehind, ...(right ?? { way: hanging }) })) +
    (left === null ? '' : arm({ isTurned: !isFromBehind, ...(left ?? { way: other }) }, true));
  const straps = isFromBehind ? clip('M-80 -440H80V-354H-80Z', strapsOf(isFromBehind)) : ''; // over the shoulders
  const head = at(0, -428, pellHead({ isFromBehind, ...face }), 1, tilt);
  return [
    behind,
    shape(limb('0,-450 0,-410', 22), SKIN, 4, { line: 10 }),
    body(legs, isFromBehind),
    front,
    arms + straps + head,
  ].join('');
}
