import { at, fill, shape, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { ground, pencil } from '../../../drawing/scenery';
import { limb, oval, pebble } from '../../../drawing/shapes';
import { glow, lamps } from '../../code_phrase/cardboard';
import { stars } from '../../code_phrase/evening';
import {
  bird,
  type ElderPose,
  elder,
  elderArm,
  elderHand,
  elderHead,
  fenna,
  goat,
  PAPERS,
  penguin,
  streamer,
  walrus,
  zozirezi,
} from './cast';
import { openBook, planks, wash } from './things';

const honey = (d: string) => shape(d, '#F2A92C', 5, { line: 7 });

const DANCE = [
  '-60,90 -150,80 -214,10',
  '60,90 150,80 214,10',
  '-30,130 -80,200 -140,190',
  '30,130 80,200 140,190',
  '-50,110 -150,150 -210,110',
  '50,110 150,150 210,110',
];

/** Long past midnight. */
export function roof() {
  const writer: ElderPose = {
    hat: 'empty',
    inHat: at(0, 0, penguin({ isAsleep: true, wings: [-16, 20] }), 0.56, 9),
    eyes: 'glad',
    mouth: 'wide',
  };
  return [
    wash('M-20 -20H1220V820H-20Z', '#182C63', '#5C62AE', 0, 560),
    stars() + at(160, 120, stars(), 0.9),
    glow(520, 290, 640, 560, 0.6, '#FFF3CC'),
    soft(oval(520, 286, 272), '#FFF0C4', 14),
    fill(
      oval(400, 170, 40) + oval(660, 170, 30) + oval(330, 330, 26) + oval(700, 320, 50) + oval(470, 66, 18),
      '#EFDCA6',
      0.8,
    ),
    // the fence of the roof
    Array.from({ length: 25 }, (_, i) =>
      pencil(i * 50, 540, 64, mix([C.gold, C.coral, C.blue, C.purple][i % 4] ?? C.gold, '#3B3F8A', 0.3)),
    ).join(''),
    planks(528, '#8B76A8', '#4E3F78'),
    stroke('M34 560V60M1168 560V60', '#6B4A5A', 10),
    lamps('34,64 1168,64', 46, 17),
    // they dance
    [96, 270, 744, 1136].map((x) => ground(x, 578, 140)).join(''),
    at(96, 580, goat({ tilt: -8 }), 0.56),
    at(
      284,
      562,
      fenna({
        arms: [96, 104],
        face: { mood: 'glad' },
        ears: [50, 50],
        jump: 26,
        feet: [
          [-10, 20],
          [20, 40],
        ],
      }),
      0.42,
    ),
    at(
      1146,
      590,
      walrus(
        { flipperL: { rot: 100 }, flipperR: { rot: -100 } },
        { eyes: 'glad', mouth: 'glad', flipperL: 'raised', flipperR: 'raised' },
      ),
      0.44,
    ),
    at(746, 480, zozirezi(DANCE, { mood: 'glad' }), 0.44),
    [664, 828]
      .map((x, i) =>
        at(
          x,
          566,
          penguin({ hat: i ? PAPERS[3] : undefined, mood: 'glad', wings: [110, 110] }),
          0.32,
          i ? 8 : -8,
        ),
      )
      .join(''),
    // he writes, and his beard lies on the page
    at(484, 856, elder(writer), 0.74),
    ground(500, 792, 460),
    at(
      470,
      690,
      openBook([420, 510, 98], {
        rows: [
          { side: -1, at: 0.36, words: 'Wednesday.', size: 30 },
          { side: -1, at: 0.62, words: 'Weather fine.', size: 30 },
          { side: -1, at: 0.88, words: 'Everything happened.', size: 22 },
        ],
      }),
    ),
    at(484, 856, elderArm('74,-286 176,-296 236,-246'), 0.74),
    ground(950, 786, 260),
    at(
      944,
      780,
      bird({
        isTense: true,
        look: [0.9, 0.1],
        tail: -16,
        worn: streamer('M50 -282C80 -250 140 -250 178 -286', C.gold, 16),
      }),
      0.86,
    ),
    at(682, 704, elderHand(0, 0), 0.74),
    stroke('M556 716q8 -14 16 0t16 -3t22 -10', C.dusk, 4),
    at(484, 856, at(0, -350, elderHead(writer)), 0.74),
    at(
      482,
      592,
      honey(
        limb('-40,20 -44,52', 11, 12) +
          limb('-10,26 -12,84', 12, 14) +
          limb('26,22 30,48', 10, 11) +
          pebble(-8, 2, 100, 36),
      ),
      0.8,
    ),
  ].join('');
}
