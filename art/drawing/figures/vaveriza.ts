import { at, clip, fill, pair, shape, text } from '../paint';
import { C } from '../palette';
import { box, leaf, limb, oval, pebble } from '../shapes';
import { eyes, type Face, mouth } from './face';

/** The left one for the viewer; it grows from (0, 0). */
export const antler = (horn: string) =>
  shape(
    limb('0,6 -16,-36 -56,-68 -84,-78', 16, 13) +
      limb('-26,-46 -24,-70 -10,-90', 12, 13) +
      limb('-54,-64 -90,-50 -108,-34', 11, 12),
    horn,
    8,
  );
export const ear = (fur: string, droop = 0) =>
  shape(leaf(0, 0, 100, 70, -66 - droop * 1.6), fur, 8, {
    inside: fill(leaf(-12, -4, 66, 40, -66 - droop * 1.6), C.coral, 0.6),
  });

/** The Vaveriza, a burrower with antlers that holds up word cards. (0, 0) is the front lip of its hole; sink lowers it. */
export function vaveriza(o: Face & { fur?: string; horn?: string; word?: string; sink?: number } = {}) {
  const { fur = C.fur, horn = C.antler, mood = 'calm', word, sink = 0 } = o;
  const pick = <T>(calm: T, glad: T, sad: T) => ({ calm, glad, sad })[mood];
  const top = pick(-384, -404, -350);
  const droop = pick(0, -6, 16);
  const card = pick(-118, -118, -80);
  const paw = (x: number, y: number) => shape(pebble(x, card + y, 70, 64, 0.6), fur, 7);
  const layers = [
    pair(() => antler(horn), 50, top + 22, droop),
    pair(() => ear(fur, droop), 114, top + 80),
    mood === 'glad' ? shape(limb('96,-170 184,-226 202,-320', 36, 34), fur) : '', // one arm up
    shape(pebble(0, top, 334, 16 - top, 0.66, 0.8), fur, 14, {
      inside: fill(oval(0, top + 172, 100, 68), C.cream),
    }),
    shape(leaf(-8, top + 20, 52, 32, -26) + leaf(8, top + 20, 60, 34, 14), fur, 5, {
      open: [0, top + 32, 26],
    }), // tuft
    eyes(0, top + 92, 88, fur, { mood, look: o.look ?? pick([0, 0], [0, 0], [0, 0.9]) }),
    shape(pebble(0, top + 118, 82, 52, 0.42), C.plum, 6, { lit: 0.5, line: 6 }), // nose
    mouth(0, top + pick(180, 176, 186), pick(48, 64, 48), mood),
  ];
  if (word) {
    const sheet =
      shape(box(-208, -66, 416, 132, 20), C.white, 8, { lit: 0, shade: 0.14 }) +
      text(0, 35, word, 100, C.slate, { font: 'ABeeZee' });
    layers.push(
      at(0, card, sheet, 1, pick(0, -4, 3)),
      paw(-182, pick(-98, -84, -98)),
      mood === 'glad' ? '' : paw(182, pick(-98, 0, -89)),
    );
  }
  return clip('M-999-999H999V-6H166A166 36 0 0 1 -166 -6H-999Z', at(0, sink, layers.join(''))); // the hole's lip cuts the body
}
/** The hole it lives in, drawn behind it. */
export function hole() {
  const crumbs = [
    [6, 24],
    [34, 17],
    [70, 21],
    [124, 25],
    [152, 16],
    [178, 23],
    [214, 18],
    [322, 20],
  ] as const;
  const rim = crumbs.map(([degrees, r]) =>
    oval(Math.cos(degrees / 57.3) * 182, Math.sin(degrees / 57.3) * 40 - 5, r, r * 0.6),
  );
  const soil = shape(oval(0, -5, 188, 44) + rim.join(''), '#b5754a', 6, { line: 0 });
  return (
    fill(oval(16, 6, 204, 46), C.dusk, 0.14) +
    soil +
    fill(oval(0, -6, 167, 36), C.dusk) +
    fill('M-167 -6A167 36 0 0 1 167 -6A167 22 0 0 0 -167 -6Z', '#000', 0.25)
  );
}
