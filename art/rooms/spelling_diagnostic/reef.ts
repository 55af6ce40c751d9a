// The reading reef, where small ones sit in the sand and listen, as the child does. The water behind the answer field
// and its left and right stay quiet.

import { at, fade, fill, flip, glow, soft, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { hill, lyingBook } from '../../drawing/scenery';
import { coral, fish, seaGrass } from '../../drawing/sea';
import { box, leaf, limb, oval, pebble, star } from '../../drawing/shapes';
import { many } from '../../drawing/valley';
import { sponges, wreck } from '../floating_words/scenery';

const SUN = '#F4FFE6';
/** Something seen through so much water: 0 near, 1 far. */
const through = (colour: string, far: number) => mix(colour, '#2E93BD', far);

/** All look up to where the words come from. */
const eyes = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    fill(oval(-12, 0, 10, 12) + oval(14, 0, 11, 13), C.white) +
      fill(oval(-9, -4, 5.6, 7) + oval(17, -4, 6, 7.6), C.dusk) +
      fill(oval(-11, -7, 2) + oval(15, -7, 2.2), C.white),
    size,
  );

/** A small fish on its tail, with its cap on. */
const pupil = (colour: string, cap: string) =>
  [
    fill(oval(4, 2, 44, 7), C.dusk, 0.18),
    soft(leaf(-26, -14, 40, 36, -70) + leaf(-26, -14, 38, 32, -112), mix(colour, C.dusk, 0.12), 3),
    soft(pebble(0, -72, 80, 74, 0.58, 0.74), colour, 6),
    fill(pebble(10, -34, 48, 32, 0.5), C.cream, 0.5),
    soft(leaf(-20, -26, 28, 20, 150), mix(colour, C.white, 0.2), 3),
    eyes(8, -44, 0.92),
    stroke('M4 -23Q13 -16 22 -23', C.dusk, 3.4),
    soft('M-30 -62Q-22 -88 6 -88T38 -60Q4 -72 -30 -62Z', cap, 4) + soft(oval(4, -89, 6), C.cream, 2),
  ].join('');

/** Its house is a book. */
const snail = () =>
  [
    fill(oval(0, 2, 74, 8), C.dusk, 0.18),
    soft(limb('-62,-5 10,-8 50,-12 64,-46', 9, 12), '#F2A3B4', 4),
    stroke('M60 -52L54 -76M70 -52L78 -74', '#F2A3B4', 5),
    soft(oval(54, -80, 8) + oval(79, -78, 8), C.white, 2) + fill(oval(55, -83, 4) + oval(80, -81, 4), C.dusk),
    stroke('M62 -34Q69 -31 74 -36', C.dusk, 3),
    at(-18, -12, lyingBook(-46, -46, [88, 46], '#8A6AB0'), 1, -6),
  ].join('');

/** A lamp burns on a tower of books: somebody is at home. */
const tower = () => {
  const books = [
    [-74, 150, '#D9707A'],
    [-62, 128, '#4C9CCB'],
    [-68, 134, '#E7B25C'],
    [-52, 106, '#8C7BD0'],
    [-56, 110, '#63B58C'],
  ] as const;
  return [
    glow(0, -262, 190, '#FFEFA8', 0.6),
    books
      .map(([x, width, colour], i) =>
        lyingBook(x, -38 - i * 38, [width, 38], through(colour, 0.36), {
          pages: '#CFEAE6',
          isTurned: i % 2 === 1,
        }),
      )
      .join(''),
    soft(box(-30, -238, 60, 48, 10), through(C.paper, 0.3), 4) +
      fill(box(-19, -230, 38, 34, 8), '#FFEFA8') +
      stroke('M0 -230V-196', through(C.earth, 0.3), 4),
    soft('M-44 -236L0 -276L44 -236Z', through(C.coral, 0.3), 5),
    fill('M-14 0V-26A14 14 0 0 1 14 -26V0Z', through(C.night, 0.2)),
  ].join('');
};

