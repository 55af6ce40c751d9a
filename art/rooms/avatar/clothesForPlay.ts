// Clothes for games, weather and feasts.
import { at, fill, flip, shape, stroke, text } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble, star } from '../../drawing/shapes';
import { CROWN, type Drawings, pairOfShoes, shirt, shoe, sleeves, trousers } from './cuts';

const both = (body: () => string) => body() + flip(body);
const rows = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

const TEAM = '#e2557f';
const NAVY = '#2f3f7d';

/** The patches of a ball, round (x, y). */
const patches = (x: number, y: number, r: number) =>
  fill(
    star(x, y, r * 0.4, 5, 0.81) +
      rows(5, (i) => {
        const angle = ((i + 0.5) * 2 * Math.PI) / 5;
        return star(x + r * 0.98 * Math.sin(angle), y - r * 0.98 * Math.cos(angle), r * 0.36, 5, 0.81);
      }),
    NAVY,
  );

const football: Drawings = {
  /** Half a ball. */
  football_head: () =>
    shape(CROWN, C.white, 12, {
      shade: 0.16,
      inside:
        patches(0, -262, 116) +
        stroke(
          'M0 -262V-120M0 -262L-190 -330M0 -262L190 -330M0 -262L-110 -120M0 -262L110 -120',
          NAVY,
          5,
          0.35,
        ),
    }) + shape('M-166 -176Q0 -216 166 -176L168 -150Q0 -190 -168 -150Z', TEAM, 5),
  football_torso: () =>
    shirt(
      TEAM,
      stroke('M-130 -128L-84 -98L-42 -128L0 -98L42 -128L84 -98L130 -128', C.white, 15) +
        text(0, -6, '26', 82, C.white, { font: 'Fredoka SemiBold' }),
    ),
  football_sleeves: () => sleeves(TEAM, 'short', NAVY),
  football_legs: () => trousers(NAVY, 'short', { leg: stroke('M-36 0V90', C.white, 13) }),
  ...pairOfShoes(
    'football',
    () =>
      fill(
        box(-54, 36, 18, 18, 5) + box(-18, 40, 18, 16, 5) + box(16, 36, 18, 18, 5),
        mix(NAVY, C.dusk, 0.5),
      ) + shoe('#c3dc4f', NAVY, { inside: fill(star(-26, 8, 18), C.white) }),
  ),
  /** The cup of the winners. */
  football_back: () =>
    both(
      () =>
        stroke('M-120 -150C-204 -180 -214 -40 -104 -36', mix(C.gold, C.dusk, 0.66), 40) +
        stroke('M-120 -150C-204 -180 -214 -40 -104 -36', mix(C.gold, C.orange, 0.4), 26),
    ) +
    shape(box(-110, 20, 220, 48, 14), '#7a4a33', 7) +
    shape('M-150 -196H150C156 -70 100 -20 40 0V30H-40V0C-100 -20 -156 -70 -150 -196Z', C.gold, 12, {
      inside: stroke('M-112 -170Q-110 -90 -70 -50', '#fff0b8', 16),
    }) +
    shape(box(-166, -216, 332, 40, 18), mix(C.gold, C.white, 0.3), 7),
};

const SCALE = '#43b3a0';
const SPIKE = '#ff8a5c';

