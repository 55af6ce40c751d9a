// The engine is a thick pencil on wheels with a horn for a chimney: what it has heard, it puffs out.
// Drawn at twice its size on the stage, on a sheet of 540 by 500 with the horn above; its driver stands behind it.
import { at, fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, limb, oval } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import type { Pose } from '../../rigging/rig';
import { hub, rim, spokes } from './carts';
import { jointed } from './jointed';
import { RAILWAYMAN } from './railwayman';
import { AT_THE_EDGE } from './railwaymanMoves';

const STEEL = '#CFD8E6';
const RED = '#E9646C';

const bell =
  'M402 214L408 96C404 30 380 -24 340 -62Q352 -84 372 -78Q386 -98 406 -86Q424 -104 442 -86Q462 -98 476 -78Q496 -84 508 -62C468 -24 444 30 440 96L446 214Z';
const folds = 'M408 60Q390 -10 366 -54M424 70V-70M440 60Q458 -10 482 -54';
const horn = () =>
  shape(bell, C.gold, 8, { inside: stroke(folds, mix(C.gold, C.orange, 0.45), 6) }) +
  shape(box(392, 92, 64, 24, 11), C.orange, 5) +
  shape(box(390, 184, 68, 30, 10), C.orange, 5);

/** The wall that its driver looks over. */
const cab = () =>
  shape('M66 150H334V300H66Z', RED, 9, { inside: stroke('M66 182H334', mix(RED, C.white, 0.4), 5) }) +
  shape(box(50, 134, 300, 30, 14), C.gold, 6);

const pencil = () =>
  [
    shape('M440 200L516 258Q538 276 516 294L440 352Z', C.cream, 8, {
      inside: fill('M500 200H560V360H500Q492 276 500 200Z', C.dusk),
    }),
    shape('M80 196H448Q462 209 448 222Q466 249 448 276Q466 303 448 330Q462 343 448 356H80Z', C.blue, 10, {
      inside: fill(box(60, 224, 420, 56), C.white, 0.24) + fill(box(60, 326, 420, 34), C.dusk, 0.14),
    }),
    shape(box(0, 204, 50, 144, 22), C.coral, 7),
    shape(box(36, 192, 44, 168, 8), STEEL, 6, {
      inside: stroke('M50 180V370M66 180V370', mix(STEEL, C.dusk, 0.3), 5),
    }),
  ].join('');

/** The sign of sound, from the dot outwards. */
const WAVES = ['M178 238Q198 264 178 290', 'M208 222Q240 264 208 306', 'M238 206Q284 264 238 322'] as const;
const wave = (i: 0 | 1 | 2) => () => stroke(WAVES[i], C.white, 12);
const dot = () => fill(oval(150, 264, 12), C.white);

const frame = () =>
  shape(box(486, 338, 30, 22, 6), STEEL, 3) +
  shape(box(508, 324, 18, 50, 8), C.gold, 4) +
  shape(box(26, 346, 470, 34, 12), C.denim, 6);

const rod = () =>
  shape(limb('150,410 430,424', 9), STEEL, 4, { line: 9 }) +
  fill(oval(150, 410, 7) + oval(430, 424, 7), lineOf(STEEL));

/** Where its wheels stand, and how big they are. */
const WHEELS = { Rear: [150, 410, 64], Middle: [312, 428, 46], Front: [430, 428, 46] } as const;
/** How far from a wheel's middle the rod is fastened. */
const CRANK = 24;

const wheels = Object.fromEntries(
  Object.entries(WHEELS).flatMap(([name, [x, y, r]]) => {
    /** What the eye keeps of spokes that turn too fast for it. */
    const blurred = () => stroke(oval(x, y, r * 0.56), mix(RED, C.white, 0.4), r * 0.2, 0.55);
    return [
      [`rim${name}`, ['root', x, y, () => at(x, y, rim(r, RED))]],
      [`wheel${name}`, ['root', x, y, { spokes: () => at(x, y, spokes(r, RED)), blurred }]],
      [`hub${name}`, ['root', x, y, () => at(x, y, hub(r))]],
    ] as const;
  }),
);

export const ENGINE = jointed(290, 450, {
  horn: ['pencil', 424, 200, horn],
  cab: ['pencil', 200, 300, cab],
  pencil: ['root', 270, 356, pencil],
  dot: ['pencil', 150, 264, dot],
  wave0: ['pencil', 150, 264, wave(0)],
  wave1: ['pencil', 150, 264, wave(1)],
  wave2: ['pencil', 150, 264, wave(2)],
  frame: ['root', 260, 362, frame],
  ...wheels,
  rod: ['root', 150, 410, rod],
});

/** Its wheels and their rod, turned by so many degrees. */
export function rolled(degrees: number): Pose {
  const angle = (degrees * Math.PI) / 180;
  const turned = { rot: degrees };
  return {
    wheelRear: turned,
    wheelMiddle: turned,
    wheelFront: turned,
    rod: { x: CRANK * Math.cos(angle), y: CRANK * Math.sin(angle) },
  };
}

/** With its wheels turned by so many degrees; (0, 0) is the sheet's corner. */
export const engine = (degrees = 0) =>
  `<g transform="translate(290 450)">${drawRig(ENGINE, rolled(degrees))}</g>`;

/** At its size on the stage, with its driver, who looks ahead or back at his wagons. */
export function mannedEngine(moment: keyof typeof AT_THE_EDGE, degrees = 0) {
  const { pose, face } = AT_THE_EDGE[moment];
  return at(100, 150, drawRig(RAILWAYMAN, pose, { face }, 'engineer'), 0.4) + at(0, 0, engine(degrees), 0.5);
}

/** A puff from the horn; it grows and pales as it stays behind. */
export const smoke = () =>
  shape(
    oval(0, 2, 27) +
      oval(-25, 8, 18) +
      oval(25, 6, 20) +
      oval(-12, -17, 19) +
      oval(13, -15, 17) +
      oval(2, 17, 20),
    C.white,
    5,
    { line: 0, lit: 0, shade: 0.1 },
  );
