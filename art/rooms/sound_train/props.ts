// Things beside the line that answer a tap, lined like everything that can be touched. Drawn at twice their size on the
// stage; (0, 0) is where the landscape puts them: the tree by its trunk, the others by their feet.
import { eyes } from '../../drawing/figures/face';
import { at, clip, fill, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box, leaf, limb, oval, pebble } from '../../drawing/shapes';
import type { Rig } from '../../rigging/rig';
import { jointed } from './jointed';

/** Where its wing grows to: at its side, or up and down in flight. */
const WINGS = { rest: [50, 34, 160], up: [88, 46, -38], down: [84, 46, -128] } as const;

/** A round bird for the tree and the coop; (0, 0) is between its feet. */
function hen(colour: string, wing: keyof typeof WINGS = 'rest') {
  const [length, width, degrees] = WINGS[wing];
  return [
    stroke('M-14 -8V6M14 -8V6', lineOf(C.orange), 9),
    shape(leaf(-44, -50, 62, 34, -64) + leaf(-46, -38, 54, 28, -92), colour, 5),
    shape(leaf(-10, -124, 34, 24, -18) + leaf(4, -128, 40, 26, 8) + leaf(18, -122, 32, 22, 34), C.coral, 4, {
      line: 9,
    }),
    shape(pebble(0, -132, 104, 128, 0.66, 0.8), colour, 8),
    eyes(10, -92, 32, colour, { look: [0.6, 0] }),
    shape('M14 -84H44L30 -66Z', C.gold, 3, { line: 8 }),
    shape(leaf(wing === 'rest' ? -30 : -12, -54, length, width, degrees, 0.1), mix(colour, C.dusk, 0.1), 4, {
      line: 8,
    }),
  ].join('');
}

const trunk = () =>
  shape(
    limb('0,370 -6,160 4,-40 0,-200', 58, 34) +
      limb('10,40 90,-70 150,-190', 28, 18) +
      limb('-8,0 -90,-100 -150,-210', 26, 18) +
      leaf(0, 350, 120, 60, -108) +
      leaf(0, 350, 120, 60, 108),
    C.earth,
    9,
  );

const crown = () =>
  shape(
    pebble(-210, -440, 330, 330, 0.55) +
      pebble(190, -460, 340, 350, 0.55) +
      pebble(-10, -610, 380, 420, 0.55) +
      pebble(0, -330, 460, 240, 0.5),
    C.leaf,
    16,
    {
      inside: stroke(
        'M-280 -250Q-250 -220 -212 -232M-60 -480Q-20 -452 24 -470M170 -340Q206 -312 246 -330M-130 -360Q-100 -336 -66 -350M60 -230Q96 -206 130 -220',
        mix(C.leaf, C.white, 0.35),
        9,
      ),
    },
  );

const apple = (x: number, y: number) =>
  [
    'crown',
    x,
    y - 30,
    () =>
      at(
        x,
        y,
        stroke('M0 -22Q4 -36 14 -40', lineOf(C.earth), 6) +
          shape(pebble(0, -24, 48, 46, 0.45), C.coral, 4, { line: 8 }),
      ),
  ] as const;

const hive = () =>
  at(
    150,
    -116,
    stroke('M0 -24V4', lineOf(C.gold), 9) +
      shape(pebble(0, 0, 96, 112, 0.6), C.gold, 6, {
        inside: stroke('M-60 30H60M-60 58H60M-60 86H60', mix(C.gold, C.earth, 0.5), 7),
      }) +
      fill(oval(0, 72, 13, 15), C.dusk),
  );

const bee = () =>
  shape(leaf(-2, -12, 34, 24, -24) + leaf(4, -12, 30, 22, 20), C.white, 3, { line: 7 }) +
  shape(pebble(0, -15, 46, 32, 0.5), C.gold, 4, {
    line: 8,
    inside: stroke('M-8 -20V24M6 -20V24', C.dusk, 7),
  }) +
  fill(oval(16, -2, 3.5), C.dusk);

