// Wagons are rulers on wheels. Drawn at twice their size on the stage: a cart is 362 wide.
import { at, fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, oval } from '../../drawing/shapes';

const RULER = '#FBE9BE';
const OAK = '#DDA264';
const STEEL = '#A9BBDD';
const WHEELS = [88, 274] as const;

const deck = box(14, 14, 334, 78, 14);
/** It hooks on to the wagon before it. */
const coupling = box(336, 38, 44, 26, 9);

/** A wheel's parts by themselves: its spokes turn, its light stays. */
export const rim = (r: number, colour: string) => shape(oval(0, 0, r), colour, 5);
export const spokes = (r: number, colour: string) =>
  [0, 60, 120]
    .map((turn) =>
      at(0, 0, stroke(`M0 ${-r * 0.7}V${r * 0.7}`, mix(colour, C.dusk, 0.22), r * 0.12), 1, turn),
    )
    .join('');
export const hub = (r: number) => shape(oval(0, 0, r * 0.34), C.gold, 3, { line: 8 });

/** Spokes turn with `degrees`. */
export const wheel = (r: number, colour: string, degrees = 0) =>
  rim(r, colour) + at(0, 0, spokes(r, colour), 1, degrees) + hub(r);

const marks = (y: number) =>
  Array.from({ length: 17 }, (_, i) => `M${36 + i * 18} ${y}v${i % 4 ? -13 : -24}`).join('');

const WHEEL = 38;
const wheelsWith = (draw: () => string) => WHEELS.map((x) => at(x, 112, draw())).join('');

/** What turns of a wagon's wheel. */
export const wagonSpokes = () => spokes(WHEEL, STEEL) + hub(WHEEL);
/** A wagon under a full crate; the game lays the spokes over its wheels. Light, because it flashes in green or red. */
export const standingWagon = () =>
  shape(coupling, '#9fb0cc', 4) +
  shape(deck, RULER, 7, { inside: stroke(marks(92), mix(C.earth, C.dusk, 0.25), 4) }) +
  wheelsWith(() => rim(WHEEL, STEEL));
export const wagon = () => standingWagon() + wheelsWith(wagonSpokes);

const silhouette = deck + WHEELS.map((x) => oval(x, 112, WHEEL)).join('');

/** The place of a wagon that waits for its picture: a soft ground and a white outline. */
export const emptyFill = () => fill(silhouette, C.white);
export function emptyOutline() {
  const outside = `<mask id="wagon" maskUnits="userSpaceOnUse" x="-40" y="-40" width="460" height="260"><path d="M-40-40H420V220H-40Z" fill="#fff"/><path d="${silhouette}"/></mask>`;
  return `${outside}<g mask="url(#wagon)">${stroke(silhouette, C.white, 15)}</g>`;
}

/** An open crate, 362 by 360: whatever lies in it shows on a quiet ground. */
export function crate() {
  const slats = stroke('M30 112H332M30 190H332M30 268H332', mix(OAK, C.dusk, 0.34), 5);
  const nails = [26, 336].flatMap((x) => [26, 334].map((y) => oval(x, y, 6))).join('');
  return [
    shape(box(8, 8, 346, 344, 26), OAK, 10, {
      inside: stroke('M8 50L50 8M354 50L312 8M8 310L50 352M354 310L312 352', mix(OAK, C.dusk, 0.28), 5),
    }),
    fill(box(36, 36, 290, 288, 20), mix(OAK, C.dusk, 0.3)),
    fill(box(42, 44, 284, 280, 16), mix(OAK, C.dusk, 0.12)) + slats,
    fill(nails, C.gold) + fill(nails, C.dusk, 0.25),
  ].join('');
}