/** Where the anemones wave. */
const anemone = (colour: string) =>
  soft(
    [-44, -28, -13, 2, 17, 32, 47]
      .map((lean, i) =>
        limb(`${lean * 0.4},6 ${lean * 0.8},-34 ${lean * 1.15},${-62 - ((i * 13) % 22)}`, 7, 8),
      )
      .join(''),
    colour,
    4,
  ) + soft(pebble(2, -18, 74, 32, 0.5), mix(colour, C.dusk, 0.2), 5);

const shoal = (places: string, colour: string) => many(places, (x, y, size) => fish(x, y, size, colour));

/** 1280 by 768. */
export function reef() {
  const water = fade('#86DCEB', '#14608A', 0, 768);
  const ray = (x: number, width: number, lean: number, alpha: number) =>
    fill(`M${x} -10h${width}l${lean + width} 640h${-width * 3}Z`, SUN, alpha);
  return [
    water.def + fill('M0 0H1280V768H0Z', water.url),
    glow(420, -20, 760, SUN, 0.62, 330),
    ray(90, 60, 130, 0.13) +
      ray(300, 40, 170, 0.1) +
      ray(470, 100, 210, 0.1) +
      ray(760, 50, 250, 0.08) +
      ray(930, 90, 260, 0.08),
    hill(
      '-40,396 120,330 300,400 520,452 760,456 940,404 1110,330 1320,390',
      through('#63C4CF', 0.3),
      '#2381A8',
    ),
    `<g opacity=".8">${at(214, 344, wreck(), 0.62, -5)}</g>`,
    at(1086, 420, tower(), 0.92),
    shoal('372,150,.42 416,132,.36 424,170,.38 466,150,.34 342,122,.3', '#FFE9A6'),
    at(
      0,
      0,
      flip(() => shoal('-860,196,.4 -902,176,.34 -908,212,.36 -946,192,.3', '#FBC4C4')),
    ),
    hill('-40,470 180,436 350,462 500,560 660,592 900,552 1110,484 1320,520', '#4FB3C0', '#1E769B'),
    coral(60, 500, 0.8, through(C.coral, 0.3)) +
      coral(1226, 516, 0.86, through(C.purple, 0.3)) +
      seaGrass(128, 486, 0.46, through(C.leaf, 0.36)) +
      seaGrass(1008, 540, 0.42, through(C.leaf, 0.36)) +
      at(306, 532, sponges(through(C.purple, 0.3)), 0.5) +
      at(958, 566, anemone(through(C.coral, 0.24)), 0.56),
    hill('-40,636 240,612 560,650 900,622 1320,640', '#F0DCA6', '#BFA274'),
    fill(oval(640, 716, 250, 28), C.dusk, 0.1) +
      fill(oval(330, 724, 60, 8) + oval(930, 738, 76, 9), '#B59D74', 0.45),
    fill(star(424, 742, 17, 5, 0.52), through(C.coral, 0.05)) +
      fill(oval(880, 700, 12, 8) + oval(908, 708, 8, 5), C.white, 0.6),
    at(300, 664, pupil('#F2A65A', '#4C9CCB')) +
      at(214, 702, pupil('#EE8E9B', '#FFC93C'), 1.16) +
      at(352, 706, pupil('#7CC7A2', '#9966CC'), 0.94),
    at(
      984,
      668,
      flip(() => pupil('#8EA6E8', '#F0838A')),
    ) +
      at(
        1072,
        706,
        flip(() => pupil('#F4C95C', '#3F9A8C')),
        1.14,
      ) +
      at(936, 716, flip(snail), 0.9),
    at(60, 776, sponges(through(C.coral, 0.08)), 1.1) +
      seaGrass(134, 784, 0.9, '#2F9C6C') +
      at(1224, 772, anemone('#E58BB6'), 1.5) +
      seaGrass(1150, 786, 0.84, '#2F9C6C'),
  ].join('');
}
