import { at, fill, pair, shape, stroke, text } from '../paint';
import { C, lineOf, mix } from '../palette';
import { box, leaf, limb, oval, pebble } from '../shapes';
import { eyes, type Face, mouth } from './face';

/** The elder: the avatar's people grown old. An ink-pot for a hat, a quill in it, a staff with a planet. */
export function elder(o: Face = {}) {
  const skin = '#86b79b';
  const robe = '#5b4aa6';
  const hair = (d: string, size: number) => shape(d, '#f3f1fa', size, { shade: 0.16 });
  const sleeve = (s: number) =>
    shape(limb(`${s * 74},-286 ${s * 136},-236 ${s * 184},-236`, 36, 44), robe, 9);
  const hand = (x: number) => shape(pebble(x, -268, 60, 62, 0.6), skin, 6);
  const ring = (sweep: number) => {
    const d = `M-80 0A80 24 0 0 ${sweep} 80 0`;
    return at(0, 0, stroke(d, lineOf(C.gold), 20) + stroke(d, C.gold, 9), 1, -18);
  };
  const stripes = fill(oval(-14, 16, 60, 8) + oval(10, -22, 50, 7), '#ffb65c');
  const staff =
    shape(limb('0,0 4,-240 -2,-440', 13, 11), C.earth, 5) +
    at(-2, -486, ring(1) + shape(oval(0, 0, 52), C.orange, 10, { inside: stripes }) + ring(0));
  const hem =
    fill(box(-160, -64, 320, 54), C.gold) +
    text(4, -27, 'a b c d e', 34, robe, { font: 'Fredoka SemiBold', more: 'letter-spacing="10"' });
  return [
    shape(pebble(-50, -30, 92, 40) + pebble(50, -30, 92, 40), '#7a4a33', 5), // shoes
    shape(pebble(0, -350, 270, 338, 0.84, 0.9), robe, 13, { inside: hem }),
    sleeve(1) + sleeve(-1) + hand(-212) + at(214, 0, staff) + hand(212),
    pair(() => shape(leaf(0, 0, 214, 88, -146, -0.16), skin, 9), 106, -530), // ears
    shape(pebble(0, -602, 300, 270, 0.62, 0.74), skin, 13),
    at(40, -650, hair(leaf(0, 0, 170, 56, 24, 0.12), 7) + stroke('M0 0Q42 -66 60 -130', '#afa5bf', 5)), // quill
    shape(pebble(0, -650, 190, 96, 0.62, 0.8), '#2f4a86', 9) + shape(box(-58, -674, 116, 36, 14), C.gold, 6), // ink-pot
    hair(leaf(0, -400, 250, 190, 180) + leaf(-60, -410, 170, 120, 204) + leaf(60, -410, 170, 120, 156), 11), // beard
    eyes(0, -466, 78, skin, { ...o, gap: 1.22 }),
    hair(leaf(-26, -530, 88, 36, -98, 0.1) + leaf(26, -530, 88, 36, 98, -0.1), 5), // brows
    mouth(0, -384, 44, 'glad'),
    hair(leaf(-6, -408, 104, 50, -112, -0.12) + leaf(6, -408, 104, 50, 112, 0.12), 6), // moustache
    shape(pebble(0, -440, 66, 50), mix(skin, C.coral, 0.75), 6),
  ].join('');
}
