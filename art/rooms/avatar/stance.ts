import type { Ease, Key } from '../../rigging/animation';
import type { BonePose, Pose } from '../../rigging/rig';

/** A whole pose in the words of the body. Everything left out is at rest. */
export type Stance = {
  /** Where the hips go: right and down. The feet stay where they are. */
  hip?: readonly [number, number];
  /** How much lower and wider the body is, 0 to 0.2; below 0 it stretches. */
  squash?: number;
  /** Degrees that the upper body leans to the right. */
  lean?: number;
  head?: number;
  /** Where the face turns, from -1 to 1: right and down. */
  look?: readonly [number, number];
  /** Degrees by which the left and the right arm are raised outwards. */
  arms?: readonly [number, number];
  /** How far each arm is bent towards the viewer, 0 to 1 or a little more: it looks shorter. */
  bent?: readonly [number, number];
  hands?: readonly [number, number];
  /** How far the fingers of each hand are curled, 0 to 1. */
  fists?: readonly [number, number];
  /** Steps of the left and the right foot: right, up, and degrees that its toes turn up. */
  feet?: readonly [Step?, Step?];
  /** The whole figure in the air. */
  jump?: number;
  turn?: number;
};
type Step = readonly [right: number, up: number, toes?: number];

const FOOT = { x: 6, y: 98 }; // from the top of the leg

function leg(way: 1 | -1, [hipX, hipY]: readonly [number, number], [right, up, toes = 0]: Step) {
  const x = way * FOOT.x + right - hipX;
  const y = FOOT.y - up - hipY;
  const rot = ((Math.atan2(y, x) - Math.atan2(FOOT.y, way * FOOT.x)) * 180) / Math.PI;
  const length = Math.hypot(x, y) / Math.hypot(FOOT.x, FOOT.y);
  // the foot keeps its shape and stays flat, whatever the leg does
  return [
    { rot, sy: length },
    { rot: -rot - way * toes, sy: 1 / length },
  ] satisfies [BonePose, BonePose];
}

/** A raised arm takes the shoulder with it and reaches past the big head. */
function arm(way: 1 | -1, raised: number, bent: number, turned: number) {
  const lift = Math.max(0, Math.min(1, (raised - 40) / 60));
  const short = 1 - 0.45 * bent;
  return [
    { rot: -way * raised, x: way * 18 * lift, y: -12 * lift, sy: (1 + 0.2 * lift) * short },
    { rot: -way * turned, sy: 1 / short },
  ] satisfies [BonePose, BonePose];
}

export function pose(stance: Stance): Pose {
  const { hip = [0, 0], squash = 0, lean = 0, head = 0, look = [0, 0], jump = 0, turn = 0 } = stance;
  const { arms = [0, 0], bent = [0, 0], hands = [0, 0], fists = [0, 0], feet = [] } = stance;
  const [armL, handL] = arm(-1, arms[0], bent[0], hands[0]);
  const [armR, handR] = arm(1, arms[1], bent[1], hands[1]);
  const [legL, footL] = leg(-1, hip, feet[0] ?? [0, 0]);
  const [legR, footR] = leg(1, hip, feet[1] ?? [0, 0]);
  const curl = (amount: number): BonePose => ({ sy: 1 - 0.6 * amount, y: -10 * amount });
  return {
    root: { y: -jump, rot: turn },
    hip: { x: hip[0], y: hip[1] },
    chest: { rot: lean, sx: 1 + squash * 0.7, sy: 1 - squash },
    head: { rot: head, sx: 1 + squash * 0.2, sy: 1 + squash * 0.4 },
    face: { x: look[0] * 16, y: look[1] * 11 },
    armL,
    armR,
    handL,
    handR,
    ...Object.fromEntries(
      [1, 2, 3].flatMap((i) => [
        [`fingerL${i}`, curl(fists[0])],
        [`fingerR${i}`, curl(fists[1])],
      ]),
    ),
    legL,
    footL,
    legR,
    footR,
  };
}

export const at = (time: number, stance: Stance, ease?: Ease): Key => [time, pose(stance), ease];
