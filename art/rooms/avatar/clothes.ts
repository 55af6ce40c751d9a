import { at, fill, shape, stroke, text } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble, star } from '../../drawing/shapes';
import { PLAY_CLOTHES } from './clothesForPlay';
import { WORK_CLOTHES } from './clothesForWork';
import {
  bag,
  CROWN,
  cape,
  type Drawings,
  pairOfShoes,
  shirt,
  shoe,
  skirt,
  sleeves,
  trousers,
  wings,
} from './cuts';

/** Clothes that a tint colours are drawn in light greys. */
const CLOTH = '#EFEFEF';
const LIGHT = '#FFFFFF';

const stripes = (colour: string, from: number, gap: number, width: number) =>
  Array.from({ length: 6 }, (_, i) => fill(box(-220, from + i * gap, 440, width), colour)).join('');

const stars = (places: readonly (readonly [number, number, number])[], colour: string) =>
  places.map(([x, y, r]) => fill(star(x, y, r), colour)).join('');

const basics: Drawings = {
  tee_torso: () => shirt(CLOTH, stroke('M-46 -196Q0 -166 46 -196', LIGHT, 12)),
  tee_sleeves: () => sleeves(CLOTH, 'short'),
  jumper_torso: () =>
    shirt(CLOTH, stripes(LIGHT, -150, 52, 22) + fill(box(-130, -16, 260, 40), '#D9D9DD'), 6),
  jumper_sleeves: () => sleeves(CLOTH, 'long', '#D9D9DD'),
  trousers: () => trousers(CLOTH, 'long', { hem: LIGHT }),
  shorts: () => trousers(CLOTH, 'short', { hem: LIGHT }),
  skirt: () =>
    skirt(CLOTH, stroke('M-48 -40L-64 50M-16 -40L-20 50M16 -40L20 50M48 -40L64 50', '#D3D3DA', 6), LIGHT),
  ...pairOfShoes('trainers', () =>
    shoe(CLOTH, LIGHT, { inside: stroke('M8 -4L-14 6M14 8L-8 18', LIGHT, 7) }),
  ),
  cap: () =>
    shape(CROWN, CLOTH, 11, {
      inside: stroke('M-2 -340Q-70 -270 -62 -170M2 -340Q70 -270 62 -170', '#D3D3DA', 6),
    }) +
    shape(oval(0, -316, 15, 10), '#DADAE0', 4) +
    shape('M-60 -186Q90 -208 196 -150Q210 -130 182 -132Q90 -166 -46 -158Q-78 -168 -60 -186Z', '#DADAE0', 6),
  woolly: () =>
    shape(oval(0, -338, 36), LIGHT, 7) +
    shape(CROWN, CLOTH, 11, {
      inside: stroke('M-100 -330V-180M-52 -340V-180M0 -340V-180M52 -340V-180M100 -330V-180', '#D9D9DF', 9),
    }) +
    shape(box(-170, -212, 340, 54, 26), LIGHT, 8, { shade: 0.16 }),
  /** Cut out and coloured in by hand. */
  papercrown: () =>
    shape(
      'M-152 -178L-164 -306L-122 -258L-88 -336L-46 -268L0 -360L46 -268L88 -336L122 -258L164 -306L152 -178Q0 -222 -152 -178Z',
      '#fff1cf',
      10,
      {
        inside:
          stroke('M-170 -186Q0 -230 170 -186', C.orange, 13) +
          ([C.wrong, C.blue, C.right] as const)
            .map((colour, i) =>
              text(-66 + i * 66, i === 1 ? -218 : -212, 'abc'[i] ?? '', 62, colour, {
                font: 'Fredoka SemiBold',
              }),
            )
            .join(''),
      },
    ),
  schoolbag: () => bag(CLOTH, '#DCDCE2'),
};

const explorer: Drawings = {
  explorer_head: () =>
    shape(pebble(0, -350, 262, 190, 0.7), '#C9A46A', 11, {
      inside: fill(box(-160, -226, 320, 34), '#7a4a33'),
    }) + shape(pebble(0, -214, 424, 58, 0.5), '#C9A46A', 9),
  explorer_torso: () =>
    shirt(
      '#D9BC84',
      stroke('M0 -200V20', lineOf('#D9BC84'), 5) +
        fill(box(-74, -120, 50, 44, 8) + box(24, -120, 50, 44, 8), '#B98F55') +
        fill(box(-130, -28, 260, 20), '#7a4a33') +
        fill(box(-14, -32, 28, 28, 5), C.gold),
    ),
  explorer_sleeves: () => sleeves('#D9BC84', 'short', '#B98F55'),
  explorer_legs: () => trousers('#8C7A4F', 'short', { hem: '#A9966A' }),
  ...pairOfShoes('explorer', () => shoe('#7a4a33', '#3f2a2e', { high: 8 })),
  explorer_back: () => bag('#5E8F5A', '#3f6e49') + shape(box(-140, -232, 280, 58, 28), '#D96C4A', 8),
};

