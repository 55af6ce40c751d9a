import { at, clip, fill, shape, stroke } from '../drawing/paint';
import { C, lineOf, mix } from '../drawing/palette';
import { box, limb, oval, round1, spine } from '../drawing/shapes';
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
  /** An arm of skin and bone: no suckers. */
  isPlain?: boolean;
};

/** How far a piece's edges begin behind its middle, 99 to the side. */
const WEDGE = 26;

const turn = (degrees: number) => (degrees * Math.PI) / 180;
const shortWay = (degrees: number) => (((degrees % 360) + 540) % 360) - 180;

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
  isPlain,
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
  /** The arm at rest, of which each piece shows its part: light and shade run on across the joints. */
  const whole = (i: number) => {
    const through = Array.from({ length: joints + 1 }, (_, k) => joint(k).join()).join(' ');
    const inside = i % 2 && !isPlain ? sucker(i) : '';
    return shape(limb(through, ...radii), colour, 9, { line: 0, inside, open: shoulder });
  };
  /**
   * It begins in a wedge and ends round: however the arm bends, no piece cuts into the light, the shade or the edge of
   * its neighbour.
   */
  const filling = (i: number) => () => {
    const [x, y] = joint(i);
    const [dx, dy] = end(i).map((way) => way / piece) as [number, number];
    const corner = (along: number, across: number) =>
      `${round1(along * dx - across * dy)} ${round1(along * dy + across * dx)}`;
    /** All that lies before or behind a wedge across the arm. */
    const cut = (along: number, wedge: number, far: number) =>
      `M${corner(along, 0)}L${corner(along + wedge, 99)}L${corner(far, 99)}L${corner(far, -99)}L${corner(along + wedge, -99)}Z`;
    const open = shoulder && ([-x, -y, shoulder[2]] as typeof shoulder);
    const round = shape(tube(i), colour, 9, { line: 0, open });
    const part = clip(tube(i), at(-x, -y, whole(i)));
    const body = i < joints - 1 ? round + clip(cut(piece + 1, 2 * WEDGE, -99), part) : part;
    return i ? clip(cut(-2, WEDGE, 199), body) : body;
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
    const first = shortWay(start - angle);
    return Object.fromEntries(
      pieces.map((i) => [bone(i), { rot: i ? curled / (joints - 1) - bend : first }]),
    );
  };
  /** Lays the arm along a smooth line through points of its parent's; where the line ends, it goes straight on. */
  const along = (...through: readonly (readonly [number, number])[]): Pose => {
    const line = spine([from, ...through].join(' '));
    let [walked, step] = [0, 0];
    let before = angle - bend;
    const directionAt = (distance: number) => {
      for (; ; step++) {
        const [[x, y], next] = [line[step] ?? from, line[step + 1] ?? from];
        const length = Math.hypot(next[0] - x, next[1] - y);
        if (walked + length > distance || step === line.length - 2)
          return (Math.atan2(next[1] - y, next[0] - x) * 180) / Math.PI;
        walked += length;
      }
    };
    return Object.fromEntries(
      pieces.map((i) => {
        const direction = directionAt((i + 0.5) * piece);
        const rot = shortWay(direction - before - bend);
        before = direction;
        return [bone(i), { rot }];
      }),
    );
  };
  return { bones, outlines, fillings, reach, bendTo, along, tip: bone(joints) };
}
