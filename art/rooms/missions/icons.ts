// The activities as older students see them: what is played with instead of who plays. Kinds whose picture on the
// journey shows no face share that one.

import { antler, ear } from '../../drawing/figures/vaveriza';
import { pencil } from '../../drawing/figures/zozirezi';
import { at, clip, fill, flip, pair, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble, star } from '../../drawing/shapes';
import {
  card,
  LAVA,
  LEAF,
  LILAC,
  letter,
  ROSE,
  round,
  SEA,
  SKY,
  SUN,
  writing,
} from '../activity_select/icons';
import { engine } from '../sound_train/engine';
import { ball } from '../word_builder/deck';

/** All that shows of a Vaveriza behind its sign. */
const behindItsSign = (fur: string, horn: string) =>
  at(
    0,
    -10,
    pair(() => antler(horn), 52, -60) +
      pair(() => ear(fur), 104, -4) +
      shape(pebble(0, -86, 300, 260, 0.6), fur, 14) +
      shape(leaf(-8, -70, 52, 32, -26) + leaf(8, -70, 60, 34, 14), fur, 5, { open: [0, -58, 26] }),
    0.36,
  );
const paws = (fur: string, width: number, y: number) =>
  [-1, 1].map((side) => shape(pebble((side * width) / 2, y, 24, 22, 0.6), fur, 3, { line: 6 })).join('');

/** A hat, dark glasses and a collar turned up: nobody knows who. */
const spy = () => {
  const coat = '#c9a46a';
  const felt = '#5b6384';
  const shadow = mix(C.dusk, C.denim, 0.4);
  return [
    shape(pebble(0, -34, 92, 96, 0.6), shadow, 6, { line: 8, lit: 0.1 }),
    shape('M-74 100Q-72 40 -34 22L0 62L34 22Q72 40 74 100Z', coat, 7, { line: 9 }),
    shape('M-40 6Q-52 40 -30 62L2 84L-8 54Z', mix(coat, C.white, 0.14), 5, { line: 8 }),
    flip(() => shape('M-40 6Q-52 40 -30 62L2 84L-8 54Z', mix(coat, C.white, 0.14), 5, { line: 8 })),
    shape('M-46 -14H46Q48 14 24 14Q8 14 4 -2H-4Q-8 14 -24 14Q-48 14 -46 -14Z', '#20162e', 4, {
      line: 5,
      lit: 0,
    }),
    stroke('M-34 -4L-24 -10M14 -4L24 -10', C.sky, 5),
    shape('M-42 -30Q-46 -78 -22 -80Q0 -70 22 -80Q46 -78 42 -30Z', felt, 7, {
      line: 9,
      inside: stroke('M-60 -38Q0 -30 60 -38', C.wrong, 14),
    }),
    shape(pebble(0, -36, 148, 22, 0.5), felt, 5, { line: 9 }),
  ].join('');
};

/** A word under a sheet that slides over it, and the pencil that will write it. */
const coveredWord = () =>
  card(0, -14, 132, 56, -4, letter(-34, 0, 'a', 44) + letter(-6, 0, 'b', 44)) +
  at(
    32,
    -16,
    shape(box(-34, -38, 80, 78, 9), C.purple, 6, {
      line: 8,
      inside: stroke('M-20 -60V60M6 -60V60M32 -60V60', C.white, 7, 0.22),
    }),
    1,
    -4,
  ) +
  stroke('M-58 46H6', C.white, 6) +
  at(28, 52, pencil(), 0.66, 62);

/** Teeth all round, and a card on the tongue. */
const jaws = () => {
  const gum = C.purple;
  const mouth = pebble(0, -58, 134, 120, 0.54);
  const tooth = (x: number, y: number, length: number) =>
    fill(`M${x - 13} ${y}Q${x} ${y + length * 1.9} ${x + 13} ${y}Z`, C.white);
  const upper = [-44, -16, 16, 44].map((x) => tooth(x, -58 + Math.abs(x) * 0.36, 20)).join('');
  const lower = [-40, -14, 14, 40].map((x) => tooth(x, 64 - Math.abs(x) * 0.36, -18)).join('');
  return (
    shape(pebble(0, -82, 184, 168, 0.54), gum, 9, { line: 10 }) +
    shape(mouth, C.plum, 6, { line: 8, lit: 0, inside: fill(pebble(0, 14, 100, 80, 0.5), C.coral) }) +
    card(0, 2, 52, 46, -8, letter(0, 0, 'a', 40)) +
    clip(mouth, upper + lower)
  );
};