const dinosaur: Drawings = {
  dinosaur_head: () =>
    shape(leaf(0, -318, 96, 84, 0) + leaf(-74, -302, 84, 72, -26) + leaf(74, -302, 84, 72, 26), SPIKE, 7) +
    both(() => shape(leaf(-150, -206, 80, 66, -62), SPIKE, 6)) +
    shape(
      [-126, -78, -26, 26, 78, 126]
        .map((x) => {
          const y = -212 + (x / 19) ** 2;
          return `M${x - 21} ${y}L${x * 0.97} ${y + 43}L${x + 21} ${y}Z`;
        })
        .join(''),
      C.white,
      3,
      { line: 9, shade: 0.14 },
    ) +
    shape(
      'M-184 -70C-210 -388 210 -388 184 -70Q176 -48 156 -66Q168 -196 0 -200Q-168 -196 -156 -66Q-176 -48 -184 -70Z',
      SCALE,
      12,
      {
        inside: fill(
          oval(-124, -238, 15) + oval(-150, -196, 9) + oval(128, -232, 13) + oval(152, -188, 10),
          mix(SCALE, C.dusk, 0.2),
        ),
      },
    ) +
    both(
      () =>
        shape(oval(-62, -286, 34), C.white, 5, { line: 9, shade: 0.14 }) +
        fill(oval(-56, -282, 17, 19), '#2b1540') +
        fill(oval(-62, -290, 6), C.white),
    ),
  dinosaur_torso: () =>
    shirt(
      SCALE,
      fill(pebble(0, -150, 124, 190, 0.6), '#f9e3ae') +
        rows(4, (i) => stroke(`M-70 ${-104 + i * 30}Q0 ${-90 + i * 30} 70 ${-104 + i * 30}`, '#dfba7c', 6)) +
        fill(
          oval(-82, -84, 8) + oval(-84, -46, 6) + oval(84, -92, 8) + oval(80, -52, 6),
          mix(SCALE, C.dusk, 0.2),
        ),
    ),
  dinosaur_sleeves: () =>
    sleeves(
      SCALE,
      'long',
      SPIKE,
      fill(oval(-12, 12, 9) + oval(-42, 26, 7) + oval(-32, 58, 9), mix(SCALE, C.dusk, 0.2)),
    ),
  dinosaur_legs: () =>
    trousers(SCALE, 'long', {
      leg: fill(oval(-18, 50, 9) + oval(10, 66, 7) + oval(-14, 76, 6), mix(SCALE, C.dusk, 0.2)),
    }),
  ...pairOfShoes(
    'dinosaur',
    () =>
      shoe(SCALE, mix(SCALE, C.dusk, 0.3)) +
      shape(
        leaf(-48, 12, 34, 24, 196) + leaf(-20, 18, 36, 26, 184) + leaf(12, 18, 36, 26, 174),
        '#fff3d2',
        3,
        { line: 8 },
      ),
  ),
  /** A tail with plates. */
  dinosaur_back: () =>
    shape(
      leaf(96, 10, 78, 58, 18) +
        leaf(140, -6, 74, 52, 40) +
        leaf(60, -10, 70, 56, 0) +
        leaf(148, -40, 56, 48, 66),
      SPIKE,
      6,
    ) +
    shape(limb('-20,-40 60,30 128,24 160,-40 152,-104', 46, 10), SCALE, 10, {
      inside: fill(
        oval(96, 22, 10) + oval(124, 38, 8) + oval(136, 2, 8) + oval(158, -40, 6),
        mix(SCALE, C.dusk, 0.2),
      ),
    }) +
    both(() => shape(leaf(-70, -140, 90, 72, -66) + leaf(-74, -78, 84, 70, -92), SPIKE, 6)) +
    shape(pebble(0, -176, 190, 200, 0.6), SCALE, 9, {
      inside: fill(
        oval(-62, -70, 10) + oval(-48, -24, 8) + oval(60, -96, 9) + oval(56, -36, 11),
        mix(SCALE, C.dusk, 0.2),
      ),
    }) +
    shape(leaf(0, -8, 62, 56, 0), SPIKE, 5, { line: 9 }) +
    shape(leaf(0, -50, 66, 60, 0), SPIKE, 5, { line: 9 }) +
    shape(leaf(0, -96, 62, 54, 0), SPIKE, 5, { line: 9 }),
};

const COAT = '#ffdc4e';
const PUDDLE = '#5cb8e8';

/** A drop of water that ends at (x, y). */
const drop = (x: number, y: number, size: number) => {
  const [tip, side, r] = [y - size, y - size * 0.36, size * 0.36];
  return `M${x} ${tip}Q${x + r} ${side - r} ${x + r} ${side}A${r} ${r} 0 0 1 ${x - r} ${side}Q${x - r} ${side - r} ${x} ${tip}Z`;
};

