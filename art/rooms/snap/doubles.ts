// Vaverizas that are none: built for hide and seek. They have the outline of a real one, but no line and no life.
import { at, fill, flip, pair, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { leaf, limb, oval, pebble } from '../../drawing/shapes';

const TOP = -340;
const BODY = pebble(0, TOP, 316, 350, 0.64, 0.78);

const ANTLER =
  limb('0,6 -16,-34 -54,-64 -80,-72', 13, 9) +
  limb('-26,-44 -24,-66 -10,-84', 9, 8) +
  limb('-52,-60 -86,-46 -104,-30', 9, 8);

const antlers = (colour: string, more = '') => pair(() => soft(ANTLER, colour, 5) + more, 50, TOP + 20);

/** Where the double stands. */
const shadow = (alpha = 0.16) => fill(oval(22, 2, 176, 22), C.dusk, alpha);

/** Clipped from a bush; the branches were there already. */
const topiary = () => {
  const green = '#57B268';
  const daisy = (x: number, y: number) =>
    at(
      x,
      y,
      fill([0, 51, 103, 154, 206, 257, 309].map((turn) => leaf(0, 0, 31, 17, turn)).join(''), C.white) +
        fill(oval(0, 0, 11), C.gold),
    );
  const leaves = [
    [-104, -96],
    [-70, -34],
    [-16, -62],
    [48, -40],
    [104, -84],
    [80, -150],
    [-120, -170],
    [112, -206],
    [-84, -236],
    [4, -296],
    [60, -276],
    [-30, -16],
  ] as const;
  return (
    antlers('#9A6A4A', soft(leaf(-80, -72, 34, 20, -70) + leaf(-10, -84, 32, 20, 20), green, 3)) +
    pair(() => soft(leaf(0, 0, 96, 68, -66), mix(green, C.white, 0.12), 7), 112, TOP + 78) +
    soft(leaf(-8, TOP + 24, 62, 40, -26) + leaf(10, TOP + 24, 74, 42, 14), green, 6) +
    soft(BODY, green, 15) +
    leaves
      .map(([x, y], i) => fill(leaf(x, y, 26, 13, i * 47), i % 2 ? '#7CCB84' : '#3F9A58', 0.75))
      .join('') +
    daisy(-48, TOP + 108) +
    daisy(48, TOP + 108) +
    soft(pebble(0, TOP + 142, 66, 44, 0.42), '#B77ACB', 5) +
    stroke('M-34 -134Q0 -110 34 -134', '#2F7F4C', 9)
  );
};

const snowman = () => {
  const snow = '#F6FBFF';
  return (
    antlers('#8A6450') +
    pair(() => soft(leaf(0, 0, 92, 66, -66), snow, 7), 112, TOP + 78) +
    soft(BODY, snow, 16) +
    fill(oval(-48, TOP + 104, 15, 18) + oval(48, TOP + 104, 15, 18), '#4C4A68') +
    fill(oval(-53, TOP + 98, 4) + oval(43, TOP + 98, 4), C.white, 0.8) +
    soft('M-14 -208Q30 -222 74 -190Q30 -176 -12 -184Q-24 -196 -14 -208Z', '#F39A4A', 4) +
    fill([-44, -22, 0, 22, 44].map((x) => oval(x, -152 - Math.abs(x) * 0.3, 6)).join(''), '#4C4A68') +
    soft(
      limb('-146,-122 -70,-96 0,-92 70,-96 146,-122', 20) + limb('66,-94 84,-48 78,-18', 18, 20),
      C.coral,
      6,
    ) +
    stroke('M-112 -130L-104 -88M-54 -118L-50 -76M8 -112V-72M112 -130L104 -88M62 -44L98 -48', C.white, 8, 0.6)
  );
};

const sandcastle = () => {
  const sand = '#DDB673';
  const scallop = () =>
    soft('M0 8Q-84 -4 -88 -54Q-62 -92 -16 -66Q10 -44 0 8Z', '#F7B9A6', 5) +
    stroke('M-4 0L-78 -50M-4 0L-54 -72M-4 0L-24 -62', '#E58F80', 4, 0.8);
  return (
    antlers('#CFC6BC') +
    pair(scallop, 116, TOP + 100, 12) +
    soft(BODY, sand, 16) +
    stroke('M-128 -96Q0 -66 128 -96M-142 -140Q0 -108 142 -140', mix(sand, C.dusk, 0.14), 5, 0.6) +
    soft(oval(-48, TOP + 106, 23, 26) + oval(48, TOP + 106, 23, 26), '#6FC6C9', 5) +
    soft(pebble(0, TOP + 134, 70, 46, 0.42), '#8C7BA8', 5) +
    stroke('M-26 -136Q0 -122 26 -136', mix(sand, C.dusk, 0.45), 8) +
    fill(
      [
        [-90, -56],
        [-30, -40],
        [36, -44],
        [92, -60],
      ]
        .map(([x = 0, y = 0]) => oval(x, y, 9, 7))
        .join(''),
      '#FFF4DC',
    )
  );
};

const pumpkin = () => {
  const skin = '#F0953B';
  const maple = () =>
    soft(leaf(0, 0, 92, 40, -66) + leaf(-10, -2, 66, 30, -108) + leaf(-6, -6, 66, 30, -24), '#D5573F', 5);
  return (
    antlers('#8A6450') +
    pair(maple, 110, TOP + 98) +
    soft(limb('0,-316 6,-346 26,-362', 13, 11), '#7D9A4C', 4) +
    soft(
      pebble(-92, TOP + 26, 168, 316, 0.56, 0.8) + pebble(92, TOP + 26, 168, 316, 0.56, 0.8),
      mix(skin, C.dusk, 0.1),
      12,
    ) +
    soft(
      pebble(-46, TOP + 14, 150, 334, 0.56, 0.8) + pebble(46, TOP + 14, 150, 334, 0.56, 0.8),
      mix(skin, C.white, 0.04),
      10,
    ) +
    soft(pebble(0, TOP + 8, 112, 344, 0.56, 0.8), mix(skin, C.white, 0.14), 8) +
    soft(oval(-48, TOP + 118, 24) + oval(48, TOP + 118, 24), '#5B4A7C', 4) +
    fill(
      [-1, 1].map((s) => [-7, 7].map((x) => oval(s * 48 + x, TOP + 118, 3.6)).join('')).join(''),
      C.white,
      0.85,
    ) +
    soft(pebble(0, TOP + 146, 62, 42, 0.42), '#7A4A3C', 5) +
    stroke('M-30 -142Q0 -124 30 -142', '#A8532A', 9)
  );
};

const DOUBLES = { topiary, snowman, sandcastle, pumpkin };
export type Double = keyof typeof DOUBLES;

/** A double that stands on (x, y). */
export const double = (kind: Double, x: number, y: number, size: number, isMirrored = false) =>
  at(x, y, shadow() + (isMirrored ? flip(DOUBLES[kind]) : DOUBLES[kind]()), size);
