import { fill, pair, shape, stroke } from '../paint';
import { C, lineOf, mix } from '../palette';
import { leaf, limb, oval, pebble } from '../shapes';
import { eyes, type Face } from './face';

/** Rocket, the rival of the lava duel: all shoulders and fists, under a tin nose-cone. */
export function rocket(o: Face & { isPeeking?: boolean } = {}) {
  const skin = '#7d8fb5';
  const arm = () =>
    shape(limb('20,0 -66,60 -76,170', 50, 44), skin, 11) +
    shape(pebble(-80, 140, 138, 120, 0.6), skin) +
    stroke('M-106 218V246M-78 222V250M-50 218V246', lineOf(skin), 7);
  /** On the edge that he looks over. */
  const fist = () =>
    shape(pebble(0, 0, 124, 116, 0.6), skin) + stroke('M-28 66V110M0 70V110M28 66V110', lineOf(skin), 7);
  return [
    pair(() => shape(pebble(0, -44, 124, 58, 0.6), skin, 7), 66, 0), // feet
    shape(pebble(0, -400, 350, 370, 0.4), skin, 15, {
      inside: fill(pebble(0, -220, 200, 190, 0.5), mix(skin, C.white, 0.4)),
    }),
    o.isPeeking ? '' : pair(arm, 132, -262),
    shape(pebble(0, -424, 236, 206, 0.66, 0.8), skin, 11), // head
    eyes(0, -338, 58, skin, { lid: 0.3, gap: 1.35, ...o }),
    stroke('M-96 -392L-26 -368M96 -392L26 -368', lineOf(skin), 15), // brows
    shape(leaf(-86, -402, 76, 48, -30) + leaf(86, -402, 76, 48, 30), C.gold, 6), // fins
    shape('M-104 -392Q-92 -520 0 -580Q92 -520 104 -392Q0 -362 -104 -392Z', C.wrong, 12, {
      inside: fill('M-140 -436Q0 -404 140 -436V-410Q0 -378 -140 -410Z', C.white),
    }),
    shape(oval(0, -486, 25), C.sky, 6), // porthole
    stroke('M-64 -262Q0 -286 64 -262', C.plum, 9),
    shape(leaf(-42, -262, 36, 26, 0) + leaf(42, -262, 36, 26, 0), C.white, 3, { line: 8 }), // tusks
    o.isPeeking ? pair(fist, 136, -282) : '',
  ].join('');
}
