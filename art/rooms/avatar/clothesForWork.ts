// Clothes of people who make, grow, look after and play something.
import { at, fill, flip, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble, star } from '../../drawing/shapes';
import { type Drawings, pairOfShoes, shirt, shoe, skirt, sleeves, trousers } from './cuts';

const both = (body: () => string) => body() + flip(body);
const rows = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

const petals = (x: number, y: number, count: number, length: number, width: number) =>
  rows(count, (i) => leaf(x, y, length, width, (i * 360) / count));

const DENIM = '#5d7fc4';
const POT = '#d9764a';
const SPROUT = '#6fb957';

const gardener: Drawings = {
  /** A flower pot in which something grows. */
  gardener_head: () =>
    shape(leaf(-30, -270, 130, 58, -52, -0.1) + leaf(30, -270, 130, 58, 52, 0.1), SPROUT, 7) +
    shape(petals(0, -340, 9, 70, 44), C.gold, 6) +
    shape(oval(0, -340, 31), '#7a4a33', 5, { line: 8 }) +
    shape('M-142 -266L-128 -188Q0 -226 128 -188L142 -266Z', POT, 9) +
    shape(box(-160, -292, 320, 50, 18), mix(POT, C.white, 0.12), 8),
  gardener_torso: () =>
    shirt(
      SPROUT,
      stroke('M-58 -110L-84 -200M58 -110L84 -200', DENIM, 26) +
        fill(box(-66, -128, 132, 190, 16), DENIM) +
        stroke('M-58 -52V-16Q-58 0 -42 0H42Q58 0 58 -16V-52Z', mix(DENIM, C.white, 0.4), 5) +
        fill(leaf(0, -50, 46, 24, -32) + leaf(0, -50, 46, 24, 32), '#a5dc7d') +
        fill(oval(-50, -110, 10) + oval(50, -110, 10), C.gold),
    ),
  gardener_sleeves: () => sleeves(SPROUT, 'short', mix(SPROUT, C.white, 0.4)),
  gardener_legs: () =>
    trousers(DENIM, 'long', {
      hem: mix(DENIM, C.white, 0.4),
      leg: fill(box(-22, 42, 40, 34, 8), C.coral) + fill(oval(-2, 59, 6), C.white),
    }),
  ...pairOfShoes('gardener', () =>
    shoe(C.wrong, C.dusk, {
      inside:
        fill(pebble(-66, -20, 52, 76), C.dusk) +
        fill(oval(-18, -4, 8) + oval(8, 14, 9) + oval(-22, 20, 7) + oval(30, -6, 7), C.dusk),
    }),
  ),
  /** A basket full of carrots. */
  gardener_back: () =>
    both(
      () =>
        shape(
          leaf(-150, -176, 50, 24, -84) + leaf(-150, -172, 62, 28, -52) + leaf(-146, -176, 66, 26, -18),
          SPROUT,
          5,
          { line: 10 },
        ) + shape(leaf(-152, -186, 130, 58, 146), C.orange, 7),
    ) +
    shape('M-186 -124H186L150 58Q0 84 -150 58Z', '#d3a260', 10, {
      inside:
        rows(4, (i) => stroke(`M-200 ${-88 + i * 40}H200`, '#b07d42', 9)) +
        rows(11, (i) => stroke(`M${-170 + i * 34} ${i % 2 ? -86 : -124}v36m0 44v36`, '#e9c78c', 10)),
    }) +
    shape(box(-198, -146, 396, 40, 18), '#b98546', 7),
};

const DOUGH = '#d98f45';
const CRUST = '#b5692c';
const NAPKIN = '#ef6f7c';
const PRETZEL =
  'M-40 42C-90 -10 -60 -80 20 -120C110 -166 180 -150 172 -76C166 -14 96 38 0 38C-96 38 -166 -14 -172 -76C-180 -150 -110 -166 -20 -120C60 -80 90 -10 40 42';

