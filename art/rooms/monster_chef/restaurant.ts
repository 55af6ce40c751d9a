// The opening picture: where the word kitchen is. The camera starts close to the hungry guest and draws back.

import { crest } from '../../drawing/figures/word_monster/parts';
import { at, fill, shape, soft, stroke, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { bush, cloud, flower, ground, paving, pencil, tree } from '../../drawing/scenery';
import { box, oval } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { WORD_MONSTER } from '../word_monster/figure';
import { pose } from '../word_monster/stance';
import { meadow, mountains, parasol, sky } from './dining';
import { COOKWARE } from './things';

/** What is cooked here can be read in the smoke. */
const smoke = (x: number, y: number) =>
  [
    ['s', 0, -8, 32, -8],
    ['o', 26, -36, 38, 10],
    ['u', 8, -74, 44, -10],
    ['p', 44, -108, 50, 8],
  ]
    .map(([letter = '', dx = 0, dy = 0, size = 0, turn = 0], i) =>
      at(
        x + Number(dx),
        y + Number(dy),
        text(0, 0, letter, Number(size), C.white, {
          font: 'Baloo 2 ExtraBold',
          more: `fill-opacity="${0.95 - i * 0.14}"`,
        }),
        1,
        Number(turn),
      ),
    )
    .join('');

const awning = (width: number) => {
  const count = 8;
  const w = width / count;
  return Array.from({ length: count }, (_, i) =>
    soft(`M${i * w} 0H${(i + 1) * w}V40A${w / 2} 17 0 0 1 ${i * w} 40Z`, i % 2 ? C.white : C.coral, 4),
  ).join('');
};

/** An inn under an open book; (0, 0) is the middle of its doorstep. */
const inn = () =>
  [
    soft(box(118, -392, 44, 120, 5), '#C98463', 6) + soft(box(110, -402, 60, 18, 6), '#A9714B', 4),
    soft('M-210 0V-214L0 -330L210 -214V0Z', '#FDF3DF', 10),
    fill('M-262 -196L0 -372L262 -196L240 -176L0 -318L-240 -176Z', '#EAF1F7') +
      stroke('M-252 -190L0 -356L252 -190M-246 -183L0 -340L246 -183', '#C6D3E0', 4),
    soft(
      'M-276 -200Q-284 -214 -270 -224L-14 -394Q0 -402 14 -394L270 -224Q284 -214 276 -200L262 -192L0 -366L-262 -192Z',
      C.purple,
      8,
    ),
    // the hatch, with something on the stove behind it
    soft(box(-176, -162, 236, 92, 6), '#7A4F45', 4),
    [
      ['pot2', -120],
      ['kettle', -8],
    ]
      .map(([skin = '', x = 0]) => at(Number(x), -72, drawRig(COOKWARE, {}, {}, String(skin)), 0.62))
      .join(''),
    soft(box(-190, -76, 264, 18, 6), C.earth, 4),
    at(-196, -182, awning(276)),
    // the door
    soft('M92 0V-92A42 42 0 0 1 176 -92V0Z', C.denim, 6) +
      fill(oval(162, -46, 5), C.gold) +
      soft(oval(134, -92, 19), '#9FD6E6', 3),
    // the sign of the house: a plate and a crest
    fill(oval(4, -238, 47, 47), C.dusk, 0.14) +
      shape(oval(0, -244, 46), C.white, 5, { line: 8, lit: 0, shade: 0.12 }) +
      stroke(oval(0, -244, 34), C.blue, 4, 0.6) +
      at(0, -222, crest(), 0.62),
  ].join('');

export function restaurant() {
  const fence = Array.from({ length: 24 }, (_, i) =>
    pencil(
      26 + i * 54,
      452,
      62 + ((i * 37) % 13),
      [C.coral, C.gold, C.blue, C.purple, C.sprout][i % 5] ?? C.gold,
    ),
  );
  return [
    sky(1280),
    cloud(180, 120, 0.9) + cloud(560, 84, 0.6, 0.8) + cloud(1190, 150, 0.7, 0.8),
    at(0, 82, mountains()) + at(0, 286, meadow(1280)),
    tree(96, 446, 0.9, '#57AE6B') +
      bush(230, 448, 1, '#62B873') +
      bush(470, 450, 0.9, '#57AE6B') +
      tree(1210, 446, 1, '#57AE6B'),
    fence.join('') + soft(box(-20, 412, 1320, 10, 5), C.cream, 4),
    paving('M0 452H1280V768H0Z', 452, 768, '#F3DFB6') +
      fill(box(0, 452, 1280, 316), '#F3DFB6', 0.5) +
      fill(box(0, 452, 1280, 8), C.dusk, 0.12),
    smoke(1008, 160),
    ground(890, 500, 440) + at(890, 500, inn(), 0.84),
    at(208, 590, parasol(0, 0, C.gold), 1),
    at(592, 648, drawRig(WORD_MONSTER, pose({ face: [6, 0], look: [0.9, -0.2], lean: 2 })), 0.5),
    at(1130, 668, parasol(0, 0, C.sky), 1.25),
    fill('M0 700Q150 690 250 768H0Z', C.deep) + fill('M1280 716Q1150 706 1060 768H1280Z', C.deep),
    [60, 118, 176]
      .map((x, i) => flower(x, 750 + (i % 2) * 14, 1.3, [C.white, C.gold, C.coral][i] ?? C.white))
      .join(''),
    [1160, 1216, 1262]
      .map((x, i) => flower(x, 760 - (i % 2) * 10, 1.2, [C.coral, C.white, C.purple][i] ?? C.white))
      .join(''),
  ].join('');
}
