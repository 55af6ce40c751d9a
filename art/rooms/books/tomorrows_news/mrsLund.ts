import { crocodileHead, foot } from '../../../drawing/figures/crocodile';
import { at, fill, flip, pair, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { leaf, limb, oval, pebble } from '../../../drawing/shapes';

const SKIN = '#6FA56A';
const DRESS = '#4E5C9A';
const SHAWL = '#C98FB4';
const DOTS = Array.from({ length: 30 }, (_, i) =>
  oval(-120 + (i % 6) * 48 + (Math.floor(i / 6) % 2) * 24, -190 + Math.floor(i / 6) * 38, 5),
).join('');

const FRINGE = [-1, 1]
  .map(
    (side) =>
      `M${side * 112} -126v18M${side * 90} -118v18M${side * 68} -106v18M${side * 46} -90v18M${side * 26} -72v18`,
  )
  .join('');

type Lund = { look?: [number, number]; isGlad?: boolean; tilt?: number; arms?: readonly [string, string] };

/** It lies on something, or it is raised. */
export const crocodileHand = () =>
  shape(pebble(0, -34, 58, 62, 0.6), SKIN, 6, { line: 10 }) + stroke('M-9 -22V-6M8 -22V-6', lineOf(SKIN), 5);

/** Old Mrs Lund in her shawl and her good hat. She stands on (0, 0). */
export function mrsLund({
  look = [0, 0],
  isGlad = false,
  tilt = 0,
  arms = ['0,0 -40,60 30,84', '0,0 -40,60 30,84'],
}: Lund = {}) {
  const _hand = (way: string) => {
    const [x = 0, y = 0] = way.split(' ').at(-1)?.split(',').map(Number) ?? [];
    return at(
      x,
      y,
      shape(pebble(0, -30, 56, 54, 0.6), SKIN, 5, { line: 10 }) +
        stroke('M-9 -18V-4M7 -18V-4', lineOf(SKIN), 5),
    );
  };
  const arm = (way: string) => () => {
    const points = way.split(' ').map((point) => point.split(',').map(Number));
    const [[u = 0, v = 0] = [], [x = 0, y = 0] = []] = points.slice(-2);
    const turn = (Math.atan2(y - v, x - u) * 180) / Math.PI + 90;
    return at(x, y, at(0, -16, crocodileHand()), 1, turn) + shape(limb(way, 25, 21), DRESS, 7, { line: 10 });
  };
  const [one, other] = arms;
  const hat =
    shape(pebble(0, -62, 138, 76, 0.8, 0.9), '#5B4A86', 7, {
      line: 10,
      inside: stroke('M-90 -6H90', C.gold, 14),
    }) +
    shape(oval(0, 12, 116, 17), '#6E5BA0', 5, { line: 10 }) +
    shape([0, 72, 144, 216, 288].map((turn) => leaf(54, -12, 26, 20, turn)).join(''), C.coral, 3, {
      line: 7,
    }) +
    fill(oval(54, -12, 8), C.gold);
  const glasses =
    stroke(
      `${oval(-52, -136, 36, 34)}${oval(52, -136, 36, 34)}M-16 -138Q0 -146 16 -138`,
      lineOf(C.gold),
      10,
    ) + stroke(`${oval(-52, -136, 36, 34)}${oval(52, -136, 36, 34)}M-16 -138Q0 -146 16 -138`, C.gold, 5);
  return [
    pair(() => foot({ skin: SKIN }), 62, 0),
    shape('M-92 -272Q0 -300 92 -272Q120 -180 136 -26Q70 -6 0 -6T-136 -26Q-120 -180 -92 -272Z', DRESS, 13, {
      line: 11,
      inside: fill(DOTS, C.white, 0.5) + stroke('M-150 -44Q0 -16 150 -44', C.white, 7, 0.6),
    }),
    at(-92, -196, arm(one)()) + at(92, -196, flip(arm(other))),
    shape(
      'M-118 -232Q-60 -272 0 -272T118 -232Q140 -180 126 -132Q70 -120 16 -64L0 -84L-16 -64Q-70 -120 -126 -132Q-140 -180 -118 -232Z',
      SHAWL,
      9,
      {
        line: 10,
        inside: stroke('M-150 -152Q-70 -146 0 -92Q70 -146 150 -152', mix(SHAWL, C.white, 0.45), 7),
      },
    ) +
      stroke(FRINGE, lineOf(SHAWL), 10) +
      stroke(FRINGE, mix(SHAWL, C.white, 0.3), 5) +
      shape(oval(0, -104, 14), C.gold, 3, { line: 7 }),
    at(
      0,
      -240,
      crocodileHead({ skin: SKIN, look, mood: isGlad ? 'glad' : 'calm' }) + glasses + at(0, -176, hat),
      1,
      tilt,
    ),
  ].join('');
}
