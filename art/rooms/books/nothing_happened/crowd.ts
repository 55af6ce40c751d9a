import { hole, vaveriza } from '../../../drawing/figures/vaveriza';
import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, leaf, oval } from '../../../drawing/shapes';
import { glow } from '../../code_phrase/cardboard';
import { WORDS } from '../../word_pictures/words';
import { fenna, PAPERS, type Penguin, penguin, walrus, zozirezi } from './cast';
import { dusk, openBook, planks, shelves } from './things';
import { INK, PENCILS, scrawl } from './writing';

/** A pencil that points down; (0, 0) is its tip. */
const pencil = (colour: string) =>
  shape('M-11 -28L0 0L11 -28Z', C.cream, 3, { line: 8 }) +
  fill('M-4 -10L0 0L4 -10Z', C.dusk) +
  shape(box(-11, -128, 22, 102, 3), colour, 5, { line: 8 }) +
  shape(box(-11, -140, 22, 18, 6), C.coral, 3, { line: 8 });

/** All want the same word. */
const fish = (x: number, y: number, s: number, tail: number) =>
  at(
    x,
    y,
    fill(`${oval(0, 0, 62, 50)}M${tail - 14} 36L${tail + 16} 34L${tail * 1.5} 78Z`, C.white) +
      at(-44, -46, WORDS.fish(), 0.44),
    s,
  );

/** Who quarrels about one word: five of them have lost their hats to the ducks. */
export const NINE: readonly Penguin[] = [
  { look: [-1, 0.6], hat: PAPERS[0] },
  { look: [1, -0.2], isLoud: true },
  { look: [-1, -0.2], isLoud: true, hat: PAPERS[2] },
  { look: [0, 0.8] },
  { mood: 'glad', hat: PAPERS[3] },
  { look: [1, 0], isLoud: true },
  { look: [-1, 0] },
  { look: [-0.6, 0.7], isLoud: true, hat: PAPERS[4] },
  { look: [-1, 0.2] },
];

/** Everybody writes. */
export function crowd() {
  const ends = [440, 246, 484, 216, 516, 310].map((x, i) => [x, 402 + i * 46] as const);
  const [headX, headY, size] = [350, 222, 0.74];
  // each arm holds its pencil a little above the line
  const ways = [
    '400,306 462,300',
    '300,306 238,306',
    '410,296 540,300 536,400',
    '290,296 176,304 158,412',
    '412,288 600,282 612,430',
    '346,320 352,440',
  ];
  const arms = ends.map(([x, y], i) =>
    `${ways[i]} ${x + 2},${y - 52}`
      .split(' ')
      .map((point) => point.split(',').map(Number) as [number, number])
      .map(([u, v]) => `${Math.round((u - headX) / size)},${Math.round((v - headY) / size)}`)
      .join(' '),
  );
  return [
    shelves({ haze: 0.36, air: '#43306A', gap: 128, rows: 3, eye: 360 }),
    planks(300, '#8C6670', '#5A3D55'),
    dusk(600, 420, 860, '#1E1238', 0.7) + glow(600, 420, 760, 460, 0.3),
    at(608, 420, fenna({ arms: [70, 70], face: { mood: 'glad' }, ears: [20, 20] }), 0.56),
    at(112, 392, walrus({}, { mouth: 'glad', eyes: 'glad' }), 0.72),
    at(
      600,
      352,
      openBook([900, 1090, 346], {
        flat: 0.62,
        rows: [{ side: 1, at: 0.855, words: 'FISH', size: 146, colour: INK }],
      }),
    ),
    stroke('M720 661Q880 655 1030 663M730 674Q880 668 1022 676', INK, 8),
    ends.map(([x, y], i) => scrawl(168 - i * 13, y, x - 176 + i * 13, PENCILS[i] ?? C.blue)).join(''),
    // the dots come from a paw
    fill(ends.map(([x, y]) => oval(x + 26, y + 4, 9, 6.5)).join(''), INK),
    at(headX, headY, zozirezi(arms, { mood: 'glad' }), size),
    ends
      .map(
        ([x, y], i) =>
          at(x, y, pencil(PENCILS[i] ?? C.gold), 0.66, 8) + fill(oval(x + 4, y - 50, 10, 8), C.purple),
      )
      .join(''),
    // nine hold one pencil
    NINE.map((each, i) =>
      at(
        738 + i * 52,
        566 - i * 10 - (i % 2) * 18,
        penguin({ ...each, wings: [-14, -14] }),
        0.41,
        (i % 3) * 4 - 4,
      ),
    ).join(''),
    at(
      676,
      548,
      [
        shape('M0 0L56 -18V18Z', C.cream, 4, { line: 9 }) + fill('M0 0L20 -7V7Z', INK),
        shape(box(54, -18, 446, 36, 4), C.gold, 6, {
          line: 9,
          inside: fill('M50 -6H600V6H50Z', mix(C.gold, C.white, 0.4)),
        }),
        shape(box(494, -18, 34, 36, 10), C.coral, 5, { line: 9 }),
        ...NINE.map((_, i) =>
          at(74 + i * 51, 14, shape(leaf(0, 0, 40, 22, i % 2 ? 12 : -12), C.denim, 4, { line: 8 })),
        ),
      ].join(''),
      1,
      -11,
    ),
    fish(770, 330, 1, 30) + fish(888, 244, 1.04, -22) + fish(1010, 292, 0.86, 24) + fish(1124, 210, 1, -16),
    at(590, 800, hole(), 0.46) +
      at(
        590,
        800,
        vaveriza({ mood: 'glad' }) +
          fill(
            oval(0, -262, 46, 30) + oval(-30, -240, 13, 20) + oval(196, -330, 34, 30) + oval(30, -236, 9, 14),
            INK,
          ),
        0.46,
      ),
  ].join('');
}
