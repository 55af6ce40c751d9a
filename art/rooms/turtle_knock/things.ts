import { penguin } from '../../drawing/figures/penguin';
import { at, clip, fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, oval, star } from '../../drawing/shapes';

// Everything is drawn at the size at which it is played with, from its upper left corner. Planks are rulers.

const LINE = 3.6;
const RULER = '#f0b95a';
const GLASS = '#bfeaf2';
const STONE = '#a9b4c8';
const STEEL = '#8f9dc0';

/** How much a thing has suffered: 0 whole, 1 cracked, 2 nearly broken. */
type Damage = 0 | 1 | 2;

const cracks = (width: number, height: number, damage: Damage, colour: string) =>
  Array.from({ length: damage * Math.max(1, Math.round(width / 90)) }, (_, i) => {
    const x = (width * (i + 0.6)) / (damage * Math.max(1, Math.round(width / 90)) + 0.2);
    return stroke(
      `M${x} 1l-4 ${height * 0.34}l7 ${height * 0.2}l-5 ${height * 0.42}`,
      mix(colour, C.dusk, 0.7),
      2,
    );
  }).join('');

/** A ruler, 16 high; its marks are half a centimetre of a school ruler apart. */
export function plank(width: number, damage: Damage = 0) {
  const marks = Array.from(
    { length: Math.floor((width - 10) / 8) },
    (_, i) => `M${9 + i * 8} 2v${i % 5 ? 4 : 7}`,
  );
  return shape(box(2, 2, width - 4, 12, 3), RULER, 2.4, {
    line: LINE,
    inside: stroke(marks.join(''), mix(RULER, C.dusk, 0.55), 1.2) + cracks(width, 16, damage, RULER),
  });
}

export function crate(damage: Damage = 0) {
  const wood = '#c98a58';
  const slats = stroke('M5 17H60M5 32.500H60M5 48H60', mix(wood, C.dusk, 0.35), 1.8);
  const frame = box(2, 2, 61, 61, 6) + box(13, 13, 39, 39, 3);
  return (
    shape(box(2, 2, 61, 61, 6), wood, 3, { line: LINE + 0.4, inside: slats }) +
    `<path d="${frame}" fill="${mix(wood, C.white, 0.2)}" fill-rule="evenodd"/>` +
    stroke(box(13, 13, 39, 39, 3), mix(wood, C.dusk, 0.45), 1.8) +
    fill([8, 57].flatMap((x) => [8, 57].map((y) => oval(x, y, 1.9))).join(''), lineOf(wood)) +
    fill(star(32.5, 33.5, 13), C.cream) +
    stroke(star(32.5, 33.5, 13), C.cream, 3) +
    cracks(65, 65, damage, wood)
  );
}

/** A box of confetti with a fuse: it bangs, and that is all. */
export const popper = () =>
  stroke('M33 8Q36 0 45 4', C.cream, 3) +
  fill(star(47, 4.5, 5, 4, 0.4), C.gold) +
  shape(box(3, 9, 59, 54, 7), C.coral, 3, {
    line: LINE + 0.4,
    inside:
      fill(box(3, 9, 59, 12), mix(C.coral, C.white, 0.4)) +
      fill(oval(16, 33, 4) + oval(50, 52, 4), C.gold) +
      fill(oval(49, 30, 4) + oval(15, 53, 4), '#7fd0ee') +
      fill(star(32.5, 42, 13), C.white),
  });

/** A see-through block. */
export const glass = (width: number, height: number, isCracked = false) =>
  `<g opacity=".9">${shape(box(2, 2, width - 4, height - 4, 4), GLASS, 2.4, {
    line: LINE - 0.6,
    lit: 0.8,
    inside:
      fill(`M${width * 0.2} 0h${width * 0.16}l${-height * 0.5} ${height}h${-width * 0.16}Z`, C.white, 0.6) +
      (isCracked ? cracks(width, height, 1, '#5aa7bd') : ''),
  })}</g>`;

/** Two pixels are free below the upright ones. */
export const stone = (width: number, height: number) =>
  shape(box(2, 2, width - 4, height - (height > width ? 6 : 4), 6), STONE, 3, {
    line: LINE,
    inside: fill(
      oval(width * 0.3, height * 0.62, 3.4, 2) + oval(width * 0.68, height * 0.36, 4.4, 2.2),
      mix(STONE, C.dusk, 0.2),
    ),
  });

/** A girder with bolts at its ends. */
export const steel = (width: number, height: number) =>
  shape(box(2, 2, width - 4, height - 4, 4), STEEL, 2.4, {
    line: LINE,
    inside: fill(box(8, height / 2 - 2, width - 16, 4, 2), mix(STEEL, C.dusk, 0.28)),
  }) + fill(oval(8, height / 2, 2.6) + oval(width - 8, height / 2, 2.6), C.white, 0.85);

/** A corner piece, 42 by 42, a boss of 32 and a plate of 28: all are screwed on. */
export const corner = () =>
  shape(box(2, 2, 38, 38, 5), STEEL, 3, {
    line: LINE,
    inside: fill('M9 9H33V17H17V33H9Z', mix(STEEL, C.dusk, 0.26)),
  }) + fill(oval(28, 28, 4) + oval(10, 34, 2) + oval(34, 10, 2), C.white, 0.85);
