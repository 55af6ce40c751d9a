import { hud } from '../../drawing/hud';
import { at } from '../../drawing/paint';
import { endCard, endPlace, startCard, wholeWord } from './clouds';
import * as scenery from './scenery';

const row = (i: number) => 242 + 82 * i;

const STARS = [
  [214, 34, 0.16],
  [420, 220, 0.2],
  [742, 40, 0.24],
  [780, 228, 0.15],
  [828, 62, 0.14],
  [236, 214, 0.18],
  [1066, 40, 0.2],
  [1054, 214, 0.14],
  [560, 226, 0.15],
] as const;

/** Two words are whole; for the third, the first half has found its place. */
export const picture = () =>
  [
    scenery.sky(),
    STARS.map(([x, y, size]) => at(x, y, scenery.sparkle(), size, x)).join(''),
    at(748, 190, scenery.meteor(), 0.8, -12),
    scenery.moon(),
    scenery.tinyRockLeft() + scenery.tinyRockRear(),
    scenery.leftRock01() + scenery.leftRock02() + scenery.middleRock(),
    scenery.cloudRear(),
    scenery.frontRock() + scenery.frontRockRight(),
    scenery.cloudFront(),
    scenery.floatingRockFront(),
    at(505, 592, endPlace()),
    ['ni', 'st', '', 'mo'].map((half, i) => half && at(234, row(i), startCard(half))).join(''),
    ['on', 'ght', 'ar', 'oud'].map((half, i) => at(558, row(i), endCard(half))).join(''),
    at(287, 592, startCard('cl')),
    ['star', 'moon'].map((word, i) => at(810, row(i) + 5, wholeWord(word), 0.85)).join(''),
    hud(0.3, true),
  ].join('');
