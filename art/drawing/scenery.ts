// Scenery: the same shapes without a line. Far things are pale and cool, near things deep and warm.
import { at, clip, fade, fill, shape, soft, stroke, text } from './paint';
import { C, mix } from './palette';
import { box, curve, leaf, limb, oval, pebble } from './shapes';

/** A hill: its skyline as points, from a lit top colour down to a deeper foot colour, to the picture's lower edge. */
export function hill(skyline: string, top: string, foot: string, bottom = 768) {
  const d = curve(skyline);
  const high = Math.min(...skyline.split(' ').map((point) => Number(point.split(',')[1])));
  const { def, url } = fade(top, foot, high, bottom);
  return (
    def + fill(`${d}V${bottom}H${skyline.split(',')[0]}Z`, url) + stroke(d, mix(top, C.white, 0.45), 5, 0.7)
  );
}
/** Ruled lines, as in a writing book, that follow a hill's skyline. */
export const ruled = (line: string, a: number) =>
  [16, 32, 48].map((dy) => at(0, dy, stroke(curve(line), C.white, 2.5, a))).join('');

export const cloud = (x: number, y: number, s: number, a = 0.9) =>
  at(
    x,
    y,
    `<g opacity="${a}">${shape(pebble(-62, -44, 120, 70) + pebble(4, -82, 146, 112) + pebble(80, -38, 112, 66) + box(-92, -10, 200, 31, 15), C.white, 9, { line: 0, lit: 0, shade: 0.1 })}</g>`,
    s,
  );
export const bush = (x: number, y: number, s: number, c: string = C.leaf) =>
  at(x, y, soft(pebble(-58, -58, 96, 74) + pebble(0, -86, 120, 102) + pebble(60, -52, 92, 68), c, 9), s);
export const tree = (x: number, y: number, s: number, c: string = C.leaf) =>
  at(
    x,
    y,
    soft(limb('0,0 4,-50 0,-110', 15, 9) + limb('2,-70 26,-100', 7, 6), '#9a6a4a', 5) +
      soft(pebble(-38, -196, 96, 100) + pebble(34, -204, 106, 112) + pebble(0, -260, 110, 130), c, 12),
    s,
  );
export const cypress = (x: number, y: number, s: number, c: string = C.leaf) =>
  at(x, y, soft(box(-5, -20, 10, 22, 3), '#9a6a4a', 2) + soft(leaf(0, -12, 128, 62, 0), c, 9), s);
export const tuft = (x: number, y: number, s: number, c: string) =>
  at(x, y, fill(leaf(-6, 2, 30, 11, -24) + leaf(0, 2, 40, 12, 4) + leaf(7, 2, 28, 11, 30), c), s);
export const flower = (x: number, y: number, s: number, c: string) =>
  at(
    x,
    y,
    stroke('M0 4V-24', '#7ccf86', 5) +
      fill(leaf(0, 2, 22, 10, 52), '#7ccf86') +
      fill([0, 72, 144, 216, 288].map((a) => leaf(0, -32, 17, 14, a)).join(''), c) +
      fill(oval(0, -32, 6), C.gold),
    s,
  );
/** Where a thing stands: a soft shadow to the lower right. */
export const ground = (x: number, y: number, w: number) =>
  fill(oval(x + w * 0.1, y, w / 2, w * 0.07), C.dusk, 0.16);

/** Paving: rows of flat stones, small far away and large near the eye, cut to the shape d. */
export function paving(d: string, top: number, bottom: number, c: string = C.paper) {
  let stones = '';
  for (let y = top, h = 9, row = 0; y < bottom; y += h * 1.12, h *= 1.11, row++)
    for (let x = 640 - h * 3.4 * (Math.ceil(760 / h / 3.4) + (row % 2) / 2); x < 1400; x += h * 3.4)
      stones += box(x - h * 1.55, y, h * 3.1, h * 0.94, h * 0.42);
  return fill(d, mix(c, '#b98a5a', 0.24)) + clip(d, fill(stones, c));
}

// The world is made of what a writer needs: pencils, books, letters.
export const pencil = (x: number, y: number, h: number, c: string) =>
  at(
    x,
    y - h,
    soft(box(-8, 0, 16, h, 2), c, 4) +
      fill('M-8 0L0 -20L8 0Z', C.cream) +
      fill('M-3 -12L0 -20L3 -12Z', C.dusk),
  );
