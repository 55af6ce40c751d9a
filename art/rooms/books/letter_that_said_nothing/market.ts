import { crocodile } from '../../../drawing/figures/crocodile';
import { eyes } from '../../../drawing/figures/face';
import { at, fill, glow, shape, soft, stroke, text } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, limb, oval, pebble } from '../../../drawing/shapes';
import { beams, rope, shadow } from './cast';
import { silent, traveller } from './letters';
import { edges, wash } from './stage';

/** A crooked house of beams; its foot is at (0, 0). */
const house = (width: number, height: number, wall: string, roof: string) =>
  [
    soft(
      `M${-width / 2} 0V${-height * 0.5}L${-width / 2 - 16} ${-height * 0.52}V${-height}H${width / 2 + 16}V${-height * 0.52}L${width / 2} ${-height * 0.5}V0Z`,
      wall,
      10,
    ),
    soft(
      `M${-width / 2 - 40} ${-height + 8}L0 ${-height - width * 0.62}L${width / 2 + 40} ${-height + 8}Z`,
      roof,
      10,
    ),
    stroke(
      `M${-width / 2 - 14} ${-height * 0.51}H${width / 2 + 14}M${-width * 0.2} ${-height * 0.51}V${-height}M${width * 0.2} ${-height * 0.51}V${-height}M${-width / 2} ${-height}L${-width * 0.2} ${-height * 0.52}M${width / 2} ${-height}L${width * 0.2} ${-height * 0.52}`,
      '#6A4640',
      11,
    ),
    fill(box(-24, -height * 0.3, 48, height * 0.3, 14), '#7D5340'),
    fill(box(-17, -height * 0.84, 34, 44, 4), '#FFE3A0') + stroke(`M0 ${-height * 0.84}v44`, '#6A4640', 5),
  ].join('');

const apron = (x: number, colour: string) =>
  at(
    x,
    0,
    shape('M-22 0H22L26 40Q56 50 50 132Q0 146 -50 132Q-56 50 -26 40Z', colour, 6, {
      line: 8,
      inside: fill(box(-24, 70, 48, 36, 5), mix(colour, C.dusk, 0.14)),
    }) + stroke('M-24 0Q0 -26 24 0', '#6A4640', 5),
  );

/** Its n is gone. */
const adder = () =>
  [
    shape(limb('-70,0 -20,18 40,4 60,-30 20,-50 -24,-40 -30,-84 10,-120', 17, 14), '#6FA05A', 5, {
      inside: stroke(
        'M-80 6L-50 -6L-20 22L10 4L40 14L60 -20L30 -46L0 -40L-30 -50L-20 -90L10 -100',
        '#3D5A3A',
        8,
      ),
    }),
    shape(pebble(20, -150, 62, 44, 0.5), '#6FA05A', 5, { line: 8 }) +
      eyes(22, -134, 22, '#6FA05A', { gap: 1.2, look: [0.6, 0.3], lid: 0.3 }),
    stroke('M50 -122L74 -116L86 -124M74 -116L86 -108', C.wrong, 4),
  ].join('');

const stolen = (x: number, y: number, turn: number, s = 0.3) =>
  at(x, y, silent('n', '#D9A441', { eyesAt: [-2, -112], size: 56, look: [0.3, -0.6] }), s, turn);

/** He settles quarrels, if he sees them. */
const umpire = () =>
  crocodile({ look: [-0.1, -0.9] }) +
  at(0, -196, stroke('M-30 0Q0 50 30 0', C.gold, 7) + shape(oval(0, 34, 17), C.gold, 3, { line: 7 }));

/** The thief is two letters long. */
export function market() {
  return [
    wash('M-20 -20H1220V560H-20Z', '#7C6FB0', '#FFC98A', 0, 480),
    glow(640, 420, 560, '#FFE9B0', 0.8),
    at(560, 506, house(120, 200, '#D9B9A0', '#A4717C')) + at(720, 506, house(130, 230, '#DCC0A4', '#8F6E88')),
    at(372, 548, house(210, 330, '#E6CBA0', '#A85F58')) + at(900, 548, house(210, 320, '#EBD3AA', '#7A5A80')),
    at(120, 590, house(270, 430, '#F0D9AE', '#8A4F5A')) +
      at(1130, 590, house(260, 440, '#F0D6B4', '#A85F58')),
    wash('M-20 820L-20 590L420 500H840L1220 590V820Z', '#D9AE84', '#8A5F62', 480, 800),
    stroke(
      'M500 520L300 800M600 510L560 800M700 516L800 800M800 520L1040 800M380 560H900M250 630H1010M100 720H1130',
      '#A87F74',
      5,
      0.5,
    ),
    // the stall of the aprons
    beams('M56 700V380M426 700V380', 17) +
      soft('M24 380H458L430 300H52Z', '#C9535A', 8) +
      stroke('M100 304L84 376M174 304L164 376M248 304V376M320 304L328 376M392 304L406 376', '#FFF0D8', 22),
    rope('M56 412H426', 4),
    at(0, 412, apron(126, '#FFF3DC') + apron(240, '#8FB8D4') + apron(354, '#E9C46A')),
    shape('M40 600H442L452 720H30Z', '#A8714E', 9, {
      inside: stroke('M30 640H460M30 684H460', '#7D4F37', 5),
    }),
    at(
      242,
      662,
      shape('M-150 -34H150V30H-150Z', '#FFF3D2', 5, { lit: 0, line: 8 }) +
        text(-108, 17, 'N', 44, '#3A2E55', { font: 'ABeeZee', more: 'fill-opacity=".28"' }) +
        text(18, 17, 'APRONS', 44, '#3A2E55', { font: 'ABeeZee' }),
    ),
    // who has lost one, too
    at(112, 778, adder(), 0.62),
    shadow(1106, 690, 210) + at(1116, 690, umpire(), 0.5),
    // the thief, on tiptoe
    fill(oval(760, 776, 250, 15), C.dusk, 0.28),
    at(
      628,
      760,
      silent('a', '#7A5BB8', { eyesAt: [6, -120], size: 42, look: [0.9, -0.6], lid: 0.28 }),
      0.86,
      -4,
    ),
    at(
      782,
      760,
      silent('n', '#7A5BB8', { eyesAt: [0, -116], size: 42, look: [-0.9, -0.6], lid: 0.28 }),
      0.86,
      4,
    ),
    stolen(930, 612, -12) + stolen(984, 602, 10) + stolen(956, 576, 2, 0.26),
    at(
      964,
      770,
      shape('M-70 -150Q0 -178 70 -150Q112 -60 84 -6Q0 14 -84 -6Q-112 -60 -70 -150Z', '#C9A878', 10, {
        inside: stroke('M-90 -128Q0 -110 90 -128', '#8F6A4A', 9) + fill(box(20, -70, 36, 34, 3), '#A88558'),
      }),
    ),
    // he has seen it
    at(566, 560, traveller({ look: [0.9, 0.6], lid: 0.06 }), 0.4),
    at(
      590,
      566,
      shape(box(-44, -70, 88, 74, 12), '#9A6B48', 6, {
        inside: stroke('M-50 -50H50M-50 -16H50', '#B9B4C4', 8),
      }),
      0.9,
    ),
    edges(660, 470, 900, '#3A1E44', 0.5),
  ].join('');
}