/** Sounds go in as cans, a word comes out. */
function kitchen() {
  const iron = '#5f6b9c';
  const ear = () => stroke('M52 14Q76 14 72 36', lineOf(iron), 17) + stroke('M52 14Q76 14 72 36', iron, 8);
  const can = shape(box(-22, -30, 44, 60, 7), '#d8dee8', 4, {
    line: 7,
    inside: fill(box(-30, -17, 60, 34), C.wrong) + letter(0, 0, 'sh', 25, C.white),
  });
  return [
    fill(pebble(-38, -66, 24, 26) + pebble(-18, -84, 14, 16), C.white, 0.85),
    at(18, -46, can, 1, 24),
    pair(ear, 0, 0),
    shape(pebble(0, -26, 124, 96, 0.46, 0.86), iron, 9, { line: 9 }),
    shape(oval(0, -10, 66, 17), mix(iron, C.white, 0.2), 3, { line: 8 }) +
      fill(oval(0, -10, 52, 10), C.right),
  ].join('');
}

/** A crab's claw lifts its hat: underneath is the word. */
const claw = () => {
  const shell = '#e8604a';
  return (
    fill(star(10, -30, 78, 10, 0.7), C.white, 0.5) +
    shape(limb('-66,96 -58,44 -20,26', 17, 20), shell, 6, { line: 9 }) +
    card(30, -32, 62, 54, 12, letter(0, 0, 'a', 44)) +
    shape('M-36 34C-60 -8 -34 -62 12 -70Q22 -70 18 -60C2 -44 -6 -22 2 -4Z', shell, 7, { line: 9 }) +
    shape('M-30 40C-2 62 48 50 66 12Q68 2 58 4C40 14 20 10 4 -8Q-20 4 -30 40Z', shell, 7, { line: 9 })
  );
};

/** A letter leaves the cannon's mouth. */
const shot = () =>
  fill(star(26, -26, 52, 9, 0.6), C.gold) +
  fill(star(26, -26, 34, 9, 0.6), C.white) +
  at(48, -50, at(-30, -30, ball(), 0.6) + letter(0, 0, 'a', 38, C.white)) +
  at(
    -18,
    20,
    shape(`M-58 -28Q-72 0 -58 28L50 22V-22Z`, '#4a5276', 8, {
      line: 9,
      inside: stroke('M-30 -40V40M18 -40V40', C.gold, 9),
    }) + shape(box(44, -28, 18, 56, 7), '#5f6b9c', 4, { line: 8 }),
    1,
    -42,
  ) +
  shape(oval(-20, 48, 30), C.earth, 6, {
    line: 9,
    inside: stroke('M-50 48H10M-20 18V78', mix(C.earth, C.dusk, 0.35), 7),
  });

/** Every word that is spelt right lifts it. */
const rocket = () =>
  at(
    4,
    -6,
    shape(pebble(0, 40, 40, 52, 0.3, 0.3), C.gold, 5, { line: 8 }) +
      fill(pebble(0, 42, 20, 32, 0.3, 0.3), C.white) +
      pair(() => shape('M-24 6Q-56 22 -52 62L-20 46Z', C.gold, 5, { line: 8 }), 0, 0) +
      shape('M-34 50Q-52 -34 0 -84Q52 -34 34 50Q0 60 -34 50Z', C.white, 7, {
        line: 9,
        shade: 0.18,
        inside: fill('M-60 -90H60V-34Q0 -20 -60 -34Z', C.wrong),
      }) +
      shape(oval(0, 6, 23), C.sky, 4, { line: 8 }) +
      letter(0, 6, 'a', 36, C.ink),
    1,
    24,
  );

export const icons = {
  cp_icon: () => round(SKY, spy()),
  fc_icon: () => round(SUN, coveredWord()),
  fwm_icon: () => round(LEAF, at(0, 2, jaws(), 0.86)),
  mc_icon: () => round(LAVA, kitchen()),
  smc_icon: () =>
    round(
      SUN,
      behindItsSign('#e09439', '#943737') +
        card(0, 26, 112, 70, 0, letter(0, 0, 'a', 58)) +
        paws('#e09439', 112, 16),
    ),
  ss_icon: () =>
    round(
      SKY,
      behindItsSign('#b0746a', '#6f5a8c') +
        card(0, 26, 140, 56, 0, writing(-58, 0, [26], 1) + writing(32, 0, [26], 1)) +
        at(
          0,
          18,
          shape(box(-23, -17, 46, 34, 7), C.gold, 4, { line: 7 }) + stroke('M-10 0H10', C.white, 7),
          1,
          -8,
        ) +
        paws('#b0746a', 140, 16),
    ),
  st_icon: () => round(ROSE, at(-70, -46, engine(), 0.255)),
  stw_icon: () => round(LEAF, rocket()),
  sw_icon: () => round(SEA, claw()),
  wb_icon: () => round(LILAC, shot()),
};
