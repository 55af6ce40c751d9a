import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C, tinted } from '../../../drawing/palette';
import { box, limb, pebble } from '../../../drawing/shapes';
import { spy } from '../pear_of_wheels/cast';
import { HOURS, harbour, pole, wall } from './harbour';
import { LAMP, light } from './town';

/** It stands on (0, 0). */
export const lantern = (isLit = true) =>
  [
    stroke('M-26 -104Q0 -150 26 -104', C.dusk, 7),
    shape(box(-34, -106, 68, 18, 6) + box(-36, -16, 72, 18, 6), '#5E6C97', 4, { line: 9 }),
    shape(box(-27, -90, 54, 76, 6), isLit ? '#FFE9A8' : '#8FA6C4', 4, { line: 8 }),
    isLit ? fill(pebble(0, -66, 22, 40, 0.6), C.orange) : stroke('M0 -30V-50', C.dusk, 5),
  ].join('');

const WORM = '#F2A0A0';
const worm = (way: string) => shape(limb(way, 8, 7), WORM, 3, { line: 7 });
export const bag = (worms = '') =>
  worms +
  shape('M-52 -66L-44 -76L-30 -64L-14 -76L2 -64L18 -76L34 -64L48 -74L54 0Q0 10 -56 0Z', '#D9B27C', 6, {
    line: 9,
  });

/** The detective keeps watch, both of him. */
export function midnight() {
  const hour = HOURS.midnight;
  const him = spy({
    moods: ['wary', 'glad'],
    pictures: { scope: null },
    hands: [
      [-120, -120],
      [70, -280],
    ],
  });
  return [
    harbour(hour),
    at(1172, 575, pole(hour)),
    wall(hour),
    light(300, 680, 330, LAMP, 0.6),
    at(150, 776, tinted(him, '#D9CDEE'), 0.6),
    at(300, 740, lantern()),
    at(
      404,
      742,
      bag(worm('-24,-60 -40,-92 -20,-108') + worm('10,-60 16,-100 40,-104') + worm('-4,-60 -8,-84 2,-96')),
    ),
  ].join('');
}
