// Pictures of words: sky, plants and animals, each alone in a 200 x 200 box and known at 80.
import { eyes, mouth } from '../figures/face';
import { at, draw, fill, type Part, pair, shape, stroke } from '../paint';
import { C, lineOf, mix } from '../palette';
import { box, curve, leaf, limb, oval, pebble, star } from '../shapes';

/** Everything below is drawn about (0, 0), which comes to (x, y), in the size that fills the box. */
const picture = ([x, y, scale]: [x: number, y: number, scale: number], ...layers: string[]) =>
  at(x, y, layers.join(''), scale);

const part = (d: string, colour: string, size = 5, more: Omit<Part, 'd' | 'colour' | 'size'> = {}) =>
  shape(d, colour, size, { line: 9, ...more });

/** A lined noodle along a line: tails, thin legs, stems. */
const rope = (d: string, colour: string, width: number) =>
  stroke(d, lineOf(colour), width + 9) + stroke(d, colour, width);

/** What stands throws a shadow on the ground, at y 88. */
const ground = (width: number, x = 0) => fill(oval(x + 5, 88, width / 2, 7), C.dusk, 0.17);

/** A path written in absolute points, turned about (0, 0). */
const turned = (d: string, degrees: number) => {
  const [cos, sin] = [Math.cos(degrees / 57.3), Math.sin(degrees / 57.3)];
  return d.replace(/(-?[\d.]+)[ ,](-?[\d.]+)/g, (_, x, y) =>
    [x * cos - y * sin, x * sin + y * cos].map((value) => value.toFixed(1)).join(' '),
  );
};

