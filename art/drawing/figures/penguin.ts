import { nightcap } from '../hats';
import { at, fill, pair, shape, stroke } from '../paint';
import { C } from '../palette';
import { leaf, pebble } from '../shapes';
import { eyes, type Face, mouth } from './face';

type Look = { line?: number; clothes?: string };

export const foot = ({ line }: Look = {}) => shape(pebble(0, -20, 96, 38, 0.6), C.orange, 5, { line });
/** The left one for the viewer; it hangs from (0, 0). */
export const wing = ({ line }: Look = {}) => shape(leaf(0, 0, 150, 62, 205, 0.08), C.denim, 8, { line });
export const crest = ({ line }: Look = {}) =>
  shape(leaf(-6, -338, 64, 26, 8) + leaf(0, -338, 82, 28, 38) + leaf(6, -334, 70, 24, 66), C.gold, 5, {
    line,
  });

const FRONT =
  pebble(-44, -300, 104, 150, 0.5) + pebble(44, -300, 104, 150, 0.5) + pebble(0, -230, 196, 240, 0.6, 0.8);
/** Head and body are one; `clothes` lie on it and end at its edge. */
export const trunk = ({ line, clothes = '' }: Look = {}) =>
  shape(pebble(0, -356, 252, 352, 0.66, 0.76), C.denim, 13, {
    line,
    inside: fill(FRONT, '#eef4fa') + clothes,
  });

/** Its upper half lies over (0, 0). */
export const beak = () =>
  shape(pebble(0, -21, 78, 42, 0.45), C.orange, 6, {
    line: 10,
    inside: stroke('M-50 5Q0 15 50 5', '#a8430f', 5),
  });
/** Eyes and beak; (0, 0) lies between the eyes. */
export const penguinFace = (o: Face = {}) =>
  eyes(0, 0, 74, C.denim, o) + (o.mood === 'glad' ? mouth(0, 52, 50, 'glad') : '') + at(0, 41, beak());

const standing = () => pair(foot, 54, 0) + pair(wing, 104, -206) + crest() + trunk();

/** Standing on (0, 0). */
export const penguin = (o: Face = {}) => standing() + at(0, -252, penguinFace(o));

/** One that sleeps on its feet. */
export const sleepingPenguin = () =>
  standing() +
  stroke('M-62 -254Q-38 -234 -14 -254M14 -254Q38 -234 62 -254', C.dusk, 10) +
  at(0, -211, beak()) +
  at(0, -300, nightcap());
