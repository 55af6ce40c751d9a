import { at, clip, fade, fill, flip, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { bush, cloud, hill, pencil, tree } from '../../drawing/scenery';
import { curve, leaf, oval } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

const ROCK = '#BBA78F';
const WATER = '#6EC0DE';
const POOL = '#4AA3CC';

/** The spring: a stone book that lies open on the edge, and the river runs out over its pages. */
function spring() {
  const page = () =>
    soft('M0 16Q-56 -14 -140 0Q-158 3 -162 18L-176 66Q-90 40 0 74Z', '#F3EBD6', 6) +
    stroke('M-20 28Q-70 6 -132 16M-20 42Q-74 20 -140 30', '#CDBF9F', 4, 0.8);
  return soft('M-190 76Q-96 42 0 78Q96 42 190 76L184 94H-184Z', '#A98F77', 5) + page() + flip(page);
}

const cliff = () =>
  [
    soft('M-40 44Q60 26 124 62Q164 86 162 146L180 250Q196 330 172 400L190 470H-40Z', ROCK, 12),
    soft('M-40 206Q56 192 92 226Q112 252 94 310L112 470H-40Z', mix(ROCK, C.white, 0.18), 10),
    stroke(
      'M30 88Q76 82 100 100M126 186Q140 196 144 218M16 262Q40 258 54 268M36 352Q60 346 76 358M140 300Q154 312 152 330',
      mix(ROCK, C.dusk, 0.34),
      5,
      0.45,
    ),
    bush(48, 66, 0.66, '#3F9A5C') + bush(44, 238, 0.46, C.leaf),
    tail(126, 74, 62, C.leaf) + tail(146, 86, 40, '#5CB768') + tail(84, 232, 48, '#5CB768'),
  ].join('');
/** A plant that hangs down. */
const tail = (x: number, y: number, length: number, colour: string) =>
  stroke(`M${x} ${y}q6 ${length / 2} -2 ${length}`, colour, 4) +
  fill(
    [0.25, 0.5, 0.75, 1].map((t, i) => leaf(x + 1, y + length * t - 6, 17, 11, i % 2 ? 118 : 242)).join(''),
    colour,
  );

const foam = (y: number, size: number) =>
  Array.from({ length: 28 }, (_, i) =>
    oval(126 + i * 38, y + ((i * 7) % 5) * 2, size + ((i * 13) % 9), size * 0.6 + ((i * 5) % 4)),
  ).join('');

/** 1280 by 768. A sheet of water so thin that stones lie in it: quiet from 110 down to 370. */
export function waterfall() {
  const sheet = 'M140 84H1140V430H140Z';
  const water = fade('#B4E7F0', WATER, 84, 410);
  const run = (x: number, y: number, length: number, width: number) =>
    `M${x} ${y}q${width} ${length / 2} 0 ${length}q${-width} ${-length / 2} 0 ${-length}Z`;
  return [
    fill('M0 0H1280V768H0Z', C.sky),
    cloud(262, 54, 0.46) + cloud(1010, 50, 0.42, 0.8),
    hill('-20,78 160,44 330,76 520,54 760,56 960,78 1120,46 1300,80', C.vale, '#74bd8d', 200),
    many('340,84,.24 394,86,.32 886,86,.3 942,86,.24', (x, y, s) => tree(x, y, s, '#5cb768')),
    fill('M0 390H1280V768H0Z', POOL),
    water.def + fill(sheet, water.url),
    clip(
      sheet,
      fill(
        run(226, 110, 270, 30) +
          run(330, 170, 220, 18) +
          run(430, 100, 210, 26) +
          run(520, 210, 190, 20) +
          run(604, 130, 260, 28) +
          run(706, 180, 210, 18) +
          run(792, 104, 250, 28) +
          run(884, 200, 200, 20) +
          run(968, 110, 230, 26) +
          run(1052, 160, 230, 22),
        C.white,
        0.13,
      ) +
        fill(
          `${curve('130,96 240,104 360,94 480,106 640,112 800,106 920,94 1040,104 1150,96')}V80H130Z`,
          C.white,
          0.72,
        ),
    ),
    at(640, 22, spring(), 0.86),
    fill(
      'M478 98Q560 84 640 96Q720 84 802 98Q806 112 780 116Q716 104 640 118Q564 104 500 116Q474 112 478 98Z',
      '#DDF6F8',
    ),
    fill(foam(402, 25), '#CDEFF4') + fill(foam(414, 16), C.white, 0.75),
    cliff() + at(1280, 0, flip(cliff)),
  ].join('');
}

const lilyPad = (x: number, y: number, size: number, colour: string, blossom?: string) =>
  at(
    x,
    y,
    fill(oval(8, 10, 66, 21), C.dusk, 0.16) +
      soft('M0 0L52 -16Q74 -4 62 10Q40 26 -6 23Q-64 18 -64 -2Q-60 -22 0 -22Q22 -22 34 -18Z', colour, 5) +
      (blossom
        ? soft([-58, 58, -30, 30, 0].map((a) => leaf(-14, 2, 34, 19, a)).join(''), blossom, 4) +
          fill(oval(-14, -6, 7, 5), C.gold)
        : ''),
    size,
  );

/** A reed with a pencil for a head. */
const reed = (x: number, y: number, height: number, lean: number, colour: string) =>
  at(
    x,
    y,
    stroke(`M0 0Q0 ${-height * 0.6} ${lean} ${-height}`, '#3F8F57', 6) +
      at(lean, -height, pencil(0, 6, 52, colour), 1, lean * 0.6),
  );

const shore = () =>
  [
    reed(46, 250, 150, -10, C.coral) + reed(84, 256, 186, 4, C.gold) + reed(124, 268, 128, 12, C.purple),
    soft(
      [-34, -16, 2, 20, 38].map((a, i) => leaf(90 + a, 270, 96 + ((i * 37) % 50), 22, a * 0.8)).join(''),
      '#3F9A5C',
      4,
    ),
    fill(`${curve('-20,228 70,226 160,262 250,316 300,366')}H-20Z`, C.deep),
    stroke(curve('-20,228 70,226 160,262 250,316 300,366'), '#5BAF74', 5, 0.7),
  ].join('');

/** Rings where somebody small sits in the water; (0, 0) is the water's edge. */
const rings =
  fill(oval(6, 8, 74, 13), '#2C80AE', 0.5) +
  stroke('M-72 6Q0 22 72 6', '#D9F3F8', 4, 0.8) +
  stroke('M-98 14Q0 40 98 14', '#D9F3F8', 4, 0.3);

/** 1280 by 354: the near water, which hides the feet of the frogs. */
export function pool() {
  const edge = '-20,34 80,30 180,36 290,30 400,36 520,30 640,36 760,30 880,36 990,30 1100,36 1200,30 1300,36';
  const water = fade('#5DB5D8', '#2C80AE', 30, 354);
  const ripple = (x: number, y: number, width: number) => `M${x} ${y}q${width / 2} 9 ${width} 0`;
  return [
    water.def + fill(`${curve(edge)}V354H-20Z`, water.url) + stroke(curve(edge), '#D9F3F8', 6, 0.9),
    stroke(
      ripple(330, 70, 90) +
        ripple(560, 92, 120) +
        ripple(820, 66, 100) +
        ripple(250, 150, 70) +
        ripple(470, 176, 80) +
        ripple(930, 160, 90) +
        ripple(690, 200, 110) +
        ripple(960, 284, 80) +
        ripple(290, 250, 60),
      C.white,
      5,
      0.2,
    ),
    at(610, 146, rings, 0.84),
    lilyPad(236, 112, 0.8, '#58B26B') +
      lilyPad(322, 196, 1, '#4BA763', '#F7B7C2') +
      lilyPad(1052, 108, 0.9, '#4BA763', C.white) +
      lilyPad(962, 214, 0.84, '#58B26B'),
    shore() + at(1280, 0, flip(shore)),
  ].join('');
}
