import { at, fill, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import {
  bookHouse,
  cloud,
  cypress,
  flower,
  ground,
  hill,
  observatory,
  ruled,
  tree,
  tuft,
} from '../../drawing/scenery';
import { box } from '../../drawing/shapes';
import { points, tile } from '../../drawing/tiles';
import { many } from '../../drawing/valley';
import type { Animation } from '../../rigging/animation';
import { at as key, type Stance } from '../../rooms/avatar/stance';
import { MOVES as ELDER_MOVES } from '../../rooms/elder/moves';
import { woodblock } from '../../sounding/instruments';
import type { Entry } from '../../sounding/samples';
import { elder, pencil, traveller } from '../cast';
import { HEIGHT, type Shot, WIDTH } from '../film';
import { still } from '../still';

const HOP = 0.6; // seconds: one beat
const SPEED = 330; // pixels a second on the road

/** How a skyline goes on beyond the edge of the picture. */
const skyline = (from: number, to: number, gap: number, heights: readonly number[]) =>
  Array.from(
    { length: Math.ceil((to - from) / gap) + 1 },
    (_, i) => `${from + i * gap},${heights[i % heights.length]}`,
  ).join(' ');

const sky = still(
  { width: WIDTH, height: HEIGHT },
  () =>
    fill(`M0 0H${WIDTH}V${HEIGHT}H0Z`, C.sky) +
    `<radialGradient id="sun"><stop stop-color="#fff6c8" stop-opacity=".95"/><stop offset="1" stop-color="#fff6c8" stop-opacity="0"/></radialGradient><circle cx="1120" cy="150" r="420" fill="url(#sun)"/>` +
    cloud(240, 110, 0.8) +
    cloud(690, 80, 0.55),
);
const hills = still({ width: 1700, height: HEIGHT, x: -20 }, () => {
  const far = skyline(-40, 1720, 170, [220, 150, 200, 130, 190]);
  const fields = skyline(-40, 1720, 210, [290, 244, 300, 250]);
  return hill(far, C.haze, '#a4dcd2', HEIGHT) + hill(fields, C.vale, '#86cc98', HEIGHT) + ruled(fields, 0.35);
});
const village = still({ width: 2000, height: HEIGHT, x: -20 }, () =>
  [
    many('560,330,.8 620,334,.6 1240,330,.7 1290,334,.9 1720,330,.8', (x, y, s) =>
      cypress(x, y, s, '#5cb768'),
    ),
    hill(skyline(-40, 2020, 260, [346, 322, 340, 318]), C.meadow, '#5fb45f', HEIGHT),
    many('150,356,200 420,352,160 780,354,120 1040,352,180 1480,350,160 1800,354,130', ground),
    bookHouse(150, 356, 1.1, C.orange) + tree(300, 350, 0.8) + bookHouse(420, 352, 0.9, C.coral),
    tree(780, 354, 0.95) +
      observatory(1040, 352, 1) +
      bookHouse(1480, 350, 1.1, C.purple) +
      tree(1800, 354, 0.9),
  ].join(''),
);
const road = still({ width: 2700, height: HEIGHT, x: -20 }, () => {
  const stones = [0, 1, 2].flatMap((row) =>
    Array.from({ length: 30 }, (_, i) => box(-80 + i * 96 + (row % 2) * 48, 548 + row * 34, 88, 28, 13)),
  );
  const petals = [C.white, C.coral, C.gold, '#b88acb'];
  const flowers = Array.from({ length: 26 }, (_, i) =>
    flower(60 + i * 104 + (i % 3) * 20, 706 - (i % 2) * 16, 1.1, petals[i % 4] ?? C.white),
  );
  const tufts = Array.from({ length: 18 }, (_, i) => tuft(20 + i * 150, 500 + (i % 3) * 12, 0.9, '#4fa657'));
  return (
    tufts.join('') +
    fill(box(-60, 538, 2800, 116), mix(C.paper, '#b98a5a', 0.24)) +
    fill(stones.join(''), C.paper) +
    stroke('M-60 538H2740M-60 654H2740', '#4fa657', 6, 0.6) +
    flowers.join('')
  );
});

const air: Stance = { lean: 7, look: [0.7, -0.2], arms: [58, 46], head: 3 };
const hopping: Animation = {
  seconds: HOP,
  isLoop: true,
  keys: [
    key(0, { hip: [0, 22], squash: 0.08, lean: 5, arms: [24, 24], look: [0.7, 0] }),
    key(0.12, { ...air, squash: -0.05, jump: 26 }, 'in'),
    key(
      0.32,
      {
        ...air,
        jump: 78,
        feet: [
          [-10, 16, -10],
          [10, 20, -10],
        ],
      },
      'out',
    ),
    key(0.52, { ...air, squash: -0.03, jump: 22 }, 'in'),
    key(HOP, { hip: [0, 22], squash: 0.08, lean: 5, arms: [24, 24], look: [0.7, 0] }, 'in'),
  ],
};

const letters = ['c', 'b', 'a'].map((letter, i) =>
  still(
    { width: 280, height: 280, x: -12, y: -12 },
    () => tile(letter, (['common', 'rare', 'mythic'] as const)[i] ?? 'common') + points(3 - i),
  ),
);
/** The first letters follow like ducklings, and still read from left to right. */
function duckling(index: number, time: number) {
  const beat = (((time / HOP - index * 0.22 - 0.1) % 1) + 1) % 1;
  const height = 60 * 4 * beat * (1 - beat);
  const squash = 0.12 * Math.max(0, 1 - 8 * Math.min(beat, 1 - beat));
  const x = 330 - index * 108;
  return (
    ground(x, 628, 80 - height * 0.4) +
    `<g transform="translate(${x} ${628 - height}) rotate(${(8 * Math.sin(beat * 2 * Math.PI)).toFixed(1)}) scale(${0.32 * (1 + squash)} ${0.32 * (1 - squash)})">${at(-128, -256, letters[index]?.() ?? '')}</g>`
  );
}

/** Off along the road, with a bag, a pencil and the first letters; the elder waves goodbye. */
export const settingOff: Shot = {
  seconds: 3.6,
  picture(time) {
    const way = time * SPEED;
    const farewell = 1010 - way;
    return [
      sky(),
      at(-way * 0.12, 0, hills()),
      at(-way * 0.4, 0, village()),
      at(-way, 0, road()),
      farewell > -300
        ? ground(farewell, 520, 200) + at(farewell, 522, elder(ELDER_MOVES.welcome, time + 0.3), 0.5)
        : '',
      [2, 1, 0].map((index) => duckling(index, time)).join(''),
      ground(540, 632, 190),
      at(540, 632, traveller(hopping, time % HOP), 0.62),
      at(676, 380 - 46 * Math.sin(Math.PI * ((time / HOP + 0.9) % 1)), pencil(), 0.8, 18),
    ].join('');
  },
  sounds: () =>
    Array.from({ length: 6 }, (_, i): Entry[] => [
      [i * HOP, woodblock(520, 0.1), 0.4],
      ...[0, 1, 2].map(
        (index): Entry => [i * HOP + 0.1 + index * 0.13, woodblock(880 + 120 * index, 0.06), 0.18],
      ),
    ]).flat(),
};
