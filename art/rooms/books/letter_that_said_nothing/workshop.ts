import { at, fill, glow, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, oval, pebble } from '../../../drawing/shapes';
import { zozirezi } from '../nothing_happened/cast';
import { planks } from '../nothing_happened/things';
import { beams, penguin, rope, shadow } from './cast';
import { traveller } from './letters';
import { ALL, edges, wash } from './stage';

const WOOD = '#A8714E';
const INK = '#2E2547';

/** A press as high as a room: a screw turns the plate down onto the paper. It stands on (0, 0). */
const press = () =>
  [
    // feet and uprights
    shape(box(-214, -40, 428, 40, 6), mix(WOOD, C.dusk, 0.2), 8),
    shape(box(-182, -566, 54, 540, 6) + box(128, -566, 54, 540, 6), WOOD, 10, {
      inside: stroke('M-154 -570V0M156 -570V0', mix(WOOD, C.dusk, 0.25), 4),
    }),
    // screw and plate
    shape(box(-17, -480, 34, 230, 4), '#B9B4C4', 6, {
      inside: stroke(
        Array.from({ length: 12 }, (_, i) => `M-30 ${-460 + i * 18}L30 ${-474 + i * 18}`).join(''),
        '#7C7790',
        6,
      ),
    }),
    shape(box(-200, -570, 400, 66, 8), mix(WOOD, C.white, 0.08), 9),
    text(0, -524, 'W. CAXTON', 34, '#5F3B30', { font: 'Fredoka SemiBold' }),
    shape(box(-200, -410, 400, 50, 8), WOOD, 9),
    shape(oval(0, -330, 36, 24), '#8D6248', 6),
    shape(box(-100, -268, 200, 34, 5), '#7D5340', 7),
    // the bed, with the letters in their frame and the sheet above them
    shape(box(-330, -196, 660, 34, 6), mix(WOOD, C.dusk, 0.12), 7),
    shape(box(-126, -222, 252, 30, 4), '#8F8AA0', 5),
    fill(box(-112, -234, 224, 14, 3), '#FFF6DE'),
    shape(box(-300, -164, 24, 140, 4) + box(276, -164, 24, 140, 4), WOOD, 5),
  ].join('');

const sheet = (x: number, y: number, word: string, turn: number) =>
  at(
    x,
    y,
    shape('M-68 0H68L64 128L-66 132Z', '#FFF6DE', 6, {
      lit: 0,
      shade: 0.12,
      line: 8,
      inside: stroke('M-50 96H46M-50 112H20', '#C9B183', 5),
    }) +
      text(0, 66, word, 38, INK, { font: 'ABeeZee' }) +
      fill(box(-56, -10, 12, 24, 3) + box(42, -10, 12, 24, 3), '#C98A4A'),
    1,
    turn,
  );

/** A sheet over nobody, with an h on its back. */
const ghost = (x: number, y: number, size: number, turn = 0) =>
  at(
    x,
    y,
    glow(0, -70, 130, '#CFE6FF', 0.4) +
      shape('M-58 0Q-70 -150 0 -156T60 0Q44 -22 28 0T-2 0T-30 0T-58 0Z', '#F2F7FF', 8, {
        line: 9,
        shade: 0.16,
      }) +
      fill(oval(-18, -96, 8, 12) + oval(18, -96, 8, 12), INK) +
      fill(oval(0, -66, 8, 6), INK) +
      text(0, -16, 'h', 60, C.wrong, { font: 'Baloo 2 ExtraBold' }),
    size,
    turn,
  );

const cap = () =>
  shape(pebble(0, -76, 190, 88, 0.66), '#4A3F78', 7) + shape(pebble(0, -24, 240, 44, 0.5), '#C7A27A', 6);

/** A drawer of letters, each kind in its own box. */
const compartments = () => {
  const rows = [650, 704, 760];
  const at6 = (y: number, i: number) => 752 - (y - 628) * 0.32 + ((424 + (y - 628) * 0.65) * i) / 7;
  const floor = rows.map((y, r) => {
    const next = rows[r + 1] ?? 830;
    return Array.from({ length: 7 }, (_, i) => {
      const [a, b, c, d] = [at6(y, i) + 5, at6(y, i + 1) - 5, at6(next, i + 1) - 5, at6(next, i) + 5];
      const letter = 'ghostie oanrlud meyw'[r * 7 + i] ?? 'e';
      return (
        fill(`M${a} ${y}H${b}L${c} ${next - 9}H${d}Z`, '#5F3B30') +
        text((a + c) / 2, y + (next - y) * 0.68, letter, (next - y) * 0.66, '#D8D3E4', { font: 'ABeeZee' })
      );
    }).join('');
  });
  return floor.join('');
};

/** Whatever is in the metal stays in the word. */
export function workshop() {
  const arms = [
    '-70,90 -190,120 -246,200',
    '70,90 190,120 240,216',
    '-60,110 -150,190 -190,290',
    '60,110 140,200 150,300',
    '-30,120 -60,210 -70,250',
    '30,120 50,200 40,230',
  ];
  return [
    wash(ALL, '#5A4660', '#3A2A44'),
    // a high window, and its light
    fill(box(70, 60, 190, 250, 12), '#CFE6EE') +
      stroke('M165 60V310M70 184H260', '#4A3850', 10) +
      stroke(box(70, 60, 190, 250, 12), '#4A3850', 14),
    fill('M76 66L260 66L900 740H360Z', '#FFF3CF', 0.08),
    planks(590, '#8A5F55', '#4A3040'),
    rope('M300 110Q620 170 1230 90', 5),
    sheet(832, 136, 'ghost', 2) + sheet(976, 130, 'ghoos', -2) + sheet(1120, 116, 'ghoot', 2),
    shadow(540, 706, 560) + at(540, 706, press(), 1.02),
    // he pulls the bar
    beams('M540 368L356 462', 15, '#C08A5A'),
    shadow(214, 744, 230),
    at(
      210,
      744,
      penguin({
        look: [0.9, -0.1],
        lid: 0.2,
        wings: [10, 118],
        hat: cap(),
        clothes: fill('M-200 -186H200V20H-200Z', '#4A3F78') + fill('M-26 -186H26V20H-26Z', '#C7A27A'),
      }),
      0.86,
    ),
    // she sets the letters
    soft('M752 628H1176L1240 820H690Z', '#A8714E', 10),
    compartments(),
    at(962, 534, zozirezi(arms, { look: [-0.3, 0.8] }), 0.74),
    ghost(306, 316, 0.74, -8) + ghost(672, 356, 0.66, 9) + ghost(318, 128, 0.44, 12),
    at(
      560,
      786,
      traveller({ look: [0.5, -0.9], arms: ['-56,-120 -90,-90 -70,-60', '56,-120 90,-90 84,-64'] }),
      0.58,
    ),
    edges(560, 380, 900, '#170E2E', 0.62),
  ].join('');
}