const rain: Drawings = {
  /** An umbrella that leaves both hands free. */
  rain_head: () => {
    const canopy =
      'M-216 -246C-206 -350 -110 -400 0 -402C110 -400 206 -350 216 -246Q180 -280 144 -250Q108 -282 72 -252Q36 -284 0 -254Q-36 -284 -72 -252Q-108 -282 -144 -250Q-180 -280 -216 -246Z';
    return (
      stroke('M0 -270V-210', mix(C.earth, C.dusk, 0.6), 24) +
      stroke('M0 -270V-210', '#ffe9c0', 12) +
      shape('M-162 -178Q0 -238 162 -178L165 -146Q0 -204 -165 -146Z', C.wrong, 6) +
      shape(canopy, C.white, 12, {
        inside:
          fill('M0 -402C-110 -400 -206 -350 -216 -230L-144 -230Q-130 -340 0 -402Z', C.wrong) +
          fill('M0 -402Q-60 -340 -72 -230H0Z', PUDDLE) +
          fill('M0 -402Q60 -340 72 -230H144Q130 -340 0 -402Z', COAT) +
          fill('M0 -402C110 -400 206 -350 216 -230H144Q130 -340 0 -402Z', C.wrong),
      }) +
      shape(oval(0, -400, 11), '#ffe9c0', 3, { line: 8 })
    );
  },
  rain_torso: () =>
    shirt(
      COAT,
      stroke('M0 -200V60', mix(COAT, C.orange, 0.6), 7) +
        fill(oval(22, -116, 10) + oval(22, -70, 10) + oval(22, -24, 10), PUDDLE) +
        stroke('M-78 -50H-34V-16Q-34 -8 -42 -8H-70Q-78 -8 -78 -16ZM50 -50H88', mix(COAT, C.orange, 0.6), 7) +
        fill(drop(-56, -98, 38), PUDDLE),
      28,
    ),
  rain_sleeves: () => sleeves(COAT, 'long', PUDDLE),
  rain_legs: () => trousers(PUDDLE, 'long', { leg: fill(drop(-18, 66, 24) + drop(12, 84, 20), '#d8f1ff') }),
  /** Wellingtons that look up at the rain. */
  ...pairOfShoes(
    'rain',
    () =>
      shoe('#6cc05c', '#4a9a4b', { high: 18, inside: stroke('M-52 16Q-30 30 -8 18', '#2f6b3d', 6) }) +
      shape(oval(-50, -18, 16) + oval(-12, -22, 16), '#6cc05c', 4, { line: 10 }) +
      fill(oval(-50, -19, 11) + oval(-12, -23, 11), C.white) +
      fill(oval(-50, -21, 6) + oval(-12, -25, 6), '#2b1540'),
  ),
  /** A small cloud that follows its owner. */
  rain_back: () =>
    shape([-172, -128, -84, 84, 128, 172].map((x, i) => drop(x, 36 + (i % 2) * 34, 46)).join(''), PUDDLE, 4, {
      line: 10,
    }) +
    shape(
      pebble(-132, -142, 138, 124) +
        pebble(132, -142, 138, 124) +
        pebble(-70, -196, 170, 160) +
        pebble(70, -196, 170, 160) +
        box(-150, -70, 300, 52, 26),
      '#eef6ff',
      12,
      { shade: 0.2 },
    ),
};

const PINE = '#2f7f6b';
const BERRY = '#cf4a5e';
const SNOW = '#fff4e2';

const heart = (x: number, y: number, size: number) =>
  `M${x} ${y + size}C${x - size * 1.7} ${y - size * 0.1} ${x - size * 0.9} ${y - size * 1.3} ${x} ${y - size * 0.45}C${x + size * 0.9} ${y - size * 1.3} ${x + size * 1.7} ${y - size * 0.1} ${x} ${y + size}Z`;
const fir = (x: number, y: number, size: number) =>
  `M${x} ${y - size}L${x + size * 0.7} ${y}H${x + size * 0.3}L${x + size * 0.9} ${y + size * 0.8}H${x - size * 0.9}L${x - size * 0.3} ${y}H${x - size * 0.7}Z`;
const HEART =
  'M0 70C-110 10 -214 -60 -196 -150C-180 -232 -60 -240 0 -160C60 -240 180 -232 196 -150C214 -60 110 10 0 70Z';

const winter: Drawings = {
  /** Ear muffs. */
  winter_head: () =>
    stroke('M-164 -130C-174 -330 174 -330 164 -130', mix(BERRY, C.dusk, 0.7), 40) +
    stroke('M-164 -130C-174 -330 174 -330 164 -130', BERRY, 28) +
    stroke('M-158 -170C-140 -300 0 -292 40 -280', mix(BERRY, C.white, 0.4), 7) +
    both(() =>
      shape(
        rows(9, (i) =>
          oval(-166 + 34 * Math.sin((i * 2 * Math.PI) / 9), -112 - 38 * Math.cos((i * 2 * Math.PI) / 9), 21),
        ) + oval(-166, -112, 38, 42),
        SNOW,
        8,
        { shade: 0.16 },
      ),
    ),
  winter_torso: () =>
    shirt(
      PINE,
      fill(box(-130, -142, 260, 74), SNOW) +
        fill([-76, 0, 76].map((x) => fir(x, -104, 25)).join(''), PINE) +
        fill([-38, 38].map((x) => heart(x, -104, 15)).join(''), BERRY) +
        fill(
          rows(9, (i) => oval(-104 + i * 26, -50, 5) + oval(-104 + i * 26, -158, 5)),
          SNOW,
        ) +
        fill(box(-130, -14, 260, 40), BERRY),
      8,
    ),
  winter_sleeves: () =>
    sleeves(
      PINE,
      'long',
      BERRY,
      stroke('M-86 40L-14 62', SNOW, 20) + fill(oval(-62, 47, 6) + oval(-38, 54, 6), BERRY),
    ),
  winter_legs: () =>
    trousers(BERRY, 'long', {
      leg: fill(oval(-22, 48, 6) + oval(4, 56, 6) + oval(-18, 74, 6) + oval(18, 76, 6), SNOW),
    }),
  /** Boots with fur. */
  ...pairOfShoes(
    'winter',
    () =>
      shoe('#a9714b', '#6f452f', { high: 4, inside: stroke('M-44 2L-26 18M-24 -2L-44 22', SNOW, 6) }) +
      shape(oval(-22, -36, 17) + oval(4, -40, 18) + oval(30, -36, 17) + box(-30, -44, 66, 20, 8), SNOW, 5, {
        shade: 0.16,
        line: 10,
      }),
  ),
  /** A gingerbread heart. */
  winter_back: () =>
    shape(HEART, '#a8653a', 12, {
      inside:
        at(0, -12, stroke(HEART, SNOW, 13), 0.84) +
        fill(heart(-128, -128, 20) + heart(128, -128, 20), BERRY) +
        fill(star(-118, -64, 15) + star(118, -64, 15), C.gold),
    }),
};

