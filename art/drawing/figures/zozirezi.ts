import { at, draw, fill, shape, stroke } from '../paint';
import { C } from '../palette';
import { box, limb, oval, pebble } from '../shapes';
import { eyes, type Face, mouth } from './face';

/** What Zozirezi looks, says and writes with; each is held at (0, 0). */
export const telescope = () =>
  shape(box(-18, -58, 36, 66, 6), '#d99a3a', 5) +
  shape(box(-23, 4, 46, 66, 6), '#e8b04a', 6) +
  shape(box(-29, 64, 58, 20, 7), '#b5762a', 4);

export const pencil = () =>
  shape('M-13 -52L0 -84L13 -52Z', C.cream, 3) +
  shape(box(-13, -54, 26, 108, 3), C.gold, 6) +
  shape(box(-13, 46, 26, 22, 7), C.coral, 4) +
  fill('M-5 -72L0 -84L5 -72Z', C.dusk);

export const microphone = () =>
  shape(limb('0,0 0,80', 15, 11), C.denim, 4) +
  shape(oval(0, -16, 32), '#cfd8e6', 7, {
    inside: stroke('M-40 -30H40M-40 -16H40M-40 -2H40M-14 -60V30M0 -60V30M14 -60V30', '#8b98b3', 4),
  });

/** Zozirezi of the sea scenes: many arms, and something to look, say and write with. */
export function zozirezi(o: Face & { isPeeking?: boolean } = {}) {
  const skin = C.purple;
  const mirrored = (p: string) =>
    p
      .split(' ')
      .map((q) => -parseFloat(q) + q.slice(q.indexOf(',')))
      .join(' ');
  const arms = (right: string, a: number, b: number) =>
    [right, mirrored(right)].map((p) => ({ d: limb(p, a, b), colour: skin, size: 8 }));
  const marks =
    fill(oval(-70, -398, 26, 18) + oval(-34, -418, 12, 9) + oval(-92, -362, 10, 8), '#c9a2ee') +
    fill(oval(-96, -214, 24, 15) + oval(96, -214, 24, 15), C.coral, 0.6);
  const head =
    shape(pebble(0, -446, 292, 340, 0.42, 0.5), skin, 14, { inside: marks }) +
    eyes(0, -272, 96, skin, o) +
    mouth(0, o.mood === 'glad' ? -212 : -202, o.mood === 'glad' ? 62 : 50, o.mood);
  if (o.isPeeking) return draw(...arms('60,-110 120,-100 160,-150 140,-196', 30, 15)) + head;
  return [
    at(-192, -292, telescope(), 1, 38) + at(192, -300, microphone(), 1, 16) + at(-238, -96, pencil(), 1, -24),
    draw(
      ...arms('70,-150 170,-130 218,-196 196,-268', 30, 15),
      ...arms('60,-130 130,-40 206,-34 224,-84 190,-96', 32, 13),
    ),
    draw(...arms('26,-130 44,-44 96,-16 132,-40', 32, 14)),
    head,
  ].join('');
}