const baker: Drawings = {
  baker_head: () =>
    shape(
      pebble(-92, -360, 156, 150) +
        pebble(92, -360, 156, 150) +
        pebble(0, -404, 188, 190) +
        box(-120, -260, 240, 40),
      C.white,
      12,
      { shade: 0.16, inside: stroke('M-46 -300Q-52 -260 -44 -226M46 -300Q52 -260 44 -226', '#d9d6e4', 7) },
    ) +
    shape('M-138 -240Q0 -276 138 -240L142 -182Q0 -216 -142 -182Z', C.white, 8, {
      shade: 0.16,
      inside: stroke('M-150 -194Q0 -230 150 -194', NAPKIN, 14),
    }),
  baker_torso: () =>
    shirt(
      '#fdf8ef',
      fill(
        rows(2, (i) => oval(-34, -98 + i * 28, 8) + oval(34, -98 + i * 28, 8)),
        NAPKIN,
      ) +
        fill(box(-130, -46, 260, 100), NAPKIN) +
        rows(7, (i) => fill(box(-110 + i * 34, -46, 15, 100), C.white, 0.5)) +
        rows(2, (i) => fill(box(-130, -34 + i * 28, 260, 13), C.white, 0.5)) +
        fill(box(-130, -52, 260, 12), mix(NAPKIN, C.dusk, 0.25)) +
        fill(
          `M-84 -184Q0 -128 84 -184L76 -148Q0 -104 -76 -148Z${leaf(0, -128, 46, 26, 214)}${leaf(0, -128, 46, 26, 146)}`,
          NAPKIN,
        ) +
        fill(oval(0, -128, 12), mix(NAPKIN, C.dusk, 0.25)),
    ),
  baker_sleeves: () => sleeves('#fdf8ef', 'long', NAPKIN),
  baker_legs: () => {
    const check = rows(8, (i) => stroke(`M${-118 + i * 32} -60V130M-120 ${-44 + i * 24}H120`, '#8fa3cf', 7));
    return trousers('#eef2fb', 'long', { inside: check, leg: at(46, -8, check) });
  },
  /** Two bread rolls. */
  ...pairOfShoes('baker', () =>
    shoe(DOUGH, CRUST, {
      inside: stroke('M-46 12L-34 -8M-18 14L-4 -12M12 14L26 -10', '#f6d9a4', 11),
    }),
  ),
  /** A pretzel as wide as its baker. */
  baker_back: () =>
    stroke(PRETZEL, lineOf(DOUGH), 66) +
    stroke(PRETZEL, CRUST, 54) +
    at(-3, -4, stroke(PRETZEL, DOUGH, 42)) +
    at(-9, -11, stroke(PRETZEL, '#f0b871', 9, 0.8)) +
    fill(
      [
        [-176, -90],
        [-150, -24],
        [-132, -138],
        [-92, 16],
        [176, -90],
        [158, -30],
        [130, -134],
        [92, 20],
        [-60, -130],
        [60, -130],
      ]
        .map(([x = 0, y = 0]) => box(x - 6, y - 5, 12, 10, 4))
        .join(''),
      C.white,
    ),
};

const SEA = '#23738f';
const SUN = '#ffd54a';

const diver: Drawings = {
  diver_head: () =>
    shape(limb('150,-96 182,-150 184,-330', 15, 15), SUN, 5) +
    shape(box(166, -372, 36, 62, 14), C.orange, 5) +
    shape('M-164 -186Q0 -250 164 -186L168 -146Q0 -208 -168 -146Z', SEA, 6) +
    shape(box(-126, -298, 252, 122, 54), SUN, 9) +
    shape(box(-100, -276, 200, 78, 36), '#9fe0f2', 6, {
      line: 8,
      shade: 0.12,
      inside: stroke('M-64 -190L-26 -286M-34 -190L4 -286', C.white, 12, 0.7),
    }),
  diver_torso: () =>
    shirt(
      SEA,
      fill('M-130 -210H-70Q-40 -100 -84 40H-130ZM130 -210H70Q40 -100 84 40H130Z', SUN) +
        stroke('M0 -200V-60', '#cfe6ee', 7) +
        fill(box(-9, -70, 18, 26, 6), '#cfe6ee') +
        fill(star(0, -14, 17), C.orange),
    ),
  diver_sleeves: () => sleeves(SEA, 'long', SUN, stroke('M-70 32L-6 62', SUN, 14)),
  diver_legs: () => trousers(SEA, 'long', { hem: SUN, leg: stroke('M-36 0V90', SUN, 22) }),
  /** Flippers. */
  ...pairOfShoes(
    'diver',
    () =>
      shape(
        'M-20 -28C-44 -22 -72 -8 -80 22Q-84 48 -62 46Q-52 40 -40 48Q-26 54 -12 46Q2 42 14 48Q40 54 50 36C58 10 44 -22 20 -30Z',
        SUN,
        7,
        { inside: stroke('M-14 -8L-60 36M0 -4L-22 40M14 -6L16 40', mix(SUN, C.orange, 0.75), 8) },
      ) + shape(box(-26, -40, 62, 30, 13), SEA, 5),
  ),
  /** A starfish that came along. */
  diver_back: () =>
    shape([-66, -114, 66, 114, 0].map((turn) => limb(rayOf(turn), 64, 30)).join(''), C.orange, 11, {
      inside: fill(
        [-66, -114, 66, 114]
          .flatMap((turn) => [96, 124, 150].map((far, i) => oval(...ray(turn, far), 11 - i * 2)))
          .join(''),
        '#ffd08a',
      ),
    }),
};

