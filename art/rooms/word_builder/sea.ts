// The sea on bones, with the crocodiles' ship in it. (0, 0) is the middle of the stage.
import { at, clip } from '../../drawing/paint';
import { cloud } from '../../drawing/scenery';
import { box } from '../../drawing/shapes';
import { type Bones, type Rig, slot } from '../../rigging/rig';
import { actor, CLOCK } from './cast';
import { CROC_BOY, CROC_CAPTAIN, CROC_MATE, thrown } from './crocodiles';
import * as water from './ocean';
import { bowWave, farSide, hull, mastsOf, type ShipClass, tear } from './paperShip';
import { HITS, ONLY_MAST_HIT } from './places';

const [X, Y] = [640, 384];

/** Out of sight, to the right: where the ship waits. */
export const HARBOUR = [1500, -126] as const;
/** Height of the near ship's waterline. */
const WATERLINE = 112;
/** From here down the water lies in front of the ship. */
const EDGE = Y + WATERLINE + 2;

const aboard = (name: string, who: Rig, x: number, without: readonly string[] = []) =>
  actor(name, who, { on: ['guns', x, 74], scale: 0.31, without });
export const captain = aboard('captain', CROC_CAPTAIN, -4, ['footL', 'footR', 'ring', 'ringBehind', 'tail']);
export const mate = aboard('mate', CROC_MATE, -110);
export const boy = aboard('boy', CROC_BOY, 110);

const BLOWS = HITS.map((_, i) => `blow${i + 1}`);
const MASTS = [-98, 90] as const;
const FLOATS = [
  [1064, 302, 0.5],
  [392, 306, 0.32],
  [250, 302, 0.26],
  [884, 300, 0.2],
] as const;

const bones: Bones = {
  root: ['', 0, 0],
  [CLOCK]: ['root', 0, 0],
  camera: ['root', 0, 0],
  ...Object.fromEntries(
    [...water.CLOUDS, [1460, 96]].map(([x = 0, y = 0], i) => [
      `cloud${i + 1}`,
      ['camera', x - X, y - Y] as const,
    ]),
  ),
  tower: ['camera', 1068 - X, 300 - Y],
  island: ['camera', 412 - X, 302 - Y],
  ...Object.fromEntries(FLOATS.map(([x, y], i) => [`foam${i + 1}`, ['camera', x - X, y - Y] as const])),
  ...Object.fromEntries(water.crests.map((_, i) => [`crest${i + 1}`, ['camera', 0, 0] as const])),
  ...Object.fromEntries(
    water.RIPPLES.map(([x, y], i) => [`ripple${i + 1}`, ['camera', x - X, y - Y] as const]),
  ),
  // the ship: its place; its way along the water; how it rocks and sinks; what each blow does to it; its own fire
  place: ['camera', ...HARBOUR],
  course: ['place', 0, 0],
  boat: ['course', 0, WATERLINE],
  ...Object.fromEntries(
    BLOWS.map((blow, i) => [blow, [BLOWS[i - 1] ?? 'boat', 0, i ? 0 : -WATERLINE] as const]),
  ),
  guns: [BLOWS.at(-1) ?? 'boat', 0, 0],
  ...Object.fromEntries(
    MASTS.flatMap((x, i) => [
      [`mast${i + 1}`, ['guns', x, 20] as const],
      [`mast${i + 1}Blow`, [`mast${i + 1}`, 0, 0] as const],
    ]),
  ),
  ...Object.fromEntries(
    HITS.map(([x, y], i) => {
      const mast = MASTS[i - 4];
      return [`tear${i + 1}`, mast ? [`mast${i - 3}Blow`, x - mast, y - 20] : ['guns', x, y]] as const;
    }),
  ),
  wake: ['course', 0, WATERLINE],
  swimmer1: ['course', -292, WATERLINE + 8],
  swimmer2: ['course', 296, WATERLINE + 12],
  ...captain.rig.bones,
  ...mate.rig.bones,
  ...boy.rig.bones,
};

