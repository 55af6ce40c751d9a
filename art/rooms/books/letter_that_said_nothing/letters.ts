// Letters that walk about. None of them has a mouth: they are silent.
import { eyes, type Face } from '../../../drawing/figures/face';
import { at, fill, shape, stroke, text } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { box, limb, oval, pebble } from '../../../drawing/shapes';

const LETTER_FONT = 'Baloo 2 ExtraBold';
const SIZE = 300;

/** A letter of solid stuff, lit like every other thing; moss may lie on top of it. Its foot is (0, 0). */
export function glyph(
  letter: string,
  colour: string,
  { size = SIZE, font = LETTER_FONT, line = 14, moss = '', deep = 0.07 } = {},
) {
  const drawn = (dx: number, dy: number, tone: string, more = '') =>
    text(dx, dy, letter, size, tone, { font, more });
  const id = `cut${letter.charCodeAt(0)}x${Math.round(size)}${font.length}`;
  const band = (name: string, dx: number, tone: string, alpha: number, dy = dx * 0.9) =>
    `<mask id="${id}${name}" maskUnits="userSpaceOnUse" x="-${size}" y="-${size * 1.4}" width="${size * 2}" height="${size * 2}"><rect x="-${size}" y="-${size * 1.4}" width="${size * 2}" height="${size * 2}" fill="#fff"/>${drawn(dx, dy, '#000')}</mask><g mask="url(#${id}${name})">${drawn(0, 0, tone, `fill-opacity="${alpha}"`)}</g>`;
  return [
    drawn(0, 0, lineOf(colour), `stroke="${lineOf(colour)}" stroke-width="${line}" stroke-linejoin="round"`),
    drawn(0, 0, colour),
    band('s', -size * 0.034, C.dusk, 0.26),
    moss && band('m', 0, moss, 1, size * deep),
    band('l', size * 0.016, C.white, 0.34),
  ].join('');
}

export type Letter = Face & {
  lid?: number;
  /** From shoulder to hand, "x,y x,y ...": the body is 200 high and stands on legs of 50. */
  arms?: readonly [string, string];
  /** From hip to foot. */
  legs?: readonly [string, string];
  /** What the left and the right hand hold. */
  held?: readonly [string?, string?];
  hasCap?: boolean;
  isBehind?: boolean;
};

const S_COLOUR = '#E8574E';
const LEGS = ['-26,-52 -30,-8', '26,-52 30,-8'] as const;
const last = (through: string) =>
  (through.split(' ').at(-1) ?? '0,0').split(',').map(Number) as [number, number];

/** Thin limbs, as ink would draw them. */
const wire = (through: string, width: number) =>
  shape(limb(through, width / 2), mix(S_COLOUR, C.dusk, 0.3), 2, { line: 7, lit: 0 });

export const suitcase = () =>
  stroke('M-16 -2Q0 -22 16 -2', C.dusk, 8) +
  shape(box(-46, 0, 92, 62, 10), '#B07A48', 6, {
    line: 9,
    inside: stroke('M-24 -6V70M24 -6V70', '#7D4F37', 8) + fill(box(-8, 14, 22, 16, 3), '#F4E3B5'),
  });

/** Worn by whoever travels; the middle of its brim is (0, 0). */
export const cap = () =>
  shape('M-74 2C-84 -46 -40 -66 6 -64C60 -62 84 -32 78 2Q0 18 -74 2Z', '#4D6B8F', 6, {
    line: 9,
    inside: stroke('M-30 -80Q-40 -30 -32 20M22 -80Q34 -30 28 20M-90 -26Q0 -44 90 -22', '#7F9CBD', 4, 0.8),
  }) + shape(limb('-66,2 -98,12', 10, 8), '#3B5574', 3, { line: 8 });

/** The traveller: about 270 high, standing on (0, 0). */
export function traveller({
  arms = ['-56,-130 -84,-96 -78,-60', '56,-100 84,-72 78,-40'],
  legs = LEGS,
  held = [],
  hasCap = true,
  isBehind,
  ...face
}: Letter = {}) {
  const hand = (i: 0 | 1) => {
    const [x, y] = last(arms[i]);
    return at(
      x,
      y,
      (held[i] ?? '') + shape(oval(0, 0, 11), mix(S_COLOUR, C.dusk, 0.3), 2, { line: 7, lit: 0 }),
    );
  };
  const foot = (i: 0 | 1) => {
    const [x, y] = last(legs[i]);
    return at(x, y, shape(pebble(i ? 8 : -8, -10, 42, 20, 0.6), '#4A3357', 3, { line: 6 }));
  };
  return [
    wire(legs[0], 13) + wire(legs[1], 13) + foot(0) + foot(1),
    wire(arms[0], 12) + wire(arms[1], 12),
    at(0, -46, glyph('S', S_COLOUR)),
    isBehind ? '' : eyes(2, -200, 46, S_COLOUR, { gap: 1, lid: 0.22, ...face }),
    hasCap ? at(4, -232, cap(), 0.92, -5) : '',
    hand(0) + hand(1),
  ].join('');
}

/** Any other letter that has something to look at. */
export const silent = (
  letter: string,
  colour: string,
  {
    eyesAt = [0, -150],
    gap = 1,
    size = 46,
    ...face
  }: Face & { eyesAt?: readonly [number, number]; gap?: number; size?: number; lid?: number } = {},
) => glyph(letter, colour) + eyes(eyesAt[0], eyesAt[1], size, colour, { gap, ...face });
