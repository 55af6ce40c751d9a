import type { word_builder } from '#art';
import { clamp } from '../../common/mathHelpers';
import type { Point } from '../../common/pointHelpers';
import type { AnimationOf, SkinOf } from '../../core/assets/art';
import { randomise } from '../../core/helpers/arrayUtils';

export const CANNONS = 5;

type Sea = typeof word_builder.skeletons.wbOceanTargetSpine;

/** Where shots strike a ship that is near, from the middle of the stage, and what they do to it. */
const BLOWS: readonly (Point & { anim: AnimationOf<Sea> })[] = [
  { x: -65, y: 82, anim: 'ship_damage1' },
  { x: 72, y: 88, anim: 'ship_damage2' },
  { x: -156, y: 26, anim: 'ship_damage3' },
  { x: 156, y: 24, anim: 'ship_damage4' },
  { x: -94, y: -146, anim: 'ship_damage_mast_1' },
  { x: 88, y: -142, anim: 'ship_damage_mast_2' },
];
const ONLY_MAST = { x: -19, y: -158 };

/** Water in front of it. */
const WATER: readonly Point[] = [
  { x: -380, y: 120 },
  { x: -290, y: 176 },
  { x: -196, y: 150 },
  { x: 206, y: 160 },
  { x: 318, y: 112 },
  { x: 427, y: 172 },
];

/** Who flies off at a blow: the captain, or so many of the crew. */
type Crew = 'captain' | number;
type Blow = readonly [blow: number, crew: Crew];
type Ship = {
  skin: SkinOf<Sea>;
  blows: readonly [Blow, Blow, Blow, Blow, Blow];
  /** Its guns when it is far. */
  guns: number;
};

/** After a right word the next one comes. */
const SHIPS: readonly Ship[] = [
  {
    skin: 'target_ship_1',
    blows: [
      [0, 'captain'],
      [1, 0],
      [2, 0],
      [3, 5],
      [4, 0],
    ],
    guns: 1,
  },
  {
    skin: 'target_ship_2',
    blows: [
      [0, 7],
      [1, 0],
      [3, 'captain'],
      [4, 0],
      [5, 0],
    ],
    guns: 2,
  },
  {
    skin: 'target_ship_3',
    blows: [
      [0, 5],
      [1, 5],
      [3, 'captain'],
      [4, 0],
      [5, 0],
    ],
    guns: 3,
  },
  {
    skin: 'target_ship_4',
    blows: [
      [0, 5],
      [1, 0],
      [2, 'captain'],
      [3, 7],
      [5, 0],
    ],
    guns: 4,
  },
  {
    skin: 'target_ship_5',
    blows: [
      [0, 7],
      [1, 'captain'],
      [3, 5],
      [4, 0],
      [5, 0],
    ],
    guns: 6,
  },
];

export const shipAfter = (rightWords: number) => SHIPS[rightWords % SHIPS.length] as Ship;

/** Each blow has a track of its own, so that all can be seen at once. */
const FIRST_TRACK = 5;
export const BLOW_TRACKS = Array.from({ length: CANNONS }, (_, i) => FIRST_TRACK + i);

/** A shot that lands in the water does no damage. */
export type Shot = Point & { damage: { anim: AnimationOf<Sea>; track: number } | null };

export function blowAt({ blows }: Ship, number: number) {
  const blow = blows.find(([each]) => each === number);
  const place = BLOWS[number];
  if (!blow || !place) return;
  const hasOneMast = !blows.some(([each]) => each === 5);
  return { ...place, ...(number === 4 && hasOneMast && ONLY_MAST), crew: blow[1] };
}

/** Any right letter is one hit at least. */
export const hitsFor = (shareOfRightLetters: number) =>
  shareOfRightLetters === 0 ? 0 : clamp(Math.round(CANNONS * shareOfRightLetters), 1, CANNONS);

/** Five shots, each at a place of its own, in any order. */
export function aim(ship: Ship, shareOfRightLetters: number): readonly Shot[] {
  const hits = hitsFor(shareOfRightLetters);
  const onShip = ship.blows.map(([number], i): Shot => {
    const { x, y, anim } = blowAt(ship, number) as NonNullable<ReturnType<typeof blowAt>>;
    return { x, y, damage: { anim, track: BLOW_TRACKS[i] as number } };
  });
  const inWater = randomise(WATER.map((place): Shot => ({ ...place, damage: null })));
  return randomise([...randomise(onShip).slice(0, hits), ...inWater.slice(0, CANNONS - hits)]);
}

const GUNS = { y: -104, step: 31, narrowStep: 23 };
export const gunsOf = ({ guns }: Ship): readonly Point[] =>
  Array.from({ length: guns }, (_, i) => ({
    x: (i - (guns - 1) / 2) * (guns > 4 ? GUNS.narrowStep : GUNS.step),
    y: GUNS.y,
  }));
