// Boards of wood that the wood itself holds up, and the hearts on them.
import { at, clip, fill, flip, pair, shape, soft, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../drawing/shapes';
import { horn } from './horns';

const WOOD = '#C58A5C';
const GRAIN = '#9C6A48';
const HEART = 'M22.5 39Q4 26 4 14Q4 4 13 4Q20 4 22.5 11Q25 4 32 4Q41 4 41 14Q41 26 22.5 39Z';

/** 45 by 42. */
export const heart = (isFull: boolean) =>
  isFull
    ? shape(HEART, '#EE4B5E', 4, { line: 6, lit: 0.5 })
    : shape(HEART, '#8E6A58', 3, { line: 6, lit: 0 });

const BIG_HEART =
  'M68.5 119Q10 82 10 44Q10 11 39 11Q60 11 68.5 32Q77 11 98 11Q127 11 127 44Q127 82 68.5 119Z';

/** 137 by 127. */
export const bigHeart = (isFull: boolean) =>
  isFull
    ? shape(BIG_HEART, '#EE4B5E', 11, { line: 13, lit: 0.4 }) +
      fill(leaf(26, 54, 30, 15, 18), C.white, 0.75) +
      fill(oval(50, 24, 5.5), C.white, 0.75)
    : shape(BIG_HEART, '#8E6A58', 8, {
        line: 13,
        lit: 0,
        inside: at(9, 10, fill(BIG_HEART, '#7A5848', 0.8)),
      });

const vine = (x: number, y: number, length: number, size = 1) =>
  stroke(`M${x} ${y}q5 ${length / 2} 0 ${length}`, '#4C9150', 4 * size) +
  soft(
    [0.3, 0.62, 0.94]
      .map((t, i) => leaf(x + 2, y + length * t, 19 * size, 12 * size, i % 2 ? 120 : 240))
      .join(''),
    '#5FB05F',
    2,
  );

/** 282 by 161, of which the upper 33 lie above the stage: three hearts, and the horn from which the sounds come. */
export function lifeBoard() {
  const antler = () =>
    shape(limb('0,0 -22,-8 -40,-26', 7, 6) + limb('-20,-6 -34,4 -44,2', 6, 5), C.antler, 3, { line: 6 });
  return [
    vine(56, 30, 78) + vine(214, 30, 92),
    stroke('M84 0V54M186 0V54', '#6C4A3A', 5),
    at(66, 80, antler()) + at(204, 80, flip(antler)),
    at(135, 96, horn(C.purple), 0.46, 90),
    shape(box(60, 42, 150, 60, 22), WOOD, 6, {
      line: 7,
      inside: stroke('M66 60Q120 54 206 62M64 86Q140 92 208 84', GRAIN, 4, 0.4),
    }),
  ].join('');
}

const paw = () =>
  shape(pebble(0, -28, 66, 58, 0.6), C.cream, 6) + stroke('M-9 -22V-8M9 -22V-8', lineOf(C.cream), 5);

/** 309 by 171: somebody holds up the sound to look for, whose middle lies at (144, 66). */
export const answerCard = () =>
  [
    fill(box(15, 16, 282, 140, 26), C.dusk, 0.16),
    shape(box(5, 5, 282, 140, 24), C.white, 8, { lit: 0, shade: 0.12, line: 9 }),
    at(34, 142, paw(), 0.72) + at(258, 142, paw(), 0.72),
  ].join('');

/** 747 by 482: words above, three hearts in hollows below. */
export function resultBoard() {
  const antler = () =>
    shape(
      limb('0,10 -30,-22 -84,-40 -120,-74', 19, 14) +
        limb('-56,-34 -62,-62 -50,-84', 13, 12) +
        limb('-84,-42 -112,-38 -134,-26', 13, 11),
      C.antler,
      8,
    );
  const hollow = (x: number) =>
    at(
      x,
      220,
      fill(BIG_HEART, mix('#F6E3C0', GRAIN, 0.42)) + clip(BIG_HEART, at(5, 7, fill(BIG_HEART, '#E7CDA3'))),
    );
  const bolt = (x: number, y: number) => soft(oval(x, y, 9), '#E7B98A', 3);
  return [
    at(128, 80, antler(), 0.72, 6) + at(619, 80, flip(antler), 0.72, -6),
    at(108, 396, horn(C.coral), 0.66, 112) + at(639, 396, horn(C.purple), 0.66, 68),
    shape(box(38, 58, 671, 346, 58), WOOD, 12, {
      inside: stroke(
        'M40 84Q300 70 706 88M44 384Q380 396 704 380M52 130Q58 240 50 330M694 130Q688 240 698 330',
        GRAIN,
        6,
        0.4,
      ),
    }),
    fill(box(66, 86, 615, 290, 38), mix(WOOD, C.dusk, 0.3)) + soft(box(70, 92, 607, 284, 36), '#F6E3C0', 6),
    stroke('M214 196Q373 208 533 196', GRAIN, 5, 0.35),
    [135, 305, 470].map(hollow).join(''),
    bolt(60, 232) + bolt(687, 232),
    vine(190, 392, 74, 1.5) + vine(556, 392, 62, 1.5),
    at(
      373.5,
      66,
      pair(() => soft(leaf(0, 0, 66, 32, -72) + leaf(0, 4, 46, 26, -30), '#5FB05F', 5), 14, 0),
    ) + fill(oval(373.5, 60, 11) + oval(358, 70, 9) + oval(390, 70, 9), C.coral),
  ].join('');
}
