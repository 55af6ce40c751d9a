// Who lived when the words did, dressed for their century. Everybody stands on (0, 0).
import { eyes, type Face, mouth } from '../../../drawing/figures/face';
import { beak, crest, foot, trunk, wing } from '../../../drawing/figures/penguin';
import { at, fill, flip, pair, shape, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, oval, pebble } from '../../../drawing/shapes';

export type Penguin = Face & {
  lid?: number;
  /** Degrees by which the left and the right wing are raised, and what they hold. */
  wings?: readonly [number, number];
  held?: readonly [string?, string?];
  isTalking?: boolean;
  clothes?: string;
  /** Covers the crest. */
  hat?: string;
};

export const penguin = ({ wings = [0, 0], held = [], isTalking, clothes, hat, ...face }: Penguin = {}) =>
  [
    pair(foot, 54, 0),
    at(-104, -206, at(-62, 128, held[0] ?? '', 1, -wings[0]) + wing(), 1, wings[0]),
    at(104, -206, at(62, 128, held[1] ?? '', 1, wings[1]) + flip(wing), 1, -wings[1]),
    hat ? '' : crest(),
    trunk({ clothes }),
    at(
      0,
      -252,
      eyes(0, 0, 74, C.denim, face) +
        (isTalking ? fill(oval(0, 62, 22, 16), C.plum) + fill(oval(0, 70, 13, 7), C.coral) : '') +
        (face.mood === 'glad' && !isTalking ? mouth(0, 52, 50, 'glad') : '') +
        at(0, 41, beak()),
    ),
    hat ? at(0, -338, hat, 1, -5) : '',
  ].join('');

const ruff = () => {
  const folds = Array.from({ length: 13 }, (_, i) => {
    const x = -120 + i * 20;
    return pebble(x, -22 + 12 * Math.sin((Math.PI * (i + 0.5)) / 13), 26, 40, 0.5);
  });
  return shape(folds.join(''), '#FBFAF4', 5, { line: 8, shade: 0.16 });
};

const glasses = () =>
  stroke(`${oval(-36, 0, 32)}${oval(36, 0, 32)}M-4 -4Q0 -10 4 -4M-68 -6L-92 -14M68 -6L92 -14`, C.dusk, 11) +
  stroke(`${oval(-36, 0, 32)}${oval(36, 0, 32)}M-4 -4Q0 -10 4 -4`, C.gold, 5);

/** Flat and soft, as scholars wore it. */
const bonnet = (colour: string) =>
  shape(`${pebble(0, -52, 236, 58, 0.5)}`, colour, 6, { line: 10 }) +
  shape(box(-92, -14, 184, 26, 12), mix(colour, C.dusk, 0.2), 4, { line: 8 });

type Dress = Omit<Penguin, 'hat' | 'clothes'> & { hasGlasses?: boolean; bonnet?: string; gown?: string };

/** A learned penguin. */
export const scholar = ({ hasGlasses = true, bonnet: colour = '#3B3356', gown, ...pose }: Dress = {}) =>
  penguin({
    ...pose,
    hat: bonnet(colour),
    clothes: gown && fill('M-200 -180H200V20H-200Z', gown) + stroke('M0 -180V20', mix(gown, C.dusk, 0.35), 8),
  }) +
  at(0, -176, ruff()) +
  (hasGlasses ? at(0, -252, glasses()) : '');

/** Wooden beams, joined at their ends. */
export const beams = (d: string, width = 22, colour = '#9A6B48') =>
  stroke(d, mix(colour, C.dusk, 0.66), width + 8) +
  stroke(d, colour, width) +
  at(-width * 0.18, -width * 0.18, stroke(d, mix(colour, C.white, 0.3), width * 0.2, 0.7));

export const rope = (d: string, width = 7) =>
  `${stroke(d, '#6E4A3C', width + 4)}<g stroke-dasharray="9 5">${stroke(d, '#DDB98A', width)}</g>`;

export const shadow = (x: number, y: number, width: number, alpha = 0.24) =>
  fill(oval(x + width * 0.06, y, width / 2, width * 0.07), C.dusk, alpha);