/** Pictures of a bird that sits at (x, y) of the sheet or flies. */
const flying = (colour: string, x: number, y: number, size: number) => ({
  up: () => at(x, y, hen(colour, 'up'), size),
  down: () => at(x, y, hen(colour, 'down'), size),
});

const hidden = { hidden: null } as const;
const BEES = ['bee0', 'bee1', 'bee2', 'bee3', 'bee4'] as const;
const LEAVES = { leaf0: [-250, -300], leaf1: [-60, -230], leaf2: [90, -300], leaf3: [250, -330] } as const;

/** Bees live in it, birds sit in it, fruit hangs from it. */
export const BIG_TREE: Rig = {
  ...jointed(0, 0, {
    trunk: ['root', 0, 350, trunk],
    birdR: ['root', 150, -440, { ...hidden, ...flying(C.gold, 150, -440, 0.72) }],
    birdM: ['root', 0, -500, { ...hidden, ...flying(C.coral, 0, -500, 0.66) }],
    crown: ['trunk', 0, -160, crown],
    apple1: apple(-230, -190),
    apple2: apple(-96, -270),
    apple3: apple(120, -420),
    apple4: apple(262, -240),
    apple5: apple(-40, -520),
    ...Object.fromEntries(
      BEES.map(
        (name) => [name, ['root', 150, -44, { ...hidden, bee: () => at(150, -44, bee(), 1.3) }]] as const,
      ),
    ),
    hive: ['trunk', 150, -140, hive],
    bird: [
      'crown',
      -150,
      -402,
      { sitting: () => at(-150, -402, hen('#8FD0EE'), 0.72), ...flying('#8FD0EE', -150, -402, 0.72) },
    ],
    ...Object.fromEntries(
      Object.entries(LEAVES).map(([name, [x, y]]) => {
        const drawn = () => at(x, y, shape(leaf(-20, 0, 42, 24, 90), C.leaf, 4, { line: 8 }));
        return [name, ['root', x, y, { ...hidden, leaf: drawn }]] as const;
      }),
    ),
  }),
  trails: {
    ...Object.fromEntries([1, 2, 3, 4, 5].map((i) => [`apple${i}`, { end: [0, 46], weight: 0.7 }] as const)),
    hive: { end: [0, 110], weight: 0.8 },
  },
};

const leg = (x: number, width: number, top: number, colour: string) =>
  shape(box(x - width / 2, top, width, -100 - top, 3), colour, 6, {
    inside: fill(box(x - width / 6, top - 20, width / 3, -60 - top), C.white, 0.25),
  }) + shape(`M${x - width / 2} -104L${x} -40L${x + width / 2} -104Z`, C.cream, 3);

const brace = 'M-120 -430L120 -230M120 -430L-120 -230';
const stand = () =>
  stroke(brace, lineOf(C.earth), 22) +
  stroke(brace, C.earth, 11) +
  leg(-130, 34, -520, C.coral) +
  leg(130, 34, -520, C.gold);

const glass =
  'M-190 -560V-770Q-190 -820 -140 -826H-84V-880H84V-826H140Q190 -820 190 -770V-560Q190 -520 150 -520H-150Q-190 -520 -190 -560Z';
const pot = () => shape(glass, '#D6EEF6', 11);
const SURFACE = 'M-190 -700Q-95 -728 0 -700T190 -700';
const water = () =>
  shape(`${SURFACE}V-560Q190 -520 150 -520H-150Q-190 -520 -190 -560Z`, '#3F8FD6', 9, {
    line: 0,
    inside: stroke(SURFACE, '#8CC8F0', 36),
  });
const drop = () =>
  shape('M0 -30C10 -12 20 -2 20 10A20 20 0 0 1 -20 10C-20 -2 -10 -12 0 -30Z', '#5FA9E6', 4, { line: 8 });