/** A place on the arm of the starfish. */
function ray(turn: number, far: number): [number, number] {
  const angle = (turn * Math.PI) / 180;
  return [far * Math.sin(angle), -84 - far * Math.cos(angle)];
}
function rayOf(turn: number) {
  return [0, 80, turn ? 170 : 118].map((far) => ray(turn, far).map(Math.round).join()).join(' ');
}

const WOOL = '#6f8ad6';
const TWEED = '#9a6a52';

const book = (x: number, y: number, width: number, cover: string) => {
  const start = x - width / 2 + 22;
  return shape(box(x - width / 2, y, width, 52, 12), cover, 5, {
    inside:
      fill(box(start, y + 11, width, 30, 5), '#fff6e0') +
      stroke(`M${start + 14} ${y + 21}h${width}m${-width} 10h${width}`, '#d8c9ae', 3),
  });
};

const librarian: Drawings = {
  /** Three books, well balanced. */
  librarian_head: () =>
    shape('M58 -236L62 -170L78 -186L92 -168L90 -236Z', C.wrong, 4, { line: 9 }) +
    at(0, 0, book(0, -272, 292, C.purple), 1, -2) +
    at(0, 0, book(14, -324, 246, C.gold), 1, 2) +
    at(0, 0, book(-14, -378, 204, C.coral), 1, -3),
  librarian_torso: () =>
    shirt(
      WOOL,
      fill('M-70 -210L0 -96L70 -210Z', '#fff6e0') +
        stroke('M-74 -210L0 -92L74 -210', mix(WOOL, C.dusk, 0.3), 10) +
        rows(3, (i) => fill(star(-64 + i * 64, -46, 34, 2, 0.62), i === 1 ? C.gold : '#fff6e0')) +
        stroke('M-128 -46L-96 -80L-32 -12L32 -80L96 -12L130 -46', mix(WOOL, C.white, 0.55), 4) +
        fill(leaf(0, -140, 50, 40, -90) + leaf(0, -140, 50, 40, 90), C.wrong) +
        fill(oval(0, -140, 11), mix(C.wrong, C.dusk, 0.3)),
    ),
  librarian_sleeves: () => sleeves('#fff6e0', 'long', WOOL, fill(oval(-52, 46, 17, 22), '#e2b77a')),
  librarian_legs: () => {
    const check = rows(6, (i) => stroke(`M${-110 + i * 44} -60V130M-120 ${-30 + i * 34}H120`, '#d3a07c', 5));
    return trousers(TWEED, 'long', { inside: check, leg: at(46, -8, check) });
  },
  /** Slippers that make no noise. */
  ...pairOfShoes(
    'librarian',
    () =>
      shoe('#c6a3e6', C.white, { inside: fill(pebble(12, -30, 70, 34), C.white) }) +
      shape(oval(-46, 2, 17), C.white, 4, { line: 9, shade: 0.16 }),
  ),
  /** An open book like a pair of wings. */
  librarian_back: () =>
    both(
      () =>
        shape('M0 -196L-196 -206V50L0 66Z', C.coral, 7) +
        shape('M0 -176C-60 -214 -130 -210 -184 -196V30C-130 16 -60 18 0 48Z', '#fff6e0', 7, {
          shade: 0.14,
          inside: rows(7, (i) =>
            stroke(`M-170 ${-164 + i * 27}Q-130 ${-172 + i * 27} -60 ${-164 + i * 27}`, '#b7a8c0', 7),
          ),
        }),
    ),
};

const PARADE = '#f0803c';
const NAVY = '#33427e';

const drummer: Drawings = {
  drummer_head: () =>
    shape(leaf(0, -318, 96, 62, -4) + leaf(-8, -318, 74, 40, -34) + leaf(8, -318, 74, 40, 30), C.white, 7, {
      shade: 0.16,
    }) +
    shape('M-146 -330Q0 -356 146 -330L128 -196Q0 -232 -128 -196Z', PARADE, 11, {
      inside:
        stroke('M-160 -322Q0 -348 160 -322', C.gold, 22) + stroke('M-140 -290Q0 -196 140 -290', C.white, 9),
    }) +
    shape(star(0, -274, 32, 8, 0.74), C.gold, 4, { line: 9 }) +
    shape('M-136 -204Q0 -244 136 -204Q146 -176 126 -170Q0 -206 -126 -170Q-146 -176 -136 -204Z', NAVY, 6),
  drummer_torso: () =>
    shirt(
      PARADE,
      rows(4, (i) => stroke(`M${-50 + i * 2} ${-136 + i * 34}H${50 - i * 2}`, C.white, 13)) +
        fill(
          rows(4, (i) => oval(-50 + i * 2, -136 + i * 34, 11) + oval(50 - i * 2, -136 + i * 34, 11)),
          C.gold,
        ) +
        fill(box(-130, -8, 260, 40), C.white),
    ),
  drummer_sleeves: () => sleeves(PARADE, 'long', C.white, stroke('M-100 78H-20', C.gold, 12)),
  drummer_legs: () => trousers(NAVY, 'long', { leg: stroke('M-30 0V100', C.gold, 13) }),
  ...pairOfShoes('drummer', () =>
    shoe(C.white, NAVY, {
      high: 12,
      inside: fill('M-90 60V-30L-40 -20L-6 40Z', NAVY) + fill(oval(14, -16, 6) + oval(14, 6, 6), C.gold),
    }),
  ),
  /** A drum with its two sticks. */
  drummer_back: () =>
    shape(oval(0, -82, 198, 150), C.wrong, 11) +
    shape(oval(0, -82, 168, 122), '#fff6e0', 8, { line: 9, shade: 0.14 }) +
    fill(
      rows(12, (i) => {
        const angle = ((i + 0.5) * Math.PI) / 6;
        return oval(183 * Math.sin(angle), -82 - 136 * Math.cos(angle), 9);
      }),
      C.gold,
    ) +
    both(() => shape(limb('70,10 -66,-110', 8, 8) + oval(-70, -114, 17), '#d9a05c', 4, { line: 10 })),
};

