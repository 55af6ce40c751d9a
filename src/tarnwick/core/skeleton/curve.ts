import type { KeyFile } from './file';

/** The way from one key to the next; a list is a cubic curve by its two control points. */
export type Curve = 'linear' | 'stepped' | readonly [x1: number, y1: number, x2: number, y2: number];

const cubic = (from: number, one: number, two: number, to: number, s: number) => {
  const rest = 1 - s;
  return rest * rest * rest * from + 3 * rest * rest * s * one + 3 * rest * s * s * two + s * s * s * to;
};

/** Times never run backwards along a curve, so halving finds the place. */
function placeOnCurve(from: number, one: number, two: number, to: number, time: number) {
  let [low, high] = [0, 1];
  for (let step = 0; step < 14; step++) {
    const middle = (low + high) / 2;
    if (cubic(from, one, two, to, middle) < time) low = middle;
    else high = middle;
  }
  return (low + high) / 2;
}

/** One number over time. */
export type Channel = { times: number[]; values: number[]; curves: Curve[] };

/** Undefined before the first key: there the skeleton keeps its pose at rest. */
export function valueAt({ times, values, curves }: Channel, time: number): number | undefined {
  let key = times.length - 1;
  while (key >= 0 && (times[key] as number) > time) key--;
  const from = values[key];
  const to = values[key + 1];
  const curve = curves[key];
  if (from === undefined || to === undefined || curve === 'stepped') return from;
  const start = times[key] as number;
  const end = times[key + 1] as number;
  if (curve === 'linear' || !curve) return from + ((to - from) * (time - start)) / (end - start);
  return cubic(from, curve[1], curve[3], to, placeOnCurve(start, curve[0], curve[2], end, time));
}

/**
 * The file keeps all values of a key together, each with its own piece of the key's curve.
 * Each becomes value * factor + offset.
 */
export function readChannel<Key extends KeyFile>(
  keys: readonly Key[],
  place: number,
  read: (key: Key) => number,
  factor = 1,
  offset = 0,
): Channel {
  const readCurve = (curve: KeyFile['curve']): Curve => {
    if (!curve) return 'linear';
    if (curve === 'stepped') return curve;
    const [x1 = 0, y1 = 0, x2 = 0, y2 = 0] = curve.slice(place * 4);
    return [x1, y1 * factor + offset, x2, y2 * factor + offset];
  };
  return {
    times: keys.map(({ time = 0 }) => time),
    values: keys.map((key) => read(key) * factor + offset),
    curves: keys.map(({ curve }) => readCurve(curve)),
  };
}