const astronaut: Drawings = {
  astronaut_head: () =>
    stroke('M96 -282L150 -372', lineOf(LIGHT), 16) +
    stroke('M96 -282L150 -372', LIGHT, 6) +
    shape(oval(152, -378, 15), C.wrong, 4) +
    shape(
      'M-178 -92C-206 -384 206 -384 178 -92Q176 -74 156 -82Q166 -212 0 -214Q-166 -212 -156 -82Q-176 -74 -178 -92Z',
      LIGHT,
      12,
      { shade: 0.18 },
    ) +
    shape(pebble(0, -326, 220, 106, 0.6), C.gold, 9, {
      inside: stroke('M-70 -270Q-56 -304 -14 -308', LIGHT, 12),
    }) +
    shape(box(-206, -146, 44, 84, 20) + box(162, -146, 44, 84, 20), C.blue, 6),
  astronaut_torso: () =>
    shirt(
      '#F2F4FA',
      fill(box(-130, -20, 260, 60), '#CAD3E6') +
        fill(box(-52, -122, 104, 72, 12), '#B9C5DE') +
        fill(oval(-26, -98, 9), C.wrong) +
        fill(oval(0, -98, 9), C.gold) +
        fill(oval(26, -98, 9), C.right) +
        fill(box(-36, -78, 72, 12, 6), C.blue),
    ),
  astronaut_sleeves: () => sleeves('#F2F4FA', 'long', C.blue),
  astronaut_legs: () => trousers('#F2F4FA', 'long', { hem: C.blue }),
  ...pairOfShoes('astronaut', () => shoe('#CAD3E6', C.blue, { high: 4 })),
  astronaut_back: () =>
    [-1, 1]
      .map(
        (side) =>
          shape(leaf(side * 108, -14, 78, 46, 180), C.orange, 6) +
          shape(leaf(side * 108, -10, 48, 26, 180), C.gold, 4, { line: 0 }) +
          shape(box(side * 108 - 38, -180, 76, 176, 34), '#CAD3E6', 9, {
            inside: fill(box(side * 108 - 40, -110, 80, 26), C.wrong),
          }),
      )
      .join('') + shape(box(-90, -150, 180, 110, 20), '#B9C5DE', 8),
};

const pirate: Drawings = {
  pirate_head: () =>
    shape(
      'M-206 -176C-170 -230 -160 -350 -76 -362C-34 -366 -20 -342 0 -342C20 -342 34 -366 76 -362C160 -350 170 -230 206 -176C130 -206 60 -212 0 -212C-60 -212 -130 -206 -206 -176Z',
      C.ink,
      11,
      { lit: 0.2, inside: stroke('M-220 -176Q0 -238 220 -176', C.gold, 16) },
    ) +
    at(
      0,
      -276,
      stroke('M-26 26L26 -26M26 26L-26 -26', LIGHT, 11) +
        fill(oval(0, -8, 24, 22) + box(-13, 8, 26, 18, 6), LIGHT) +
        fill(oval(-9, -8, 6) + oval(9, -8, 6), C.ink),
    ),
  pirate_torso: () =>
    shirt(
      LIGHT,
      stripes(C.wrong, -176, 44, 20) +
        fill(box(-130, -30, 260, 26), '#7a4a33') +
        fill(box(-18, -34, 36, 34, 6), C.gold) +
        fill(box(-11, -27, 22, 20, 3), '#7a4a33'),
    ),
  pirate_sleeves: () => sleeves(LIGHT, 'long', C.wrong),
  pirate_legs: () => trousers(C.denim, 'long', { hem: mix(C.denim, C.dusk, 0.4) }),
  ...pairOfShoes('pirate', () =>
    shoe('#4a3040', '#2c1a2c', { high: 10, inside: fill(box(-30, -8, 30, 24, 4), C.gold) }),
  ),
  pirate_back: () => cape(C.plum, { hem: C.gold }),
};

const wizard: Drawings = {
  wizard_head: () =>
    shape(
      'M-136 -196C-96 -270 -60 -372 34 -402Q62 -410 78 -396Q92 -380 66 -372C76 -310 104 -256 136 -196Q0 -232 -136 -196Z',
      '#5b4aa6',
      11,
      {
        inside:
          stars(
            [
              [-30, -262, 20],
              [46, -286, 14],
              [8, -346, 12],
              [84, -228, 12],
            ],
            C.gold,
          ) + stroke('M-160 -196Q0 -250 160 -196', C.gold, 20),
      },
    ) + shape(pebble(0, -222, 408, 62, 0.5), '#5b4aa6', 9),
  wizard_torso: () =>
    shirt(
      '#5b4aa6',
      stars(
        [
          [-50, -110, 16],
          [44, -136, 12],
          [20, -62, 18],
          [-66, -40, 11],
        ],
        C.gold,
      ) + fill(box(-130, 4, 260, 30), C.gold),
      26,
    ),
  wizard_sleeves: () => sleeves('#5b4aa6', 'long', C.gold),
  wizard_legs: () => trousers('#43377f', 'long'),
  ...pairOfShoes('wizard', () => shoe(C.purple, '#43377f') + shape(oval(-62, 2, 12), C.gold, 4, { line: 8 })),
  wizard_back: () =>
    cape('#3a5ca8', {
      inside: stars(
        [
          [-120, -30, 16],
          [120, -60, 14],
          [-96, 10, 10],
          [132, 4, 12],
        ],
        C.gold,
      ),
    }),
};