const around = (count: number, draw: (degrees: number, i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw((i * 360) / count, i)).join('');

/** Numbers written "1,2 3,4". */
const numbers = (places: string) => places.split(' ').map((place) => place.split(',').map(Number));

/** Bars across a limb, from its second point to the one before the last. */
const bars = (through: string, half: number, colour: string, width: number) => {
  const spine = numbers(through).flatMap(([x = 0, y = 0], i, all) => {
    const [nextX = x, nextY = y] = all[i + 1] ?? [];
    return [[x, y] as const, [(x + nextX) / 2, (y + nextY) / 2] as const];
  });
  return spine
    .slice(1, -3)
    .map(([x, y], i) => {
      const [before = [x, y], after = [x, y]] = [spine[i], spine[i + 2]];
      const degrees = Math.round(Math.atan2(after[1] - before[1], after[0] - before[0]) * 57.3);
      return at(x, y, stroke(`M0 ${-half}V${half}`, colour, width), 1, degrees);
    })
    .join('');
};

/** The one eye of an animal seen from its left side. */
const eye = (x: number, y: number, h: number, skin: string) =>
  fill(pebble(x, y - h * 0.58, h * 0.94, h * 1.12, 0.56), lineOf(skin)) +
  fill(pebble(x, y - h * 0.5, h * 0.8, h, 0.56), C.white) +
  fill(oval(x - h * 0.06, y + h * 0.05, h * 0.28, h * 0.35), '#2b1540') +
  fill(oval(x - h * 0.15, y - h * 0.1, h * 0.12), C.white);

const smile = (x: number, y: number, w: number) =>
  stroke(`M${x} ${y}q${w / 2} ${w * 0.45} ${w} 0`, C.plum, 5);

/** A body on four legs, seen from its left side. The head comes on top, at the left. */
function onFourLegs(colour: string, foot: string, marks = '', body = box(-44, -16, 126, 78, 36)) {
  const leg = (x: number) => box(x - 12, 30, 24, 57, 9);
  const feet = fill('M-99 74H99V99H-99Z', foot);
  return (
    ground(150, 14) +
    part(leg(4) + leg(40), mix(colour, C.dusk, 0.2), 3, { inside: feet }) +
    part(body + leg(-26) + leg(68), colour, 7, { inside: marks + feet })
  );
}

const whiskers = (x: number, y: number, colour: string) =>
  stroke(`M${-x} ${y}l-22 -5M${-x} ${y + 9}l-21 4M${x} ${y}l22 -5M${x} ${y + 9}l21 4`, colour, 4);

// sky

const sun = () =>
  picture(
    [100, 102, 0.98],
    part(star(0, 0, 94, 11, 0.74), C.orange, 6),
    part(oval(0, 0, 57), C.gold, 8, { inside: fill(oval(-22, -23, 18, 12), C.white, 0.5) }),
  );

const moon = () =>
  picture(
    [98, 103, 1.03],
    part('M30 -88A88 88 0 1 0 86 34A70 70 0 0 1 30 -88Z', C.gold, 10, {
      inside: fill(oval(-46, 10, 14) + oval(-16, 52, 10) + oval(-32, -36, 8), mix(C.gold, C.orange, 0.5)),
    }),
  );

const starOfSky = () =>
  picture(
    [100, 109, 1.08],
    part(around(5, (a) => turned('M0 -88L29 -31L0 20L-29 -31Z', a)) + oval(0, 0, 36), C.gold, 9, {
      inside: fill(oval(-20, -20, 14, 9), C.white, 0.5),
    }),
  );

const cloud = () =>
  picture(
    [100, 103, 0.99],
    part(
      pebble(-50, -14, 84, 66) +
        pebble(-8, -58, 100, 96) +
        pebble(50, -28, 84, 80) +
        box(-80, 10, 160, 42, 20),
      '#E4F4FC',
      9,
      { inside: stroke('M-34 -8Q-26 -32 -4 -32M22 16Q28 0 46 0', '#B9D9EA', 7) },
    ),
  );

// plants and what lies on the ground

const tree = () =>
  picture(
    [100, 100, 1],
    ground(96),
    part('M-15 88Q-8 50 -12 10H12Q8 50 17 88Q0 82 -15 88Z', C.earth, 5),
    part(
      pebble(-42, -40, 88, 80) + pebble(42, -44, 90, 84) + pebble(0, -92, 108, 110) + pebble(0, -30, 110, 74),
      C.leaf,
      9,
      {
        inside: stroke(
          'M-62 -2q4 16 18 10q6 16 22 6M8 -42q4 16 18 10q6 16 22 6M18 20q4 14 16 8q6 12 18 4M-32 -66q4 12 14 8',
          mix(C.leaf, C.deep, 0.75),
          6,
        ),
      },
    ),
  );

const leafOfTree = () => {
  const blade = turned('M0 62C-66 50 -62 -34 0 -98C62 -34 66 50 0 62Z', 38);
  const veins = turned(
    'M0 60L0 -78M0 34L-30 10M0 34L30 10M0 4L-29 -20M0 4L29 -20M0 -26L-20 -45M0 -26L20 -45',
    38,
  );
  return picture(
    [99, 96, 1.08],
    rope(turned('M0 56Q-4 80 6 98', 38), C.deep, 8),
    part(blade, '#5DBB63', 8, { inside: stroke(veins, mix(C.leaf, C.deep, 0.6), 6) }),
  );
};

const flower = () => {
  const petal = (degrees: number) => turned('M0 0C-42 -24 -26 -64 0 -64C26 -64 42 -24 0 0Z', degrees);
  return picture(
    [100, 99, 0.96],
    rope('M0 0Q8 50 0 90', C.leaf, 8),
    part(leaf(2, 86, 62, 34, 56) + leaf(0, 88, 62, 34, -56), C.leaf, 4),
    at(0, -29, part(around(6, petal), C.coral, 6) + part(oval(0, 0, 21), C.gold, 5)),
  );
};

const shell = () =>
  picture(
    [100, 100, 1],
    part(box(-29, 52, 58, 30, 11), '#F7B79C', 4),
    part(
      'M0 70C-34 65 -94 25 -90 -16C-88 -41 -70 -50 -61 -45C-58 -72 -31 -84 -22 -72C-13 -90 13 -90 22 -72C31 -84 58 -72 61 -45C70 -50 88 -41 90 -16C94 25 34 65 0 70Z',
      '#FBCDB0',
      8,
      { inside: stroke('M0 79L-58 -40M0 79L-22 -67M0 79L22 -67M0 79L58 -40', '#D98F6B', 7) },
    ),
  );

const stone = () => {
  const grey = '#A7B0BF';
  return picture(
    [100, 96, 1.03],
    fill(oval(5, 62, 88, 9), C.dusk, 0.17),
    part('M-88 38L-74 -10L-34 -48L24 -54L66 -24L88 30L74 60L-70 62Z', grey, 8, {
      inside:
        fill('M-99 -20L-34 -60H40L28 -22L-20 -8L-74 -6Z', mix(grey, C.white, 0.4)) +
        fill('M28 -22L99 -50V99H40L54 20Z', mix(grey, C.dusk, 0.2)) +
        stroke('M-20 -8L-30 20L-18 34L-28 54', mix(grey, C.dusk, 0.5), 6),
    }),
  );
};

const feather = () => {
  const vane =
    'M0 52C-24 50 -36 36 -37 20L-18 12L-40 0C-42 -14 -42 -24 -40 -34L-20 -38L-38 -50C-32 -78 -16 -98 12 -108C32 -84 42 -50 40 -26L22 -16L39 -8C38 20 26 48 0 52Z';
  const barbs = 'M0 34L18 20M0 4L18 -10M2 -36L22 -54M2 -62L-14 -72M0 -18L-14 -26M0 22L-12 16';
  return picture(
    [94, 102, 1.08],
    rope(turned('M0 40L-2 96', 38), C.cream, 7),
    part(turned(vane, 38), '#58B7E0', 7, {
      inside:
        stroke(turned(barbs, 38), '#2F86BC', 5) + stroke(turned('M0 60C4 20 -2 -40 6 -84', 38), C.cream, 7),
    }),
  );
};

const nest = () => {
  const [straw, dark] = ['#B9824F', '#7E4F36'];
  const egg = (x: number, y: number) =>
    part(pebble(x, y, 46, 60, 0.6), '#A9E0E4', 5, {
      inside: fill(oval(x - 8, y + 18, 4) + oval(x + 8, y + 12, 3) + oval(x + 4, y + 28, 4), '#4E9BA8'),
    });
  return picture(
    [100, 88, 0.9],
    part(oval(0, 2, 78, 24), dark, 4),
    egg(-32, -40) + egg(34, -38) + egg(0, -48),
    part(
      'M-88 -2Q-60 22 0 24Q60 22 88 -2Q92 70 0 74Q-92 70 -88 -2Z' +
        limb('-70,10 -96,-6', 5) +
        limb('66,12 96,0', 5) +
        limb('-60,54 -88,60', 5) +
        limb('56,56 84,66', 5),
      straw,
      8,
      {
        inside:
          stroke('M-80 14Q-20 52 60 28M-70 44Q0 20 82 26M-50 64Q10 36 76 50M-84 30Q-40 60 30 62', dark, 5) +
          stroke('M-74 24Q0 40 74 14M-64 54Q0 54 60 40', mix(straw, C.white, 0.45), 5),
      },
    ),
  );
};

const web = () => {
  const reach = [88, 78, 94, 80, 86, 78, 92, 82];
  const knot = (i: number, part: number) => turned(`0 ${-(reach[i % 8] ?? 0) * part}`, i * 45);
  const threads = around(8, (_, i) => `M0 0L${knot(i, 1)}`);
  const ring = (part: number) =>
    `M${knot(0, part)}${around(8, (a, i) => `Q${turned(`0 ${-62 * part}`, a + 22.5)} ${knot(i + 1, part)}`)}Z`;
  return picture(
    [99, 101, 0.94],
    part(ring(1), C.denim, 0, { line: 17, lit: 0, shade: 0 }),
    stroke(threads + ring(1) + ring(0.72) + ring(0.44), '#EAF3FB', 6) + fill(oval(0, 0, 9), '#EAF3FB'),
  );
};

// birds

const birdLegs = (x: number, gap: number, colour: string) =>
  [x, x + gap]
    .map((foot) => rope(`M${foot} 50V82M${foot - 13} 84L${foot} 78L${foot + 11} 84`, colour, 5))
    .join('');

const duck = () => {
  const green = '#2F9468';
  return picture(
    [102, 100, 0.95],
    ground(90, 10),
    part([6, 42].map((x) => box(x - 6, 60, 12, 24, 4) + pebble(x - 6, 74, 40, 14)).join(''), C.orange, 3),
    part('M-60 -54C-80 -50 -99 -46 -98 -34C-97 -20 -70 -20 -52 -28Z', C.gold, 4),
    part(
      curve('-58,14 -30,-6 30,-12 66,-10 92,-34 90,16 62,58 0,70 -46,56', true) +
        limb('-36,30 -34,-30', 25, 22) +
        pebble(-36, -88, 76, 72, 0.55),
      '#D9CDBD',
      8,
      {
        inside:
          fill(oval(-46, 36, 52, 46), '#9A6242') +
          fill('M-99 -99H20V-16H-6Q-36 4 -70 -8H-99Z', green) +
          stroke('M-70 -6Q-36 8 -4 -10', C.white, 10),
      },
    ),
    part(leaf(-8, 18, 84, 52, 84, -0.1), '#A99784', 5, { inside: stroke('M38 28L64 22', C.blue, 12) }),
    eye(-42, -54, 27, green),
  );
};

const hen = () =>
  picture(
    [92, 105, 0.88],
    ground(76),
    birdLegs(-12, 30, C.gold),
    part(leaf(50, 12, 74, 36, 22) + leaf(56, 16, 74, 36, 48) + leaf(52, 26, 66, 34, 72), '#8E4A32', 4),
    part(curve('-62,10 -40,-40 -14,-34 20,0 64,-12 74,22 48,60 0,70 -44,56', true), '#D98A4E', 8, {
      inside: fill(oval(-46, 40, 32, 34), C.cream),
    }),
    part(leaf(-12, 16, 78, 50, 86, 0.08), '#B5673A', 5),
    part(pebble(-52, -96, 28, 36) + pebble(-34, -98, 28, 36) + pebble(-16, -88, 24, 32), C.wrong, 4),
    part('M-66 -48L-94 -36L-64 -26Z', C.gold, 3),
    part(pebble(-62, -32, 20, 34, 0.65), C.wrong, 3),
    part(pebble(-36, -78, 62, 74, 0.5), '#D98A4E', 0, { line: 0, shade: 0, lit: 0 }),
    eye(-42, -46, 26, '#D98A4E'),
  );

const chick = () =>
  picture(
    [100, 103, 0.97],
    ground(90),
    part(
      limb('-20,60 -20,82', 4) + pebble(-22, 74, 36, 14) + limb('20,60 20,82', 4) + pebble(22, 74, 36, 14),
      C.orange,
      3,
    ),
    part(leaf(-4, -62, 30, 15, -30) + leaf(0, -62, 36, 16, 4) + leaf(4, -62, 28, 15, 36), C.gold, 3),
    pair(() => part(leaf(0, 0, 42, 32, 228), C.gold, 4), 52, 14),
    part(pebble(0, -72, 134, 146, 0.6, 0.8), '#FFDB5C', 9),
    eyes(0, -20, 36, C.gold, { gap: 1.3 }),
    fill(oval(-46, 8, 11, 7) + oval(46, 8, 11, 7), C.coral, 0.6),
    part('M-15 2Q0 -12 15 2Q6 20 0 20Q-6 20 -15 2Z', C.orange, 3, { line: 7 }),
  );

const bird = () =>
  picture(
    [95, 97, 0.93],
    ground(60),
    birdLegs(-14, 28, '#C9762F'),
    part(limb('44,24 92,-6', 14, 10) + limb('44,30 94,12', 12, 9), '#2F73B8', 4),
    part(curve('-66,-30 -50,-70 -10,-78 22,-52 46,-14 66,14 44,52 -4,64 -48,48 -66,8', true), '#4BA3E3', 8, {
      inside: fill(oval(-46, 38, 46, 46), '#F3A05F'),
    }),
    part('M-62 -44L-92 -28L-60 -20Z', C.gold, 3),
    part(leaf(-14, 0, 86, 52, 106, 0.1), '#2F73B8', 5, {
      inside: stroke('M24 22L50 30M16 34L40 42', '#8CC8F2', 5),
    }),
    eye(-34, -38, 30, '#4BA3E3'),
  );

const owl = () => {
  const feather = '#A8734A';
  const disc = oval(-27, -34, 34, 36) + oval(27, -34, 34, 36);
  return picture(
    [100, 102, 0.98],
    ground(80),
    part(pebble(-20, 72, 34, 16) + pebble(20, 72, 34, 16), C.gold, 3),
    part(leaf(-30, -56, 50, 34, -34) + leaf(30, -56, 50, 34, 34), feather, 4),
    part(pebble(0, -82, 134, 162, 0.55, 0.8), feather, 9, {
      inside:
        fill(oval(0, 48, 44, 44), C.cream) +
        stroke('M-22 30q8 9 16 0M6 30q8 9 16 0M-8 46q8 9 16 0M-22 60q8 9 16 0M6 60q8 9 16 0', feather, 5) +
        fill(disc, C.cream),
    }),
    pair(() => part(leaf(0, 0, 80, 38, 192, 0.08), '#7E5136', 4), 60, -2),
    eyes(0, -34, 46, feather, { gap: 1.14 }),
    part('M-11 -22Q0 -30 11 -22Q6 2 0 4Q-6 2 -11 -22Z', C.gold, 3, { line: 7 }),
  );
};

const penguin = () =>
  picture(
    [100, 101, 0.98],
    ground(96),
    part(pebble(-24, 70, 46, 19, 0.6) + pebble(24, 70, 46, 19, 0.6), C.orange, 4),
    pair(() => part(leaf(0, 0, 76, 32, 208, 0.08), C.denim, 4), 50, -6),
    part(pebble(0, -92, 122, 170, 0.66, 0.76), C.denim, 8, {
      inside: fill(
        pebble(-21, -66, 50, 74, 0.5) + pebble(21, -66, 50, 74, 0.5) + pebble(0, -30, 94, 116, 0.6, 0.8),
        '#eef4fa',
      ),
    }),
    eyes(0, -38, 36, C.denim, { gap: 1 }),
    part('M-19 -16Q0 -30 19 -16Q8 4 0 4Q-8 4 -19 -16Z', C.orange, 4, { line: 7 }),
  );

// animals of the farm

const goat = () => {
  const [coat, horn] = ['#EFE3D2', '#A08468'];
  return picture(
    [105, 102, 0.91],
    rope('M78 -2Q92 -10 88 -26', coat, 11),
    onFourLegs(coat, '#6B5147', fill(oval(50, -10, 34, 24), '#C79C74')),
    at(
      -38,
      0,
      part(leaf(0, 12, 48, 26, 180), '#C9B8A4', 3) +
        pair(() => part(limb('0,0 -4,-20 -24,-36', 10, 4), horn, 3), 14, -52) +
        pair(() => part(leaf(0, 0, 44, 24, 254), coat, 3), 26, -36) +
        part(pebble(0, -64, 72, 90, 0.34, 0.7), coat, 6, { inside: fill(oval(0, 22, 30, 22), '#F7C9B6') }) +
        eyes(0, -24, 28, coat, { gap: 1.2 }) +
        fill(oval(-8, 6, 3, 4) + oval(8, 6, 3, 4), C.plum) +
        mouth(0, 14, 14),
    ),
  );
};

const sheep = () => {
  const [wool, skin] = ['#F6F0E6', '#7D6478'];
  const locks = numbers('-30,2 -28,40 0,54 30,56 60,42 72,12 58,-16 26,-28 -8,-24');
  return picture(
    [103, 96, 0.92],
    ground(140, 14),
    part([-28, 2, 34, 60].map((x) => box(x - 10, 50, 20, 37, 7)).join(''), skin, 3),
    part(locks.map(([x = 0, y = 0]) => oval(x, y, 24)).join('') + oval(20, 14, 60, 44), wool, 8),
    at(
      -42,
      -4,
      pair(() => part(leaf(0, 0, 40, 24, 250), skin, 3), 24, -30) +
        part(pebble(0, -52, 68, 82, 0.4, 0.7), skin, 6, {
          inside: fill(oval(0, 18, 28, 18), mix(skin, C.cream, 0.4)),
        }) +
        eyes(0, -18, 28, skin, { gap: 1.16 }) +
        part(oval(-20, -46, 17) + oval(0, -54, 20) + oval(20, -46, 17), wool, 4) +
        fill(oval(-6, 10, 3, 4) + oval(6, 10, 3, 4), C.dusk) +
        mouth(0, 16, 14),
    ),
  );
};

const cow = () => {
  const [coat, patch] = ['#FAF6F1', '#544263'];
  return picture(
    [101, 100, 0.87],
    rope('M74 0Q94 -4 93 22', coat, 7) + part(leaf(93, 18, 38, 22, 180), patch, 3),
    onFourLegs(coat, patch, fill(oval(52, -12, 30, 24) + oval(22, 40, 19, 14), patch)),
    at(
      -38,
      -4,
      pair(() => part(limb('0,0 -10,-8 -10,-24', 8, 4), C.cream, 3), 22, -56) +
        pair(() => part(leaf(0, 0, 36, 26, 262), patch, 3), 34, -44) +
        part(pebble(0, -70, 86, 90, 0.4, 0.8), coat, 6, { inside: fill(oval(30, -40, 30, 34), patch) }) +
        eyes(0, -34, 30, coat, { gap: 1.24 }) +
        part(pebble(0, -16, 82, 46, 0.55, 0.8), '#F7B4AE', 5) +
        fill(oval(-16, 2, 5, 6) + oval(16, 2, 5, 6), C.plum) +
        mouth(0, 14, 20),
    ),
  );
};

const pig = () => {
  const [skin, deep] = ['#F9AFB4', '#E9838F'];
  return picture(
    [95, 99, 0.94],
    rope('M78 10C98 14 100 -12 88 -10C78 -8 84 8 100 -2', skin, 5),
    onFourLegs(skin, deep, '', box(-48, -22, 132, 86, 42)),
    at(
      -36,
      -2,
      pair(() => part(leaf(0, 0, 40, 36, -20), deep, 3), 32, -46) +
        part(pebble(0, -70, 106, 98, 0.55, 0.8), skin, 6) +
        eyes(0, -38, 30, skin, { gap: 1.7 }) +
        part(pebble(0, -30, 46, 34, 0.5, 0.8), deep, 4) +
        fill(oval(-9, -13, 4, 6) + oval(9, -13, 4, 6), C.plum) +
        mouth(0, 12, 22),
    ),
  );
};

const horse = () => {
  const [coat, mane] = ['#C07A45', '#5E3A45'];
  const leg = (x: number) => box(x - 9, 20, 18, 67, 7);
  const hooves = fill('M-99 75H99V99H-99Z', mane);
  return picture(
    [97, 106, 0.92],
    ground(120, 14),
    part(limb('62,2 88,8 94,34 88,62', 9, 9) + leaf(88, 50, 34, 20, 190), mane, 4),
    part(leg(0) + leg(40), mix(coat, C.dusk, 0.2), 3, { inside: hooves }),
    part(oval(-22, -74, 17) + oval(-8, -54, 17) + oval(2, -32, 17) + oval(10, -12, 15), mane, 4),
    part(leaf(-40, -66, 36, 18, -8) + leaf(-24, -66, 36, 18, 20), coat, 3),
    part(
      pebble(22, -14, 116, 66, 0.5, 0.9) +
        leg(-20) +
        leg(62) +
        limb('-8,18 -24,-16 -36,-52', 28, 21) +
        limb('-36,-52 -58,-38 -80,-20', 22, 16),
      coat,
      7,
      { inside: hooves + fill(oval(-88, -10, 22, 24), mix(coat, C.cream, 0.6)) },
    ),
    part(leaf(-32, -80, 30, 14, 222) + leaf(-30, -80, 26, 13, 196), mane, 2, { line: 7 }),
    eye(-55, -43, 25, coat),
    fill(oval(-86, -20, 3, 4), C.plum),
    smile(-86, -8, 16),
  );
};

// animals that sit and look at us

const sitting = (coat: string, chest: string, foot: string) =>
  ground(110) +
  part(pebble(0, -14, 94, 102, 0.72, 0.8), coat, 7, { inside: fill(oval(0, 22, 26, 34), chest) }) +
  part(limb('-17,34 -17,76', 11, 12) + limb('17,34 17,76', 11, 12), coat, 4, {
    inside: fill(oval(-17, 84, 17, 14) + oval(17, 84, 17, 14), foot),
  });

const nose = (y: number, colour: string = C.plum, w = 22) => fill(pebble(0, y, w, w * 0.7, 0.4), colour);

const dog = () => {
  const [coat, ear] = ['#E3AE6E', '#93593A'];
  return picture(
    [92, 102, 1.01],
    part(limb('34,66 72,52 80,16', 11, 8), coat, 4),
    sitting(coat, C.cream, C.cream),
    stroke('M-34 10Q0 26 34 10', lineOf(C.wrong), 19) + stroke('M-34 10Q0 26 34 10', C.wrong, 10),
    part(pebble(0, -92, 112, 102, 0.6, 0.8), coat, 7, { inside: fill(oval(26, -44, 24, 30), ear) }),
    pair(() => part(leaf(0, 0, 72, 44, 196, -0.1), ear, 5), 44, -78),
    eyes(0, -44, 32, coat, { gap: 1.2 }),
    fill(oval(0, -12, 30, 19), C.cream),
    part(pebble(0, -4, 18, 22, 0.6), C.coral, 2, { line: 6 }),
    mouth(0, -8, 30),
    nose(-28, C.plum, 26),
  );
};

const cat = () => {
  const [coat, stripe] = ['#A9A7BC', '#6B6786'];
  const bars = stroke(
    'M-12 -92V-72M0 -94V-68M12 -92V-72M-62 -34H-44M-60 -20H-46M62 -34H44M60 -20H46',
    stripe,
    7,
  );
  return picture(
    [83, 104, 0.99],
    part(limb('30,72 78,70 82,26 66,4', 10, 10), coat, 4, {
      inside: stroke('M60 56L70 90M66 44L96 52M66 26L98 20', stripe, 7),
    }),
    sitting(coat, C.white, C.white),
    pair(
      () =>
        part('M-22 14L-24 -36Q-22 -42 -16 -38L24 -8Z', coat, 4, {
          inside: fill('M-14 8L-17 -26L8 -6Z', C.coral),
        }),
      32,
      -56,
    ),
    part(pebble(0, -82, 118, 92, 0.58, 0.8), coat, 7, { inside: bars }),
    eyes(0, -38, 34, coat, { gap: 1.3 }),
    fill(oval(-9, -10, 13, 10) + oval(9, -10, 13, 10), C.white),
    nose(-22, C.coral, 16),
    smile(-14, -9, 14) + smile(0, -9, 14),
    whiskers(34, -14, stripe),
  );
};

const fox = () => {
  const coat = '#EE7B33';
  return picture(
    [93, 102, 1.01],
    part('M20 84C50 96 100 76 94 26C90 8 74 -4 62 6C54 40 40 60 20 62Z', coat, 6, {
      inside: fill('M40 -10H110V30Q84 20 72 38Q64 22 50 34Z', C.white),
    }),
    sitting(coat, C.white, C.dusk),
    pair(
      () =>
        part('M-20 20L-28 -36Q-26 -42 -20 -38L24 0Z', coat, 4, {
          inside: fill('M-40 -50H10V-24L-36 -20Z', '#5A2E3C'),
        }),
      34,
      -52,
    ),
    part(
      'M0 -82C40 -82 54 -58 60 -40Q68 -26 80 -18C60 -4 36 20 0 22C-36 20 -60 -4 -80 -18Q-68 -26 -60 -40C-54 -58 -40 -82 0 -82Z',
      coat,
      7,
      { inside: fill('M0 30L-90 10V-16Q-44 -38 -10 -14L0 -4L10 -14Q44 -38 90 -16V10Z', C.white) },
    ),
    eyes(0, -40, 32, coat, { gap: 1.24 }),
    nose(-14, C.plum, 22),
    mouth(0, 5, 16),
  );
};

const rabbit = () => {
  const coat = '#E7D5C6';
  return picture(
    [96, 104, 0.96],
    part(oval(46, 66, 17), C.white, 3),
    sitting(coat, C.white, C.white),
    pair(
      () => part(leaf(0, 0, 74, 34, -8), coat, 4, { inside: fill(leaf(0, -2, 60, 17, -8), C.coral, 0.75) }),
      22,
      -30,
    ),
    part(pebble(0, -50, 104, 82, 0.58, 0.8), coat, 7),
    eyes(0, -12, 32, coat, { gap: 1.3 }),
    fill(oval(-9, 12, 13, 10) + oval(9, 12, 13, 10), C.white),
    part(box(-7, 16, 14, 12, 3), C.white, 0, { line: 5 }),
    nose(1, C.coral, 16),
    smile(-13, 13, 13) + smile(0, 13, 13),
  );
};

const bear = () => {
  const coat = '#9A6544';
  return picture(
    [100, 94, 1.03],
    onFourLegs(coat, '#74483A', '', pebble(20, -34, 136, 106, 0.5, 0.8)),
    at(
      -34,
      0,
      pair(() => part(oval(0, 0, 18), coat, 4, { inside: fill(oval(1, 2, 9), '#D59C78') }), 36, -58) +
        part(pebble(0, -70, 108, 94, 0.58, 0.8), coat, 7) +
        eyes(0, -32, 28, coat, { gap: 1.5 }) +
        fill(oval(0, -2, 29, 20), C.cream) +
        nose(-18, C.plum, 26) +
        mouth(0, 4, 20),
    ),
  );
};

const frog = () => {
  const skin = '#6CC04A';
  return picture(
    [100, 97, 0.86],
    ground(130),
    pair(() => part(limb('0,0 -34,-22 -24,26', 20, 15) + pebble(-34, 22, 56, 17), skin, 5), 44, 48),
    part(pebble(0, -30, 112, 110, 0.7, 0.8), skin, 7, { inside: fill(oval(0, 40, 38, 40), '#E9F3B0') }),
    part([-20, 20].map((x) => limb(`${x},40 ${x * 0.9},76`, 9) + pebble(x, 72, 38, 15)).join(''), skin, 4),
    part(pebble(-36, -82, 56, 60) + pebble(36, -82, 56, 60) + pebble(0, -58, 150, 82, 0.56, 0.8), skin, 8),
    eyes(0, -52, 40, skin, { gap: 1.8 }),
    fill(oval(-5, -20, 3) + oval(5, -20, 3), C.deep),
    stroke('M-46 -6Q0 20 46 -6', C.plum, 6),
  );
};

// small animals

const mouse = () => {
  const [coat, pink] = ['#B3ACBB', '#F1A3A6'];
  return picture(
    [101, 92, 0.97],
    ground(120, 4),
    rope('M60 66C96 74 100 34 78 24C62 16 66 -8 86 -6', pink, 7),
    part(oval(14, -36, 30), mix(coat, C.dusk, 0.14), 4),
    part(curve('-90,44 -62,4 -26,-20 26,-16 66,18 74,60 40,80 -30,80 -72,66', true), coat, 8, {
      inside: fill(oval(-30, 86, 60, 24), '#E9E3EA'),
    }),
    part(oval(-20, -30, 34), coat, 5, { inside: fill(oval(-18, -27, 21), C.coral, 0.8) }),
    part(pebble(-30, 74, 34, 13) + pebble(32, 74, 42, 13), pink, 2),
    eye(-52, 22, 28, coat),
    part(oval(-88, 42, 9), C.coral, 2, { line: 7 }),
    stroke('M-54 46L-26 40M-54 53L-26 55', lineOf(coat), 4),
    smile(-80, 57, 14),
  );
};

const snake = () => {
  const skin = '#63B54C';
  const spine = '92,34 76,62 50,66 26,44 2,42 -14,64 -42,70 -62,50 -54,10 -44,-30';
  return picture(
    [98, 101, 0.95],
    ground(150, 4),
    part(limb(spine, 6, 19) + pebble(-46, -88, 98, 66, 0.6, 0.7), skin, 7, {
      inside: bars(spine, 23, C.gold, 8),
    }),
    stroke('M-48 -30V-13M-48 -13L-56 -5M-48 -13L-40 -5', C.wrong, 6),
    eyes(-48, -60, 29, skin, { gap: 1.5 }),
    smile(-63, -38, 30),
  );
};

const snail = () => {
  const [skin, home] = ['#F0C08E', '#B5673A'];
  return picture(
    [96, 89, 1.0],
    ground(150),
    rope('M-62 10L-80 -38M-50 10L-42 -42', skin, 7),
    part(limb('90,80 30,72 -40,72 -58,56 -58,16', 6, 20) + oval(-30, 46, 26), skin, 5),
    part(oval(17, 8, 62), home, 9, {
      inside: stroke(
        'M20 12C14 0 36 -6 38 12C40 34 2 36 -2 10C-4 -24 52 -34 62 6',
        mix(home, C.cream, 0.6),
        9,
      ),
    }),
    eyes(-61, -52, 28, skin, { gap: 1.3 }),
    smile(-71, 28, 19),
  );
};

const worm = () => {
  const skin = '#F08E93';
  const spine = '90,72 64,68 44,30 18,16 -6,40 -26,68 -54,60 -64,20 -62,-24';
  return picture(
    [96, 88, 0.93],
    ground(150, 4),
    part(limb(spine, 12, 20) + pebble(-60, -62, 68, 62, 0.56, 0.8), skin, 7, {
      inside: bars(spine, 23, mix(skin, C.plum, 0.35), 5),
    }),
    eyes(-62, -34, 29, skin, { gap: 1.04 }),
    smile(-74, -12, 22),
  );
};

const bee = () =>
  picture(
    [93, 116, 1.0],
    part('M74 8L98 16L74 28Z', C.dusk, 2),
    part(leaf(18, -14, 84, 50, 34) + leaf(4, -14, 84, 50, -14), '#D6EFFA', 5),
    rope('M-44 -20Q-52 -48 -70 -52M-30 -22Q-30 -50 -42 -62', '#6B4A5C', 4),
    part(curve('-84,18 -66,-18 -20,-30 40,-22 80,14 42,54 -20,62 -66,48', true), C.gold, 8, {
      inside: stroke('M-2 -50Q16 16 -4 80M30 -50Q48 16 28 80M60 -50Q74 16 58 80', '#4A2A4E', 15),
    }),
    eye(-48, 8, 32, C.gold),
    smile(-64, 32, 22),
    fill(oval(-28, 34, 9, 6), C.coral, 0.7),
  );

const ant = () => {
  const skin = '#A8493C';
  const far = mix(skin, C.dusk, 0.3);
  return picture(
    [99, 95, 0.98],
    ground(140, 6),
    rope('M-4 22L-22 42L-20 84M2 22L12 46L10 84M6 20L40 40L46 82', far, 5),
    part(oval(52, 0, 42, 32), skin, 6),
    rope('M-10 26L-40 48L-44 85M0 28L-6 54L-6 85M10 24L52 44L72 85', skin, 6),
    part(oval(-2, 14, 24, 20), skin, 5),
    rope('M-66 -30L-70 -58L-90 -62M-46 -32L-38 -60L-54 -76', skin, 5),
    part(pebble(-54, -40, 74, 68, 0.5, 0.8), skin, 6),
    eye(-62, -8, 30, skin),
    smile(-76, 12, 18),
  );
};

const moth = () => {
  const [wing, mark, fluff] = ['#D9B88C', '#8C5F4A', '#F1E2C6'];
  const wings = () =>
    part('M0 14C-30 10 -70 30 -64 62C-58 88 -16 78 0 40Z', mix(wing, C.cream, 0.5), 5, {
      inside: fill(oval(-40, 54, 10), mark),
    }) +
    part('M0 -22C-30 -50 -74 -66 -94 -52C-98 -20 -74 26 0 22Z', wing, 6, {
      inside:
        stroke('M-100 -30Q-70 20 -20 34', mark, 9) +
        fill(oval(-56, -20, 15), mark) +
        fill(oval(-56, -20, 8), C.gold),
    });
  const feeler = () => {
    const plume = leaf(0, 0, 50, 17, -48, 0.22);
    return part(plume, fluff, 0, {
      line: 8,
      lit: 0,
      shade: 0,
      inside: at(0, 0, stroke('M-12 -8H12M-12 -18H16M-12 -28H20M-8 -38H24', mark, 4), 1, -40),
    });
  };
  return picture(
    [100, 108, 0.92],
    pair(feeler, 9, -52),
    pair(wings, 4, 0),
    part(pebble(0, -24, 34, 96, 0.3), '#A87B5B', 5, {
      inside: stroke('M-20 20H20M-20 36H20M-20 52H20', wing, 6),
    }),
    part(
      around(9, (a) => turned('M-9 0L0 -27L9 0Z', a)),
      fluff,
      2,
    ),
    part(pebble(0, -62, 54, 50, 0.55), fluff, 5),
    eyes(0, -37, 25, mark, { gap: 1 }),
  );
};

const wing = () => {
  const feathers = (places: string, width: number, colour: string) =>
    numbers(places)
      .map(([x = 0, y = 0, length = 0, degrees = 0]) => part(leaf(x, y, length, width, degrees), colour, 5))
      .join('');
  return picture(
    [91, 92, 0.93],
    feathers('-62,34,64,158 -56,24,98,140 -46,8,126,123 -36,-12,140,107 -26,-34,138,92', 46, '#EAF4FB'),
    feathers('-62,18,52,152 -54,6,68,132 -44,-12,82,113 -32,-34,90,95', 42, '#9AD3EE'),
    part(curve('-76,42 -88,-8 -68,-52 -20,-76 40,-78 42,-60 2,-44 -28,-22 -48,8 -58,40', true), '#3E93CC', 6),
  );
};

// animals of the water

const fish = () =>
  picture(
    [101, 116, 1.06],
    part(leaf(38, 6, 66, 56, 42) + leaf(38, 6, 66, 56, 138), '#2FA79B', 5),
    part(leaf(-6, -38, 50, 52, 12), '#2FA79B', 4),
    part(pebble(-16, -52, 140, 108, 0.5), '#56C9B4', 8, {
      inside:
        fill(oval(14, -22, 10) + oval(34, 0, 10) + oval(30, 26, 8), '#2FA79B') +
        fill(oval(-34, 50, 56, 25), C.cream),
    }),
    part(leaf(-18, 12, 40, 30, 112), '#2FA79B', 3),
    eye(-50, -12, 32, '#56C9B4'),
    smile(-72, 14, 20),
  );

const whale = () => {
  const skin = '#4D8ECF';
  return picture(
    [93, 106, 0.92],
    stroke('M-30 -46V-66C-30 -90 -62 -88 -60 -70M-30 -66C-30 -90 2 -88 0 -70', '#2E7FB8', 17) +
      stroke('M-30 -46V-66C-30 -90 -62 -88 -60 -70M-30 -66C-30 -90 2 -88 0 -70', '#A6E1F5', 8),
    part(
      leaf(76, -18, 44, 32, -34) +
        leaf(76, -18, 40, 30, 50) +
        curve('-92,20 -78,-26 -30,-46 20,-30 56,6 66,-24 86,-20 84,24 50,60 -10,72 -70,62', true),
      skin,
      8,
      {
        inside:
          fill('M-99 26Q-30 44 20 30Q20 70 -10 99H-99Z', '#DDEFF8') +
          stroke(
            'M-70 44Q-66 60 -56 80M-46 46Q-42 62 -34 80M-22 46Q-20 62 -12 80M2 42Q2 60 10 76',
            '#8FB8DA',
            5,
          ),
      },
    ),
    part(leaf(14, 38, 44, 28, 150), skin, 4),
    eye(-50, 4, 24, skin),
    stroke('M-88 26Q-60 38 -40 34', lineOf(skin), 5),
  );
};

const crab = () => {
  const skin = '#E9533F';
  const claw = () =>
    part(limb('0,0 -26,-6 -28,-38', 11, 10), skin, 4) +
    part(leaf(-26, -34, 54, 40, -26, -0.1) + leaf(-20, -34, 48, 30, 32, 0.12), skin, 4);
  const legs = () => rope('M0 0Q-30 -8 -38 18M4 14Q-22 12 -30 36M12 26Q-10 28 -14 46', skin, 8);
  return picture(
    [100, 88, 0.87],
    ground(120),
    pair(legs, 44, 36),
    pair(claw, 46, 20),
    rope('M-18 0V-30M18 0V-30', skin, 8),
    part(pebble(0, -14, 126, 86, 0.5, 0.8), skin, 8, {
      inside: fill(
        oval(-38, 8, 7) + oval(-24, -2, 5) + oval(38, 8, 7) + oval(24, -2, 5),
        mix(skin, C.white, 0.4),
      ),
    }),
    eyes(0, -40, 32, skin, { gap: 1.16 }),
    mouth(0, 30, 34),
  );
};

const turtle = () => {
  const [skin, home] = ['#9CCB5B', '#A8713F'];
  const plates =
    fill(star(21, 2, 27, 3, 1), mix(home, C.gold, 0.55)) +
    stroke(
      'M21 -25V-60M44 -12L80 -30M44 16L70 60M21 29V70M-2 16L-28 60M-2 -12L-40 -30',
      mix(home, C.dusk, 0.4),
      6,
    );
  return picture(
    [96, 75, 0.92],
    ground(150, 6),
    part(leaf(78, 56, 26, 18, 100), skin, 2),
    part(limb('-20,50 -24,76', 14, 13) + limb('58,50 62,76', 14, 13), skin, 4),
    part(limb('-30,50 -56,36 -66,6', 17, 18) + pebble(-66, -34, 58, 54, 0.5, 0.8), skin, 6),
    part('M-46 50C-46 -58 86 -58 88 50Q20 72 -46 50Z', home, 9, { inside: plates }),
    eye(-72, -8, 28, skin),
    smile(-86, 10, 18),
  );
};

const octopus = () => {
  const skin = '#F4825A';
  const arms = (right: string, a: number, b: number) =>
    [right, right.replace(/(-?[\d.]+),/g, (_, x) => `${-x},`)].map((d) => ({
      d: limb(d, a, b),
      colour: skin,
      size: 4,
      line: 9,
    }));
  return picture(
    [100, 100, 0.91],
    ground(150),
    draw(...arms('20,20 60,10 84,-8 84,-34', 13, 7), ...arms('20,30 66,44 90,30 88,10', 13, 7)),
    draw(...arms('20,30 48,66 74,78 90,62', 13, 7), ...arms('10,30 18,66 30,82 46,80', 13, 7)),
    part(pebble(0, -90, 116, 138, 0.42, 0.5), skin, 8, {
      inside: fill(oval(-28, -70, 10, 7) + oval(-14, -78, 5, 4), mix(skin, C.white, 0.5)),
    }),
    eyes(0, -18, 38, skin, { gap: 1.06 }),
    mouth(0, 12, 20),
  );
};

// winter

const snowman = () => {
  const snow = '#EAF5FB';
  return picture(
    [100, 102, 0.98],
    ground(110),
    rope('M-40 14L-84 -12M-68 -2L-74 -24M40 14L84 -12M68 -2L74 -24', C.earth, 5),
    part(pebble(0, -4, 108, 92, 0.55, 0.8), snow, 9),
    fill(oval(0, 42, 5) + oval(0, 62, 5), C.dusk),
    part(pebble(0, -68, 80, 74, 0.55, 0.8), snow, 7),
    part(box(14, 7, 20, 40, 6), C.wrong, 3),
    part(box(-38, -1, 76, 18, 9), C.wrong, 4),
    part(box(-25, -96, 50, 36, 6), C.denim, 4, { inside: fill('M-30 -74H30V-64H-30Z', C.gold) }),
    part(box(-42, -66, 84, 13, 6), C.denim, 3),
    fill(oval(-15, -38, 5, 7) + oval(15, -38, 5, 7), C.dusk),
    part('M-4 -36Q-8 -24 0 -20L34 -22Z', C.orange, 2, { line: 7 }),
    smile(-12, -17, 19),
  );
};

export const nature = {
  sun,
  moon,
  star: starOfSky,
  cloud,
  tree,
  leaf: leafOfTree,
  flower,
  shell,
  stone,
  feather,
  nest,
  web,
  duck,
  hen,
  chick,
  goat,
  sheep,
  cow,
  pig,
  horse,
  dog,
  cat,
  fox,
  frog,
  snake,
  snail,
  bee,
  ant,
  bird,
  owl,
  bear,
  whale,
  crab,
  fish,
  turtle,
  moth,
  wing,
  mouse,
  rabbit,
  worm,
  octopus,
  penguin,
  snowman,
};
