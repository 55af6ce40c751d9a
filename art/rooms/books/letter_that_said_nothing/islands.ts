import { eyes } from '../../../drawing/figures/face';
import { at, clip, fill, glow, shape, soft, stroke, text } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { bookHouse, cypress, tree } from '../../../drawing/scenery';
import { curve, oval } from '../../../drawing/shapes';
import { cap, glyph, suitcase, traveller } from './letters';
import { dinghy, edges, glitter, moon, stars, wash, waves, window } from './stage';

const SEA = 520;
const SIZE = 380;
const PLACES = [
  ['i', 150],
  ['l', 438],
  ['a', 576],
  ['n', 786],
  ['d', 1010],
] as const;

type Light = { rock: string; moss: string };

const rock = (letter: string, x: number, { rock: colour, moss }: Light) =>
  at(x, SEA + 26, glyph(letter, colour, { size: SIZE, moss, deep: 0.05, line: 10 }));

/** The word as it lies in the sea. The dot of its i is a lighthouse. */
function archipelago(light: Light, s = '') {
  const letters = PLACES.map(([letter, x]) => rock(letter, x, light)).join('') + s;
  const turned = `<g transform="translate(0 ${2 * SEA + 8}) scale(1 -1)" opacity=".2">${letters}</g>`;
  const mirrored = clip(`M-20 ${SEA + 4}H1220V820H-20Z`, turned);
  const foam = [...PLACES, ['s', 300] as const]
    .map(([, x]) => `M${x - 84} ${SEA + 8}q20 -8 42 0t42 0t42 0t42 0`)
    .join('');
  return { back: letters, water: mirrored + stroke(foam, C.white, 5, 0.5) };
}

const NIGHT: Light = { rock: '#98A0C6', moss: '#5FA38C' };
const MORNING: Light = { rock: '#A58F86', moss: '#86C26A' };

const life = (colour: string) =>
  [
    bookHouse(438, 300, 0.4, C.coral),
    cypress(566, 358, 0.36, colour) + cypress(594, 357, 0.5, colour),
    bookHouse(800, 360, 0.5, C.orange) + cypress(752, 362, 0.36, colour),
    tree(1070, 298, 0.26, colour),
  ].join('');

/** The light goes out from the dot of the i. */
const beam = (alpha: number) =>
  fill('M150 292L-60 210V130Z', '#FFEFB8', alpha) + fill('M150 292L1260 60V250Z', '#FFEFB8', alpha * 0.8);

/** He goes, and the word has a gap. */
export function gap() {
  const { back, water } = archipelago(NIGHT);
  return [
    wash('M-20 -20H1220V560H-20Z', '#141A40', '#4A5A94', 0, SEA),
    stars(150, 430) + moon(906, 116, 50),
    fill(`${curve('-20,500 160,478 340,498 560,470 800,494 1020,474 1230,500')}V560H-20Z`, '#3A4880'),
    beam(0.2),
    back + life('#3F7A6B'),
    [
      [438, 330],
      [438, 400],
      [812, 420],
      [1096, 330],
      [1096, 390],
      [590, 460],
    ]
      .map(([x = 0, y = 0]) => window(x, y, 13))
      .join(''),
    wash(`M-20 ${SEA + 4}H1220V820H-20Z`, '#35457F', '#10183A', SEA, 800),
    water,
    glitter(906, SEA + 16, 800, '#FFF0C4', 120),
    // where he stood
    `<g stroke-dasharray="3 17">${stroke(oval(300, SEA + 8, 78, 15), C.white, 6, 0.8)}</g>`,
    at(
      300,
      SEA + 6,
      stroke('M0 0V-92', '#7B5A4A', 10) +
        shape('M-66 -126L62 -132L66 -80L-62 -74Z', '#D9B98A', 5, { line: 8 }) +
        text(-1, -95, 'BACK SOON', 20, '#4A3357', {
          font: 'Fredoka SemiBold',
          more: 'transform="rotate(-3)"',
        }),
    ),
    waves(700, '#16204A', 6),
    at(
      590,
      728,
      dinghy(
        at(
          20,
          -22,
          traveller({
            look: [-0.9, -0.5],
            arms: ['-56,-120 -110,-110 -150,-74', '56,-110 100,-86 84,-50'],
          }),
          0.86,
        ) + at(100, -94, suitcase(), 0.7),
      ) +
        stroke('M-96 -92L-232 34', '#C49A6C', 11) +
        fill('M-222 14L-262 62L-238 72L-212 24Z', '#C49A6C'),
      0.74,
    ),
    stroke('M370 742Q450 730 520 744M660 752Q750 738 830 752M700 778H800M420 774H520', '#8FA6D8', 5, 0.6),
    edges(640, 380, 900, '#0B0F2C', 0.6),
  ].join('');
}

/** He is back, and it is morning. */
export function home() {
  const { back, water } = archipelago(
    MORNING,
    at(300, SEA + 26, glyph('s', '#E8574E', { size: SIZE, line: 10 })),
  );
  const sail = (x: number, y: number, scale: number, colour: string) =>
    at(
      x,
      y,
      stroke('M0 0V-120', '#6E4A3C', 6) +
        soft('M6 -116Q70 -80 64 -18H6Z', '#FFF8E8', 4) +
        soft('M-6 -100Q-52 -66 -48 -18H-6Z', colour, 4) +
        soft('M-84 -10H84Q76 26 46 26H-46Q-76 26 -84 -10Z', '#4F6F9A', 5),
      scale,
    );
  const gull = (x: number, y: number, s: number) =>
    at(x, y, stroke('M-30 -6Q-14 -22 0 0Q14 -22 30 -6', '#FFFDF4', 6), s);
  return [
    wash('M-20 -20H1220V560H-20Z', '#6FA9CF', '#FFE3B0', 0, SEA),
    glow(1010, 470, 620, '#FFF3C4', 0.9),
    fill(oval(1010, 486, 74), '#FFFBE6'),
    fill(`${curve('-20,500 160,478 340,498 560,470 800,494 1020,484 1230,500')}V560H-20Z`, '#B9C4CF'),
    back,
    at(
      302,
      384,
      eyes(0, 0, 50, '#E8574E', { gap: 1, lid: 0.22, look: [0, 0.2] }) + at(2, -34, cap(), 0.96, -5),
    ),
    life('#4F9A5E'),
    gull(620, 150, 1) + gull(700, 190, 0.7) + gull(210, 120, 0.8) + gull(900, 110, 0.6),
    wash(`M-20 ${SEA + 4}H1220V820H-20Z`, '#8EC4CF', '#2F7396', SEA, 800),
    water,
    glitter(1010, SEA + 16, 800, '#FFF8D8', 160),
    waves(690, '#2F7396', 6),
    sail(180, 700, 1, C.coral) + sail(520, 740, 1.3, C.gold) + sail(860, 690, 0.9, C.purple),
    waves(768, '#245F80', 6),
  ].join('');
}
