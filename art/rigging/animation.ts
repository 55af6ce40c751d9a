import type { BonePose, Pose } from './rig';

/** How a movement arrives at its key. */
export type Ease = 'smooth' | 'in' | 'out' | 'over' | 'even' | 'jump';

/** The two control points of each ease, as shares of the way in time and value. */
export const EASES: Record<Exclude<Ease, 'jump' | 'even'>, readonly [number, number, number, number]> = {
  smooth: [0.4, 0, 0.6, 1],
  in: [0.5, 0, 0.9, 0.6],
  out: [0.1, 0.5, 0.4, 1],
  over: [0.3, 1.5, 0.6, 1], // goes too far and comes back
};

export type Key = readonly [time: number, pose: Pose, ease?: Ease];

export type Animation = {
  seconds: number;
  /**
   * Whole poses, or keys for some bones only, in any order. A bone that a key leaves out goes on with its own way;
   * at both ends of the animation it is at rest.
   */
  keys: readonly Key[];
  /** Pictures that slots show from a time on. */
  show?: Readonly<Record<string, readonly (readonly [time: number, picture: string | null])[]>>;
  /** Slots that lie in front of everything (or right before another slot) from a time on; an empty list ends it. */
  order?: readonly (readonly [time: number, moves: Readonly<Record<string, string>>])[];
  events?: readonly (readonly [time: number, name: string, values?: EventValues])[];
  /** Its end runs into its beginning. */
  isLoop?: boolean;
  /** Bones that hang loosely are left to the keys here. */
  isStiff?: boolean;
};

/** What an event tells besides its name. */
export type EventValues = { string?: string; int?: number; float?: number };

export type BoneKey = { time: number; value: Required<BonePose>; ease: Ease };
/** The keys of every bone that moves, in order of time. */
export type Timelines = Record<string, BoneKey[]>;

const REST: Required<BonePose> = { rot: 0, x: 0, y: 0, sx: 1, sy: 1 };

export function timelinesOf({ keys, seconds }: Animation): Timelines {
  const timelines: Timelines = {};
  for (const [time, pose, ease = 'smooth'] of [...keys].sort((a, b) => a[0] - b[0]))
    for (const [bone, value] of Object.entries(pose)) {
      timelines[bone] ??= [];
      timelines[bone].push({ time, value: { ...REST, ...value }, ease });
    }
  for (const line of Object.values(timelines)) {
    if ((line[0]?.time ?? 0) > 0) line.unshift({ time: 0, value: REST, ease: 'smooth' });
    if ((line.at(-1)?.time ?? 0) < seconds) line.push({ time: seconds, value: REST, ease: 'smooth' });
  }
  return timelines;
}

const bezier = (t: number, a: number, b: number) =>
  3 * (1 - t) ** 2 * t * a + 3 * (1 - t) * t * t * b + t ** 3;

/** How much of the way is done after a share of the time. */
export function eased(ease: Ease, share: number) {
  if (ease === 'jump') return share < 1 ? 0 : 1;
  if (ease === 'even') return share;
  const [x1, y1, x2, y2] = EASES[ease];
  let [low, high] = [0, 1];
  for (let i = 0; i < 20; i++) {
    const middle = (low + high) / 2;
    if (bezier(middle, x1, x2) < share) low = middle;
    else high = middle;
  }
  return bezier((low + high) / 2, y1, y2);
}

export function poseAt(timelines: Timelines, time: number): Pose {
  const pose: Record<string, BonePose> = {};
  for (const [bone, line] of Object.entries(timelines)) {
    const next = line.findIndex((key) => key.time > time);
    const [from, to] = [line.at(next < 0 ? -1 : next - 1), line[next]];
    if (!from) continue;
    if (!to || next === 0) {
      pose[bone] = from.value;
      continue;
    }
    const share = eased(to.ease, (time - from.time) / (to.time - from.time));
    const between = (channel: keyof BonePose) =>
      from.value[channel] + (to.value[channel] - from.value[channel]) * share;
    pose[bone] = {
      rot: between('rot'),
      x: between('x'),
      y: between('y'),
      sx: between('sx'),
      sy: between('sy'),
    };
  }
  return pose;
}
