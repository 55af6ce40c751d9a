import { at, clip, fill, soft, stroke, text } from '../../drawing/paint';
import { C, mix, tinted } from '../../drawing/palette';
import { coral, seaGrass } from '../../drawing/sea';
import { box, curve, leaf, limb, oval, pebble, star } from '../../drawing/shapes';

// What lives and lies in the three seas, in front of all that sinks.

/** So much of every colour comes through the water. */
const SEA_LIGHT = '#dceffa';
const POND_LIGHT = '#dcf2dc';

const eye = (x: number, y: number, size = 1) =>
  fill(oval(x, y, 5 * size), C.white) + fill(oval(x - 1.2 * size, y, 2.8 * size), C.dusk);

const starfish = (x: number, y: number, r: number, colour: string, turn: number) =>
  at(
    x,
    y,
    soft(star(0, 0, r, 5, 0.46), colour, 3) +
      fill([0, 72, 144, 216, 288].map((a) => leaf(0, 0, r * 0.7, 4, a)).join(''), mix(colour, C.white, 0.5)),
    1,
    turn,
  );

/** Somebody has played here before. */
const letterBlock = (x: number, y: number, letter: string, colour: string, turn: number) =>
  at(
    x,
    y,
    soft(box(-14, -14, 28, 28, 5), colour, 4) +
      fill(box(-10, -10, 20, 20, 4), mix(colour, C.white, 0.55)) +
      text(0, 6.5, letter, 19, mix(colour, C.dusk, 0.35), { font: 'Fredoka SemiBold' }),
    1,
    turn,
  );

const sponge = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    [
      [-20, 38, -8],
      [18, 46, 8],
      [0, 62, 0],
    ]
      .map(([dx = 0, height = 0, lean = 0]) =>
        at(
          dx,
          6,
          soft(limb(`0,0 0,${-height}`, 9, 13), colour, 4) +
            fill(oval(0, -height - 3, 8, 4.5), mix(colour, C.dusk, 0.35)),
          1,
          lean,
        ),
      )
      .join(''),
    size,
  );

const shell = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    soft('M0 0C-26 -4 -26 -32 0 -32S26 -4 0 0Z', colour, 3) +
      stroke('M0 -2L-13 -25M0 -2L0 -29M0 -2L13 -25', mix(colour, C.white, 0.6), 2.4),
    size,
  );

/** An open book that has sunk long ago, with a fold full of sand. */
const sunkenBook = (x: number, y: number) =>
  at(
    x,
    y,
    soft('M-44 -6Q-22 -30 0 -12Q22 -30 44 -6L44 6H-44Z', '#ff7d6e', 4) +
      soft('M-40 -12Q-20 -34 0 -16Q20 -34 40 -12L40 0Q20 -18 0 -2Q-20 -18 -40 0Z', '#fff8e2', 4) +
      stroke('M-33 -14Q-19 -25 -6 -14M33 -14Q19 -25 6 -14', '#9fc3dc', 2),
    1,
    -9,
  );

const ground = (line: string, sand: string, edge: string) =>
  fill(`${curve(line)}V92H0Z`, sand) + stroke(curve(line), edge, 4, 0.8);

/** 1026 by 88; its ends meet. */
export const seabed = () =>
  tinted(
    [
      seaGrass(64, 92, 0.42, '#34c08a') + seaGrass(112, 92, 0.3, '#5fd39a'),
      coral(196, 88, 0.42, '#ff86a6'),
      sponge(300, 74, 0.82, '#ffc14d'),
      seaGrass(452, 92, 0.36, '#34c08a'),
      coral(640, 90, 0.44, '#ffa25e') + coral(676, 90, 0.26, '#ff86a6'),
      seaGrass(770, 92, 0.44, '#34c08a') + seaGrass(818, 92, 0.3, '#5fd39a'),
      sponge(960, 76, 0.66, '#c08cf0'),
      ground('0,74 150,64 330,76 520,66 700,78 880,68 1026,74', '#f7e2ad', '#fff3cf'),
      starfish(250, 74, 13, '#ff8a5c', 10) + starfish(900, 76, 14, '#ff86a6', -16),
      letterBlock(372, 70, 'a', '#ffc14d', -8) +
        letterBlock(404, 72, 'b', '#ff7d8f', 6) +
        letterBlock(388, 45, 'c', '#b58af0', 12),
      sunkenBook(554, 74),
      shell(150, 80, 0.62, '#ffb3c6') + shell(720, 84, 0.7, '#ffe0a0') + shell(1006, 82, 0.5, '#ffb3c6'),
    ].join(''),
    SEA_LIGHT,
  );

