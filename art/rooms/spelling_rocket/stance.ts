import type { Ease, Key } from '../../rigging/animation';
import type { BonePose, Pose } from '../../rigging/rig';
import { ARMS, HIP } from './figure';

/** Where a fist's wrist is, seen from the ground between his feet, and how far the fist is turned: 0 hangs down. */
type Fist = readonly [x: number, y: number, degrees?: number];
type Foot = readonly [x: number, y: number, degrees?: number];

/** What he does, in words that a movement is told in; everything left out is at rest. */
export type Stance = {
  /** How high he is in the air, to which side, and how far the whole of him leans. */
  jump?: number;
  aside?: number;
  turn?: number;
  /** The body on its feet: lower, turned, squashed (stretched below 0). */
  sink?: number;
  lean?: number;
  squash?: number;
  head?: BonePose;
  fists?: readonly [Fist, Fist];
  feet?: readonly [Foot, Foot];
  /** Where the cone has gone from his head. */
  cone?: BonePose;
};

/** Knuckles on the ground. */
export const KNUCKLES = [
  [-206, -98, 0],
  [206, -98, 0],
] as const;

function pose(stance: Stance): Pose {
  const { jump = 0, aside = 0, turn = 0, sink = 0, lean = 0, squash = 0 } = stance;
  const {
    head = {},
    cone = {},
    fists = KNUCKLES,
    feet = [
      [0, 0],
      [0, 0],
    ],
  } = stance;
  const body = { y: sink, rot: lean, sx: 1 + squash * 0.8, sy: 1 - squash };
  const angle = (-lean * Math.PI) / 180;
  const arm = (side: 'L' | 'R', [x, y, degrees]: Fist): Pose => {
    const [dx, dy] = [x - HIP[0], y - HIP[1] - sink];
    const bent = ARMS[side].reach([
      (dx * Math.cos(angle) - dy * Math.sin(angle)) / body.sx,
      (dx * Math.sin(angle) + dy * Math.cos(angle)) / body.sy,
    ]);
    const turned = lean + Object.values(bent).reduce((sum, { rot = 0 }) => sum + rot, 0);
    return { ...bent, [`fist${side}`]: { rot: degrees === undefined ? 0 : degrees - turned } };
  };
  const foot = ([x, y, rot = 0]: Foot): BonePose => ({ x, y, rot });
  return {
    stand: { y: -jump, x: aside, rot: turn },
    body,
    ...arm('L', fists[0]),
    ...arm('R', fists[1]),
    head: { ...head, sy: 1 + squash * 0.5, sx: 1 - squash * 0.3 },
    flight: cone,
    footL: foot(feet[0]),
    footR: foot(feet[1]),
  };
}

export const at = (time: number, stance: Stance, ease?: Ease): Key => [time, pose(stance), ease];
