// Rocket, the rival of the duel: all shoulders and fists. His temper sits under a tin nose-cone, which takes off when
// he is hit or cross; nobody is to know of the daisy that grows there.
import { eyes, mouth } from '../../drawing/figures/face';
import { at, fill, flip, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { leaf, oval, pebble } from '../../drawing/shapes';
import { type Bones, type Rig, slot } from '../../rigging/rig';
import { tentacle } from '../../rigging/tentacle';

const SKIN = '#7d8fb5';
const LINE = lineOf(SKIN);

/** The ruler on which he stands lies so far above his place on the stage. */
const GROUND = -102;
export const HIP = [0, -70] as const;
const SHOULDER = [104, -186] as const;

const arm = (name: string, way: 1 | -1) =>
  tentacle({
    name,
    parent: 'body',
    from: [way * SHOULDER[0], SHOULDER[1]],
    angle: 90 - way * 70,
    curl: way * 74,
    length: 218,
    joints: 9,
    radii: [50, 43],
    colour: SKIN,
    isOpen: true,
    isPlain: true,
  });
export const ARMS = { L: arm('armL', -1), R: arm('armR', 1) };

/** Left is the viewer's left; `stand` is the ground between his feet. */
const bones: Bones = {
  root: ['', 0, 0],
  ground: ['root', 0, GROUND - 14], // the ruler's edge hides the lowest of it
  stand: ['root', 0, GROUND],
  footL: ['stand', -66, 0],
  footR: ['stand', 66, 0],
  body: ['stand', ...HIP],
  ...ARMS.L.bones,
  ...ARMS.R.bones,
  fistL: [ARMS.L.tip, 0, 0],
  fistR: [ARMS.R.tip, 0, 0],
  head: ['body', 0, -150],
  daisy: ['head', -34, -190],
  face: ['head', 0, -118],
  mouth: ['head', 0, -42],
  flight: ['head', 0, -172],
  cone: ['flight', 0, 0],
};

const foot = () => shape(pebble(0, -44, 124, 58, 0.6), SKIN, 7);
const body = () =>
  shape(pebble(0, -330, 350, 370, 0.4), SKIN, 15, {
    inside: fill(pebble(0, -150, 200, 190, 0.5), mix(SKIN, C.white, 0.4)),
  });

const fist = () =>
  shape(pebble(-3, -18, 138, 120, 0.6), SKIN) + stroke('M-29 60V88M-1 64V92M27 60V88', LINE, 7);
/** The same on a raised arm, where it hangs upside down on its bone: the light still comes from above. */
const fistUp = () =>
  at(
    0,
    0,
    shape(pebble(3, -102, 138, 120, 0.4), SKIN) + stroke('M-27 -60V-88M1 -64V-92M29 -60V-88', LINE, 7),
    1,
    180,
  );
const fists = { down: fist, up: fistUp };

const head = () => shape(pebble(0, -204, 236, 206, 0.66, 0.8), SKIN, 11);

const daisy = () =>
  stroke('M0 10Q-6 -8 0 -26', lineOf(C.leaf), 15) +
  stroke('M0 10Q-6 -8 0 -26', C.leaf, 7) +
  shape([0, 60, 120, 180, 240, 300].map((angle) => leaf(0, -42, 30, 23, angle)).join(''), C.white, 3, {
    line: 9,
    shade: 0.16,
  }) +
  shape(oval(0, -42, 11), C.gold, 3, { line: 5 });

const look = (face: Parameters<typeof eyes>[4]) => () => eyes(0, 0, 58, SKIN, { gap: 1.35, ...face });
const brows = (reach: number, outer: number, inner: number) => () =>
  stroke(`M${-reach} ${outer}L-26 ${inner}M${reach} ${outer}L26 ${inner}`, LINE, 15);

const tusks = (y: number) => shape(leaf(-42, y, 36, 26, 0) + leaf(42, y, 36, 26, 0), C.white, 3, { line: 8 });
const open = (height: number) =>
  stroke(oval(0, -8, 46, height), C.plum, 8) +
  fill(oval(0, -8, 46, height), C.plum) +
  fill(oval(0, -8 + height * 0.55, 24, height * 0.36), C.coral);

const fin = () => shape(leaf(-86, -10, 76, 48, -30), C.gold, 6);
const cone = () =>
  fin() +
  flip(fin) +
  shape('M-104 0Q-92 -128 0 -188Q92 -128 104 0Q0 30 -104 0Z', C.wrong, 12, {
    inside: fill('M-140 -44Q0 -12 140 -44V-18Q0 14 -140 -18Z', C.white),
  }) +
  shape(oval(0, -94, 25), C.sky, 6);

const flames = (size: number) => {
  const tongues = (colour: string, long: number, wide: number) =>
    fill(
      leaf(-40, 4, long * 0.72, wide * 0.74, 184) +
        leaf(0, 10, long, wide, 180) +
        leaf(40, 4, long * 0.72, wide * 0.74, 176),
      colour,
    );
  return tongues(C.orange, 74 * size, 46) + tongues(C.gold, 46 * size, 27);
};
const steam = (reach: number, size: number) =>
  fill(
    oval(-96 - reach, 34, 30 * size, 24 * size) +
      oval(-134 - reach, 22, 20 * size, 17 * size) +
      oval(98 + reach, 34, 30 * size, 24 * size) +
      oval(136 + reach, 20, 20 * size, 17 * size),
    C.white,
    0.9,
  );

/** Dust where he has left the ground or come down on it; it thins out as it spreads. */
const dust = (spread: number, size: number) => () =>
  [-1, 1]
    .map((side) =>
      shape(
        pebble(side * (74 + spread), -44 * size, 70 * size, 54 * size) +
          pebble(side * (116 + spread * 1.4), -66 * size, 84 * size, 76 * size) +
          pebble(side * (160 + spread * 1.9), -36 * size, 64 * size, 46 * size),
        '#f3dcc4',
        8,
        { line: 0, lit: 0.5, shade: 0.14 },
      ),
    )
    .join('');

export const ROCKET: Rig = {
  bones,
  slots: [
    slot('dust', 'ground', { dust: dust(0, 1), thin: dust(34, 0.78), last: dust(66, 0.46) }, { shown: null }),
    slot('footL', 'footL', foot),
    slot('footR', 'footR', () => flip(foot)),
    slot('body', 'body', body),
    ...ARMS.L.outlines,
    ...ARMS.R.outlines,
    ...ARMS.L.fillings,
    ...ARMS.R.fillings,
    slot('fistL', 'fistL', fists),
    slot('fistR', 'fistR', { down: () => flip(fist), up: () => flip(fistUp) }),
    slot('daisy', 'daisy', daisy),
    slot('head', 'head', head),
    slot('eyes', 'face', {
      rival: look({ lid: 0.3, look: [-1, 0.2] }), // at the one across the bridge
      grim: look({ lid: 0.3 }),
      wide: look({ look: [0.3, -1] }),
      glad: look({ mood: 'glad' }),
      sad: look({ mood: 'sad', look: [0, 0.8] }),
      shut: () => stroke('M-62 2Q-39 24 -16 2M16 2Q39 24 62 2', C.dusk, 8),
      ouch: () => stroke('M-60 -14L-24 3L-60 20M60 -14L24 3L60 20', C.dusk, 8),
    }),
    slot('brows', 'face', {
      cross: brows(96, -54, -30),
      raised: brows(74, -50, -60),
      sorry: brows(66, -38, -54),
    }),
    slot('mouth', 'mouth', {
      grim: () => stroke('M-64 0Q0 -24 64 0', C.plum, 9) + tusks(0),
      shout: () => open(22) + tusks(8),
      laugh: () => mouth(0, -22, 96, 'glad') + tusks(-6),
      grin: () => stroke('M-64 -12Q0 22 64 -12', C.plum, 9) + tusks(0),
      sulk: () => stroke('M-40 0Q0 -34 40 0', C.plum, 9) + tusks(4),
    }),
    slot(
      'blast',
      'flight',
      { blast: () => flames(1) + steam(8, 1), flicker: () => flames(1.3) + steam(22, 1.15) },
      { shown: null },
    ),
    slot('cone', 'cone', cone),
  ],
  trails: { cone: { end: [0, -150], stiffness: 1.6, weight: 0.25 } },
};
