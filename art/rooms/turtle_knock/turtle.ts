import { eyes, mouth } from '../../drawing/figures/face';
import { at, fill, shape } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { leaf, limb, oval, pebble } from '../../drawing/shapes';
import { drawRig } from '../../rigging/preview';
import { type Pose, type Rig, slot } from '../../rigging/rig';

// A turtle that would love to bathe and is too comfortable to jump. (0, 0) is the ground under its swimming ring.

export type Bather = 'blue' | 'red' | 'green';
/** Dry and waiting, with an eye on the water, just knocked off its seat, or in the water at last. */
export type State = 'dry' | 'tempted' | 'knocked' | 'wet';

const LOOKS = {
  blue: { skin: '#7cc8ec', shell: '#3f63ad', ring: '#f2607d' },
  red: { skin: '#f59a8f', shell: '#b83a5b', ring: '#33a9e0' },
  green: { skin: '#b5d665', shell: '#3c9a63', ring: C.purple },
} as const;

/** What sits on top tells the three apart without their colours. `w` is the weight of the lines. */
const TOPS = {
  blue: (w: number) =>
    shape(limb('-64,86 -92,40 -84,-44', 15), C.gold, 5, { line: 12 * w }) +
    shape(limb('-84,-42 -84,-66', 20), C.orange, 5, { line: 12 * w }),
  red: (w: number) =>
    shape('M-88 40C-88 -34 -44 -58 0 -58S88 -34 88 40Q0 12 -88 40Z', C.white, 9, {
      line: 12 * w,
      shade: 0.16,
    }) +
    shape([0, 72, 144, 216, 288].map((turn) => leaf(34, -46, 40, 32, turn)).join(''), C.coral, 4, {
      line: 10 * w,
    }) +
    fill(oval(34, -46, 13), C.gold),
  green: (w: number) =>
    shape(leaf(40, -8, 46, 34, 62) + pebble(4, -44, 92, 62, 0.6) + pebble(-22, -86, 58, 56), C.gold, 6, {
      line: 12 * w,
    }) +
    shape(leaf(-42, -56, 34, 22, -92), C.orange, 3, { line: 9 * w }) +
    fill(oval(-28, -66, 6.5), C.dusk),
};

/** The front or the back half of the ring, with its stripes. */
const ring = (colour: string, isFront: boolean, w: number) => {
  const tube = isFront
    ? limb('-158,-76 -112,-46 0,-34 112,-46 158,-76', 33)
    : limb('-158,-76 -100,-104 0,-112 100,-104 158,-76', 31);
  const stripes = [-150, -52, 52, 150].map((x) => limb(`${x},-140 ${x * 1.12},20`, 21)).join('');
  return shape(tube, C.white, 8, { line: 12 * w, shade: 0.2, inside: fill(stripes, colour) });
};

const FACES = {
  dry: (skin: string) => eyes(0, 0, 92, skin, { look: [-0.5, 0.1] }) + mouth(-4, 62, 44),
  tempted: (skin: string) => eyes(0, 0, 92, skin, { look: [0.9, 0.9] }) + mouth(6, 62, 34),
  knocked: (skin: string) =>
    eyes(0, -4, 104, skin, { look: [0, 0.6] }) +
    fill(oval(-4, 72, 15, 19), C.plum) +
    fill(oval(-4, 80, 9, 8), C.coral),
  wet: (skin: string) => eyes(0, 0, 92, skin, { mood: 'glad' }) + mouth(-4, 46, 62, 'glad'),
};

