import { at, clip, fill, flip, shape, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { cloud, cypress, ground, tree } from '../../../drawing/scenery';
import { leaf, limb, oval, pebble } from '../../../drawing/shapes';
import { cook, flipper } from './cast';
import { air, moored, path, sand, sea } from './places';
import { bowl, hiccup, PAINTS, paintPot, sign } from './things';
import { brush, zozirezi } from './zozirezi';

const handle = () => shape(limb('-176,26 -226,30 -214,76 -178,80', 10), '#4A5E8C', 4, { line: 9 });

const steam = (x: number, y: number, s: number, a = 0.7) =>
  at(
    x,
    y,
    fill(
      pebble(-40, -60, 80, 66) +
        pebble(20, -96, 110, 96) +
        pebble(66, -44, 74, 56) +
        pebble(10, -40, 120, 50),
      C.white,
      a,
    ),
    s,
  );

const DUNE = 'M790 330Q900 258 1030 240T1230 196V372Q1130 336 1010 352T790 330Z';

/** The walrus cooks on the beach, and his sign promises something else. */
export const hotSoap = () => {
  const carrot = (x: number, y: number, turn: number) =>
    at(x, y, shape(leaf(0, 0, 44, 26, 0), C.orange, 3, { line: 7 }), 1, turn);
  return [
    air('#7CCDE9', '#DDF3EE', 250),
    cloud(170, 100, 0.76) + cloud(560, 62, 0.5, 0.8),
    sea(196, 330, '#A5E3E6', '#5CC0D4'),
    moored(360, 250, 0.34, C.coral, 260),
    sand(300, 312),
    soft(DUNE, '#9FD488', 6),
    clip(DUNE, path('800,360 960,326 1050,290 1120,262 1190,208', 18, 6)),
    cypress(1010, 262, 0.5, '#74C48D') + tree(1150, 246, 0.36, '#5CB768'),
    // the painter is on her way already
    at(
      1076,
      356,
      zozirezi({
        look: [0.9, -0.4],
        arms: [
          { way: '-50,-140 -90,-70 -130,-40 -180,-30' },
          { way: '-20,-120 -30,-60 -60,-20 -90,-2' },
          { way: '20,-120 40,-60 70,-20 110,-14' },
          { way: '50,-140 110,-80 160,-50 210,-70' },
          {
            way: '50,-160 150,-150 220,-200 236,-270',
            holds: brush(PAINTS.red) + at(26, 6, brush(C.gold), 1, 18) + at(-26, 8, brush(C.blue), 1, -18),
            turn: 14,
          },
          { way: '-50,-150 -150,-140 -216,-160 -236,-130', holds: at(0, 160, paintPot()) },
        ],
      }),
      0.35,
    ),
    hiccup(964, 270, 13) + hiccup(924, 244, 10, 50) + hiccup(892, 230, 7),
    steam(590, 470, 0.8, 0.5) + steam(560, 380, 0.64, 0.45) + steam(610, 310, 0.5, 0.36),
    ground(880, 700, 420) +
      at(
        872,
        530,
        sign(['HOT', 'SOAP'], { slip: [1, 2], colour: PAINTS.red, posts: 110, width: 470 }),
        0.92,
        2,
      ),
    ground(280, 690, 420) + ground(440, 778, 300) + ground(1106, 778, 130),
    at(
      310,
      684,
      cook({ flipperL: { rot: 8 }, body: { rot: 2 } }, { eyes: 'glad', mouth: 'glad', flipperR: null }),
      1.26,
    ),
    // the pot and its soup over a fire of short pencils
    at(
      452,
      620,
      [
        shape(oval(0, 0, 178, 40), '#4A5E8C', 6, { line: 12 }) +
          fill(oval(0, 6, 158, 30), '#F3A64B') +
          carrot(-100, 14, 60) +
          carrot(-10, 28, 110) +
          fill(oval(20, -6, 12, 7) + oval(-30, -4, 10, 6) + oval(-60, 20, 9, 6), '#7CC46A') +
          shape(limb('186,-232 140,-110 92,4', 12, 12), '#D79A5B', 5, { line: 11 }) +
          stroke('M60 16Q96 30 128 12', '#FFD08A', 7),
        handle() + flip(handle),
        shape('M-180 0Q-196 116 -110 146H110Q196 116 180 0Q150 42 0 42T-180 0Z', '#5C74A8', 13, {
          line: 12,
          inside: stroke('M-200 44Q0 96 200 44', '#8BA1CE', 12),
        }),
        shape(limb('-150,196 -10,180', 15), C.gold, 4, { line: 10 }) +
          shape(limb('150,196 10,180', 15), C.coral, 4, { line: 10 }) +
          fill(
            [-100, -50, 4, 58, 104].map((x, i) => leaf(x, 194, 84 + (i % 2) * 22, 52, x / 9)).join(''),
            C.orange,
          ) +
          fill([-94, -44, 8, 60].map((x, i) => leaf(x, 194, 48 + (i % 2) * 14, 30, x / 9)).join(''), C.gold) +
          shape(limb('-70,204 70,204', 15), C.blue, 4, { line: 10 }),
      ].join(''),
      0.8,
    ),
    at(466, 512, flip(flipper), 1.26, -76),
    [C.coral, C.gold, C.leaf]
      .map((colour, i) => at(1112, 730 - i * 23, bowl(colour, '', '', mix(colour, C.dusk, 0.14)), 0.25))
      .join(''),
  ].join('');
};
