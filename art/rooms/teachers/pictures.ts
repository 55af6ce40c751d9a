// What teachers see while a page waits for their choice.

import { at, fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval, star } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { card, letter } from '../activity_select/icons';
import { BASICS, FACE_ITEMS, SKIN_TINTS } from '../avatar/costumes';
import { dressed } from '../avatar/dressed';
import { pose, type Stance } from '../avatar/stance';

export const WIDTH = 289;
export const HEIGHT = 290;

const things = [...BASICS, ...FACE_ITEMS];
/** A child between whose feet (0, 0) lies. */
const child = (skin: number, clothes: string, stance: Stance = {}) =>
  drawRig(
    dressed(
      things.filter(({ name }) => clothes.split(', ').includes(name)),
      SKIN_TINTS[skin],
    ),
    pose(stance),
  );
const reader = 'Blue T-shirt, Denim trousers, Red trainers';
const HOLDING = { arms: [30, 30], bent: [0.7, 0.7] } as const;

const ground = () => fill(oval(WIDTH / 2, 266, 132, 16), C.denim, 0.12);

/** An open book, seen by whoever does not read it. */
const openBook = () =>
  shape('M0 10Q-66 -16 -132 4V116Q-66 98 0 122Q66 98 132 116V4Q66 -16 0 10Z', C.blue, 7, { line: 9 }) +
  shape('M0 2Q-62 -22 -120 -4V102Q-62 86 0 110Q62 86 120 102V-4Q62 -22 0 2Z', C.white, 4, { line: 6 }) +
  stroke('M0 4V108', mix(C.paper, C.denim, 0.4), 5) +
  [-1, 1]
    .flatMap((side) =>
      [20, 42, 64].map((y) =>
        stroke(`M${side * 20} ${y + 4}Q${side * 60} ${y - 12} ${side * 100} ${y}`, '#a9b8cc', 6),
      ),
    )
    .join('');

export const studentLearning = () =>
  ground() +
  at(144, 264, child(0, reader, { ...HOLDING, look: [0, 0.8] }), 0.41) +
  at(144, 168, openBook(), 0.56);

/** A small chart on a sheet. */
const results = () =>
  card(
    0,
    0,
    150,
    120,
    0,
    [C.wrong, C.gold, C.leaf]
      .map((colour, i) => fill(box(-48 + i * 36, 34 - 24 * (i + 1), 24, 24 * (i + 1), 4), colour))
      .join('') + fill(star(44, -38, 13), C.gold),
  );

export const selectStudent = () =>
  ground() +
  at(
    70,
    250,
    child(1, 'Orange jumper, Plum trousers, Green trainers, Face with lashes', { look: [0.6, 0] }),
    0.3,
  ) +
  at(
    220,
    250,
    child(3, 'Gold T-shirt, Denim trousers, Red trainers, Round glasses', { look: [-0.6, 0] }),
    0.3,
  ) +
  at(145, 266, child(0, `${reader}, Happy face`, HOLDING), 0.39) +
  at(145, 194, results(), 0.62, -3);

export const selectStrand = () =>
  ground() +
  at(
    144,
    266,
    child(4, 'Lilac jumper, Denim trousers, Green trainers', { arms: [118, 118], look: [0, -0.9] }),
    0.36,
  ) +
  at(46, 92, card(0, 0, 84, 72, -14, letter(0, 2, 'a', 50)), 0.9) +
  at(144, 42, card(0, 0, 104, 64, 4, letter(0, 0, 'sh', 44)), 0.9) +
  at(242, 92, card(0, 0, 84, 72, 14, letter(0, 2, '?', 50)), 0.9);
