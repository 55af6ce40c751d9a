// A night in which everybody sleeps. Each thing is drawn where it stands on a stage of 1280 by 768.
import { sleepingPenguin } from '../../drawing/figures/penguin';
import { at, clip, fade, fill, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { bookHouse, cypress, ground, pencil, tree } from '../../drawing/scenery';
import { box, oval, type Point, pebble } from '../../drawing/shapes';

/** Drawn by day, seen by moonlight; windows stay lit. */
const atNight = (body: string, share: number) =>
  body
    .replace(/#[0-9a-f]{6}/gi, (colour) => mix(colour, '#1b4672', share))
    .replaceAll(mix('#5aa9cf', '#1b4672', share), '#ffdf8a');

/** Dots of a picture that somebody has begun to join. */
const constellation = (x: number, y: number, dots: readonly Point[], joined: number) =>
  at(
    x,
    y,
    stroke(
      dots
        .slice(0, joined)
        .map(([a, b], i) => `${i ? 'L' : 'M'}${a} ${b}`)
        .join(''),
      '#9cc7e8',
      2,
      0.4,
    ) + fill(dots.map(([a, b], i) => oval(a, b, i % 3 ? 2.6 : 3.6)).join(''), '#d8ecfb', 0.8),
  );

const BOOK: readonly Point[] = [
  [74, 18],
  [0, 0],
  [0, 78],
  [74, 98],
  [148, 78],
  [148, 0],
  [74, 18],
  [74, 98],
];
const PENCIL: readonly Point[] = [
  [0, 112],
  [8, 80],
  [66, 10],
  [90, 30],
  [32, 100],
  [0, 112],
  [8, 80],
  [32, 100],
];

const bank = (y: number, colour: string, shift: number) =>
  fill(
    `${Array.from({ length: 12 }, (_, i) => pebble(i * 122 + shift, y - ((i * 37) % 30), 190, 150)).join('')}M0 ${y + 60}H1280V768H0Z`,
    colour,
  );

const MOON: Point = [944, 104];

/** The sky in the moon's light, with a bed of clouds at its foot. */
export function sky() {
  const { def, url } = fade('#0d2749', '#3a76a8', 0, 768);
  const small = Array.from({ length: 46 }, (_, i) =>
    oval((i * 397) % 1280, (i * 151) % 520, i % 4 ? 1.2 : 2),
  );
  return [
    def + fill('M0 0H1280V768H0Z', url),
    fill(small.join(''), C.white, 0.45),
    constellation(1150, 300, PENCIL, 7),
    constellation(56, 330, BOOK, 7),
    `<radialGradient id="moonlight" gradientUnits="userSpaceOnUse" cx="${MOON[0]}" cy="${MOON[1]}" r="210"><stop offset=".28" stop-color="#fff0b8" stop-opacity=".46"/><stop offset=".55" stop-color="#fff0b8" stop-opacity=".14"/><stop offset="1" stop-color="#fff0b8" stop-opacity="0"/></radialGradient>`,
    fill(oval(...MOON, 210), 'url(#moonlight)'),
    bank(690, '#2c6293', 20) + bank(734, '#3b75a6', -40),
  ].join('');
}

/** The moon is a lamp on a cord, and it is switched on. */
export function moon() {
  const [x, y, r] = [MOON[0], MOON[1], 66];
  return [
    stroke(`M${x} -10V${y - r}`, '#88a6c4', 4),
    stroke(`M${x + 34} ${y + r - 14}V${y + r + 30}`, '#88a6c4', 3) +
      fill(oval(x + 34, y + r + 36, 7), C.gold),
    soft(oval(x, y, r), '#ffeeb5', 10),
    fill(
      oval(x - 34, y - 34, 11, 9) +
        oval(x + 34, y - 36, 7, 6) +
        oval(x + 8, y - 46, 5) +
        oval(x - 14, y + 44, 9, 6),
      '#f0d48a',
      0.8,
    ),
    stroke(`M${x - 32} ${y - 2}q11 10 22 0M${x + 10} ${y - 2}q11 10 22 0`, '#a5794d', 5),
    stroke(`M${x - 8} ${y + 20}q8 7 16 0`, '#a5794d', 4.5),
    fill(oval(x - 38, y + 16, 10, 6) + oval(x + 38, y + 16, 10, 6), '#f5b08a', 0.6),
    soft(box(x - 14, y - r - 9, 28, 15, 5), '#88a6c4', 3),
  ].join('');
}

/** A meteor that flies to the left: the point of a pencil, and the line that it draws. */
export const meteor = () =>
  fill('M20 -7L211 0L20 7Z', '#ffe9a8', 0.35) +
  fill('M20 -4L140 0L20 4Z', C.white, 0.6) +
  fill('M0 0L22 -9Q28 0 22 9Z', '#ffe9a8') +
  fill('M0 0L8 -3.300V3.300Z', '#4b4a6a');

/** A piece of land, worn to a point like a pencil; (0, 0) is the middle of its ground, `half` its half width. */
function land(half: number, depth: number, far: number) {
  const [w, d] = [half / 150, depth / 178];
  const p = (x: number, y: number) => `${(x * w).toFixed(1)} ${(y * d).toFixed(1)}`;
  const earth = `M${p(-150, 0)}C${p(-150, 40)} ${p(-104, 54)} ${p(-84, 90)}C${p(-66, 126)} ${p(-30, 134)} ${p(-10, 164)}C${p(-2, 178)} ${p(12, 178)} ${p(20, 162)}C${p(36, 126)} ${p(66, 130)} ${p(84, 90)}C${p(100, 56)} ${p(150, 40)} ${p(150, 0)}Z`;
  const layers = stroke(
    `M${p(-140, 46)}Q${p(0, 64)} ${p(140, 46)}M${p(-90, 92)}Q${p(0, 110)} ${p(90, 92)}`,
    '#e6c08a',
    5 * Math.min(1, w),
    0.5,
  );
  return atNight(
    soft(earth, '#b98055', 7) +
      clip(
        earth,
        layers +
          fill(
            `M${p(-60, 146)}Q${p(0, 134)} ${p(60, 146)}V${p(0, 190).split(' ')[1]}H${p(-60, 0).split(' ')[0]}Z`,
            '#57486a',
          ),
      ) +
      soft(
        pebble(0, -13 * Math.min(1.3, d + 0.4), half * 2.12, 34 * Math.min(1.3, d + 0.4), 0.5),
        C.meadow,
        5,
      ),
    far,
  );
}

/** A night cloud: dark, so that nobody takes it for one of the clouds with words. */
const nightCloud = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    fill(
      pebble(-92, -48, 112, 76) +
        pebble(-10, -84, 150, 112) +
        pebble(82, -52, 116, 80) +
        box(-152, -18, 296, 46, 23),
      colour,
    ),
    size,
  );

export const cloudRear = () => nightCloud(500, 74, 0.7, '#27568a');
export const cloudFront = () => nightCloud(1150, 764, 0.9, '#4682b3');

export const tinyRockLeft = () => at(182, 103, land(26, 34, 0.62) + atNight(cypress(2, -4, 0.28), 0.62));
export const tinyRockRear = () => at(1130, 120, land(24, 30, 0.62) + atNight(tree(-2, -2, 0.14), 0.62));
export const leftRock01 = () =>
  at(62, 168, atNight(tree(34, -2, 0.32) + cypress(-34, -2, 0.5), 0.42) + land(78, 84, 0.42));
export const leftRock02 = () =>
  at(318, 136, atNight(bookHouse(-8, -2, 0.4, C.purple) + cypress(38, -2, 0.4), 0.5) + land(66, 66, 0.5));
export const frontRock = () =>
  at(
    598,
    76,
    atNight(pencil(-16, -2, 26, C.blue) + pencil(0, -2, 36, C.gold) + pencil(16, -2, 22, C.coral), 0.42) +
      land(46, 48, 0.42),
  );
export const frontRockRight = () => at(1216, 122, atNight(tree(-8, -2, 0.3), 0.42) + land(80, 92, 0.42));

/** Two rocks with a rope bridge between them. */
export const middleRock = () =>
  at(
    0,
    9,
    [
      stroke('M508 164Q566 200 624 162', mix('#e6c08a', '#1b4672', 0.4), 6),
      stroke(
        'M508 146Q566 182 624 144M528 157V176M548 163V184M568 165V186M588 162V181M606 155V173',
        mix('#e6c08a', '#1b4672', 0.5),
        2.5,
      ),
      at(486, 166, atNight(cypress(-12, -2, 0.34), 0.5) + land(42, 50, 0.5)),
      at(662, 164, atNight(bookHouse(6, -2, 0.36, C.coral), 0.5) + land(52, 54, 0.5)),
    ].join(''),
  );

/** The near island: its lawn lies free, for the finished words rest above it. */
export const floatingRockFront = () =>
  at(
    962,
    634,
    [
      atNight(tree(206, -4, 0.56) + tree(-118, -6, 0.3), 0.24),
      atNight(bookHouse(-176, -2, 0.52, C.orange), 0.2),
      land(252, 124, 0.22),
      ground(134, 7, 64) +
        atNight(pencil(116, 6, 34, C.blue) + pencil(132, 8, 46, C.gold) + pencil(148, 8, 28, C.coral), 0.2),
      ground(-80, 10, 62) + at(-80, 10, sleepingPenguin(), 0.2),
    ].join(''),
  );
