import { fill, pair, shape, stroke } from '../paint';
import { C } from '../palette';
import { leaf, pebble } from '../shapes';
import { eyes, type Face, mouth } from './face';

export function penguin(o: Face = {}) {
  const face =
    pebble(-44, -300, 104, 150, 0.5) + pebble(44, -300, 104, 150, 0.5) + pebble(0, -230, 196, 240, 0.6, 0.8);
  return [
    pair(() => shape(pebble(0, -20, 96, 38, 0.6), C.orange, 5), 54, 0), // feet
    pair(() => shape(leaf(0, 0, 150, 62, 205, 0.08), C.denim, 8), 104, -206), // wings
    shape(leaf(-6, -338, 64, 26, 8) + leaf(0, -338, 82, 28, 38) + leaf(6, -334, 70, 24, 66), C.gold, 5), // crest
    shape(pebble(0, -356, 252, 352, 0.66, 0.76), C.denim, 13, { inside: fill(face, '#eef4fa') }),
    eyes(0, -252, 74, C.denim, o),
    o.mood === 'glad' ? mouth(0, -200, 50, 'glad') : '',
    shape(pebble(0, -232, 78, 42, 0.45), C.orange, 6, {
      line: 10,
      inside: stroke('M-50 -206Q0 -196 50 -206', '#a8430f', 5),
    }),
  ].join('');
}
