// What grows and stands on the hills. Every question dyes the hills anew; these keep their own colours. Drawn where it
// stands on a stage of 1280 by 768, and whole beyond its edges; four holes lie round the middle, where there is only grass.
import { at, fill, glow, soft, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import {
  bookHouse,
  bush,
  cypress,
  flower,
  lyingBook,
  observatory,
  pencil,
  tree,
  tuft,
  well,
} from '../../drawing/scenery';
import { box, curve, leaf, limb, oval } from '../../drawing/shapes';
import { many } from '../../drawing/valley';

const PETALS = [C.white, '#F7A8B0', C.gold, '#B9A2EE', '#8FC7E8'];
const flowers = (places: string, turn: number) =>
  many(places, (x, y, kind) =>
    flower(x, y, 0.7 + ((x * 7) % 4) * 0.08, PETALS[(kind + turn) % PETALS.length] ?? C.gold),
  );

const LEFT_MOUND = curve('-200,790 -120,690 -20,646 110,652 250,706 400,790');
const RIGHT_MOUND = curve('880,790 1030,706 1170,652 1300,646 1400,690 1480,790');

/** Flat stones lead from the far end to the near one, larger on the way. */
const steps = (places: string) =>
  many(places, (x, y, size) => soft(oval(x, y, 30 * size, 11 * size), '#FBF0D2', 3));

const grass = (places: string) =>
  `<g opacity=".5">${many(places, (x, y, size) => tuft(x, y, size, '#3F9A5C'))}</g>`;

/** Stands beyond the stage, where the hills begin: as they slide in, it covers the seam to the hills before. */
const signpost = () => at(-49, 0, pencil(0, 148, 118, '#8FC7E8'), 5.4);

/** Both lower corners frame every land; they end softly beyond the stage, where they are seen as the land slides by. */
function nearCorners(turn: number) {
  return [
    signpost(),
    ...[LEFT_MOUND, RIGHT_MOUND].map((ridge) => fill(`${ridge}Z`, '#3F9A5C') + stroke(ridge, '#7CC77E', 6)),
    bush(34, 668, 0.9, '#358253') + bush(1246, 668, 0.9, '#358253'),
    [C.coral, C.gold, '#8FC7E8']
      .map((colour, i) => pencil(106 + i * 26, 690 + i * 9, 58 - i * 6, colour))
      .join(''),
    [C.purple, C.coral, C.gold]
      .map((colour, i) => pencil(1176 - i * 26, 690 + i * 9, 58 - i * 6, colour))
      .join(''),
    flowers(
      '40,736,0 84,752,1 128,734,2 182,752,3 226,738,4 272,760,0 1240,736,2 1198,752,3 1152,734,4 1100,752,0 1056,740,1 1010,762,2',
      turn,
    ),
  ].join('');
}

const land = (turn: number, far: string, near: string) =>
  [
    glow(640, 470, 620, '#FFFDE8', 0.4, 250),
    far,
    grass(
      '60,470,.9 452,420,.7 830,404,.7 1210,470,.9 440,566,.9 846,584,.9 420,660,1 860,676,1 104,590,1 1166,590,1 640,440,.7',
    ),
    near,
    nearCorners(turn),
  ].join('');

/** A mill whose sails are open books. */
const mill = (x: number, y: number, size: number) =>
  at(
    x,
    y,
    [
      soft('M-44 0L-30 -120H30L44 0Z', '#F3E2BE', 8) + soft('M-38 -112Q0 -168 38 -112Z', C.coral, 6),
      soft('M-13 0V-32A13 13 0 0 1 13 -32V0Z', C.earth, 3) + fill(oval(0, -74, 9), '#5AA9CF'),
      [20, 110, 200, 290]
        .map((turn) =>
          at(
            0,
            -122,
            stroke('M0 0V-84', '#9A6A4A', 6) +
              soft(box(-24, -84, 48, 56, 4), '#FDF7E6', 4) +
              stroke('M0 -82V-30M-16 -70H-6M-16 -58H-6M6 -70H16M6 -58H16', '#B9C7D6', 3),
            1,
            turn,
          ),
        )
        .join(''),
      soft(oval(0, -122, 9), C.gold, 3),
    ].join(''),
    size,
  );

/** Three tents and a string of flags. */
const tent = (x: number, y: number, size: number, colour: string) =>
  at(
    x,
    y,
    soft('M-64 0Q-18 -40 0 -104Q18 -40 64 0Z', colour, 7) +
      fill('M-18 0Q-4 -34 0 -74Q4 -34 18 0Z', C.cream) +
      stroke('M0 -104V-126', '#9A6A4A', 4) +
      fill('M0 -126L26 -117L0 -108Z', C.gold),
    size,
  );

const apples = (x: number, y: number, size: number) =>
  tree(x, y, size, '#4FAE6A') +
  many('-40,-150,0 -8,-206,0 34,-160,0 10,-130,0 52,-120,0 -56,-120,0', (dx, dy) =>
    fill(oval(x + dx * size, y + dy * size, 9 * size), '#F2727A'),
  );

export const LANDS: readonly (() => string)[] = [
  // the village
  () =>
    land(
      0,
      many('150,208,.7 196,214,.9 452,220,.8 486,216,.6 830,188,.7 1128,206,.8 1166,208,.6', (x, y, size) =>
        cypress(x, y, size, '#5FB57A'),
      ) +
        bookHouse(286, 222, 0.62, C.coral) +
        bookHouse(388, 228, 0.74, '#5AA9CF') +
        observatory(960, 208, 0.64) +
        bookHouse(1070, 218, 0.6, C.purple),
      steps('392,250,.56 410,270,.66 436,292,.78 1066,242,.56 1052,262,.66 1030,284,.78') +
        tree(58, 372, 0.96, '#4FAE6A') +
        tree(1226, 372, 1, '#4FAE6A') +
        well(840, 276, 0.5),
    ),
  // the orchard
  () =>
    land(
      2,
      mill(330, 216, 0.9) +
        many('180,214,.56 236,224,.7 430,232,.7 484,222,.52', (x, y, size) => apples(x, y, size * 0.9)) +
        many('820,196,.5 884,208,.64 1008,222,.7 1076,224,.56 1150,214,.6', (x, y, size) =>
          apples(x, y, size * 0.9),
        ) +
        bush(946, 216, 0.44, '#5FB57A'),
      apples(62, 378, 1) +
        apples(1222, 378, 1.02) +
        lyingBook(410, 262, [76, 20], '#8A6AB0') +
        lyingBook(418, 244, [62, 18], C.coral, { isTurned: true }),
    ),
  // the camp by the pond
  () =>
    land(
      4,
      tent(250, 226, 0.84, '#8FC7E8') +
        tent(372, 232, 1, C.coral) +
        tent(478, 224, 0.7, '#B9A2EE') +
        fill(oval(980, 236, 150, 26), '#7FCFE9') +
        stroke('M880 232H940M970 242H1050M900 246H930', C.white, 4, 0.7) +
        soft(limb('832,236 836,206 830,180', 5), '#4FAE6A', 2) +
        soft(leaf(829, 184, 40, 14, 4), '#B9784A', 3) +
        soft('M946 226H1030Q1020 250 988 250T946 226Z', C.earth, 4) +
        stroke('M988 226V170', '#9A6A4A', 5) +
        soft('M992 172Q1034 190 992 220Z', '#FDF7E6', 4),
      cypress(40, 384, 1.7, '#4FAE6A') +
        cypress(92, 396, 1.3, '#5FB57A') +
        cypress(1242, 384, 1.7, '#4FAE6A') +
        cypress(1190, 396, 1.3, '#5FB57A') +
        bush(1130, 246, 0.4, '#5FB57A'),
    ),
];
