// The elder's house and what stands in it.
import { at, clip, fade, fill, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { ground } from '../../../drawing/scenery';
import { box, curve, oval, pebble } from '../../../drawing/shapes';
import { glow } from '../../code_phrase/cardboard';
import { PAPERS, type Penguin, penguin } from './cast';

const WIDTH = 1200;
const HEIGHT = 800;
const ALL = `M-20 -20H${WIDTH + 20}V${HEIGHT + 20}H-20Z`;

/** Always the same scatter, 0 to 1. */
export const scatter = (i: number) => Math.abs(Math.sin(i * 127.1 + 3.7) * 43758.5453) % 1;

/** Fills with a colour that changes from top to bottom. */
export function wash(d: string, top: string, foot: string, from = 0, to = HEIGHT) {
  const { def, url } = fade(top, foot, from, to);
  return def + fill(d, url);
}

/** Darkness towards the edges of a room that has one light, at (x, y). */
export function dusk(x: number, y: number, r: number, colour: string, strength = 0.7) {
  const id = `dusk${Math.round(x)}x${Math.round(y)}x${Math.round(r)}${colour.slice(1)}`;
  return (
    `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${r}"><stop offset=".2" stop-color="${colour}" stop-opacity="0"/><stop offset="1" stop-color="${colour}" stop-opacity="${strength}"/></radialGradient>` +
    fill(ALL, `url(#${id})`)
  );
}

const COVERS = ['#B4637A', '#6F7FC0', '#D0A15A', '#6FA59A', '#9A76B4', '#C9825C', '#8795B8', '#B9A57E'];

/** The wall of the round room, full of books; `air` is the colour between it and us. */
export function shelves({
  air = '#4A3A6E',
  haze = 0.45,
  eye = 430,
  wood = '#7A5546',
  rows = 6,
  gap = 132,
  top = 0,
} = {}) {
  const bow = (y: number, x: number) => y + (y - eye) * 0.34 * ((x - 600) / 640) ** 2;
  const board = (y: number, from = -30, to = 1230) =>
    Array.from({ length: 9 }, (_, i): [number, number] => {
      const x = from + ((to - from) * i) / 8;
      return [x, bow(y, x)];
    });
  const late = (colour: string, share = haze) => mix(colour, air, share);
  const lines = Array.from({ length: rows }, (_, row) => {
    const foot = top + gap * (row + 1);
    const books: string[] = [];
    for (let x = -30, i = row * 61; x < 1230; i++) {
      const width = 20 + 26 * scatter(i);
      const high = gap * (0.52 + 0.28 * scatter(i + 500));
      const colour = COVERS[Math.floor(scatter(i + 900) * COVERS.length)] ?? C.earth;
      const isGap = scatter(i + 77) > 0.94;
      if (!isGap) {
        const [a, b] = [bow(foot, x) - 4, bow(foot, x + width) - 4];
        const lean = scatter(i + 31) > 0.9 ? 9 : 0;
        const spine = `M${x + 1} ${a}L${x + 1 + lean} ${a - high}Q${x + width / 2 + lean} ${a - high - 5} ${x + width - 1 + lean} ${b - high}L${x + width - 1} ${b}Z`;
        const bands = `M${x + 5 + lean * 0.8} ${a - high * 0.8}L${x + width - 5 + lean * 0.8} ${b - high * 0.8}M${x + 5} ${a - high * 0.2}L${x + width - 5} ${b - high * 0.2}`;
        books.push(fill(spine, late(colour)) + stroke(bands, late(mix(colour, C.cream, 0.5)), 3, 0.7));
      }
      x += width;
    }
    const edge = board(foot);
    return (
      books.join('') +
      stroke(curve(edge), late(mix(wood, C.dusk, 0.4)), 20) +
      at(0, -3, stroke(curve(edge), late(wood), 12))
    );
  });
  return wash(ALL, late(mix(wood, C.dusk, 0.62)), late(mix(wood, C.dusk, 0.5))) + lines.join('');
}

/** Where the words of a lying page go. */
type Row = { side: -1 | 1; at: number; words: string; size?: number; colour?: string; aside?: number };

/** The Great Book, open and lying: the middle of its far edge is (0, 0). */
export function openBook(
  [far, near, height]: readonly [number, number, number],
  { rows = [] as readonly Row[], inside = '', cover = '#A63E57', flat = 0.55 } = {},
) {
  const page = (s: number) =>
    `M0 ${height * 0.04}C${s * far * 0.1} ${-height * 0.07} ${s * far * 0.34} ${-height * 0.06} ${(s * far) / 2} 0L${(s * near) / 2} ${height}C${s * near * 0.34} ${height * 0.93} ${s * near * 0.1} ${height * 0.92} 0 ${height * 1.04}Z`;
  const m = near * 0.035;
  const board = `M${-far / 2 - m} ${-m * 0.4}Q0 ${-m * 0.9} ${far / 2 + m} ${-m * 0.4}L${near / 2 + m * 1.5} ${height + m * 1.3}Q0 ${height + m * 2} ${-near / 2 - m * 1.5} ${height + m * 1.3}Z`;
  const thick = near * 0.022;
  const written = rows.map(({ side, at: share, words, size = 30, colour = '#5A4A7A', aside = 0 }) => {
    const scale = (far + (near - far) * share) / near;
    const x = side * scale * near * 0.25 + aside;
    const y = height * share;
    return `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${scale.toFixed(3)} ${(scale * flat).toFixed(3)})">${text(0, 0, words, size, colour, { font: 'ABeeZee' })}</g>`;
  });
  const both = page(-1) + page(1);
  return [
    shape(board, cover, 9),
    at(0, thick * 1.5, shape(both, '#E8D5AE', 4, { line: 9, lit: 0 })),
    at(0, thick * 0.8, stroke(page(-1) + page(1), '#C9B183', 3)),
    shape(both, '#FFF7E2', 8, { line: 9, lit: 0, shade: 0.1, inside: written.join('') + inside }),
    clip(
      both,
      fill(
        `M${-near * 0.05} -40Q${-near * 0.012} ${height / 2} ${-near * 0.05} ${height * 1.2}H${near * 0.05}Q${near * 0.012} ${height / 2} ${near * 0.05} -40Z`,
        '#B9915A',
        0.22,
      ),
    ),
    stroke(`M0 ${height * 0.04}V${height * 1.04}`, '#A98356', 4, 0.7),
  ].join('');
}

/** The Great Book shut: as big as a door, and with a door's knob. Its middle is (0, 0). */
export function shutBook(width: number, height: number, title = true) {
  const red = '#A63E57';
  const [l, t] = [-width / 2, -height / 2];
  const corner = (x: number, y: number) =>
    `M${x * (width / 2 - 2)} ${y * (height / 2 - 2)}h${-x * height * 0.17}L${x * (width / 2 - 2)} ${y * (height / 2 - height * 0.17)}Z`;
  return [
    shape(box(l + 8, t + 12, width + 6, height + 6, 12), '#F5E6C4', 5, { line: 11 }),
    shape(box(l, t, width, height, 14), red, 10, {
      inside:
        fill(box(l, t, width * 0.09, height), mix(red, C.dusk, 0.28)) +
        fill(corner(1, -1) + corner(1, 1), C.gold) +
        stroke(box(l + width * 0.15, t + height * 0.1, width * 0.75, height * 0.8, 8), C.gold, 4, 0.8),
    }),
    title
      ? text(width * 0.03, -height * 0.06, 'THE GREAT BOOK', height * 0.115, C.gold, {
          font: 'Fredoka SemiBold',
        }) +
        text(width * 0.03, height * 0.14, 'OF DAYS', height * 0.115, C.gold, { font: 'Fredoka SemiBold' })
      : '',
    shape(oval(width / 2 - width * 0.055, height * 0.02, height * 0.045), C.gold, 3, { line: 7 }),
  ].join('');
}

/** A candle on its dish, as high as 150. It stands on (0, 0). */
export const candle = (strength = 0.8) =>
  glow(0, -128, 330, 300, strength) +
  stroke('M44 -18C80 -54 100 -6 62 -2', lineOf(C.gold), 19) +
  stroke('M44 -18C80 -54 100 -6 62 -2', C.gold, 9) +
  shape(pebble(0, -22, 118, 26, 0.5), C.gold, 5, { line: 9 }) +
  shape(box(-19, -92, 38, 80, 6), '#FFF3DC', 6, { line: 9 }) +
  shape('M0 -160C6 -144 19 -134 19 -118Q17 -98 0 -98T-19 -118C-19 -134 -6 -144 0 -160Z', C.orange, 3, {
    line: 6,
  }) +
  fill('M0 -138C4 -128 10 -122 10 -114Q8 -103 0 -103T-10 -114C-10 -122 -4 -128 0 -138Z', '#FFF0A8');

const tubFront = () =>
  shape(pebble(-190, 118, 46, 50, 0.5) + pebble(190, 118, 46, 50, 0.5), C.gold, 5) +
  shape('M-292 0H292C290 96 236 146 170 146H-170C-236 146 -290 96 -292 0Z', '#FDFDFF', 14, {
    inside: stroke('M-300 54Q0 78 300 54', '#9CC8EA', 14) + stroke('M-300 84Q0 108 300 84', '#9CC8EA', 6),
  }) +
  shape(box(-312, -16, 624, 34, 17), '#FDFDFF', 6);
const tubBack = () =>
  stroke('M268 0V-92Q268 -124 238 -124T208 -96', lineOf('#AAB4C8'), 32) +
  stroke('M268 0V-92Q268 -124 238 -124T208 -96', '#C3CBDA', 20) +
  shape(box(-300, -16, 600, 40, 18), '#B9CBE4', 6);

/** The bathtub; the middle of its rim is (0, 0). Whoever sits in it is cut off by the front. */
export const tub = (passengers = '') => tubBack() + passengers + tubFront();

/** Nine in one bath. */
export function crew(faces: (i: number) => Penguin) {
  const places = [
    [-226, 4],
    [-112, -14],
    [2, 2],
    [114, -18],
    [216, 6],
    [-170, 76],
    [-58, 84],
    [58, 74],
    [168, 82],
  ] as const;
  return places
    .map(([x, y], i) => at(x, y, penguin({ hat: PAPERS[i] ?? C.white, ...faces(i) }), 0.5, (i % 3) * 5 - 5))
    .join('');
}

/** A round window in a wooden ring, with what lies behind it. */
export function roundWindow(x: number, y: number, r: number, view: string, wood = '#8A5F4A') {
  return (
    fill(oval(x + 5, y + 8, r + 28), C.dusk, 0.2) +
    soft(oval(x, y, r + 24), wood, 8) +
    fill(oval(x, y, r + 6), mix(wood, C.dusk, 0.45)) +
    clip(oval(x, y, r), view)
  );
}

/** A wall clock; hands at hours and minutes. */
export function clock(r: number, hours: number, minutes: number, face = '') {
  const hand = (turn: number, length: number, width: number) =>
    at(0, 0, stroke(`M0 0V${-length}`, C.dusk, width), 1, turn * 360);
  const marks = Array.from({ length: 12 }, (_, i) =>
    at(
      0,
      0,
      stroke(`M0 ${-r * 0.78}V${-r * (i % 3 ? 0.7 : 0.62)}`, '#5A4A7A', r * (i % 3 ? 0.05 : 0.08)),
      1,
      i * 30,
    ),
  ).join('');
  return [
    shape(oval(0, 0, r), C.gold, 8, { line: 10 }),
    shape(oval(0, 0, r * 0.86), '#FFF7E2', 5, { line: 6, lit: 0, inside: marks + face }),
    hand((hours + minutes / 60) / 12, r * 0.42, r * 0.1) + hand(minutes / 60, r * 0.64, r * 0.07),
    fill(oval(0, 0, r * 0.08), C.dusk),
  ].join('');
}

/** Planks of a floor that runs away from us, from `top` down to the foot of the picture. */
export function planks(top: number, colour: string, foot: string) {
  const gaps = Array.from({ length: 15 }, (_, i) => {
    const x = -700 + i * 186;
    return `M${600 + (x - 600) * 0.62} ${top}L${x} 830`;
  }).join('');
  return (
    wash(`M-20 ${top}H1220V820H-20Z`, colour, foot, top, HEIGHT) +
    stroke(gaps, mix(foot, C.dusk, 0.35), 4, 0.5)
  );
}

/** A carpet that lies before us, with fringes at both ends. */
export function carpet(
  x: number,
  y: number,
  [width, depth]: readonly [number, number],
  colour: string,
  trim: string,
) {
  const d = `M${x - width / 2 + depth * 0.5} ${y - depth / 2}H${x + width / 2 - depth * 0.5}L${x + width / 2} ${y + depth / 2}H${x - width / 2}Z`;
  const inner = `M${x - width / 2 + depth * 0.72} ${y - depth * 0.36}H${x + width / 2 - depth * 0.72}L${x + width / 2 - depth * 0.3} ${y + depth * 0.34}H${x - width / 2 + depth * 0.3}Z`;
  return ground(x, y + depth / 2, width * 0.9) + soft(d, colour, 5) + stroke(inner, trim, 9, 0.8);
}
