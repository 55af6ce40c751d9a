// Gardens side by side under one sky. A hedge parts them: half of it grows in each, so any two fit together.
import { eyes } from '../../drawing/figures/face';
import { at, clip, fade, fill, shape, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { cloud, cypress, flower, hill, pencil, tree, tuft } from '../../drawing/scenery';
import { box, leaf, limb, oval, pebble, star } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { double } from './doubles';

/** The same in all gardens. */
const sky = () => {
  const air = fade('#7FCFE9', '#D8F1F3', 0, 330);
  return (
    air.def +
    fill('M0 0H1280V768H0Z', air.url) +
    hill(
      '-180,196 0,200 80,196 230,160 400,196 580,148 760,190 930,150 1100,196 1280,200 1360,196',
      C.haze,
      '#a4dcd2',
    )
  );
};

const LUMPS = [
  [0, 214, 150, 118],
  [-44, 258, 124, 126],
  [46, 270, 122, 128],
  [-8, 330, 150, 132],
  [-56, 376, 126, 132],
  [56, 388, 126, 134],
  [4, 450, 154, 136],
  [-60, 494, 134, 136],
  [62, 506, 132, 138],
  [-6, 570, 160, 140],
  [-68, 616, 142, 140],
  [70, 628, 142, 140],
  [2, 690, 172, 140],
  [-78, 728, 152, 120],
  [80, 738, 152, 120],
] as const;

/** The whole hedge round x 0. */
const hedge = () =>
  at(12, 8, fill(LUMPS.map(([x, y, width, height]) => pebble(x, y, width, height)).join(''), C.dusk, 0.12)) +
  LUMPS.map(([x, y, width, height], i) => {
    const green = ['#2F8558', '#338C5C', '#2B7C52'][i % 3] ?? C.deep;
    const leaves = [
      [-0.2, 0.26, -50],
      [0.1, 0.2, 20],
      [0.22, 0.44, 70],
      [-0.28, 0.52, -100],
    ].map(([u = 0, v = 0, turn = 0]) => leaf(x + u * width, y + v * height, 21, 11, turn + i * 23));
    return (
      shape(pebble(x, y, width, height), green, 10, { line: 0, lit: 0.13, shade: 0.2 }) +
      fill(leaves.join(''), '#55AF78', 0.8)
    );
  }).join('');

/** Somebody is always hiding where nobody looks. */
const peeper = (x: number, y: number, look: number) =>
  fill(pebble(x, y - 21, 62, 42, 0.5), '#173F3B') + eyes(x, y, 24, '#173F3B', { look: [look, 0.2] });

/** What lies on the hedge, seen from its middle: right of it at the left edge, left of it at the right edge. */
const hedges = (left = '', right = '') => hedge() + left + at(1280, 0, hedge() + right);

const fence = (from: number, to: number, y: number, colours: readonly string[]) => {
  const count = Math.round((to - from) / 34);
  return (
    fill(box(from - 8, y - 36, to - from + 16, 9, 3), '#E9CFA2') +
    Array.from({ length: count + 1 }, (_, i) =>
      pencil(from + ((to - from) * i) / count, y, 52 + (i % 3) * 5, colours[i % colours.length] ?? C.gold),
    ).join('')
  );
};

const wateringCan = () =>
  fill(oval(16, 2, 66, 11), C.dusk, 0.16) +
  stroke('M30 -52Q78 -64 70 -26Q64 -8 38 -12', '#3E7FC0', 10) +
  soft('M-34 -20L-84 -66L-72 -72L-30 -46Z', '#4A90D0', 3) +
  soft(leaf(-70, -62, 26, 34, -50), '#3E7FC0', 3) +
  soft(box(-38, -66, 78, 68, 12), '#5AA3E0', 8) +
  fill(box(-38, -48, 78, 9), C.white, 0.4);

const sledge = () =>
  fill(oval(14, 4, 96, 12), C.dusk, 0.14) +
  stroke('M-84 -2H70Q96 -4 92 -30', '#B0603F', 8) +
  stroke('M-50 -4V-26M40 -4V-26', '#B0603F', 8) +
  soft(box(-78, -38, 152, 15, 6), C.coral, 4) +
  soft(box(-66, -50, 128, 13, 6), '#F7A9A4', 4) +
  stroke('M92 -30Q120 -20 130 2', '#8B6B54', 4);

const bucket = () =>
  fill(oval(16, 2, 60, 10), C.dusk, 0.14) +
  soft(limb('66,4 92,-58', 5) + pebble(60, -14, 34, 34, 0.4), '#F0838A', 3) +
  stroke('M-32 -62Q0 -108 32 -62', '#E9E3F2', 6) +
  soft('M-38 -64H38L28 2H-28Z', '#5AA3E0', 7) +
  fill('M-36 -50H36L34 -38H-34Z', C.white, 0.5) +
  soft(box(-42, -70, 84, 13, 6), '#4A90D0', 3);

const barrow = () =>
  fill(oval(16, 2, 92, 11), C.dusk, 0.16) +
  soft(pebble(-8, -92, 118, 60, 0.7) + pebble(-36, -80, 60, 44) + pebble(26, -80, 64, 44), '#E58A4A', 7) +
  fill(leaf(-30, -66, 24, 14, 40) + leaf(10, -78, 24, 14, -50) + leaf(30, -62, 22, 13, 80), '#F6C35B') +
  stroke('M40 -44L104 -62M36 -14L44 4', '#9A6A4A', 8) +
  soft('M-72 -58H62L36 -14H-44Z', '#6F9FD0', 7) +
  soft(oval(-52, -10, 17), '#6B4A5C', 4) +
  fill(oval(-52, -10, 6), '#D9CBE0');

const fallen = (places: string) =>
  many(places, (x, y, turn) =>
    fill(leaf(x, y, 26, 15, turn), ['#D9683F', '#E98F3F', '#B9803A'][(x + y) % 3] ?? C.orange, 0.85),
  );

const summer = () => {
  const pale = [C.gold, C.coral, '#5FB2E0', '#B79AD9', '#F6A35A'].map((colour) => mix(colour, C.white, 0.28));
  return [
    hill('-20,262 180,236 420,262 660,232 900,258 1100,236 1300,262', C.vale, '#86cc98'),
    many('150,250,.5 186,246,.7 1104,246,.66', (x, y, s) => cypress(x, y, s, '#74c48d')),
    fence(424, 578, 318, pale),
    hill('-20,322 240,300 520,316 800,298 1060,314 1300,304', C.meadow, '#5DAE5C'),
    double('topiary', 322, 336, 0.38),
    double('topiary', 650, 362, 0.32, true),
    double('topiary', 1150, 424, 0.44, true),
    many('166,470,1 640,470,1 1150,610,1.1 520,716,1.1 1010,700,1', (x, y, s) => tuft(x, y, s, '#6DBD62')),
    at(676, 700, wateringCan()),
    many('150,706,1.1 190,730,1.3 232,744,1 1046,744,1 1090,722,1.3', (x, y, s) =>
      flower(x, y, s, x % 20 ? C.white : C.coral),
    ),
  ].join('');
};

const winter = () =>
  [
    hill('-20,262 180,230 420,256 660,226 900,252 1100,230 1300,262', '#DCEEF6', '#BFDDEB'),
    many('150,250,.6 190,246,.8 512,248,.6 1096,244,.8', (x, y, s) => cypress(x, y, s, '#8FC2C6')),
    hill('-20,322 240,300 520,316 800,298 1060,314 1300,304', '#DFEFF8', '#8FBBD6'),
    double('snowman', 452, 338, 0.36, true),
    double('snowman', 662, 386, 0.4),
    double('snowman', 1124, 366, 0.3),
    fill(oval(300, 712, 130, 16) + oval(940, 690, 150, 16) + oval(1080, 500, 60, 9), C.white, 0.32),
    at(668, 706, sledge()),
  ].join('');

const beach = () =>
  [
    fill('M0 238H1280V330H0Z', '#5EBBD4'),
    stroke('M100 262H210M300 276H420M560 258H700M860 280H960M1040 262H1130', C.white, 4, 0.5),
    hill('-20,316 240,300 520,312 800,298 1060,310 1300,304', '#F6E2B2', '#DDBB7C'),
    double('sandcastle', 276, 334, 0.34, true),
    double('sandcastle', 640, 344, 0.28),
    double('sandcastle', 1142, 456, 0.48, true),
    fill(oval(300, 716, 110, 10) + oval(960, 690, 130, 11) + oval(640, 480, 50, 7), '#C9A566', 0.4),
    at(660, 704, bucket()),
  ].join('');

const autumn = () =>
  [
    hill('-20,262 180,236 420,262 660,232 900,258 1100,236 1300,262', '#EBD998', '#DCC07A'),
    many('170,258,.4 240,250,.3 1058,248,.36', (x, y, s) => tree(x, y, s, '#E5A45A')),
    hill('-20,322 240,300 520,316 800,298 1060,314 1300,304', '#EACB74', '#C79C48'),
    double('pumpkin', 480, 338, 0.38),
    double('pumpkin', 664, 378, 0.34, true),
    double('pumpkin', 1130, 350, 0.28),
    fallen(
      '160,470,40 620,520,100 1100,480,20 1140,640,70 520,730,10 800,716,120 980,700,50 180,720,80 380,716,30 1080,560,-40',
    ),
    at(672, 706, barrow()),
  ].join('');

const GARDENS = { summer, winter, beach, autumn };
export type Garden = keyof typeof GARDENS;

/** Snow on one of the hedge's bushes. */
const snowOn = (lump: number) => {
  const [x, y, width, height] = LUMPS[lump] ?? [0, 0, 0, 0];
  const drips = Array.from(
    { length: 10 },
    (_, i) => `q-${width / 10} ${i % 2 ? -8 : 9} -${width / 5} 0`,
  ).join('');
  return clip(
    pebble(x, y, width, height),
    fill(`M${x - width} ${y - 9}H${x + width}V${y + 22}${drips}Z`, '#F6FBFF'),
  );
};

/** What has settled on the hedge; nothing may touch the picture's edge. */
const ON_THE_HEDGE: Record<Garden, [left: string, right: string]> = {
  summer: [
    peeper(56, 446, 1),
    many('-46,330,1 -58,560,1.2', (x, y, s) =>
      at(
        x,
        y,
        fill([0, 72, 144, 216, 288].map((a) => leaf(0, 0, 15, 12, a)).join(''), C.white) +
          fill(oval(0, 0, 5), C.gold),
        s,
      ),
    ),
  ],
  winter: [snowOn(2) + snowOn(8), snowOn(1) + snowOn(7) + peeper(-58, 440, -1)],
  beach: [peeper(60, 566, 1), at(-58, 330, soft(star(0, 0, 24, 5, 0.52), C.coral, 4), 1, 12)],
  autumn: [
    fallen('50,300,30 66,420,100 62,540,-20'),
    fallen('-50,310,60 -70,540,-40') + peeper(-56, 446, -1),
  ],
};

/** A garden of 1280 by 768; its hole and its poster come on top. */
export const garden = (name: Garden) =>
  sky() +
  cloud(250, 92, 0.72) +
  cloud(740, 70, 0.56, 0.8) +
  cloud(1010, 118, 0.7) +
  GARDENS[name]() +
  hedges(...ON_THE_HEDGE[name]);
