import { at, fill, glow, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, oval, pebble } from '../../../drawing/shapes';
import { penguin } from './cast';
import { traveller } from './letters';
import { ALL, edges, wash } from './stage';

const OAK = '#8F6248';
const INK = '#3A2E55';

const LABELS =
  'A Ab Al An B Be Bo Br C Ch Co Cr D De Do Dr E En F Fl G Gr H He I In J K L Li M Mo N O P Pr Q R S Sh St T U W Y'.split(
    ' ',
  );

/** The wall is full of drawers, and every drawer is full of words. */
const drawers = () =>
  Array.from({ length: 5 }, (_, row) =>
    Array.from({ length: 9 }, (_, column) => {
      const [x, y] = [20 + column * 132, 26 + row * 92];
      const label = LABELS[row * 9 + column] ?? '';
      return (
        soft(box(x, y, 122, 82, 5), mix(OAK, '#3A2A4E', 0.3), 5) +
        fill(box(x + 32, y + 16, 58, 28, 3), '#D9C494') +
        text(x + 61, y + 38, label, 22, INK, { font: 'ABeeZee' }) +
        stroke(`M${x + 46} ${y + 60}Q${x + 61} ${y + 70} ${x + 76} ${y + 60}`, '#C9A050', 6)
      );
    }).join(''),
  ).join('');

/** Against the lamp; (0, 0) is its upper edge. */
export const eyeshade = () =>
  shape('M-112 30Q0 -16 112 30L124 52Q0 10 -124 52Z', '#2E5A4A', 4, { line: 8 }) +
  shape('M-124 50Q0 8 124 50Q156 84 132 92Q0 44 -132 92Q-156 84 -124 50Z', '#4F9A7A', 6, { line: 9 });

const tray = (x: number, name: string, sheets: number) =>
  at(
    x,
    706,
    Array.from({ length: sheets }, (_, i) =>
      fill(
        `M${-104 + (i % 2) * 6} ${-20 - i * 8}L${100 + (i % 3) * 4} ${-22 - i * 8}L${116 + (i % 2) * 4} ${-8 - i * 8}H-120Z`,
        i % 2 ? '#FFF3D6' : '#E9DAB4',
      ),
    ).join('') +
      shape('M-136 -34L-118 30H124L140 -34L126 -10H-122Z', OAK, 6, { line: 9 }) +
      text(2, 18, name, 27, '#FFE9B8', { font: 'Fredoka SemiBold' }),
  );

const slip = () =>
  shape('M-120 -74L116 -80L122 70L-116 76Z', '#FFFBEA', 6, { lit: 0, shade: 0.12, line: 9 }) +
  text(0, -8, 'D or d', 62, INK, { font: 'ABeeZee' }) +
  text(0, 46, 'density', 40, '#5C4E80', { font: 'ABeeZee' });

const typewriter = () =>
  [
    shape(box(-58, -216, 116, 90, 3), '#FFFBEA', 4, { line: 8, lit: 0 }) +
      text(0, -158, 'dord', 46, INK, { font: 'ABeeZee' }),
    shape(box(-124, -146, 248, 32, 15), '#3D4A66', 6),
    shape('M-110 -122H110L146 -6H-146Z', '#2F3A54', 9),
    fill(
      [0, 1, 2]
        .flatMap((row) =>
          Array.from({ length: 8 }, (_, i) =>
            oval(-82 - row * 9 + i * (23.4 + row * 2.6), -78 + row * 25, 9, 7),
          ),
        )
        .join(''),
      '#E9DFC8',
    ),
  ].join('');

const lamp = () =>
  glow(-60, 90, 420, '#FFE6A0', 0.4) +
  stroke('M0 150Q40 40 -30 -20', '#C9A050', 13) +
  shape(pebble(4, 140, 120, 26, 0.5), '#C9A050', 5) +
  shape('M-150 10Q-140 -62 -50 -62T50 10Z', '#3E8A6A', 8) +
  fill(oval(-50, 12, 94, 10), '#FFF6D0');

/** A slip of paper comes down on the wrong side. */
export function office() {
  return [
    wash(ALL, '#4A3A5E', '#2A1E3E'),
    drawers(),
    wash('M-20 500H1220V560H-20Z', '#2A1E3E', '#3A2A4E', 500, 560),
    // one drawer stands open, and he looks out
    soft(box(680, 118, 122, 82, 5), '#241936', 3),
    at(
      742,
      200,
      traveller({ look: [-0.6, 0.9], lid: 0.04, arms: ['-56,-90 -84,-60 -60,-30', '56,-90 84,-60 60,-30'] }),
      0.52,
    ),
    soft(box(668, 162, 146, 88, 6), mix(OAK, C.white, 0.06), 7) +
      fill(box(708, 178, 66, 30, 3), '#D9C494') +
      text(741, 202, 'Do', 24, INK, { font: 'ABeeZee' }),
    at(
      250,
      770,
      penguin({
        look: [0.2, 0.9],
        lid: 0.5,
        hat: eyeshade(),
        wings: [30, 40],
        clothes:
          fill('M-200 -186H-34L0 -110L34 -186H200V20H-200Z', '#6A5A8E') + stroke('M0 -110V10', C.wrong, 15),
      }),
      1.08,
    ),
    shape('M-20 640H1220V830H-20Z', '#A06A4A', 12) + stroke('M-20 760H1220', mix('#A06A4A', C.dusk, 0.3), 5),
    at(260, 780, typewriter(), 1.02),
    at(1086, 500, lamp()),
    tray(610, 'WORDS', 7) + tray(930, 'ABBREVIATIONS', 4),
    // it was meant for the other pile
    `<g stroke-dasharray="3 17">${stroke('M830 226Q960 290 900 400Q850 500 740 530', '#FFF3D6', 6, 0.7)}</g>`,
    at(612, 560, slip(), 0.92, -13),
    edges(680, 540, 820, '#120B28', 0.6),
  ].join('');
}
