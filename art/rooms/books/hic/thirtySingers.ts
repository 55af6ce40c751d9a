import { at, clip, fill, shape, soft, stroke } from '../../../drawing/paint';
import { C, lineOf, mix } from '../../../drawing/palette';
import { cloud, ground, ruled } from '../../../drawing/scenery';
import { box, limb, oval, star } from '../../../drawing/shapes';
import { elderFromBehind, hen } from './cast';
import { HENS, someone } from './crowd';
import { air, meadow, moored, note, path, sea, sunlight } from './places';
import { bell, fence, gate, PAINTS, sign, soupSpoon } from './things';
/** From within the elder's room: thirty sing, one beats time, and the bell is forgotten. */
export const thirtySingers = () => {
  const rows = [
    [8, 486, 0.19, 530, 1010],
    [8, 550, 0.24, 450, 1030],
    [7, 628, 0.3, 490, 1030],
  ] as const;
  let who = 0;
  const singers = rows.flatMap(([count, y, s, from, to]) =>
    Array.from({ length: count }, (_, i) => {
      const px = from + ((to - from) * i) / (count - 1);
      const py = y + ((i * 7) % 3) * 7;
      return (
        fill(oval(px + 16, py, 190 * s, 26 * s), C.dusk, 0.18) +
        at(px, py, someone(who++ * 2 + (i % 2), true), s)
      );
    }),
  );
  const opening = 'M168 690V330Q168 60 600 60T1032 330V690Z';
  const wall = '#3B4478';
  const books = (x: number, y: number, seed: number) =>
    Array.from({ length: 5 }, (_, i) => {
      const colour = mix([C.coral, C.gold, C.leaf, C.purple, C.blue][(i + seed) % 5] ?? C.gold, wall, 0.5);
      const high = 74 + ((i * 17 + seed * 11) % 5) * 8;
      return (
        soft(box(x + i * 25, y - high, 22, high, 4), colour, 4) +
        fill(box(x + i * 25, y - high + 12, 22, 5) + box(x + i * 25, y - 20, 22, 5), C.white, 0.2)
      );
    }).join('') + soft(box(x - 30, y, 190, 15, 5), '#6B5A7E', 4);
  const view = [
    air('#6FC6E8', '#EEF8E4', 280) + sunlight(420, 110, 420),
    cloud(640, 120, 0.6, 0.9) + cloud(900, 170, 0.5, 0.85),
    sea(236, 340, '#B4E8E8', '#6CC9D8'),
    moored(330, 292, 0.3, C.coral, 270) + moored(500, 282, 0.24, C.gold, 270),
    meadow('-20,330 300,300 620,318 900,304 1220,330', '#A4DA7C', '#4FA45B') +
      ruled('-20,330 300,300 620,318 900,304 1220,330', 0.3),
    path('760,760 740,560 680,420 640,320', 210, 26),
    fence(150, 400, 0.66, 9, 130) + fence(800, 400, 0.66, 7, 130),
    shape(box(596, 232, 20, 172, 5), C.earth, 4, { line: 8 }) +
      shape(limb('606,242 640,234 660,242', 6), C.earth, 3, { line: 7 }) +
      at(660, 286, bell(), 0.6),
    ground(860, 376, 240),
    at(
      856,
      372,
      gate(
        at(0, -150, sign(['PLEASE', 'SING'], { slip: [1, 0], colour: PAINTS.purple, width: 590 }), 0.76, 1.5),
      ),
      0.53,
    ),
    ...singers,
    ...[0, 1, 2, 3, 4, 5, 6].map((i) =>
      at(470 + i * 92, 682 - (i % 2) * 8, hen(HENS[i % 4] ?? C.white, true), 0.6),
    ),
    (
      [
        [236, 262, 0.8, PAINTS.blue],
        [404, 214, 0.7, C.orange],
        [520, 164, 0.9, C.coral],
        [728, 176, 0.8, C.purple],
        [318, 172, 0.6, C.purple],
      ] as const
    )
      .map(([nx, ny, s, colour], i) => note(nx, ny, s, colour, i % 2 === 0))
      .join(''),
  ].join('');
  return [
    fill('M0 0H1200V800H0Z', wall),
    fill(
      [
        [60, 70, 13],
        [150, 128, 8],
        [250, 44, 9],
        [1140, 80, 13],
        [1050, 130, 8],
        [960, 40, 9],
        [84, 560, 10],
        [1120, 560, 10],
        [1160, 640, 7],
        [36, 650, 7],
      ]
        .map(([x = 0, y = 0, r = 0]) => star(x, y, r, 4, 0.36))
        .join(''),
      '#C9C4F2',
      0.4,
    ),
    books(14, 250, 0) + books(14, 440, 2) + books(1072, 250, 3) + books(1072, 440, 1),
    clip(opening, view),
    stroke(opening, '#2B2F5C', 44) +
      stroke(opening, '#A9825F', 30) +
      stroke('M160 690V330Q160 52 600 52T1032 320', '#D2AC84', 6, 0.8),
    soft(box(96, 672, 1008, 46, 14), '#A9825F', 8) + fill('M0 718H1200V800H0Z', '#2F3668'),
    fill('M250 718H950L1080 800H120Z', '#FFE9A8', 0.13),
    at(
      316,
      930,
      elderFromBehind({
        head: { rot: 3 },
        body: { rot: 2 },
        earL: { rot: 34 },
        earR: { rot: -34 },
        armL: { rot: 62, x: -22 },
        armR: { rot: -66, x: 22 },
      }),
      0.82,
    ),
    at(474, 560, soupSpoon(), 0.62, 24),
    at(986, 682, fill(oval(10, 2, 76, 9), C.dusk, 0.25) + cup(), 0.9),
  ].join('');
};

/** The cup from which the teaspoon has gone. */
const cup = () =>
  stroke('M-14 -96Q-30 -120 -12 -140T-16 -180M18 -96Q2 -120 20 -140T16 -176', C.white, 8, 0.55) +
  stroke('M42 -62Q84 -66 74 -36T34 -22', lineOf(C.coral), 20) +
  stroke('M42 -62Q84 -66 74 -36T34 -22', C.coral, 9) +
  shape('M-50 -78H50Q50 -4 22 0H-22Q-50 -4 -50 -78Z', C.coral, 6, {
    line: 9,
    inside: stroke('M-60 -44H60', C.white, 10, 0.85),
  }) +
  shape(oval(0, -78, 50, 12), '#B8743C', 2, { line: 8 });
