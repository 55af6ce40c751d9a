// What several pages stand in: pictures are 1200 by 800.
import { at, fade, fill, glow, shape, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, curve, oval, type Point } from '../../../drawing/shapes';
import { dice } from '../../../sounding/samples';

export const ALL = 'M-20 -20H1220V820H-20Z';

/** Fills with a colour that changes from top to bottom. */
export function wash(d: string, top: string, foot: string, from = 0, to = 800) {
  const { def, url } = fade(top, foot, from, to);
  return def + fill(d, url);
}

/** Darkness towards the edges of a picture whose light is at (x, y). */
export function edges(x: number, y: number, r: number, colour: string, strength = 0.7) {
  const id = `edge${[x, y, r].map(Math.round).join('x')}${colour.slice(1)}`;
  return `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${r}"><stop offset=".25" stop-color="${colour}" stop-opacity="0"/><stop offset="1" stop-color="${colour}" stop-opacity="${strength}"/></radialGradient>${fill(ALL, `url(#${id})`)}`;
}

export function stars(count: number, bottom: number, seed = 3) {
  const chance = dice(seed);
  const dots = Array.from({ length: count }, () =>
    oval(chance() * 1200, chance() ** 1.4 * bottom, 0.8 + 1.8 * chance()),
  );
  return fill(dots.join(''), C.white, 0.75);
}

export const moon = (x: number, y: number, r: number) =>
  glow(x, y, r * 5, '#FFF0C4', 0.4) +
  fill(oval(x, y, r), '#FFF4D2') +
  fill(oval(x - r * 0.3, y - r * 0.2, r * 0.2) + oval(x + r * 0.34, y + r * 0.3, r * 0.15), '#F0DDAA');

/** Short strokes of light on water, wider towards the eye, below (x, y). */
export function glitter(x: number, y: number, bottom: number, colour: string, width = 90, seed = 5) {
  const chance = dice(seed);
  const lines: string[] = [];
  for (let row = y; row < bottom; row += 7 + (row - y) * 0.05) {
    const share = (row - y) / (bottom - y);
    const reach = width * (0.3 + share);
    const from = x + (chance() - 0.5) * reach * 1.3;
    lines.push(`M${from.toFixed(1)} ${row.toFixed(1)}h${(reach * (0.2 + 0.6 * chance())).toFixed(1)}`);
  }
  return stroke(lines.join(''), colour, 4, 0.6);
}

export const waves = (y: number, colour: string, height = 7, bottom = 820) => {
  const points = Array.from(
    { length: 26 },
    (_, i): Point => [-40 + i * 52, y + height * Math.sin(i * 1.7 + y)],
  );
  return fill(`${curve(points)}V${bottom}H-40Z`, colour);
};

/** A rowing boat, seen from the side; its passenger is behind the rail. The water is at (0, 0). */
export const dinghy = (passenger: string, colour = '#8A5A44') =>
  shape('M-150 -62Q0 -36 150 -62L138 -44Q0 -20 -138 -44Z', mix(colour, C.dusk, 0.4), 4) +
  passenger +
  shape('M-160 -60Q0 -26 160 -60Q138 20 92 26H-92Q-138 20 -160 -60Z', colour, 9, {
    inside: stroke('M-170 -36Q0 0 170 -36M-170 -8Q0 24 170 -8', mix(colour, C.dusk, 0.35), 4),
  });

export const window = (x: number, y: number, size = 14, colour = '#FFD98A') =>
  glow(x, y, size * 3.4, colour, 0.5) +
  fill(box(x - size / 2, y - size * 0.7, size, size * 1.4, size * 0.4), colour);

export const flame = (x: number, y: number, size: number, light = 0.5) =>
  (light ? glow(x, y, size * 7, '#FFC46A', light) : '') +
  at(
    x,
    y,
    fill('M0 -26C6 -12 16 -4 16 8Q14 24 0 24T-16 8C-16 -4 -6 -12 0 -26Z', '#FF9A3C') +
      fill('M0 -8C4 0 9 4 9 11Q8 20 0 20T-9 11C-9 4 -4 0 0 -8Z', '#FFF0B0'),
    size / 24,
  );
