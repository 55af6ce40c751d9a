import { clip, fill, stroke } from '../drawing/paint';
import { C, lineOf, mix } from '../drawing/palette';
import { box, limb, oval } from '../drawing/shapes';
import { type Bones, type Pose, type Slot, slot } from './rig';

type Options = {
  name: string;
  parent: string;
  /** Where it grows from its parent. */
  at: readonly [number, number];
  length: number;
  joints: number;
  /** Degrees of its beginning (0 right, 90 down) and by which every joint turns, at rest. */
  angle: number;
  curl: number;
  radii: readonly [number, number];
  colour: string;
  /** No line round its beginning, which melts into the body. */
  isOpen?: boolean;
};

const turn = (degrees: number) => (degrees * Math.PI) / 180;

/**
 * An arm without bones: a chain of short pieces that bends anywhere. All outlines lie under all fillings, so that no
 * line crosses a joint.
 */
export function tentacle({ name, parent, at, length, joints, angle, curl, radii, colour, isOpen }: Options) {
  const piece = length / joints;
  const radius = (i: number) => radii[0] + ((radii[1] - radii[0]) * i) / joints;
  const bone = (i: number) => (i === joints ? `${name}Tip` : `${name}${i}`);
  const end = (i: number) => {
    const direction = turn(angle + i * curl);
    return [piece * Math.cos(direction), piece * Math.sin(direction)] as const;
  };
  const bones: Bones = Object.fromEntries(
    Array.from({ length: joints + 1 }, (_, i) => [
      bone(i),
      i ? [bone(i - 1), ...end(i - 1)] : ([parent, ...at] as const),
    ]),
  ) as Bones;

  /** At rest the pieces lie on one smooth curve. */
  const bulge = Math.tan(turn(curl) / 4) / 2;
  const tube = (i: number) => {
    const [x, y] = end(i);
    return limb(`0,0 ${x / 2 + y * bulge},${y / 2 - x * bulge} ${x},${y}`, radius(i), radius(i + 1));
  };
  const outline = (i: number) => () => {
    const line = stroke(tube(i), lineOf(colour), 12) + fill(tube(i), lineOf(colour));
    return i === 0 && isOpen ? clip(box(-200, -200, 400, 400), line, [0, 0, radius(0) + 9]) : line;
  };
  /** With a sucker on the side to which it curls, at the end that no other piece covers. */
  const filling = (i: number) => () => {
    const [x, y] = end(i);
    const r = radius(i + 1);
    const inwards = (0.42 * r * Math.sign(curl)) / piece;
    return (
      fill(tube(i), colour) +
      fill(oval(x * 1.1 - y * inwards, y * 1.1 + x * inwards, r * 0.28), mix(colour, C.white, 0.42))
    );
  };
  const pieces = Array.from({ length: joints }, (_, i) => i).reverse();
  const outlines: Slot[] = pieces.map((i) => slot(`${bone(i)}Line`, bone(i), outline(i)));
  const fillings: Slot[] = pieces.map((i) => slot(`${bone(i)}Body`, bone(i), filling(i)));

  const reachOf = (bend: number) => {
    let [x, y] = [0, 0];
    for (let i = 0; i < joints; i++) {
      x += piece * Math.cos(turn(i * bend));
      y += piece * Math.sin(turn(i * bend));
    }
    return { distance: Math.hypot(x, y), direction: (Math.atan2(y, x) * 180) / Math.PI };
  };
  /** Turns and curls the arm so that its tip comes to a point of its parent's; `way` is 1 or -1 for the side it bends to. */
  const reach = ([x, y]: readonly [number, number], way: 1 | -1 = curl < 0 ? -1 : 1): Pose => {
    const far = Math.hypot(x - at[0], y - at[1]);
    let [low, high] = [0, 300 / joints];
    for (let i = 0; i < 24; i++) {
      const middle = (low + high) / 2;
      if (reachOf(middle * way).distance > far) low = middle;
      else high = middle;
    }
    const bend = low * way;
    const start = (Math.atan2(y - at[1], x - at[0]) * 180) / Math.PI - reachOf(bend).direction;
    return bendTo(start, bend);
  };
  /** The arm begins in this direction and every joint turns by so much. */
  const bendTo = (start: number, bend: number): Pose => {
    const first = ((((start - angle) % 360) + 540) % 360) - 180;
    return Object.fromEntries(
      Array.from({ length: joints }, (_, i) => [bone(i), { rot: i ? bend - curl : first }]),
    );
  };
  return { bones, outlines, fillings, reach, bendTo, tip: bone(joints) };
}
