import { eyes } from '../../../drawing/figures/face';
import { at, fill, flip, shape, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { limb, oval, pebble } from '../../../drawing/shapes';
import { fenna, partOfWalrus, WALRUS_SKIN as SKIN } from './cast';
import { candle, dusk, openBook, shelves, wash } from './things';

const WOOL = '#F0838A';
const scarf = (through: string) =>
  shape(limb(through, 22, 24), WOOL, 6, { inside: stroke(through2(through), C.white, 10, 0.6) });
/** Stripes across it. */
function through2(through: string) {
  const points = through.split(' ').map((each) => each.split(',').map(Number) as [number, number]);
  return points
    .slice(1)
    .flatMap(([x, y], i) => {
      const [u, v] = points[i] ?? [x, y];
      const length = Math.hypot(x - u, y - v) || 1;
      const [dx, dy] = [((y - v) / length) * 30, ((u - x) / length) * 30];
      return [0.25, 0.75].map((t) => {
        const [a, b] = [u + (x - u) * t, v + (y - v) * t];
        return `M${a - dx} ${b - dy}L${a + dx} ${b + dy}`;
      });
    })
    .join('');
}

/** A line that nobody can read: over the page, over its edge and on across the table. */
function line(x: number, y: number, colour: string, rise: number) {
  let d = `M${x} ${y}`;
  const way = (u: number) =>
    y - rise * Math.sin(Math.min(1, (x - u) / 430) * Math.PI) + 0.00046 * (x - u) ** 2;
  for (let u = x - 24, i = 0; u > -60; u -= 24, i++)
    d += `Q${u + 12} ${(way(u + 12) + (i % 2 ? -24 : 24)).toFixed(1)} ${u} ${way(u).toFixed(1)}`;
  return stroke(d, colour, 8);
}

/** From above: the walrus lies across the desk and writes with his tusks. */
export function tusks() {
  const hide =
    'M640 440C620 318 740 196 914 180C1090 166 1210 262 1206 390C1200 534 1040 604 868 590C730 578 654 530 640 440Z';
  const head = 'M-166 58C-190 -50 -112 -158 0 -160S190 -50 166 58C132 104 -132 104 -166 58Z';
  return [
    shelves({ haze: 0.34, air: '#43306A', gap: 150, rows: 3 }),
    dusk(420, 200, 820, '#1E1238', 0.8),
    at(
      300,
      414,
      fenna({ arms: [14, 112], head: 6, look: [0.6, 0.5], face: { look: [0.8, 0.8] }, ears: [0, 26] }),
      0.56,
    ),
    wash('M-20 820V330L40 262H1160L1220 330V820Z', '#C08A5E', '#8C5845', 262, 800),
    stroke('M-20 330L40 262H1160L1220 330', mix(C.earth, C.cream, 0.55), 7, 0.8),
    at(560, 326, openBook([560, 700, 310])),
    at(
      96,
      630,
      fill(oval(20, 44, 110, 22), C.dusk, 0.2) +
        shape(oval(0, 36, 104, 26), C.white, 6) +
        stroke('M58 -30C104 -44 108 26 50 20', lineOf(C.white), 25) +
        stroke('M58 -30C104 -44 108 26 50 20', C.white, 13) +
        shape('M-66 -60H66Q64 30 24 40H-24Q-64 30 -66 -60Z', C.white, 8) +
        shape(oval(0, -60, 66, 18), '#B9764A', 4, { line: 9 }),
    ),
    line(584, 552, '#E8604C', 6) + line(686, 556, C.blue, -44),
    // all of him
    fill(oval(960, 588, 280, 34), C.dusk, 0.2),
    at(1130, 256, partOfWalrus('tail'), 1.6, -46),
    shape(hide, SKIN, 16, {
      inside: fill(
        oval(900, 236, 26, 15) + oval(960, 222, 14, 9) + oval(1046, 250, 20, 12),
        mix(SKIN, C.white, 0.24),
      ),
    }),
    at(
      886,
      524,
      flip(() => partOfWalrus('flipperR', 'hanging')),
      1.25,
      24,
    ),
    scarf('676,520 760,556 830,490 836,390 780,290'),
    scarf('760,330 690,232 590,158 446,172'),
    at(440, 172, shape(pebble(0, -26, 50, 52, 0.6), '#cda56a', 5) + stroke('M-9 -8V8M6 -8V8', '#8a6334', 5)),
    at(
      636,
      430,
      [
        shape(head, SKIN, 12, { lit: 0.3 }),
        at(0, -132, partOfWalrus('book'), 1.06),
        eyes(0, -26, 66, SKIN, { gap: 1.3, look: [0, 1] }),
        at(-40, 44, partOfWalrus('tuskL'), 0.86, 8) + at(40, 44, partOfWalrus('tuskR'), 0.86, -8),
        at(0, 46, `<g transform="scale(1.36 .78)">${partOfWalrus('muzzle')}</g>`),
      ].join(''),
      1.05,
    ),
    at(92, 400, candle(0.75), 0.9),
  ].join('');
}
