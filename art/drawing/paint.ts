import { C, lineOf } from './palette';
import { oval, round1 } from './shapes';

export const fill = (d: string, colour: string, alpha = 1) =>
  `<path d="${d}" fill="${colour}"${alpha === 1 ? '' : ` fill-opacity="${alpha}"`}/>`;

export const stroke = (d: string, colour: string, width: number, alpha = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${round1(width)}"${
    alpha === 1 ? '' : ` stroke-opacity="${alpha}"`
  } stroke-linecap="round" stroke-linejoin="round"/>`;

type Lettering = { font?: string; anchor?: 'start' | 'middle' | 'end'; more?: string };

/** Text in one of the open fonts; (x, y) is the foot of its letters. */
export const text = (
  x: number,
  y: number,
  words: string | number,
  size: number,
  colour: string,
  { font = 'Quicksand', anchor = 'middle', more = '' }: Lettering = {},
) =>
  `<text x="${round1(x)}" y="${round1(y)}" font-family="${font}" font-size="${size}"${
    font === 'Quicksand' ? ' font-weight="700"' : ''
  } text-anchor="${anchor}" fill="${colour}" ${more}>${words}</text>`;

/** An id that only the same content shares: a drawing is the same text whatever was drawn before it. */
function idOf(content: string) {
  let [a, b] = [0xdeadbeef, 0x41c6ce57];
  for (let i = 0; i < content.length; i++) {
    const code = content.charCodeAt(i);
    a = Math.imul(a ^ code, 2654435761);
    b = Math.imul(b ^ code, 1597334677);
  }
  return `i${(a >>> 0).toString(36)}${(b >>> 0).toString(36)}`;
}

const ALL = 'M-2999-2999H3999V3999H-2999Z';

/** Shows `body` only inside the shape `d`, and outside the joint circle when one is given. */
export function clip(d: string, body: string, open?: Part['open']) {
  const id = idOf(d + open);
  const hole = open
    ? `<clipPath id="${id}o"><path d="${ALL}${oval(...open)}" clip-rule="evenodd"/></clipPath>`
    : '';
  const outside = open ? ` clip-path="url(#${id}o)"` : '';
  return `${hole}<clipPath id="${id}"${outside}><path d="${d}"/></clipPath><g clip-path="url(#${id})">${body}</g>`;
}

export type Part = {
  /** May hold several shapes: they become one silhouette. */
  d: string;
  colour: string;
  /** Width of the light and shade bands. */
  size?: number;
  /** Strength of the light band, 0 to 1. */
  lit?: number;
  shade?: number;
  /** Width of the line, half of which shows; 0 for none. */
  line?: number;
  /** No line and no bands in this circle: a joint. */
  open?: [x: number, y: number, r: number];
  /** Markings, cut off at the part's edge. */
  inside?: string;
};

let side = 1; // -1 while a mirrored body is drawn

const edge = ({ d, colour, line = 12, open }: Part) => {
  if (!line) return '';
  const drawn = stroke(d, lineOf(colour), line);
  return open ? clip(ALL, drawn, open) : drawn;
};

/** Flat colour, markings, a light band at the upper left, a shade band at the lower right. */
function form({ d, colour, size = 10, shade = 0.26, lit = 0.3, inside, open }: Part) {
  const band = (shift: number, tone: string, alpha: number) => {
    if (!alpha) return '';
    const move = `${round1(shift * side)} ${round1(shift * 0.9)}`;
    const id = idOf(d + move);
    // what the same shape, moved a little, leaves uncovered
    const mask = `<path d="${ALL}" fill="#fff"/><path d="${d}" transform="translate(${move})"/>`;
    return `<mask id="${id}" maskUnits="userSpaceOnUse" x="-2999" y="-2999" width="6998" height="6998">${mask}</mask><g mask="url(#${id})">${fill(d, tone, alpha)}</g>`;
  };
  const bands = band(-size, C.dusk, shade) + band(size * 0.45, C.white, lit);
  return fill(d, colour) + (inside ? clip(d, inside) : '') + (open ? clip(ALL, bands, open) : bands);
}

/** Parts that belong together: all lines first, then all bodies, so that no line crosses the group. */
export const draw = (...parts: Part[]) => parts.map(edge).join('') + parts.map(form).join('');

/** One lined, lit thing. */
export const shape = (d: string, colour: string, size = 10, more: Omit<Part, 'd' | 'colour' | 'size'> = {}) =>
  draw({ d, colour, size, ...more });

/** The same without a line: scenery. */
export const soft = (d: string, colour: string, size = 6) =>
  draw({ d, colour, size, line: 0, lit: 0.34, shade: 0.2 });

export const at = (x: number, y: number, body: string, scale = 1, degrees = 0) =>
  `<g transform="translate(${round1(x)} ${round1(y)})${degrees ? ` rotate(${degrees})` : ''}${
    scale === 1 ? '' : ` scale(${scale})`
  }">${body}</g>`;

/** Mirrors a body, but not its light. */
export function flip(body: () => string) {
  side = -side;
  const mirrored = `<g transform="scale(-1 1)">${body()}</g>`;
  side = -side;
  return mirrored;
}

/** For pictures that the game also shows mirrored: their light falls from straight above. */
export function litFromAbove(body: () => string) {
  const before = side;
  side = 0;
  const drawn = body();
  side = before;
  return drawn;
}

/** The same thing left and right of the middle, drawn for the left side. */
export const pair = (body: () => string, x: number, y: number, degrees = 0) =>
  at(-x, y, body(), 1, -degrees) + at(x, y, flip(body), 1, degrees);

/** A colour that changes from top to bottom, to fill with. */
export function fade(top: string, foot: string, from: number, to: number) {
  const id = idOf([top, foot, from, to].join());
  return {
    def: `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="${from}" x2="0" y2="${to}"><stop stop-color="${top}"/><stop offset="1" stop-color="${foot}"/></linearGradient>`,
    url: `url(#${id})`,
  };
}

/** A soft light round (x, y), which fades to nothing at `r`. */
export function glow(x: number, y: number, r: number, colour: string, alpha = 0.5, height = r) {
  const id = idOf(`glow${colour}${alpha}`);
  const end = (offset: number, strength: number) =>
    `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${strength}"/>`;
  return `<radialGradient id="${id}">${end(0, alpha)}${end(1, 0)}</radialGradient>${fill(oval(x, y, r, height), `url(#${id})`)}`;
}
