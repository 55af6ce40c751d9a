import { at, fill, text } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { cloud } from '../../drawing/scenery';
import { box, oval } from '../../drawing/shapes';
import { button, icon } from '../../drawing/signs';
import { gem } from '../../drawing/things';
import { background, character } from './menu';
import { beach, islands, SURFACE, seaweed, sky, water, waves } from './scenery';
import * as things from './things';
import { type Bather, type State, smallTurtle } from './turtle';

const HUD = { font: 'Fredoka SemiBold', anchor: 'start' } as const;
const mirrored = (x: number, y: number, body: string) =>
  `<g transform="translate(${x} ${y}) scale(-1 1)">${body}</g>`;

/** Something by its middle, turned by so many degrees. */
const turned = (
  x: number,
  y: number,
  degrees: number,
  [width, height]: readonly [number, number],
  body: string,
) => at(x, y, at(-width / 2, -height / 2, body), 1, degrees);
const sitting = (x: number, foot: number, who: Bather, state: State = 'dry') =>
  at(x - 26.5, foot - 44, smallTurtle(who, state));

const scenery = () =>
  sky() +
  at(0, 317, islands()) +
  mirrored(1500, 317, islands()) +
  cloud(250, 196, 0.62) +
  cloud(610, 158, 0.5, 0.85) +
  cloud(868, 232, 0.4, 0.8) +
  cloud(1130, 176, 0.66) +
  at(0, 425, beach()) +
  mirrored(2500, 425, beach()) +
  at(0, SURFACE, water(1280)) +
  at(0, 680, seaweed()) +
  at(1026, 680, seaweed());

const DECK = 578;
const firstRaft = () =>
  at(508, DECK - 1, things.raft()) +
  at(526, DECK - 65, things.crate()) +
  at(688, DECK - 65, things.crate(1)) +
  sitting(640, DECK, 'green') +
  at(508, DECK - 80, things.plank(262)) +
  at(528, DECK - 116, things.glass(38, 36)) +
  at(712, DECK - 116, things.glass(38, 36)) +
  sitting(640, DECK - 79, 'red');

const secondRaft = () =>
  at(880, DECK - 1, things.raft()) +
  turned(906, DECK - 37, 90, [74, 16], things.plank(74)) +
  turned(1118, DECK - 37, 90, [74, 16], things.plank(74)) +
  at(936, DECK - 54, things.drum()) +
  at(1030, DECK - 65, things.popper()) +
  at(880, DECK - 89, things.plank(262)) +
  at(900, DECK - 124, things.stone(72, 36)) +
  sitting(1052, DECK - 88, 'blue');

/** Fixed girders that stand on the bottom of the sea, and a bather at the top. */
const tower = () =>
  [715, 613, 511].map((y) => turned(1212, y, 90, [106, 18], things.steel(106, 18))).join('') +
  at(1159, 442, things.steel(106, 18)) +
  sitting(1212, 443, 'green');

const hud = () =>
  fill('M0 0H1280V70H0Z', C.white, 0.8) +
  text(328, 46, 'Shots:', 30, C.blue, HUD) +
  text(423, 48, 3, 30, '#575757', HUD) +
  text(708, 46, 'Points:', 30, C.blue, HUD) +
  text(813, 48, '1,300', 30, '#575757', HUD) +
  button(1147, 9, 52, 3.5, 'notes') +
  button(1218, 9, 52, 3.5, 'pause');

/** In the middle of a round: one bather is in the water, one on its way, the next marble in the air. */
export const play = () =>
  [
    scenery(),
    firstRaft() + secondRaft() + tower(),
    turned(826, 470, 28, [55, 48], smallTurtle('red', 'knocked')),
    // a plank has just given way
    turned(842, 566, 0, [128, 126], at(19, 19, things.dust(), 0.7)),
    [
      [796, 540, -30],
      [880, 520, 40],
      [838, 512, 80],
    ]
      .map(([x = 0, y = 0, degrees]) => turned(x, y, degrees ?? 0, [24, 14], things.splinter()))
      .join(''),
    text(842, 574, '+150', 25, '#575757', { font: 'Fredoka SemiBold' }),
    turned(456, 586, -4, [55, 48], smallTurtle('blue', 'wet')),
    at(462, 464, things.marble()),
    at(60, 555, at(0, -11, things.cannon()), 1, -18.5),
    at(20, 533, things.boat()),
    fill(`M0 ${SURFACE}H1280V768H0Z`, '#30b6fc', 0.4),
    at(0, 587, waves()),
    text(456, 536, '+1000', 25, '#575757', { font: 'Fredoka SemiBold' }),
    at(687, 328, things.crosshair()),
    hud(),
  ].join('');

const MENU = [
  ['Play Game', 'M30 18V82Q30 90 37 86L84 56Q90 50 84 44L37 14Q30 10 30 18Z'],
  ['Instructions', 'M48 24Q28 10 6 18V80Q28 72 48 86ZM52 24Q72 10 94 18V80Q72 72 52 86Z'],
  [
    'Secret Code',
    'M30 28a22 22 0 1 0 14 39H56V79H70V67H80V79H94V54H51A22 22 0 0 0 30 28ZM30 42a9 9 0 1 1 -.1 0Z',
  ],
] as const;

const menuButton = (y: number, label: string, icon: string) =>
  at(
    826,
    y,
    fill(box(0, 0, 330, 84, 42), C.white) +
      fill(box(4, 4, 322, 76, 38), C.blue) +
      at(30, 20, `<path d="${icon}" fill="#fff" fill-rule="evenodd"/>`, 0.44) +
      text(92, 53, label, 32, C.white, HUD),
  );

export const menu = () =>
  [
    background(),
    character(),
    fill(box(796, 214, 390, 400, 28), C.dusk, 0.12),
    fill(box(790, 206, 390, 400, 28), C.white, 0.92),
    MENU.map(([label, icon], i) => menuButton(240 + i * 122, label, icon)).join(''),
    fill(box(1098, 24, 150, 54, 27), C.white) +
      at(1112, 32, gem(), 0.15) +
      text(1162, 61, 125, 28, C.ink, HUD),
    fill('M0 0H133V1A53 53 0 0 1 80 54H0Z', C.white) +
      fill(oval(30, 26, 20), C.blue) +
      icon('back', 30, 26, 25) +
      text(60, 30, 'Back', 20, C.blue, HUD),
  ].join('');