const BERET = '#3a8fd6';
const SMOCK = '#fff6e6';
const PAINTS = [C.wrong, C.orange, C.gold, C.right, C.blue, C.purple] as const;

/** Spots of paint: x, y, radius, and which paint. */
const splashes = (...spots: readonly (readonly [x: number, y: number, r: number, paint: number])[]) =>
  spots.map(([x, y, r, paint]) => fill(pebble(x, y - r, r * 2.2, r * 2), PAINTS[paint] ?? C.blue)).join('');

const painter: Drawings = {
  /** A beret with a brush. */
  painter_head: () =>
    shape(limb('96,-236 178,-352', 8, 7), '#d9a05c', 4, { line: 10 }) +
    shape(leaf(172, -340, 66, 34, 34), PAINTS[0], 4, { line: 10 }) +
    shape(oval(-30, -352, 11, 18), BERET, 4) +
    shape(pebble(-26, -350, 366, 150, 0.62, 0.8), BERET, 12, {
      inside: splashes([-110, -270, 18, 2], [-62, -246, 10, 3], [60, -296, 13, 0]),
    }) +
    shape('M-148 -212Q0 -250 148 -212L154 -174Q0 -212 -154 -174Z', mix(BERET, C.dusk, 0.25), 5),
  painter_torso: () =>
    shirt(
      SMOCK,
      stroke('M-96 -78H-38V-22Q-38 -14 -46 -14H-88', '#d8c7ae', 7) +
        splashes(
          [44, -112, 21, 4],
          [74, -72, 11, 4],
          [-48, -128, 14, 1],
          [30, -36, 16, 0],
          [66, -14, 10, 2],
          [-68, -42, 11, 3],
        ),
    ),
  painter_sleeves: () => sleeves(SMOCK, 'long', BERET, splashes([-30, 34, 10, 3], [-56, 62, 8, 0])),
  /** A skirt with a pleat for every paint. */
  painter_legs: () =>
    skirt(
      C.white,
      PAINTS.map((paint, i) => {
        const [top, foot] = [-93 + i * 31, -120 + i * 40];
        return fill(`M${top} -60H${top + 31}L${foot + 40} 60H${foot}Z`, mix(paint, C.white, 0.16));
      }).join(''),
      mix(BERET, C.white, 0.3),
    ),
  ...pairOfShoes('painter', () =>
    shoe(SMOCK, '#d9b98a', {
      inside: fill(
        'M-90 -30H60V-4Q48 -8 42 6Q34 18 24 2Q14 -8 4 8Q-6 26 -18 8Q-28 -4 -40 8Q-50 18 -58 2L-90 10Z',
        PAINTS[4],
      ),
    }),
  ),
  /** A palette, large enough for a whole wall. */
  painter_back: () =>
    shape(
      'M-196 -70C-200 -190 -70 -236 40 -222C150 -208 214 -130 194 -50C180 8 134 2 112 20C84 44 96 70 20 68C-110 66 -192 20 -196 -70ZM44 -8a24 20 0 1 0 48 0a24 20 0 1 0 -48 0Z',
      '#dba466',
      12,
    ) +
    [-158, -146, -120, 118, 158, 150]
      .map((x, i) =>
        shape(pebble(x, [-104, -44, -172, -176, -122, -58][i] ?? 0, 50, 42), PAINTS[i] ?? C.blue, 5, {
          line: 8,
        }),
      )
      .join(''),
};

export const WORK_CLOTHES: Drawings = {
  ...gardener,
  ...baker,
  ...diver,
  ...librarian,
  ...drummer,
  ...painter,
};
