import { moleEyes, moleHand, moleNose, muzzle } from '../../../drawing/figures/mole';
import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { oval, pebble } from '../../../drawing/shapes';
import { glow } from '../../code_phrase/cardboard';
import { WORDS } from '../../word_pictures/words';
import { wash } from '../nothing_happened/things';
import { list, pencilInHand, wheel } from './things';

const FUR = '#77709F';
const LINING = '#4A3566';
const HAIR = '#DB5138';

const WORDS_OF_TOP = [
  [110, 90, 130],
  [290, 50, 170],
  [480, 60, 170],
  [690, 60, 170],
  [890, 50, 170],
  [1080, 90, 130],
  [1010, 190, 130],
  [810, 216, 140],
  [600, 226, 140],
  [390, 216, 140],
  [190, 190, 130],
] as const;

const wig = () =>
  shape(
    'M-104 128C-150 40 -116 -96 0 -100S150 40 104 128Q76 148 56 120Q66 40 46 -16Q0 -36 -46 -16Q-66 40 -56 120Q-76 148 -104 128Z',
    HAIR,
    9,
    { inside: stroke('M-84 124Q-104 20 -50 -50M84 124Q104 20 50 -50M0 -100V-40', mix(HAIR, C.dusk, 0.3), 6) },
  );

/** What Top means: his words come down from above. */
const wanted = () =>
  [
    fill(WORDS_OF_TOP.map(([x, y, r]) => oval(x, y, r, r * 0.68)).join(''), C.white),
    [-74, 0, 74].map((x, i) => at(278 + x, i === 1 ? 28 : 44, at(-78, 0, WORDS.flower(), 0.78))).join(''),
    at(600, 148, fill(pebble(0, -50, 124, 150, 0.5), '#EADFD2') + wig(), 0.9),
    at(856, 146, wheel(64)) + at(1010, 146, wheel(64)),
  ].join('');

/** It is dark in here, and Bottom writes what he hears. */
export function insideTheCoat() {
  return [
    wash('M-20 -20H1220V820H-20Z', LINING, '#271A3D'),
    stroke(
      'M150 0Q120 400 60 820M1050 0Q1080 400 1140 820M380 0Q370 400 340 820M820 0Q830 400 860 820',
      mix(LINING, C.white, 0.1),
      10,
      0.5,
    ),
    glow(800, 560, 520, 330, 0.42),
    wanted(),
    at(264, 870, shape(pebble(0, -460, 520, 560, 0.6), FUR, 18, { inside: at(14, -210, muzzle(FUR), 1.9) })),
    at(264, 560, moleEyes(FUR, { look: [0.9, 0.4] }), 1.8),
    at(280, 672, moleNose(), 1.6),
    at(800, 540, list(), 1.42, -3),
    at(508, 590, moleHand(), 1.4, -70),
    at(1122, 726, pencilInHand(), 1.4),
    at(1122, 726, moleHand(), 1.4, 60),
  ].join('');
}
