import { at, clip, fill, shape, stroke } from '../drawing/paint';
import { C, lineOf, mix } from '../drawing/palette';
import { box, limb, oval, round1 } from '../drawing/shapes';
import { type Bones, type Pose, type Slot, slot } from './rig';

type Options = {
  name: string;
  parent: string;
  /** Where it grows from its parent. */
  from: readonly [number, number];
  length: number;
  joints: number;
  /** Degrees of its beginning (0 right, 90 down), and by which it turns up to its tip, at rest. */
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
export function tentacle({
  name,
  parent,
  from,
  length,
  joints,
  angle,
  curl,
  radii,
  colour,
  isOpen,
}: Options) {
  const piece = length / joints;
  const pieces = Array.from({ length: joints }, (_, i) => i);
  const bend = curl / (joints - 1);
  const radius = (i: number) => radii[0] + ((radii[1] - radii[0]) * i) / joints;
  const bone = (i: number) => (i === joints ? `${name}Tip` : `${name}${i}`);
  const end = (i: number) => {
    const direction = turn(angle + i * bend);
    return [piece * Math.cos(direction), piece * Math.sin(direction)] as const;
  };
  const bones: Bones = Object.fromEntries(
    Array.from({ length: joints + 1 }, (_, i) => [
      bone(i),
      i ? [bone(i - 1), ...end(i - 1)] : ([parent, ...from] as const),
    ]),
  ) as Bones;

  const joint = (i: number) =>
    Array.from({ length: i }, (_, k) => end(k)).reduce(
      ([x, y], [dx, dy]) => [x + dx, y + dy] as const,
      [0, 0],
    );
  const shoulder = isOpen ? ([0, 0, radii[0] + 9] as [number, number, number]) : undefined;

  /** At rest the pieces lie on one smooth curve. */
  const bulge = Math.tan(turn(bend) / 4) / 2;
  const tube = (i: number) => {
    const [x, y] = end(i);
    return limb(`0,0 ${x / 2 + y * bulge},${y / 2 - x * bulge} ${x},${y}`, radius(i), radius(i + 1));
  };
  const outline = (i: number) => () => {
    const line = stroke(tube(i), lineOf(colour), 12) + fill(tube(i), lineOf(colour));
    return i === 0 && isOpen ? clip(box(-200, -200, 400, 400), line, shoulder) : line;
  };
  /** In the middle of a piece, on the side to which the arm curls. */
  const sucker = (i: number) => {
    const [[x, y], [dx, dy]] = [joint(i), end(i)];
    const r = radius(i + 0.5);
    const inwards = (0.42 * r * Math.sign(curl)) / piece;
    return fill(
      oval(x + dx / 2 - dy * inwards, y + dy / 2 + dx * inwards, r * 0.28),
      mix(colour, C.white, 0.42),
    );
  };
  /** The arm at rest, of which each piece shows its part: light, shade and suckers run on across the joints. */
  const whole = () => {
    const through = Array.from({ length: joints + 1 }, (_, i) => joint(i).join()).join(' ');
    const suckers = pieces.map((i) => (i % 2 ? sucker(i) : '')).join('');
    return shape(limb(through, ...radii), colour, 9, { line: 0, inside: suckers, open: shoulder });
  };
  /** It begins straight, so that it leaves the piece before it whole, and ends round, to fill the bend. */
  const filling = (i: number) => () => {
    const [x, y] = joint(i);
    const body = fill(tube(i), colour) + clip(tube(i), at(-x, -y, whole()));
    const [dx, dy] = end(i).map((way) => way / piece) as [number, number];
    const corner = (along: number, across: number) =>
      `${round1(along * dx - across * dy)} ${round1(along * dy + across * dx)}`;
    return i
      ? clip(`M${corner(-3, -99)}L${corner(-3, 99)}L${corner(99, 99)}L${corner(99, -99)}Z`, body)
      : body;
  };
  const outlines: Slot[] = pieces.map((i) => slot(`${bone(i)}Line`, bone(i), outline(i)));
  const fillings: Slot[] = pieces.map((i) => slot(`${bone(i)}Body`, bone(i), filling(i)));

  /** The way from the first joint to the tip of an arm that begins to the right and turns so far. */
  const reachOf = (curled: number) => {
    let [x, y] = [0, 0];
    for (const i of pieces) {
      const direction = turn((i * curled) / (joints - 1));
      x += piece * Math.cos(direction);
      y += piece * Math.sin(direction);
    }
    return { distance: Math.hypot(x, y), direction: (Math.atan2(y, x) * 180) / Math.PI };
  };
  /** Turns and curls the arm so that its tip comes to a point of its parent's; `way` is 1 or -1 for the side it bends to. */
  const reach = ([x, y]: readonly [number, number], way: 1 | -1 = curl < 0 ? -1 : 1): Pose => {
    const far = Math.hypot(x - from[0], y - from[1]);
    let [low, high] = [0, 300];
    for (let i = 0; i < 24; i++) {
      const middle = (low + high) / 2;
      if (reachOf(middle * way).distance > far) low = middle;
      else high = middle;
    }
    const start = (Math.atan2(y - from[1], x - from[0]) * 180) / Math.PI - reachOf(low * way).direction;
    return bendTo(start, low * way);
  };
  /** The arm begins in this direction and turns by so much up to its tip. */
  const bendTo = (start: number, curled: number): Pose => {
    const first = ((((start - angle) % 360) + 540) % 360) - 180;
    return Object.fromEntries(
      pieces.map((i) => [bone(i), { rot: i ? curled / (joints - 1) - bend : first }]),
    );
  };
  return { bones, outlines, fillings, reach, bendTo, tip: bone(joints) };
}