const PYJAMAS = '#8fd6bf';
const MOON = 'M0 -17A17 17 0 1 0 17 4A13 13 0 0 1 0 -17Z';

const sleepover: Drawings = {
  /** A nightcap that has fallen over. */
  sleepover_head: () =>
    shape(
      'M-150 -206C-130 -390 90 -440 170 -326C202 -280 212 -230 206 -178Q188 -160 168 -178L146 -206Q0 -250 -150 -206Z',
      PYJAMAS,
      12,
      {
        inside: stroke('M-150 -310L-30 -190M-80 -380L70 -200M10 -420L150 -220M90 -420L230 -250', C.white, 20),
      },
    ) +
    shape(oval(188, -164, 32), '#ffe08a', 7) +
    shape('M-154 -222Q0 -262 154 -222Q170 -196 156 -174Q0 -214 -156 -174Q-170 -196 -154 -222Z', C.white, 7, {
      shade: 0.16,
    }),
  sleepover_torso: () =>
    shirt(
      PYJAMAS,
      at(-54, -112, fill(MOON, '#ffe08a')) +
        at(54, -62, fill(MOON, '#ffe08a')) +
        fill(star(-52, -48, 15) + star(50, -118, 13) + star(-80, -82, 9) + star(84, -92, 8), C.white) +
        stroke('M0 -200V40', mix(PYJAMAS, C.dusk, 0.2), 5) +
        fill(oval(0, -118, 9) + oval(0, -74, 9) + oval(0, -30, 9), C.white) +
        fill('M-64 -210L-50 -140L0 -160L50 -140L64 -210Z', C.white),
      10,
    ),
  sleepover_sleeves: () =>
    sleeves(PYJAMAS, 'long', C.white, fill(star(-28, 30, 11) + star(-56, 62, 9), '#ffe08a')),
  sleepover_legs: () =>
    trousers(PYJAMAS, 'long', { hem: C.white, leg: fill(star(-14, 58, 13) + star(20, 70, 8), '#ffe08a') }),
  /** Slippers with long ears. */
  ...pairOfShoes(
    'sleepover',
    () =>
      shape(leaf(-42, -8, 52, 26, -34) + leaf(-22, -10, 54, 26, 8), C.white, 4, { line: 10, shade: 0.16 }) +
      fill(leaf(-43, -14, 32, 11, -34) + leaf(-21, -16, 34, 11, 8), C.coral) +
      shoe(C.white, '#f7b7c6') +
      fill(oval(-48, 2, 5, 6) + oval(-18, 2, 5, 6), '#2b1540') +
      fill(oval(-34, 12, 7, 5), C.coral),
  ),
  /** A pillow, in case of tiredness. */
  sleepover_back: () =>
    shape(
      'M-184 -196Q0 -172 184 -196Q204 -196 200 -176Q178 -66 200 44Q204 66 182 62Q0 40 -182 62Q-204 66 -200 44Q-178 -66 -200 -176Q-204 -196 -184 -196Z',
      '#fdfaff',
      13,
      {
        shade: 0.18,
        inside: rows(7, (i) => stroke(`M${-174 + i * 58} -210V80`, '#a9c6f5', 16)),
      },
    ),
};

export const PLAY_CLOTHES: Drawings = { ...football, ...dinosaur, ...rain, ...winter, ...sleepover };
