// Cut and folded paper: no lines, a pale edge where the scissors went, a soft shadow on what lies behind.
import { at, clip, draw, fill, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, curve, leaf, oval, pebble, round1 } from '../../drawing/shapes';

/** The picture of a story reaches beyond the stage on both sides, and the next one joins it there. */
export const LEFT = -49;
export const RIGHT = 2188;

export type Story = {
  /** The upright page behind it all: one flat colour. */
  sky: string;
  /** The lying page: of middle value, so that both dark and white words can be read on it. */
  page: string;
  /** Rows of hills, far to near. */
  rows: readonly [colour: string, top: number, wave: number, length: number, start: number][];
  /** What stands behind the hills, and what stands before them: `home` and `hero` with all that is around. */
  behind?: () => string;
  before: () => string;
  /** On the left, glued to the fold. */
  home: () => string;
  /** Who comes from the right. */
  hero: () => string;
};

/** Where the book's upright page meets the lying one. */
export const FOLD = 352;

/** Something cut from card. */
export const cut = (d: string, colour: string, inside = '', size = 5) =>
  at(7, 4, fill(d, C.dusk, 0.12)) +
  stroke(d, mix(colour, C.white, 0.6), 5) +
  draw({ d, colour, size, line: 0, lit: 0, shade: 0.12, inside });

/** Ends at the fold, where it is glued to the page. */
export const standing = (body: string) => clip(`M-99 0H2299V${FOLD}H-99Z`, body);

/** Glued to the page by its foot, so that it rises when the book opens. */
export const tab = (x: number, width: number, colour: string, y = FOLD) =>
  fill(`M${x + 6} ${y}H${x + width + 10}L${x + width + 26} ${y + 17}H${x + 6}Z`, C.dusk, 0.1) +
  fill(`M${x} ${y - 1}H${x + width}L${x + width + 9} ${y + 13}H${x - 9}Z`, mix(colour, C.white, 0.35));

/** Something that hangs over the land on a stick from behind the hills. */
export const onStick = (x: number, y: number, body: string, foot = FOLD) =>
  stroke(`M${x} ${y}V${foot}`, mix(C.earth, C.white, 0.45), 5) + at(x, y, body);

/** A row of hills from one end of the page to the other. */
export function hills(height: number, wave: number, length: number, start: number) {
  const points = Array.from({ length: Math.ceil((RIGHT - LEFT) / 60) + 3 }, (_, i) => {
    const x = LEFT + (i - 1) * 60;
    const swing = Math.sin((x + start) / length) + 0.4 * Math.sin((x + start) / (length * 0.43) + 1);
    return [x, round1(height - wave * swing)] as const;
  });
  return `${curve(points.map(([x, y]) => `${x},${y}`).join(' '))}V${FOLD}H${LEFT - 60}Z`;
}

/** A cloud on a thread; (0, 0) is its middle. */
export const hangingCloud = (size: number) => {
  const d = 'M-84 30A30 30 0 0 1 -76 -28A44 44 0 0 1 4 -48A40 40 0 0 1 70 -22A27 27 0 0 1 82 30Z';
  return (
    stroke('M0 -320V-40', C.white, 2.5, 0.8) +
    at(0, 0, at(6, 6, fill(d, C.dusk, 0.1)) + fill(d, C.white) + fill(oval(0, -40, 4), '#c9d8e4'), size)
  );
};

/** A corner of the page, torn open and bent back; it grows from (0, 0) downwards to its tip. */
const scrap = (width: number, length: number, lean: number, page: string) => {
  const w = width / 2;
  const d = `M${-w} -4Q${round1(lean * 0.5 - w * 0.5)} ${round1(length * 0.5)} ${lean} ${length}Q${round1(lean * 0.5 + w * 0.7)} ${round1(length * 0.62)} ${w} -4Z`;
  const root = `M${-w * 2} -9H${w * 2}V${round1(length * 0.2)}Q0 ${round1(length * 0.42)} ${-w * 2} ${round1(length * 0.2)}Z`;
  return (
    at(5, 5, fill(d, C.dusk, 0.13)) + fill(d, '#FFFDF4') + clip(d, fill(root, mix(page, C.dusk, 0.3), 0.34))
  );
};

/** The hole that a Vaveriza tears into the page, in a box of 346 by 100 with its middle at (173, 50). */
export function tornHole(page: string) {
  const scraps = [
    [206, 46, 17, -8, 118],
    [238, 56, 14, 9, 150],
    [272, 66, 13, -10, 180],
    [306, 54, 14, 8, 206],
    [336, 46, 17, 6, 244],
    [178, 38, 32, 5, 82],
    [3, 38, 30, -6, -80],
    [154, 62, 34, -16, 44],
    [25, 62, 31, 14, -46],
    [118, 78, 27, -18, 14],
    [54, 70, 25, 20, -14],
    [86, 84, 23, 10, 0],
  ] as const;
  const torn = scraps.map(([degrees, width, length, lean, turn]) => {
    const [x, y] = [Math.cos(degrees / 57.3) * 132, Math.sin(degrees / 57.3) * 28];
    return at(x, y, scrap(width, length, lean, page), 1, turn);
  });
  return at(
    173,
    50,
    torn.join('') +
      fill(oval(0, 0, 138, 32), C.dusk) +
      fill('M-138 0A138 32 0 0 1 138 0A138 20 0 0 0 -138 0Z', '#241030'),
  );
}

/** Printed on the lying page, one tone away: it must not disturb the words. */
export const printed = (d: string, alpha = 0.2) => fill(d, C.white, alpha);
export const tufts = (places: string, alpha = 0.2) =>
  places
    .split(' ')
    .map((place) => {
      const [x = 0, y = 0] = place.split(',').map(Number);
      return printed(
        leaf(x - 9, y, 30, 13, -28) + leaf(x, y, 42, 14, 3) + leaf(x + 10, y, 28, 13, 32),
        alpha,
      );
    })
    .join('');

export const paperTree = (x: number, size: number, colour: string) =>
  at(
    x,
    FOLD,
    tab(-14, 28, colour, 0) +
      cut(box(-7, -50, 14, 52, 2), '#B07A55', '', 3) +
      cut(
        pebble(0, -150, 84, 114, 0.6),
        colour,
        stroke('M0 -130V-46M0 -96L-18 -110M0 -80L20 -96', C.white, 3, 0.4),
      ),
    size,
  );
