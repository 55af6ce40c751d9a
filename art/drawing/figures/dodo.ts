import { at, fill, pair, shape, stroke } from '../paint';
import { C, lineOf, mix } from '../palette';
import { leaf, oval, pebble } from '../shapes';
import { eyes, type Face } from './face';

const PLUMAGE = '#B9639B';

/** The Dodo Vidured, the word monster: a round bird with a beak made for whole words, and a napkin. */
export function dodo(o: Face & { isOpen?: boolean } = {}) {
  const drop = o.isOpen ? 64 : 22; // how far the lower beak hangs
  const wing = () => shape(leaf(0, 0, 130, 70, 206, 0.1) + leaf(6, 10, 112, 54, 190, 0.08), PLUMAGE, 8);
  const letters = ['a', 'b', 'c'];
  const napkin =
    'M-96 -214Q0 -178 96 -214L74 -150Q64 -112 0 -84Q-64 -112 -74 -150Z' +
    leaf(-92, -216, 60, 30, -78) +
    leaf(92, -216, 60, 30, 78);
  return [
    shape(leaf(116, -70, 96, 50, 62) + leaf(120, -90, 100, 50, 38) + leaf(112, -108, 84, 44, 14), C.cream, 6), // tail
    pair(() => shape(pebble(0, -26, 108, 46, 0.6) + pebble(-34, -16, 44, 34), C.gold, 6), 60, 0), // feet
    shape(pebble(0, -310, 304, 300, 0.7, 0.84), PLUMAGE, 14, {
      inside: fill(oval(0, -96, 96, 92), mix(PLUMAGE, C.white, 0.36)),
    }),
    pair(wing, 132, -196),
    shape(
      leaf(-10, -534, 66, 30, -34, -0.2) + leaf(0, -536, 92, 34, 10, 0.28) + leaf(12, -532, 62, 28, 58, 0.2),
      C.gold,
      5,
    ), // crest
    shape(pebble(0, -548, 250, 282, 0.46, 0.8), PLUMAGE, 12),
    shape(napkin, C.white, 8, {
      shade: 0.14,
      inside: letters.map((_, i) => fill(oval(-36 + i * 36, -138 + (i % 2) * 10, 7), C.blue, 0.7)).join(''),
    }),
    shape(pebble(0, -362, 140, 74 + drop, 0.5), mix(C.gold, C.orange, 0.45), 8, {
      inside:
        fill(oval(0, -332 + drop * 0.6, 54, 20 + drop * 0.4), C.plum) +
        fill(oval(0, -304 + drop, 32, 19), C.coral),
    }),
    eyes(0, -452, 88, PLUMAGE, { gap: 1.12, ...o }),
    shape(
      `M-86 -356C-90 -400 -42 -420 0 -420C42 -420 90 -400 86 -356C82 -330 50 -326 33 -316C22 -308 14 -276 0 -276C-14 -276 -22 -308 -33 -316C-50 -326 -82 -330 -86 -356Z`,
      C.gold,
      11,
      { inside: stroke('M-24 -384V-372M24 -384V-372', lineOf(C.gold), 8) },
    ), // upper beak with its hook
  ].join('');
}

/** The same, carved in stone. */
export const dodoStatue = (stone: string) =>
  at(0, 0, dodo()).replace(/#[0-9a-f]{6}/gi, (colour) => grey(colour, stone));

/** Keeps how light a colour is and gives it the tone of stone. */
function grey(colour: string, stone: string) {
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((i) => Number.parseInt(colour.slice(i, i + 2), 16));
  const light = (0.3 * r + 0.59 * g + 0.11 * b) / 255;
  return light < 0.55 ? mix(C.dusk, stone, light / 0.55) : mix(stone, C.white, light - 0.55);
}