/** A book that lies flat and shows its pages or its back. */
export function lyingBook(
  x: number,
  y: number,
  [width, height]: readonly [number, number],
  cover: string,
  { pages = '#fff8e8', isTurned = false } = {},
) {
  const band = (left: number) => box(left, y, height * 0.22, height);
  const [left, right] = [x + height * 0.32, x + width];
  const line = (share: number) => `M${left + 8} ${y + height * share}H${right - 5}`;
  const face = isTurned
    ? fill(band(x + height * 0.5) + band(right - height * 0.72), mix(cover, C.gold, 0.4))
    : fill(box(left, y + height * 0.18, right - left, height * 0.62, 3), pages) +
      stroke(line(0.4) + line(0.6), mix(pages, cover, 0.35), height * 0.055, 0.7);
  return soft(box(x, y, width, height, height * 0.22), cover, height * 0.14) + face;
}
/** Letters clipped from a hedge. Never in a word game, where they would compete with the words. */
export const hedge = (x: number, y: number, s: string) =>
  (
    [
      [12, 6, C.dusk, 0.16],
      [0, 0, C.deep, 1],
      [0, -5, C.deep, 1],
      [0, -10, '#3a9a5e', 1],
      [-2, -13, '#5fbf78', 1],
    ] as const
  )
    .map(([dx, dy, c, a]) =>
      text(x + dx, y + dy, s, 92, c, {
        font: 'Baloo 2 ExtraBold',
        anchor: 'start',
        more: `letter-spacing="10" fill-opacity="${a}"`,
      }),
    )
    .join('');
/** A house under an open book. */
export function bookHouse(x: number, y: number, s: number, cover: string) {
  return at(
    x,
    y,
    [
      soft('M-54 0V-72L0 -122L54 -72V0Z', '#fdf3df', 8),
      soft('M-15 0V-36A15 15 0 0 1 15 -36V0Z', C.earth, 3) +
        fill(oval(9, -26, 2.5), C.gold) +
        soft(oval(0, -76, 12), '#5aa9cf', 3),
      fill('M-82 -62L0 -138L82 -62L68 -50L0 -112L-68 -50Z', '#eaf1f7') +
        stroke('M-76 -60L0 -130L76 -60M-72 -55L0 -122L72 -55', '#c6d3e0', 2), // pages
      soft(
        'M-94 -64Q-98 -72 -90 -78L-8 -154Q0 -161 8 -154L90 -78Q98 -72 94 -64L86 -60L0 -140L-86 -60Z',
        cover,
        6,
      ),
    ].join(''),
    s,
  );
}
export function observatory(x: number, y: number, s: number) {
  return at(
    x,
    y,
    [
      soft(box(-70, -120, 140, 120, 6), '#f3ead9', 10) + soft(box(-80, -132, 160, 20, 8), '#8fa3c9', 5),
      soft(limb('10,-190 92,-250', 15, 19), '#e8b04a', 6) + soft(limb('96,-253 104,-259', 24), '#b5762a', 5), // telescope
      soft('M-72 -132A72 74 0 0 1 72 -132Z', '#6f8fd0', 11) +
        fill('M6 -132Q4 -176 30 -198L46 -188Q30 -164 32 -132Z', '#2f4a86'),
      soft('M-16 0V-44A16 16 0 0 1 16 -44V0Z', C.earth, 3) +
        fill(oval(-42, -72, 11) + oval(42, -72, 11), '#5aa9cf'),
    ].join(''),
    s,
  );
}
export function well(x: number, y: number, s: number) {
  return at(
    x,
    y,
    [
      pencil(-38, -20, 96, C.gold) +
        pencil(38, -20, 96, C.coral) +
        soft('M-66 -106L0 -142L66 -106L56 -94L0 -122L-56 -94Z', C.purple, 5),
      stroke('M0 -118V-52', '#8b6b54', 3) +
        soft('M-13 -56H13L9 -34H-9Z', C.earth, 3) +
        fill(oval(0, -34, 52, 13), C.dusk, 0.75),
      soft('M-54 -34Q0 -10 54 -34V0Q0 24 -54 0Z', '#9fb0cc', 8) +
        stroke('M-52 -14Q0 8 52 -14M-20 -20V4M24 -20V4M0 0V12', '#7d8fb0', 3),
    ].join(''),
    s,
  );
}