const bee: Drawings = {
  bee_head: () =>
    stroke('M-52 -262Q-70 -340 -104 -366M52 -262Q70 -340 104 -366', lineOf(C.gold), 20) +
    stroke('M-52 -262Q-70 -340 -104 -366M52 -262Q70 -340 104 -366', C.dusk, 9) +
    shape(oval(-108, -370, 22) + oval(108, -370, 22), C.gold, 6) +
    shape(
      'M-140 -206C-116 -290 116 -290 140 -206Q132 -194 120 -206C96 -262 -96 -262 -120 -206Q-132 -194 -140 -206Z',
      C.dusk,
      5,
      { line: 8 },
    ),
  bee_torso: () => shirt(C.gold, stripes(C.dusk, -146, 56, 26), 10),
  bee_sleeves: () => sleeves(C.gold, 'long', C.dusk),
  bee_legs: () => trousers(C.dusk, 'long', { hem: C.gold }),
  ...pairOfShoes('bee', () => shoe(C.gold, C.dusk)),
  bee_back: () => wings('#E6F6FF'),
};

const sport: Drawings = {
  sport_head: () =>
    shape('M-164 -176Q0 -232 164 -176L166 -138Q0 -194 -166 -138Z', LIGHT, 7, {
      shade: 0.16,
      inside: stroke('M-180 -150Q0 -214 180 -150', C.wrong, 12),
    }),
  sport_torso: () =>
    shirt(
      C.right,
      fill(box(-130, -200, 30, 240) + box(100, -200, 30, 240), LIGHT) +
        text(0, -62, '7', 104, LIGHT, { font: 'Fredoka SemiBold' }),
    ),
  sport_sleeves: () => sleeves(C.right, 'short', LIGHT),
  sport_legs: () => trousers('#2f4a86', 'short', { hem: LIGHT }),
  ...pairOfShoes('sport', () =>
    shoe(C.orange, LIGHT, { inside: stroke('M10 -6L-12 4M16 8L-6 18', LIGHT, 7) }),
  ),
  sport_back: () =>
    shape(limb('-136,-20 -40,-70 60,-110 140,-150', 46, 46), C.wrong, 10, {
      inside: stroke('M-150 -56L150 -196', LIGHT, 16),
    }),
};

const royal: Drawings = {
  royal_head: () =>
    shape(
      'M-112 -212L-134 -330L-72 -284L-40 -366L0 -294L40 -366L72 -284L134 -330L112 -212Q0 -246 -112 -212Z',
      C.gold,
      10,
      {
        inside: stroke('M-130 -212Q0 -250 130 -212', mix(C.gold, C.orange, 0.6), 22),
      },
    ) +
    shape(oval(-134, -334, 13) + oval(134, -334, 13) + oval(-40, -370, 14) + oval(40, -370, 14), C.wrong, 4, {
      line: 9,
    }) +
    shape(oval(0, -256, 18, 21), C.blue, 5, { line: 8 }),
  royal_torso: () =>
    shirt(
      C.wrong,
      fill('M-30 -210H30V30H-30Z', LIGHT) +
        fill(oval(0, -132, 8) + oval(0, -92, 8) + oval(0, -52, 8), C.gold) +
        fill(box(-130, -24, 260, 22), C.gold),
    ),
  royal_sleeves: () => sleeves(C.wrong, 'long', C.gold),
  royal_legs: () => trousers(LIGHT, 'long', { hem: C.gold }),
  ...pairOfShoes('royal', () => shoe('#7a3b8c', C.gold, { inside: fill(box(-30, -8, 28, 22, 4), C.gold) })),
  royal_back: () =>
    cape('#7a3b8c', {
      hem: LIGHT,
      inside: fill([-160, -120, -80, 80, 120, 160].map((x) => oval(x, 34, 5, 8)).join(''), C.dusk),
    }) + shape(pebble(0, -212, 230, 62, 0.5), LIGHT, 7, { shade: 0.16 }),
};

/** Every texture of clothes, drawn round the pivot of its slot's bone. */
export const CLOTHES: Drawings = {
  ...basics,
  ...explorer,
  ...astronaut,
  ...pirate,
  ...wizard,
  ...bee,
  ...sport,
  ...royal,
  ...WORK_CLOTHES,
  ...PLAY_CLOTHES,
};