export const boss = () =>
  shape(oval(16, 16, 14), STEEL, 2.6, { line: LINE }) +
  shape(oval(16, 16, 6.5), mix(STEEL, C.white, 0.3), 1.6, { line: 2 }) +
  stroke('M12.5 16H19.5', mix(STEEL, C.dusk, 0.6), 2);
export const plate = () =>
  shape(box(2, 2, 24, 24, 4), STEEL, 2.4, { line: LINE }) +
  fill(
    oval(7.5, 7.5, 1.9) + oval(20.5, 7.5, 1.9) + oval(7.5, 20.5, 1.9) + oval(20.5, 20.5, 1.9),
    C.white,
    0.85,
  );

/** A tin drum, from its round end: light as a feather. */
export const drum = () =>
  shape(oval(27, 27, 24.5), '#46b3a8', 3, { line: LINE + 0.4 }) +
  shape(oval(27, 27, 16), mix('#46b3a8', C.white, 0.25), 2.4, { line: 2.4 }) +
  fill(oval(33, 20, 3.4), lineOf('#46b3a8'));

export const wheel = () =>
  shape(oval(27, 27, 24.5), STONE, 3, { line: LINE + 0.4 }) +
  stroke('M27 8V46M8 27H46', mix(STONE, C.dusk, 0.3), 3) +
  shape(oval(27, 27, 7), mix(STONE, C.white, 0.25), 1.6, { line: 2.4 });

/** A strip of rubber that everything bounces off. */
export const bouncer = () =>
  shape(box(2, 2, 102, 12, 6), '#f07fb0', 2.6, {
    line: LINE,
    inside: stroke(
      'M14 12L20 4L26 12L32 4L38 12L44 4L50 12L56 4L62 12L68 4L74 12L80 4L86 12L92 4',
      C.white,
      2,
      0.75,
    ),
  });

/** 264 by 64: a deck of pencils on two swimming balls. */
export function raft() {
  const ball = (x: number) =>
    shape(oval(x, 37, 24.5), C.white, 3, {
      line: LINE + 0.4,
      shade: 0.2,
      inside: fill(`M${x} 37L${x - 40} 19V55ZM${x} 37L${x + 40} 19V55Z`, '#2f86d6', 0.85),
    }) + fill(oval(x, 37, 5), C.gold);
  return (
    ball(27) +
    ball(237) +
    shape(box(2, 2, 260, 12, 5), '#b57a4c', 2.4, {
      line: LINE,
      inside:
        stroke('M4 8H260', mix('#b57a4c', C.dusk, 0.3), 1.4) +
        stroke('M48 2V14M108 2V14M166 2V14M220 2V14', mix('#b57a4c', C.dusk, 0.45), 1.8),
    }) +
    shape(box(20, 0, 9, 17, 3) + box(235, 0, 9, 17, 3), C.paper, 1.6, { line: 2.8 })
  );
}

/** 110 by 75: a folded sheet of a writing book, the penguin at the stern and the gun's stand; the sea reaches up to y 60. */
export function boat() {
  const hull = 'M2 33L24 45H86L109 31Q106 58 90 73H22Q6 58 2 33Z';
  return (
    clip('M-40 -40H60V58H8L3 34H-40Z', at(20, 72, penguin({ look: [0.9, -0.5] }), 0.165)) +
    shape('M32 50L36 24H46L55 50Z', C.earth, 2.4, { line: LINE }) +
    shape(oval(40.5, 22, 6.5), C.paper, 1.6, { line: LINE - 0.6 }) +
    shape(hull, '#fbfdff', 3.4, {
      line: LINE + 0.4,
      shade: 0.18,
      inside:
        stroke('M0 52H110M0 60H110M0 68H110', '#9fd0ea', 1.5) +
        fill('M2 33L24 45L52 73H22Q6 58 2 33Z', '#d3e4f1', 0.75) +
        stroke('M94 34V74', C.coral, 1.5),
    })
  );
}

/** 74 by 22: a toy gun of brass; it turns about (0, 11). */
export const cannon = () =>
  shape('M0 3Q0 1 4 1L58 4V18L4 21Q0 21 0 19Z', C.gold, 3, {
    line: LINE,
    inside: fill(box(16, 0, 6, 22) + box(36, 0, 6, 22), mix(C.gold, C.orange, 0.7)),
  }) + shape(box(55, 1.5, 13, 19, 5), C.orange, 2.6, { line: LINE });

/** A marble, 16 by 16. */
export const marble = () =>
  shape(oval(8, 8, 6.6), '#ee5d63', 2, {
    line: 2.8,
    inside: fill('M1 9Q6 2 15 5Q9 8 8 15Q3 14 1 9Z', C.white, 0.65),
  });

/** 26 by 26. */
export const crosshair = () => {
  const cross = `${oval(13, 13, 8)}M13 1V7M13 19V25M1 13H7M19 13H25`;
  return stroke(cross, C.white, 5.4) + stroke(cross, C.ink, 2.4) + fill(oval(13, 13, 1.8), C.ink);
};

/** A bit of a broken ruler, 24 by 14. */
export const splinter = () =>
  shape('M3 3H18L22 6L16 8L20 11H5L2 8L6 6Z', RULER, 1.8, {
    line: 3,
    inside: stroke('M9 2V6M14 2V5', mix(RULER, C.dusk, 0.55), 1.2),
  });