/** 1026 by 88; its ends meet: the ground of the pond. */
export const pondBed = () => {
  const stalk = (x: number, height: number, lean: number) =>
    soft(
      limb(`${x},92 ${x + lean * 0.3},${92 - height * 0.5} ${x + lean},${92 - height}`, 4.5, 3),
      '#58c46a',
      2,
    ) +
    soft(
      leaf(x + lean * 0.3, 92 - height * 0.5, 30, 13, 50, 0.1) +
        leaf(x + lean * 0.4, 92 - height * 0.64, 28, 12, -54, -0.1),
      '#7bdc74',
      2,
    );
  const snail = (x: number, y: number, colour: string) =>
    soft(limb(`${x - 22},${y} ${x},${y + 1} ${x + 20},${y - 1}`, 6, 5), '#f3dfae', 2) +
    stroke(`M${x + 20} ${y - 3}l5 -11M${x + 16} ${y - 4}l0 -10`, '#f3dfae', 3) +
    soft(oval(x - 3, y - 12, 15), colour, 4) +
    stroke(`M${x - 3} ${y - 12}q6 -5 6 2.5t-11 1.2t2.4 -12`, mix(colour, C.white, 0.6), 3);
  const bottle = at(
    872,
    76,
    soft(box(-9, -46, 18, 16, 3), '#d8e6ff', 2) +
      soft(pebble(0, -36, 52, 40, 0.6, 0.8), '#a8c8ff', 4) +
      fill(pebble(0, -20, 44, 21, 0.5, 0.8), '#5468c8'),
    1,
    -14,
  );
  return tinted(
    [
      [
        [96, 80, 10],
        [140, 64, -8],
        [430, 72, 8],
        [470, 86, -12],
        [700, 80, 12],
        [746, 60, -6],
        [980, 66, 6],
      ]
        .map(([x = 0, height = 0, lean = 0]) => stalk(x, height, lean))
        .join(''),
      ground('0,72 130,64 300,74 470,66 640,76 830,66 1026,72', '#9fc76a', '#d3ec9a'),
      bottle,
      snail(220, 72, '#ff9f7a') + snail(600, 78, '#b79cf0'),
      fill(pebble(322, 62, 44, 22) + pebble(360, 68, 28, 15), '#dfe8c8'),
      letterBlock(544, 74, 'o', '#ffc14d', -10),
    ].join(''),
    POND_LIGHT,
  );
};

/** 64 by 40, it swims to the left. */
const fishOf = (colour: string, stripe: string) => {
  const body = 'M4 21C12 4 36 3 46 20C36 37 12 38 4 21Z';
  return (
    soft('M42 20L62 6Q57 20 62 34Z', mix(colour, stripe, 0.4), 3) +
    soft('M18 9Q28 -2 36 10ZM20 32Q27 40 33 31Z', mix(colour, stripe, 0.4), 2) +
    soft(body, colour, 5) +
    clip(body, stroke('M23 2Q29 20 23 38M34 2Q40 20 34 38', stripe, 5)) +
    eye(13, 17)
  );
};

const school = (colour: string) =>
  [
    [0, 12],
    [20, 0],
    [26, 22],
  ]
    .map(([x = 0, y = 0]) => at(x, y, fishOf(colour, mix(colour, C.white, 0.4)), 0.46))
    .join('');

const jellyfish = () =>
  [20, 27, 34, 41].map((x, i) => stroke(`M${x} 22q${i % 2 ? 4 : -4} 5 0 9t0 8`, '#ffc4dd', 3)).join('') +
  soft('M10 24C10 -4 52 -4 52 24Q46 19 41 24T31 24T20 24T10 24Z', '#ff9fc8', 5) +
  eye(23, 15, 0.7) +
  eye(35, 15, 0.7);

const tadpoles = () =>
  [
    [4, 8],
    [24, 24],
    [38, 6],
  ]
    .map(
      ([x = 0, y = 0]) =>
        stroke(`M${x + 8} ${y + 3}q6 -5 10 0t9 -1`, '#e7f7a8', 3.4) +
        soft(oval(x + 5, y + 3, 8, 6.5), '#e7f7a8', 2) +
        fill(oval(x + 2, y + 2, 1.8), C.dusk),
    )
    .join('');

/** Three for each world, 64 by 40. */
export const swimmers = {
  1: [() => fishOf('#ffcf4d', '#ff8a4d'), () => school('#ff9fb4'), () => fishOf('#d8b0ff', '#fff4ff')],
  2: [jellyfish, () => fishOf('#ffb14d', '#fff0d0'), () => school('#ffe27a')],
  3: [() => fishOf('#ffffff', '#ff9a5c'), tadpoles, () => school('#ffd28a')],
} as const;

/** What floats by on the far water, 84 by 52: somebody's letter, folded; in the pond a frog on a leaf. */
const paperBoat = (flag: string) =>
  fill(oval(42, 47, 38, 4), C.white, 0.5) +
  stroke('M42 26V4', '#c9b48f', 2.4) +
  fill('M43 3L60 9L43 15Z', flag) +
  fill('M22 31L42 12L62 31Z', '#dceaf3') +
  fill('M8 28L42 34L76 28L64 47H20Z', '#fbfdff') +
  fill('M42 34L76 28L64 47H42Z', '#dfecf5') +
  stroke('M20 37H36M22 42H34', '#b9d4e6', 1.8);

const frogOnLeaf = () =>
  fill(oval(42, 46, 38, 5), '#8fcf7d') +
  fill(oval(42, 44, 36, 4.5), '#b5e395') +
  fill(oval(28, 40, 9, 6) + oval(56, 40, 9, 6), '#7cc56c') +
  soft(pebble(42, 14, 34, 30, 0.6, 0.8), '#93d67c', 4) +
  fill(oval(33, 15, 7) + oval(51, 15, 7), '#93d67c') +
  eye(33, 14, 0.9) +
  eye(51, 14, 0.9) +
  stroke('M34 30Q42 36 50 30', '#4f8f52', 2.4);

export const floaters = {
  1: () => paperBoat(mix(C.coral, C.white, 0.2)),
  2: () => paperBoat(mix(C.purple, C.white, 0.3)),
  3: frogOnLeaf,
} as const;
