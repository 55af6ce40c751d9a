// How figures get from one place to another without sliding.
import type { Key } from '../../rigging/animation';

type Spot = readonly [time: number, x: number];

/** A leap; the shadow stays on the ground. */
export function leap([start, from]: Spot, [end, to]: Spot, height: number): Key[] {
  const middle = (start + end) / 2;
  return [
    [start, { root: { x: from }, hop: {}, shadow: {} }, 'even'],
    [end, { root: { x: to } }, 'even'],
    [middle, { hop: { y: -height }, shadow: { sx: 0.72, sy: 0.72 } }, 'out'],
    [end, { hop: {}, shadow: {} }, 'in'],
  ];
}

type Run = { feet: readonly [string, string]; steps: number; stride: number; lift: number };

/** A run in so many steps: one foot stands while the other swings. */
export function run([start, from]: Spot, [end, to]: Spot, { feet, steps, stride, lift }: Run): Key[] {
  const way = Math.sign(to - from);
  const seconds = (end - start) / steps;
  return [
    [start, { root: { x: from } }],
    [end, { root: { x: to } }, 'even'],
    ...Array.from({ length: steps + 1 }, (_, i): Key[] => {
      const [time, middle] = [start + i * seconds, start + (i + 0.5) * seconds];
      const [front, back] = i % 2 ? feet : [feet[1], feet[0]];
      const landed: Key = [
        time,
        { [front]: { x: stride * way, rot: -8 * way }, [back]: { x: -stride * way, rot: 24 * way }, hop: {} },
        'even',
      ];
      const swinging: Key = [
        middle,
        { [front]: { x: 0 }, [back]: { x: 0, y: -lift, rot: 10 * way }, hop: { y: -lift * 0.5 } },
        'even',
      ];
      return i < steps ? [landed, swinging] : [landed];
    }).flat(),
  ];
}
