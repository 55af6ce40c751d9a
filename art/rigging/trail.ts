import { type Animation, type BoneKey, poseAt, type Timelines } from './animation';
import { apply } from './place';
import { placeBones, type Rig, type Trail } from './rig';

const STEP = 1 / 120;
const SAMPLE = 5; // steps between two kept values
const WINDOW = 4; // steps over which a push is felt

const angleOf = ([a, b]: readonly number[]) => Math.atan2(b ?? 0, a ?? 1);

/**
 * Works out how loose parts follow: each is a pendulum on the figure, pushed by every start, stop and turn of its
 * pivot and drawn back to its place at rest.
 */
export function withTrails(rig: Rig, animation: Animation, timelines: Timelines): Timelines {
  const trails = Object.entries(rig.trails ?? {});
  if (animation.isStiff || !trails.length || !Object.keys(timelines).length) return timelines;
  const { seconds, isLoop } = animation;
  const steps = Math.round(seconds / STEP);
  const places = Array.from({ length: steps + 1 }, (_, i) =>
    placeBones(rig.bones, poseAt(timelines, i * STEP)),
  );
  const followed: Timelines = {};
  for (const [bone, trail] of trails) {
    const [parent = ''] = rig.bones[bone] ?? [];
    const pivot = places.map((all) => apply(all[bone] ?? [1, 0, 0, 1, 0, 0], [0, 0]));
    const turn = places.map((all) => angleOf(all[parent] ?? [1, 0]));
    const angles = swing(trail, pivot, turn, isLoop ? 3 : 1);
    const own = timelines[bone];
    followed[bone] = thin(
      angles.filter((_, i) => i % SAMPLE === 0 || i === steps),
      seconds,
      isLoop,
    ).map(({ time, rot }): BoneKey => {
      const value = own ? (poseAt({ [bone]: own }, time)[bone] ?? {}) : {};
      return {
        time,
        value: { x: 0, y: 0, sx: 1, sy: 1, ...value, rot: (value.rot ?? 0) + rot },
        ease: 'even',
      };
    });
  }
  return { ...timelines, ...followed };
}

/** Degrees off its place at rest at every step. */
function swing(
  { end, stiffness = 1, weight = 1 }: Trail,
  pivot: [number, number][],
  turn: number[],
  rounds: number,
) {
  const length = Math.hypot(...end);
  const hang = Math.atan2(end[1], end[0]);
  const last = pivot.length - 1;
  const at = <T>(list: readonly T[], i: number) =>
    list[rounds > 1 ? (i + last) % last : Math.max(0, Math.min(last, i))] as T;
  const [pull, brake] = [260 * stiffness, 13 * Math.sqrt(stiffness)];
  let [angle, speed] = [0, 0];
  const angles: number[] = [];
  for (let round = 0; round < rounds; round++) {
    angles.length = 0;
    for (let i = 0; i <= last; i++) {
      const [before, now, after] = [at(pivot, i - WINDOW), at(pivot, i), at(pivot, i + WINDOW)];
      const span = (WINDOW * STEP) ** 2;
      const push = [0, 1].map((v) => -((before[v] ?? 0) - 2 * (now[v] ?? 0) + (after[v] ?? 0)) / span);
      const twist = -(at(turn, i - WINDOW) - 2 * at(turn, i) + at(turn, i + WINDOW)) / span;
      const direction = at(turn, i) + hang + angle;
      const torque = (Math.cos(direction) * (push[1] ?? 0) - Math.sin(direction) * (push[0] ?? 0)) / length;
      speed += ((torque + twist) * weight - pull * angle - brake * speed) * STEP;
      angle = Math.max(-1.4, Math.min(1.4, angle + speed * STEP));
      angles.push((angle * 180) / Math.PI);
    }
  }
  return angles;
}

/** Keeps the values between which a straight line would be seen to differ, and comes to rest at the end. */
function thin(angles: readonly number[], seconds: number, isLoop = false) {
  const last = angles.length - 1;
  const time = (i: number) => (i === last ? seconds : i * SAMPLE * STEP);
  const settle = (i: number) => (isLoop ? 1 : Math.min(1, (seconds - time(i)) / 0.2));
  const values = angles.map((angle, i) => angle * settle(i));
  if (isLoop) values[last] = values[0] ?? 0;
  const kept = new Set([0, last]);
  const split = (from: number, to: number) => {
    let [worst, error] = [0, 0.6];
    for (let i = from + 1; i < to; i++) {
      const straight =
        (values[from] ?? 0) + (((values[to] ?? 0) - (values[from] ?? 0)) * (i - from)) / (to - from);
      const off = Math.abs((values[i] ?? 0) - straight);
      if (off > error) [worst, error] = [i, off];
    }
    if (!worst) return;
    kept.add(worst);
    split(from, worst);
    split(worst, to);
  };
  split(0, last);
  return [...kept].sort((a, b) => a - b).map((i) => ({ time: time(i), rot: values[i] ?? 0 }));
}
