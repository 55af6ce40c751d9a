import { eyes } from '../../drawing/figures/face';
import { at, fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval, pebble, round1 } from '../../drawing/shapes';

/** The outline of a fan shell with a wavy rim; (0, 0) is where its ribs meet. */
export function fan(r: number, ribs = 7, spread = 168, squat = 1) {
  const point = (degrees: number, reach: number) =>
    `${round1(Math.sin(degrees / 57.3) * reach)} ${round1(-Math.cos(degrees / 57.3) * reach * squat)}`;
  const step = spread / ribs;
  const waves = Array.from({ length: ribs }, (_, i) => {
    const from = -spread / 2 + i * step;
    return `Q${point(from + step / 2, r * 1.16)} ${point(from + step, r)}`;
  });
  const seams = Array.from({ length: ribs - 1 }, (_, i) => `M0 0L${point(-spread / 2 + (i + 1) * step, r)}`);
  return {
    outline: `M0 ${round1(r * 0.12)}L${point(-spread / 2, r)}${waves.join('')}Z`,
    seams: seams.join(''),
  };
}

export function scallop(r: number, colour: string, { line = 8, ribs = 7 } = {}) {
  const { outline, seams } = fan(r, ribs);
  return (
    shape(box(-r * 0.34, -r * 0.1, r * 0.68, r * 0.3, r * 0.08), colour, r * 0.08, { line }) +
    shape(outline, colour, r * 0.12, { line, inside: stroke(seams, mix(colour, C.dusk, 0.25), r * 0.06) })
  );
}

const MANTLE = '#E88FA6';
const SHELL = '#F2B679';

/** The host of the theatre, 166 by 152: the pearl lies on its tongue at (42, 35), 58 wide. */
export function clam() {
  const upper = fan(69, 7, 172, 1.1);
  const lower =
    'M4 82Q16 92 30 84Q44 96 58 86Q75 98 92 86Q106 96 120 84Q134 92 148 82C150 118 116 146 75 146C34 146 2 118 4 82Z';
  const ribs = 'M30 84Q40 124 66 150M58 86Q62 120 72 150M92 86Q88 120 78 150M120 84Q110 124 84 150';
  const seam = mix(SHELL, C.dusk, 0.22);
  return [
    fill(oval(86, 142, 74, 9), C.dusk, 0.24),
    at(75, 88, shape(upper.outline, SHELL, 7, { line: 6, inside: stroke(upper.seams, seam, 4) })),
    shape(pebble(75, 37, 122, 78, 0.6, 0.9), mix(MANTLE, C.dusk, 0.5), 6, { line: 5, lit: 0 }),
    fill(pebble(75, 74, 92, 34, 0.5), MANTLE),
    shape(lower, SHELL, 8, { line: 6, inside: stroke(ribs, seam, 4) }),
    eyes(75, 23, 28, SHELL, { gap: 1.16, look: [0.9, -0.6] }),
  ].join('');
}

/** 58 by 58. */
export const pearl = () =>
  shape(oval(29, 29, 26), '#FBF3F6', 6, { line: 5, shade: 0.18 }) + fill(oval(20, 19, 8, 6), C.white);

/** 102 by 102, `moment` 0 to 1: light that swells behind the pearl. */
export const pearlGlow = (moment: number) =>
  '<radialGradient id="pearl"><stop offset=".5" stop-color="#FFF6D0"/><stop offset=".76" stop-color="#FFEBB4" stop-opacity=".5"/><stop offset="1" stop-color="#FFE9B0" stop-opacity="0"/></radialGradient>' +
  `<g opacity="${round1(3 + 7 * moment) / 10}">${fill(oval(51, 52, 35 + 15 * moment), 'url(#pearl)')}</g>`;