const sail = (kind: ShipClass, i: number) => {
  const draw = mastsOf(kind)[i];
  return draw && (() => at(-(MASTS[i] ?? 0), -20, draw()));
};
const TURNS = [-12, 20, -24, 26, -8, 14];
/** A hole, and the same with a plaster on it. */
const tears = (i: number, [x, y]: readonly [number, number] = [0, 0]) => ({
  torn: () => tear(x, y, TURNS[i] ?? 0, false),
  mended: () => tear(x, y, TURNS[i] ?? 0),
});
const tearSlot = (i: number, place?: readonly [number, number]) =>
  slot(`tear${i + 1}`, `tear${i + 1}`, tears(i, place), { shown: null });

/** What differs from ship to ship. */
const dress = (kind: ShipClass) => {
  const [mast1, mast2] = [sail(kind, 0), sail(kind, 1)];
  return {
    farSide: { farSide: () => farSide(kind) },
    hull: { hull: () => hull(kind) },
    ...(mast1 && { mast1: { mast1 } }),
    ...(mast2 && { mast2: { mast2 } }),
    ...(kind > 0 && { tear5: tears(4) }),
  };
};

/** Overboard, and content: the waterline lies at (0, 0). */
const swimmer = (who: Rig) => () =>
  clip(box(-200, -200, 400, 206), at(0, 16, thrown(who), 0.31)) + water.foam(-2, 14, 0.4);

const [, , , , mastHit] = HITS;
export const SEA: Rig = {
  bones,
  slots: [
    ...[...water.CLOUDS, [0, 0, 0.58, 0.75]].map(([, , size = 1, alpha], i) =>
      slot(`cloud${i + 1}`, `cloud${i + 1}`, () => cloud(0, 0, size, alpha)),
    ),
    slot('tower', 'tower', water.tower),
    slot('island', 'island', water.island),
    slot('water', 'camera', () => at(-X, -Y, water.water(water.HORIZON, EDGE + 8))),
    ...FLOATS.map(([, , size], i) => slot(`foam${i + 1}`, `foam${i + 1}`, () => water.foam(0, 0, size))),
    ...water.crests.map((draw, i) => slot(`crest${i + 1}`, `crest${i + 1}`, () => at(-X, -Y, draw()))),
    slot('mast1', 'mast1Blow', { mast1: sail(0, 0) ?? (() => '') }),
    slot('mast2', 'mast2Blow', {}, { shown: 'mast2' }),
    tearSlot(4, [ONLY_MAST_HIT[0] - mastHit[0], ONLY_MAST_HIT[1] - mastHit[1]]),
    tearSlot(5),
    slot('farSide', 'guns', () => farSide(0)),
    ...mate.rig.slots,
    // his tail would stick out of the narrow boats
    ...boy.rig.slots.map((each) => (each.name === 'boy/tail' ? { ...each, shown: null } : each)),
    ...captain.rig.slots,
    slot('hull', 'guns', () => hull(0)),
    ...[0, 1, 2, 3].map((i) => tearSlot(i)),
    slot('nearWater', 'camera', () => at(-X, -Y, water.water(EDGE, 800))),
    ...water.RIPPLES.map((_, i) => slot(`ripple${i + 1}`, `ripple${i + 1}`, water.ripple)),
    slot('swimmer1', 'swimmer1', { swimmer: swimmer(CROC_MATE) }, { shown: null }),
    slot('swimmer2', 'swimmer2', { swimmer: swimmer(CROC_BOY) }, { shown: null }),
    slot('wake', 'wake', () => at(0, -WATERLINE, bowWave(156))),
  ],
  skins: Object.fromEntries(
    ([0, 1, 2, 3, 4] as const).map((kind) => [`target_ship_${kind + 1}`, dress(kind)]),
  ),
  trails: { ...captain.rig.trails, ...mate.rig.trails, ...boy.rig.trails },
};
