import { fill, pair, shape, stroke } from '../paint';
import { C, mix } from '../palette';
import { leaf, limb, oval, pebble } from '../shapes';
import { eyes, type Face } from './face';

export function crocodile(o: Face = {}) {
  const skin = C.leaf;
  const belly =
    fill(pebble(0, -226, 140, 218, 0.7, 0.8), C.cream) +
    stroke(
      'M-58 -122Q0 -108 58 -122M-60 -86Q0 -72 60 -86M-56 -50Q0 -36 56 -50',
      mix(C.cream, C.earth, 0.5),
      6,
    );
  const tooth = (x: number) => leaf(x, -256 - Math.abs(x) / 10, 38, 26, 180);
  return [
    shape(leaf(176, -34, 58, 44, 128) + leaf(222, -66, 56, 42, 108) + leaf(246, -112, 50, 38, 92), C.deep, 4), // spikes
    shape(limb('40,-54 130,-40 214,-76 246,-170', 50, 13), skin), // tail
    pair(() => shape(pebble(0, -36, 108, 52, 0.6), skin, 6), 62, 0), // feet
    shape(pebble(0, -290, 244, 286, 0.62, 0.8), skin, 13, { inside: belly }),
    pair(() => shape(limb('0,0 -44,50 4,86', 24, 25), skin, 7, { open: [0, 0, 34] }), 78, -192), // hands on hips
    shape(pebble(0, -300, 222, 100, 0.6), mix(skin, C.dusk, 0.16), 8), // lower jaw
    shape(pebble(-52, -430, 104, 110) + pebble(52, -430, 104, 110) + pebble(0, -392, 236, 140, 0.6), skin),
    eyes(0, -376, 74, skin, { ...o, gap: 1.4 }),
    shape([-88, -48, 48, 88].map(tooth).join(''), C.white, 3, { line: 8 }),
    shape(pebble(0, -336, 272, 92, 0.6), skin, 10, {
      inside: fill(oval(-34, -308, 10, 7) + oval(34, -308, 10, 7), C.deep),
    }), // snout
  ].join('');
}
