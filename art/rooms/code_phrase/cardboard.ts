// What children build a secret base from: boxes, tape, crayons, string and torches, after sunset.
import { at, clip, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval, pebble } from '../../drawing/shapes';

export const CARDBOARD = '#CE9C66';
export const EVENING = '#5A5599';

/** A colour as it looks after sunset, away from the lamps. */
export const late = (colour: string, share = 0.4) => mix(colour, EVENING, share);

/** A board with its fluted edge: quiet enough to stand behind anybody. */
export const board = (d: string, colour: string, inside = '') => soft(d, colour, 7) + clip(d, inside);

/** A strip of brown tape. */
export const tape = (x: number, y: number, width: number, degrees = 0, colour = late('#E8C795', 0.3)) =>
  at(x, y, fill(box(-width / 2, -9, width, 18, 2), colour, 0.75), 1, degrees);

/** A soft pool of torchlight. */
export function glow(x: number, y: number, rx: number, ry = rx, strength = 0.6, colour = '#FFE2A0') {
  const id = `glow${Math.round(strength * 100)}${colour.slice(1)}`;
  return (
    `<radialGradient id="${id}"><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset=".45" stop-color="${colour}" stop-opacity="${strength * 0.45}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>` +
    fill(oval(x, y, rx, ry), `url(#${id})`)
  );
}

const BULBS = ['#FFD978', '#FFB48F', '#A8E0EC', '#FFE9B8'];
/** Little lamps on a string that hangs from one point to the next, written "x,y x,y ...". */
export function lamps(through: string, sag = 26, each = 5) {
  const points = through.split(' ').map((point) => point.split(',').map(Number) as [number, number]);
  let line = '';
  let lights = '';
  points.slice(1).forEach(([x, y], i) => {
    const [left, top] = points[i] ?? [x, y];
    line += `M${left} ${top}Q${(left + x) / 2} ${(top + y) / 2 + sag * 2} ${x} ${y}`;
    for (let j = 0; j < each; j++) {
      const t = (j + 0.5) / each;
      const [bx, by] = [left + (x - left) * t, top + (y - top) * t + 4 * sag * t * (1 - t)];
      const colour = BULBS[(i + j) % BULBS.length] ?? C.gold;
      lights += glow(bx, by + 10, 30, 30, 0.5, colour) + fill(pebble(bx, by + 1, 11, 15, 0.6), colour);
    }
  });
  return stroke(line, late(C.dusk, 0.2), 2.5) + lights;
}

/** Something drawn on the cardboard with a thick crayon. */
export const crayon = (d: string, colour: string, width = 6) => stroke(d, colour, width, 0.5);
