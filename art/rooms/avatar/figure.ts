// The student's avatar. Its body is drawn in one light grey, which the game multiplies by the skin's colour.
import { at, fill, flip, shape, stroke } from '../../drawing/paint';
import { lineOf } from '../../drawing/palette';
import { leaf, limb, pebble } from '../../drawing/shapes';
import { type Bones, type Rig, type Slot, slot } from '../../rigging/rig';

const SKIN = '#EFEFEF';

const sides = { L: -1, R: 1 } as const;
type Side = keyof typeof sides;

const arm = (side: Side): Bones => {
  const way = sides[side];
  return {
    [`arm${side}`]: ['chest', 74 * way, -142],
    [`hand${side}`]: [`arm${side}`, 60 * way, 114],
    [`finger${side}1`]: [`hand${side}`, 19 * way, 42],
    [`finger${side}2`]: [`hand${side}`, 0, 48],
    [`finger${side}3`]: [`hand${side}`, -19 * way, 42],
    [`thumb${side}`]: [`hand${side}`, -24 * way, 18],
  };
};

const leg = (side: Side): Bones => ({
  [`leg${side}`]: ['hip', 46 * sides[side], 8],
  [`foot${side}`]: [`leg${side}`, 6 * sides[side], 98],
});

/** Left is the viewer's left. */
const BONES: Bones = {
  root: ['', 0, 0],
  hip: ['root', 0, -150],
  ...leg('L'),
  ...leg('R'),
  chest: ['hip', 0, 0],
  ...arm('L'),
  ...arm('R'),
  head: ['chest', 0, -176],
  earL: ['head', -112, -204],
  earR: ['head', 112, -204],
  face: ['head', 0, -112],
};

/** Where the pictures of clothes lie, seen from their bones: x, y, width, height. */
export const BOXES = {
  faceSlot: [-150, -80, 300, 200],
  headwearSlot: [-230, -420, 460, 440],
  shirtTorsoSlot: [-130, -216, 260, 262],
  shirtForearmsSlot: [-190, -190, 380, 220],
  pantsSlot: [-130, -60, 260, 200],
  backpackSlot: [-210, -250, 420, 330],
  shoeLSlot: [-90, -72, 160, 132],
  shoeRSlot: [-70, -72, 160, 132],
} as const;
export type ClothesSlot = keyof typeof BOXES;

const ear = () => shape(leaf(0, 0, 200, 88, -145, -0.16), SKIN, 9);
const armShape = () => shape(limb('0,0 -44,44 -60,112', 26, 21), SKIN, 6);
const legShape = () => shape(limb('0,0 -4,100', 35, 29), SKIN, 6);
const foot = () => shape(pebble(-10, -6, 104, 50, 0.6), SKIN, 6);
const palm = () => shape(pebble(0, -6, 66, 62, 0.6), SKIN, 6);
const finger = (length: number) => () => shape(limb(`0,0 0,${length}`, 12, 11), SKIN, 4, { line: 10 });
const thumb = () => shape(limb('0,0 16,16', 12, 11), SKIN, 4, { line: 10 });
const head = () =>
  shape(
    pebble(0, -264, 322, 274, 0.62, 0.74) + leaf(-4, -250, 48, 30, -28) + leaf(6, -250, 54, 30, 22),
    SKIN,
    13,
  );
const torso = () => shape(pebble(0, -192, 196, 232, 0.66, 0.8), SKIN, 9);

const both = (x: number, y: number, body: () => string) => () => at(-x, y, body()) + at(x, y, flip(body));

/** Two closed eyes, for the blink of an eye: whatever the face looks like, they cover its eyes. */
const lids = () =>
  [-1, 1]
    .map(
      (side) =>
        fill(pebble(side * 54, -66, 100, 116, 0.56), SKIN) +
        stroke(`M${side * 54 - 34} 12Q${side * 54} 34 ${side * 54 + 34} 12`, lineOf(SKIN), 9),
    )
    .join('');

/** Clothes come from the student's wardrobe: here they are only a place. */
const clothes = (name: ClothesSlot, bone: string, options: Partial<Slot> = {}) =>
  slot(name, bone, {}, { box: BOXES[name], ...options });

const hand = (side: Side): Slot[] => {
  const drawn = (body: () => string) => (side === 'L' ? body : () => flip(body));
  return [
    slot(`finger${side}1Slot`, `finger${side}1`, drawn(finger(14))),
    slot(`finger${side}2Slot`, `finger${side}2`, drawn(finger(15))),
    slot(`finger${side}3Slot`, `finger${side}3`, drawn(finger(14))),
    slot(`thumb${side}Slot`, `thumb${side}`, drawn(thumb)),
    slot(`hand${side}Slot`, `hand${side}`, drawn(palm)),
  ];
};

export const AVATAR: Rig = {
  bones: BONES,
  slots: [
    clothes('backpackSlot', 'chest'),
    slot('earLSlot', 'earL', ear),
    slot('earRSlot', 'earR', () => flip(ear)),
    slot('legsSlot', 'hip', both(46, 8, legShape), { halves: ['legL', 'legR'] }),
    slot('footLSlot', 'footL', foot),
    slot('footRSlot', 'footR', () => flip(foot)),
    ...hand('L'),
    ...hand('R'),
    slot('forearmsSlot', 'chest', both(74, -142, armShape), { halves: ['armL', 'armR'] }),
    clothes('shirtForearmsSlot', 'chest', { halves: ['armL', 'armR'] }),
    slot('torsoSlot', 'chest', torso),
    clothes('pantsSlot', 'hip', { halves: ['legL', 'legR'], waist: 44 }),
    clothes('shoeLSlot', 'footL'),
    clothes('shoeRSlot', 'footR'),
    clothes('shirtTorsoSlot', 'chest'),
    slot('headSlot', 'head', head),
    clothes('faceSlot', 'face'),
    slot('lidsSlot', 'face', { lids }, { shown: null, colourOf: 'headSlot' }),
    clothes('headwearSlot', 'head'),
  ],
  trails: { earL: { end: [-100, 160] }, earR: { end: [100, 160] } },
};
