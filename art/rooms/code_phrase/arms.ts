// Arms of two pieces: a pose says where the hand is, the elbow follows.
import { fill, flip, shape, stroke } from '../../drawing/paint';
import { lineOf } from '../../drawing/palette';
import { limb } from '../../drawing/shapes';
import type { BonePose, Bones } from '../../rigging/rig';

type Point = readonly [x: number, y: number];
type Measures = {
  parent: string;
  /** Of the left arm, as it hangs; the right one mirrors it. */
  shoulder: Point;
  elbow: Point;
  wrist: Point;
  radii: readonly [number, number, number];
};

const DEGREE = Math.PI / 180;
const angleOf = ([x, y]: Point) => Math.atan2(y, x) / DEGREE;
/** The same angle within half a turn of another. */
const near = (angle: number, middle: number) => angle - 360 * Math.round((angle - middle) / 360);

export function arms({ parent, shoulder, elbow, wrist, radii }: Measures) {
  const [upperLength, lowerLength] = [Math.hypot(...elbow), Math.hypot(...wrist)];
  const mirrored = ([x, y]: Point, way: 1 | -1): Point => [x * way, y];
  const bonesOf = (side: string, way: 1 | -1): Bones => ({
    [`arm${side}`]: [parent, ...mirrored(shoulder, way)],
    [`elbow${side}`]: [`arm${side}`, ...mirrored(elbow, way)],
    [`hand${side}`]: [`elbow${side}`, ...mirrored(wrist, way)],
  });

  /**
   * Puts a hand at a place seen from the parent's pivot, turned by so many degrees. The elbow hangs outwards, or the
   * other way with `isBentIn`.
   */
  const reach =
    (side: 'L' | 'R', way: 1 | -1) =>
    (target: Point, turn = 0, isBentIn = false): Record<string, BonePose> => {
      const [sx, sy] = mirrored(shoulder, way);
      const [dx, dy] = [target[0] - sx, target[1] - sy];
      const far = Math.max(
        Math.abs(upperLength - lowerLength) + 2,
        Math.min(upperLength + lowerLength - 0.5, Math.hypot(dx, dy)),
      );
      const bend =
        Math.acos((upperLength ** 2 + far ** 2 - lowerLength ** 2) / (2 * upperLength * far)) / DEGREE;
      const direction = angleOf([dx, dy]);
      const at = (angle: number, length: number): Point => [
        length * Math.cos(angle * DEGREE),
        length * Math.sin(angle * DEGREE),
      ];
      const outwards = (angle: number) => {
        const [x, y] = at(angle, 1);
        return 1.2 * y - x * way;
      };
      const [one, other] = [direction + bend, direction - bend];
      const upper = outwards(one) > outwards(other) === !isBentIn ? one : other;
      const [joint, end] = [at(upper, upperLength), at(direction, far)];
      const lower = angleOf([end[0] - joint[0], end[1] - joint[1]]);
      const armTurn = near(upper - angleOf(mirrored(elbow, way)), 60 * way);
      // a folded arm opens the way it was folded: outwards
      const elbowTurn = near(lower - angleOf(mirrored(wrist, way)) - armTurn, 90 * way);
      return {
        [`arm${side}`]: { rot: armTurn },
        [`elbow${side}`]: { rot: elbowTurn },
        [`hand${side}`]: { rot: turn - armTurn - elbowTurn },
      };
    };

  /** All outlines lie under all fillings, so that no line crosses the elbow. */
  const rim = (end: Point, from: number, to: number, colour: string) => () => {
    const d = limb(`0,0 ${end.join()}`, from, to);
    return stroke(d, lineOf(colour), 12) + fill(d, lineOf(colour));
  };
  const filling = (end: Point, from: number, to: number, colour: string, open?: number) => () =>
    shape(limb(`0,0 ${end.join()}`, from, to), colour, 8, { line: 0, ...(open && { open: [0, 0, open] }) });
  const [shoulderRadius, elbowRadius, wristRadius] = radii;

  /** The pictures of an arm by slot; the cuff, if any, lies on the lower piece. */
  const pictures = (colour: string, cuff = '') => {
    const left = {
      armRim: rim(elbow, shoulderRadius, elbowRadius, colour),
      elbowRim: rim(wrist, elbowRadius, wristRadius, colour),
      arm: filling(elbow, shoulderRadius, elbowRadius, colour),
      elbow: () => filling(wrist, elbowRadius, wristRadius, colour, elbowRadius + 2)() + cuff,
    };
    return Object.fromEntries(
      Object.entries(left).flatMap(([name, draw]) => [
        [`${name}L`, draw],
        [`${name}R`, () => flip(draw)],
      ]),
    );
  };
  return {
    bones: { ...bonesOf('L', 1), ...bonesOf('R', -1) } as Bones,
    left: reach('L', 1),
    right: reach('R', -1),
    pictures,
  };
}

/** The slots of an arm, back to front, each with its bone. */
export const armSlots = (side: 'L' | 'R') =>
  [
    [`armRim${side}`, `arm${side}`],
    [`elbowRim${side}`, `elbow${side}`],
    [`arm${side}`, `arm${side}`],
    [`elbow${side}`, `elbow${side}`],
  ] as const;
/** To move an arm in front of another slot. */
export const armBefore = (side: 'L' | 'R', slot: string) =>
  Object.fromEntries(armSlots(side).map(([name]) => [name, slot]));
