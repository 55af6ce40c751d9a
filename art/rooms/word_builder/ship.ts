// The penguins' ship on bones. (0, 0) is the middle of the stage; the side with the cannons lies one stage to the left.
import { at, fill } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { oval } from '../../drawing/shapes';
import { chest } from '../../drawing/things';
import { type Bones, type Rig, type Slot, slot } from '../../rigging/rig';
import { actor, CLOCK } from './cast';
import * as tub from './deck';
import { CAPTAIN, GUNNER, LOOKOUT } from './penguins';
import { MUZZLES } from './places';

const [X, Y] = [640, 384];
/** The height of the open word. */
const HOLD = 646;

/** A thing drawn where it lies on the stage. */
const staged = (draw: () => string) => () => at(-X, -Y, draw());

/** How far the camera goes to the side with the cannons. */
export const ASIDE = 1640;
const GUN_SIZES = [0.3, 0.4, 0.52, 0.68, 0.9] as const;

export const captain = actor('captain', CAPTAIN, { on: ['deck', 612 - X, 528 - Y], scale: 0.41 });
export const gunner = actor('gunner', GUNNER, {
  on: ['deck', 1206 - X, 534 - Y],
  scale: 0.38,
  isMirrored: true,
});
export const lookout = actor('lookout', LOOKOUT, { on: ['deck', 188 - X, 214 - Y], scale: 0.36 });
/** Stands by the cannons. */
export const loader = actor('loader', GUNNER, { on: ['side', 520 - X, 566 - Y], scale: 0.5 });

const TAPS = [
  [478, 384],
  [792, 386],
  [1084, 374],
] as const;

const bones: Bones = {
  root: ['', 0, 0],
  [CLOCK]: ['root', 0, 0],
  camera: ['root', 0, 0],
  deck: ['camera', 0, 0],
  side: ['deck', -ASIDE, 0],
  ...Object.fromEntries(
    MUZZLES.map(([x, y], i) => {
      const size = GUN_SIZES[i] ?? 1;
      return [`gun${i + 1}`, ['side', x - 101 * size, y + 107 * size]] as const; // its foot
    }),
  ),
  curtain: ['deck', -30 - X, 34 - Y],
  ...Object.fromEntries(TAPS.map(([x, y], i) => [`tap${i + 1}`, ['deck', x - X, y + 27 - Y]] as const)),
  chest: ['deck', 315 - X, 528 - Y],
  hold: ['camera', 0, HOLD - Y],
  ruler: ['camera', 0, 0],
  ...captain.rig.bones,
  ...gunner.rig.bones,
  ...lookout.rig.bones,
  ...loader.rig.bones,
};

const shadow = (width: number) => () => fill(oval(width / 14, 2, width / 2, width / 14), C.dusk, 0.18);
const tap = (size: number) => () => at(0, -64 * size, tub.cannon(), size);

/** Two more mouths, for those who speak while the camera moves. */
const withTalk = (name: string, slots: readonly Slot[]) =>
  slots.flatMap((each) =>
    each.name === `${name}/mouth` ? [each, { ...each, name: `${name}/talk` }] : [each],
  );

export const SHIP: Rig = {
  bones,
  slots: [
    slot('gunDeck', 'side', staged(tub.gunDeck)),
    ...MUZZLES.map((_, i) => slot(`gun${i + 1}`, `gun${i + 1}`, tap(GUN_SIZES[i] ?? 1))),
    slot('loaderShadow', 'loader', shadow(150)),
    ...loader.rig.slots,
    slot('wall', 'deck', staged(tub.wall)),
    ...TAPS.map((_, i) => slot(`tap${i + 1}`, `tap${i + 1}`, tap(0.42))),
    slot('mat', 'deck', staged(tub.mat)),
    slot('towel', 'deck', staged(tub.towel)),
    slot('rod', 'deck', staged(tub.rod)),
    slot('curtain', 'curtain', () => at(30, -34, tub.curtain())),
    slot('mast', 'deck', staged(tub.mast)),
    ...lookout.rig.slots,
    slot('mug', 'deck', () => at(188 - X, 184 - Y, tub.mug())),
    slot('chestShadow', 'chest', shadow(168)),
    slot('chest', 'chest', () => at(-71, -130, chest('rare'), 0.78)),
    slot('captainShadow', 'deck', () => at(612 - X, 528 - Y, shadow(132)())),
    ...withTalk('captain', captain.rig.slots),
    slot('gunnerShadow', 'deck', () => at(1206 - X, 534 - Y, shadow(124)())),
    ...withTalk('gunner', gunner.rig.slots),
    slot('hold', 'hold', () => at(-X, -HOLD, tub.hold())),
    slot('ruler', 'ruler', staged(tub.ruler)),
  ],
  trails: { ...captain.rig.trails, ...gunner.rig.trails, ...lookout.rig.trails, ...loader.rig.trails },
};

/** Foam in front of the balls, at both ends of the stage: it leaves the middle to the buttons. */
export const FOREGROUND: Rig = {
  bones: {
    root: ['', 0, 0],
    [CLOCK]: ['root', 0, 0],
    camera: ['root', 0, 0],
    left: ['camera', -X, Y],
    right: ['camera', X, Y],
  },
  slots: [
    slot('left', 'left', () => at(0, -768, tub.foamLeft())),
    slot('right', 'right', () => at(-1280, -768, tub.foamRight())),
  ],
};
