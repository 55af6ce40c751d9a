import { type Animation, type AnimationEvent, ROTATION, VALUES_PER_BONE } from './animation';
import { valueAt } from './curve';

/** What a puppet tells while it plays. */
export type PuppetReport = {
  start(track: number, animation: string): void;
  complete(track: number, animation: string): void; // at the end of every loop
  event(event: AnimationEvent): void;
};

/** An animation that plays, waits for its turn, or fades out under the one after it. */
type Turn = {
  animation: Animation;
  loop: boolean;
  delay: number; // from the start of the one before; 0 waits for its end
  age: number;
  time: number; // within this pass
  toldUntil: number; // events up to this time have been reported
  hasCompleted: boolean;
  fadingOut: Turn | null;
  fadeSeconds: number;
  fadedSeconds: number;
  pose: Float64Array | null; // its own pose while it fades out
};

const NOTHING_TOLD = -1;
const ROUNDING = 1e-6; // seconds
const FULL_TURN = 2 * Math.PI;

/** One track of a puppet: its clock, its queue, and the pose that comes of them. */
export class Track {
  private turns: Turn[] = [];

  constructor(
    private readonly number: number,
    private readonly report: PuppetReport,
    private readonly fadeBetween: (from: string, to: string) => number,
  ) {}

  get animation() {
    return this.turns[0]?.animation;
  }

  set(animation: Animation, loop: boolean) {
    const before = this.turns[0];
    this.turns = [createTurn(animation, loop, 0)];
    this.begin(before);
  }

  add(animation: Animation, loop: boolean, delay: number) {
    if (this.turns.length === 0) this.set(animation, loop);
    else this.turns.push(createTurn(animation, loop, delay));
  }

  skipToEnd() {
    const [turn] = this.turns;
    if (turn) this.play(turn, secondsToEnd(turn));
  }

  advance(seconds: number) {
    let left = seconds;
    for (let turn = this.turns[0]; turn; turn = this.turns[0]) {
      const wait = secondsToNext(turn, this.turns[1]);
      this.play(turn, Math.min(left, wait));
      if (left < wait) return;
      left -= wait;
      this.turns.shift();
      this.begin(turn);
    }
  }

  /** Lays the track's values over the pose. Slots and their order belong to the newest animation alone. */
  pose(
    values: Float64Array,
    pictures: (string | null)[],
    numberOfBones: number,
  ): readonly number[] | undefined {
    const [turn] = this.turns;
    if (!turn) return;
    layOver(turn, values, numberOfBones * VALUES_PER_BONE);
    for (const { slot, keys } of turn.animation.pictures) {
      const key = lastKey(keys, turn.time);
      if (key) pictures[slot] = key.value;
    }
    return lastKey(turn.animation.drawOrders, turn.time)?.value;
  }

  private begin(before: Turn | undefined) {
    const turn = this.turns[0] as Turn;
    turn.fadeSeconds = before ? this.fadeBetween(before.animation.name, turn.animation.name) : 0;
    if (before && turn.fadeSeconds > 0) turn.fadingOut = before;
    this.report.start(this.number, turn.animation.name);
  }

  private play(turn: Turn, seconds: number) {
    const { name, duration } = turn.animation;
    turn.age += seconds;
    turn.time += seconds;
    while (turn.time >= duration - ROUNDING && !turn.hasCompleted) {
      this.tellEvents(turn, duration);
      this.report.complete(this.number, name);
      if (turn.loop) {
        turn.time = Math.max(0, turn.time - duration);
        turn.toldUntil = NOTHING_TOLD;
        if (duration === 0) break;
      } else turn.hasCompleted = true;
    }
    if (turn.hasCompleted) turn.time = duration;
    this.tellEvents(turn, turn.time);
    fade(turn, seconds);
  }

  private tellEvents(turn: Turn, until: number) {
    for (const { time, value } of turn.animation.events)
      if (time > turn.toldUntil && time <= until) this.report.event(value);
    turn.toldUntil = until;
  }
}

const createTurn = (animation: Animation, loop: boolean, delay: number): Turn => ({
  animation,
  loop,
  delay,
  age: 0,
  time: 0,
  toldUntil: NOTHING_TOLD,
  hasCompleted: false,
  fadingOut: null,
  fadeSeconds: 0,
  fadedSeconds: 0,
  pose: null,
});

const secondsToEnd = ({ animation, time }: Turn) => animation.duration - time;

function secondsToNext(turn: Turn, next: Turn | undefined) {
  if (!next) return Number.POSITIVE_INFINITY;
  return next.delay > 0 ? Math.max(0, next.delay - turn.age) : secondsToEnd(turn);
}

function fade(turn: Turn, seconds: number) {
  const old = turn.fadingOut;
  if (!old) return;
  turn.fadedSeconds += seconds;
  if (turn.fadedSeconds >= turn.fadeSeconds) {
    turn.fadingOut = null;
    return;
  }
  const { duration } = old.animation;
  const time = old.time + seconds;
  old.time = old.loop && duration > 0 ? time % duration : Math.min(time, duration);
  fade(old, seconds);
}

function lastKey<Key extends { time: number }>(keys: readonly Key[], time: number) {
  let found: Key | undefined;
  for (const key of keys) if (key.time <= time) found = key;
  return found;
}

/** Writes the animation's values into the pose, faded with those of the one before it. */
function layOver(turn: Turn, pose: Float64Array, endOfBones: number) {
  const old = turn.fadingOut;
  if (old) {
    old.pose ??= new Float64Array(pose.length);
    old.pose.set(pose);
    layOver(old, old.pose, endOfBones);
  }
  for (const channel of turn.animation.channels)
    pose[channel.index] = valueAt(channel, turn.time) ?? (pose[channel.index] as number);
  if (old?.pose) mix(old.pose, pose, turn.fadedSeconds / turn.fadeSeconds, endOfBones);
}

function mix(from: Float64Array, to: Float64Array, share: number, endOfBones: number) {
  for (let index = 0; index < to.length; index++) {
    const start = from[index] as number;
    let way = (to[index] as number) - start;
    const isAngle = index < endOfBones && index % VALUES_PER_BONE === ROTATION;
    if (isAngle) way -= FULL_TURN * Math.round(way / FULL_TURN); // the shorter way round
    to[index] = start + way * share;
  }
}