const flow = () =>
  shape('M232 -546H262C262 -420 268 -260 276 -60H222C230 -260 232 -420 232 -546Z', '#5FA9E6', 6, {
    line: 9,
    inside: stroke('M246 -520V-80', '#A5D6F5', 7),
  });

export const DROPS = Array.from({ length: 12 }, (_, i) => `drop${i}`);

/** The water tower is an ink-pot on pencils. */
export const WATER_TOWER = jointed(150, 0, {
  tower: ['root', -130, -40],
  stand: ['tower', 0, -40, stand],
  pot: ['tower', 0, -520, pot],
  water: ['pot', 0, -522, water],
  shine: ['pot', 0, -520, () => stroke('M-150 -740V-600', C.white, 14, 0.75)],
  stopper: ['pot', 0, -850, () => shape(box(-106, -912, 212, 62, 16), C.orange, 8)],
  board: ['tower', 0, -510, () => shape(box(-212, -530, 424, 36, 12), C.earth, 7)],
  flow: ['pot', 247, -546, { ...hidden, flow }],
  tap: ['pot', 186, -580, () => shape(limb('180,-580 236,-580 246,-540', 14, 14), '#9FB0CC', 4)],
  handle: ['tap', 213, -610, () => shape(box(196, -618, 34, 16, 7), C.coral, 3)],
  ...Object.fromEntries(
    DROPS.map((name) => [name, ['root', 0, -700, { ...hidden, drop: () => at(0, -700, drop()) }]] as const),
  ),
});

const ruler = () =>
  shape('M120 -420L300 -96L258 -84L72 -420Z', '#FBE9BE', 5, {
    inside: stroke(
      'M110 -380L86 -368M130 -344L106 -332M150 -308L126 -296M170 -272L146 -260M190 -236L166 -224M210 -200L186 -188M230 -164L206 -152',
      mix(C.earth, C.dusk, 0.2),
      6,
    ),
  });

const hut = () =>
  shape('M-150 -420V-640L0 -760L150 -640V-420Z', '#FDF3DF', 10, {
    inside: stroke('M-160 -470H160M-160 -530H160M-160 -590H160', '#E3CFA6', 5),
  }) +
  shape(oval(0, -600, 66), '#6B4A3C', 4, { line: 12 }) +
  shape(box(46, -520, 74, 100, 30), C.earth, 5);

const cover =
  'M-226 -620Q-236 -638 -220 -654L-14 -812Q0 -824 14 -812L220 -654Q236 -638 226 -620L204 -608L0 -764L-204 -608Z';
const roof = () =>
  fill('M-196 -616L0 -768L196 -616L172 -590L0 -724L-172 -590Z', '#EAF1F7') +
  stroke('M-184 -606L0 -750L184 -606', '#C6D3E0', 5) +
  shape(cover, C.purple, 8);

const HEN = [0, -534, 0.86] as const;
/** She looks out of her window; the frame hides her feet. */
const peeping = () =>
  clip(`${oval(0, -600, 60)}M-60 -900H60V-600H-60Z`, at(HEN[0], HEN[1], hen(C.white), HEN[2]));

/** The hens live under a book, on pencils; a ruler leads up to them. */
export const CHICKEN_COOP = jointed(150, 0, {
  coop: ['root', 0, -40],
  legs: ['coop', 0, -40, () => leg(-130, 28, -420, C.blue) + leg(130, 28, -420, C.coral)],
  ruler: ['coop', 96, -420, ruler],
  hut: ['coop', 0, -420, hut],
  hen: [
    'hut',
    HEN[0],
    HEN[1],
    { peeping, standing: () => at(HEN[0], HEN[1], hen(C.white), HEN[2]), ...flying(C.white, ...HEN) },
  ],
  roof: ['hut', 0, -740, roof],
  floor: ['coop', 0, -420, () => shape(box(-176, -436, 352, 30, 10), C.earth, 6)],
});
