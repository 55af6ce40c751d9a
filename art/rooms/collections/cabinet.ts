import { at, clip, fade, fill, shape, soft, stroke, text } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval } from '../../drawing/shapes';
import { chest, type Worth } from '../../drawing/things';
import { dormouse } from './dormouse';

// A printer's cabinet: letters lie in its compartments, and one drawer at a time stands open.

const WOOD = '#c98f5c';
const DARK = mix(WOOD, C.dusk, 0.5);

/** The page's ground, 1280 by 768, stretched over the whole page: only the outermost columns hold anything. */
export function cabinetWall() {
  const wood = fade('#e6b681', '#b67b4c', 0, 768);
  const drawer = (x: number, y: number) =>
    soft(box(x, y, 46, 84, 6), mix(WOOD, C.white, 0.12), 4) +
    fill(box(x + 9, y + 20, 28, 18, 3), '#fbeed2') +
    soft(oval(x + 23, y + 58, 6), C.gold, 2);
  return [
    wood.def + fill('M0 0H1280V768H0Z', wood.url),
    `<radialGradient id="cabinetLamp"><stop stop-color="#fff1cf" stop-opacity=".7"/><stop offset="1" stop-color="#fff1cf" stop-opacity="0"/></radialGradient>${fill(oval(330, 250, 620, 330), 'url(#cabinetLamp)')}`,
    stroke('M180 0V768M364 0V768M548 0V768M732 0V768M916 0V768M1100 0V768', mix(WOOD, C.dusk, 0.25), 3, 0.16),
    fill('M0 0H58V768H0ZM1222 0H1280V768H1222Z', mix(WOOD, C.dusk, 0.36), 0.8),
    Array.from({ length: 8 }, (_, i) => drawer(6, 8 + i * 96) + drawer(1228, 8 + i * 96)).join(''),
  ].join('');
}

/** Every chest has a banner in its colours: dark enough for white words. */
const BANNERS: Record<Worth, string> = {
  common: '#66748b',
  rare: '#a4551c',
  mythic: '#5a35a6',
  gem: '#1c6fb4',
};

/** A cloth banner with a swallow's tail and a seam. */
export function banner(worth: Worth, width: number, height: number) {
  const colour = BANNERS[worth];
  const notch = height * 0.2;
  const cloth = `M8 2H${width - 2}L${width - notch} ${height / 2}L${width - 2} ${height - 2}H8Q2 ${height - 2} 2 ${height - 8}V8Q2 2 8 2Z`;
  const seam = `M0 ${height * 0.1}H${width}M0 ${height * 0.9}H${width}`;
  return shape(cloth, colour, height * 0.06, {
    line: 6,
    inside: `<g stroke-dasharray="7 6">${stroke(seam, C.white, 2, 0.45)}</g>`,
  });
}

/** 328 by 125: the chest stands in front of its banner; the words begin at (123, 55) and are 200 wide. */
export const chestCard = (worth: Worth) =>
  at(52, 44, banner(worth, 274, 77)) + fill(oval(64, 119, 58, 5), C.dusk, 0.22) + at(0, 2, chest(worth), 0.7);

export type ButtonState = 'none' | 'rest' | 'over' | 'down' | 'selected';

/** A compartment for one letter, 87 by 87 (selected 107 by 107): the game writes the letter and the count. */
export function compartment(state: ButtonState) {
  const size = 87;
  const wood = { none: '#b9a690', rest: '#e2a765', over: '#f3bd7c', down: '#c98a4b', selected: C.gold }[
    state
  ];
  const felt = { none: '#6b6a72', rest: '#123a5c', over: '#17496f', down: '#0d2c47', selected: '#0e3354' }[
    state
  ];
  const inner = box(9, 9, size - 18, size - 18, 9);
  return (
    shape(box(2, 2, size - 4, size - 4, 14), wood, 3.4, { line: 4 }) +
    fill(inner, felt) +
    clip(inner, fill(`M0 0H${size}V15H15V${size}H0Z`, '#000', 0.24))
  );
}

/** Signs that lie about in the drawer, hardly lighter than its cloth. */
const SORTS = [
  [96, 70, -12, '?'],
  [168, 128, 9, '!'],
  [246, 76, 16, '&amp;'],
  [76, 146, 20, ','],
  [318, 138, -8, '?'],
] as const;
const sort = (sign: string) =>
  fill(box(-19, -19, 42, 44, 6), C.dusk, 0.16) +
  soft(box(-22, -22, 44, 44, 6), '#3f8d90', 3) +
  text(0, 11, sign, 32, '#2a7078', { font: 'Baloo 2 ExtraBold' });

/** The open drawer, 1280 by 200: it comes in from the left with its front ahead; the letters' keeper rides along. */
export function drawer() {
  const felt = fade('#1d5d66', '#2f7f83', 0, 200);
  const cells = Array.from({ length: 9 }, (_, i) => `M${150 + i * 122} 18V182`).join('');
  return [
    fill('M0 0H1280V200H0Z', DARK),
    felt.def + fill('M0 14H1210V186H0Z', felt.url),
    stroke(cells, C.white, 3, 0.05),
    fill('M0 14H1210V32H0Z', C.dusk, 0.32),
    SORTS.map(([x, y, degrees, sign]) => at(x, y, sort(sign), 1, degrees)).join(''),
    fill('M0 0H1280V14H0ZM0 186H1280V200H0Z', WOOD) +
      fill('M0 0H1280V4H0ZM0 186H1280V190H0Z', mix(WOOD, C.white, 0.4)),
    clip(box(0, 0, 1280, 186), at(1096, 226, dormouse({ mood: 'aside', pose: { head: { rot: -4 } } }), 0.48)),
    soft(box(1206, -2, 76, 204, 8), mix(WOOD, C.white, 0.14), 7),
    soft(box(1222, 46, 40, 26, 4), '#fbeed2', 2),
    shape(box(1232, 92, 20, 66, 10), C.gold, 4, { line: 6 }),
  ].join('');
}
