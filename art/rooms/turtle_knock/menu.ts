import { at, clip, fill, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { cloud, lyingBook } from '../../drawing/scenery';
import { box, oval } from '../../drawing/shapes';
import { glove } from '../../drawing/things';
import { lettering } from '../results/lettering';
import * as controls from './controls';
import { prize } from './effects';
import { islands, SURFACE, sky, water, waves } from './scenery';
import * as things from './things';
import { bather, smallTurtle } from './turtle';

const mirrored = (x: number, y: number, body: string) =>
  `<g transform="translate(${x} ${y}) scale(-1 1)">${body}</g>`;

const pile = (x: number, foot: number) =>
  [C.purple, C.coral, C.blue, C.gold, C.leaf]
    .map((cover, i) =>
      lyingBook(x - 116 + ((i * 17) % 26), foot - 36 * (i + 1), [220 - ((i * 23) % 40), 36], cover, {
        isTurned: i % 2 > 0,
      }),
    )
    .join('');

/** The lagoon from nearer by: a ruler for a springboard, on books; the one who ought to jump sits on it. */
export const background = () =>
  [
    sky(),
    at(-40, 288, islands(), 1.1) + mirrored(1610, 288, at(0, 0, islands(), 1.1)),
    cloud(716, 276, 0.46, 0.85) + cloud(1130, 170, 0.7),
    at(0, 700, water(1280)),
    pile(150, 772),
    at(36, 556, things.plank(262), 2.4),
    at(654, 628.5, things.cannon(), 1.5),
    at(594, 612, things.boat(), 1.5),
    fill('M0 700H1280V768H0Z', '#30b6fc', 0.4),
    at(0, 694, waves()),
    at(64, 18, lettering(560, ['#fff0a0', '#ffb81c'], { words: 'Turtle Knock', y: 128, arch: 26, size: 92 })),
  ].join('');

/** Sits on the springboard, at (460, 562) on the stage. */
export const character = () => at(460, 562, bather('green', 'tempted', 0.65), 0.915);

const WIDTH = 560;
const SEA = 252; // the surface in a slide

/** A corner of the lagoon, 560 by 300, at one and a half times its size in the game. */
const slide = (behind: string, inFront = '') =>
  clip(
    box(0, 0, WIDTH, 300, 18),
    [
      at(-560, SEA - SURFACE, sky()),
      at(330, 112, islands(), 0.6),
      at(0, SEA, water(WIDTH)),
      behind,
      fill(`M0 ${SEA}H${WIDTH}V300H0Z`, '#30b6fc', 0.4),
      at(0, SEA - 7, waves()),
      inFront,
    ].join(''),
  );
const big = (x: number, y: number, body: string, degrees = 0) => at(x, y, body, 1.5, degrees);
const gun = (degrees: number) =>
  big(90, SEA - 57, at(0, -11, things.cannon()), degrees) + big(30, SEA - 90, things.boat());
const raft = () =>
  big(330, SEA - 24, at(0, 0, things.raft()), 0).replace('scale(1.5)', 'scale(.8)') +
  at(350, SEA - 24 - 51, things.crate(), 0.8) +
  at(466, SEA - 24 - 51, things.crate(), 0.8) +
  at(330, SEA - 24 - 63, things.plank(262), 0.8);
const dots = (through: string) =>
  `<path d="${through}" fill="none" stroke="#fff" stroke-width="7" stroke-linecap="round" stroke-dasharray="1 17"/>`;
const sight = (x: number, y: number, size = 2.2) =>
  at(x - 13 * size, y - 13 * size, things.crosshair(), size);

/** How to aim where nobody has a mouse: a thumb for the beach ball, one for the button. */
export const tabletSlide = () =>
  slide(
    raft() + big(394, SEA - 87 - 65, smallTurtle('green')) + gun(-12),
    sight(457, 132, 1.4) +
      at(190, 160, controls.ring(), 0.6) +
      at(234, 180, controls.knob(), 0.6) +
      at(270, 220, glove(), 0.7) +
      at(424, 196, controls.fire(), 0.62) +
      at(462, 234, glove(), 0.7),
  );

/** Aim; marbles fall as they fly; into the water with them; mind the marbles; and what there is to win. */
export const slides: readonly (() => string)[] = [
  () =>
    slide(
      raft() + big(394, SEA - 87 - 65, smallTurtle('green')) + gun(-12),
      sight(457, 132, 1.4) + at(474, 146, glove(), 0.7),
    ),
  () =>
    slide(
      raft() + big(394, SEA - 87 - 65, smallTurtle('green')) + gun(-24),
      fill(oval(204, 142, 20), C.white, 0.8) +
        dots('M234 130Q316 96 372 104') +
        big(384, 98, things.marble()) +
        sight(434, 44),
    ),
  () =>
    slide(
      raft() + big(240, SEA - 42, smallTurtle('blue', 'wet')) + gun(-24),
      big(398, 84, smallTurtle('red', 'knocked'), 16) +
        dots('M388 66Q300 60 284 180') +
        text(250, 150, '+1000', 30, '#575757', { font: 'Fredoka SemiBold' }),
    ),
  () =>
    slide(
      gun(-24),
      fill(box(212, 70, 300, 96, 48), C.white, 0.9) +
        [0, 1, 2, 3].map((i) => at(236 + i * 66, 90, things.marble(), 3.5)).join('') +
        fill(oval(236 + 3 * 66 + 28, 118, 30), C.white, 0.72),
    ),
  () =>
    slide(
      big(176, SEA - 42, smallTurtle('blue', 'wet')) +
        big(248, SEA - 42, smallTurtle('red', 'wet')) +
        big(320, SEA - 42, smallTurtle('green', 'wet')),
      fill(box(96, 30, 372, 132, 66), C.white, 0.8) +
        at(130, 62, prize(true), 0.62, -9) +
        at(232, 40, prize(true), 0.66) +
        at(346, 46, prize(false), 0.62, 9),
    ),
];

/** 210 by 186: it has stayed dry, and the water looks so good. */
export const stillDry = () => at(108, 180, bather('red', 'tempted', 0.9), 0.47);
