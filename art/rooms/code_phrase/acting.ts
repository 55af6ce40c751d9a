// What spy and guard have in common when they act.
import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';
import type { Mood } from './guards';

/** In the order in which a game needs them. */
const MOVES = [
  'enter',
  'suspicion_loop',
  'suspicion_start_from_alert',
  'suspicion_start_from_trust',
  'alert_start',
  'alert_loop',
  'trust_start',
  'trust_loop',
  'win_start',
  'win_loop',
  'lose_start',
  'lose_loop',
  'win_exit',
  'lose_exit',
] as const;
type Moves = Record<(typeof MOVES)[number], Animation>;
export const inOrder = (moves: Moves) =>
  Object.fromEntries(MOVES.map((name) => [name, moves[name]])) as Moves;

export type Point = readonly [x: number, y: number];

export type Stance = {
  /** Degrees by which the body leans, and how flat it is pressed. */
  lean?: number;
  squash?: number;
  /** Degrees of the head, and where it goes. */
  head?: number;
  nod?: Point;
  /** Where the hands are, and the degrees of the free one. */
  left?: Point;
  right?: Point;
  turn?: number;
};
export const bodyOf = ({ lean = 0, squash = 0, head = 0, nod: [x, y] = [0, 0] }: Stance) => ({
  body: { rot: lean, sx: 1 + squash * 0.7, sy: 1 - squash },
  head: { rot: head, x, y },
});

/** Tells keys by what the figure does, not by its bones. */
export const keysOf =
  <Own extends Stance>(pose: (stance: Own) => Pose) =>
  (time: number, stance: Own, ease?: Key[2]): Key => [time, pose(stance), ease];

export type Moods = readonly (readonly [time: number, mood: Mood])[];

/** The eyes show the mood, and blink at these times, or so much later. */
export function withBlinks(moods: Moods, blinks: readonly number[], late = 0) {
  const moodAt = (time: number) => moods.filter(([from]) => from <= time).at(-1)?.[1] ?? 'rest';
  const shut = blinks
    .map((time) => time + late)
    .flatMap((time) => [[time, 'shut'] as const, [time + 0.13, moodAt(time)] as const]);
  return [...moods, ...shut].sort((a, b) => a[0] - b[0]);
}