function turtle(bather: Bather, weight = 1): Rig {
  const { skin, shell, ring: stripes } = LOOKS[bather];
  const w = weight;
  const pale = mix(shell, C.white, 0.3);
  const plates =
    fill(pebble(10, -166, 92, 76, 0.5) + pebble(-88, -120, 84, 84) + pebble(98, -120, 76, 92), pale) +
    fill(pebble(8, -66, 90, 80, 0.5), pale);
  const flipper = (degrees: number, bend: number) => () =>
    shape(leaf(0, 0, 122, 62, degrees, bend), skin, 7, { line: 12 * w });
  return {
    bones: {
      root: ['', 0, 0],
      ring: ['root', 0, 0],
      body: ['root', 0, -70],
      shell: ['body', 44, -70],
      head: ['body', -54, -70],
      face: ['head', -8, -72],
      top: bather === 'green' ? ['shell', 26, -168] : ['head', -2, -142],
      flipperL: ['body', -66, -38],
      raisedL: ['body', -126, -62],
      raisedR: ['body', 140, -70],
    },
    slots: [
      slot('ringBack', 'ring', () => ring(stripes, false, w)),
      ...(bather === 'blue' ? [slot('top', 'top', () => TOPS.blue(w))] : []),
      slot('raisedL', 'raisedL', { up: flipper(-52, 0.14) }, { shown: null }),
      slot('raisedR', 'raisedR', { up: flipper(48, -0.14) }, { shown: null }),
      slot('shell', 'shell', () =>
        shape(pebble(0, -186, 276, 262, 0.62, 0.8), shell, 13, { line: 12 * w, inside: plates }),
      ),
      slot('head', 'head', () =>
        shape(pebble(0, -168, 220, 186, 0.56, 0.72), skin, 12, {
          line: 12 * w,
          inside: fill(
            oval(-88, -36, 20, 13) + oval(76, -36, 20, 13),
            C.coral,
            bather === 'red' ? 0.9 : 0.55,
          ),
        }),
      ),
      slot('face', 'face', {
        dry: () => FACES.dry(skin),
        tempted: () => FACES.tempted(skin),
        knocked: () => FACES.knocked(skin),
        wet: () => FACES.wet(skin),
      }),
      ...(bather === 'blue' ? [] : [slot('top', 'top', () => TOPS[bather](w))]),
      slot('ringFront', 'ring', () => ring(stripes, true, w)),
      slot('flipperL', 'flipperL', flipper(226, 0.16)),
      slot('drops', 'head', { drops }, { shown: null }),
    ],
  };
}

const drops = () =>
  fill(
    leaf(-112, -150, 40, 26, -40) + leaf(70, -196, 44, 28, 24) + leaf(150, -150, 34, 22, 58),
    C.white,
    0.9,
  );

const POSES: Record<State, Pose> = {
  dry: {},
  tempted: { head: { rot: 7, x: 6, y: 4 }, top: { rot: 4 } },
  knocked: { head: { rot: -8, y: -8 }, top: { y: -16, rot: 14 } },
  wet: { head: { rot: 5 }, raisedL: { rot: -14 }, raisedR: { rot: 12 } },
};

export function bather(who: Bather, state: State = 'dry', weight = 1, pose: Pose = POSES[state]) {
  const isResting = state === 'dry' || state === 'tempted';
  const raised = isResting ? null : 'up';
  return drawRig(turtle(who, weight), pose, {
    face: state,
    drops: state === 'wet' ? 'drops' : null,
    flipperL: isResting ? 'flipperL' : null,
    raisedL: raised,
    raisedR: raised,
  });
}

/** Where the thing on top sits so that the small picture holds it. */
const LOW = { blue: { x: -13, y: 17 }, red: { y: 2, sx: 0.84, sy: 0.84 }, green: { y: 26 } } as const;

/** As it sits on the raft: 55 by 48, what it sits on begins at y 44. Few lines, bold ones, a bigger head, a wide ring. */
export function smallTurtle(who: Bather, state: State = 'dry') {
  const { head, top, ...rest } = POSES[state];
  const pose = {
    ...rest,
    ring: { sx: 1.17 },
    shell: { x: 14, sx: 1.12 },
    head: { ...head, x: -16, y: 0, sx: 1.2, sy: 1.16 },
    flipperL: { x: -18 },
    top: { ...top, ...LOW[who] },
  };
  return at(26.5, 43.2, bather(who, state, 2.2, pose), 0.109);
}
