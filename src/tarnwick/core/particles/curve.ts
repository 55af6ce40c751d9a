import { Color } from 'pixi.js';
import type { Curve } from './config';

type Key = { time: number; value: number };

function lastKeyBefore(keys: readonly Key[], time: number) {
  let index = 0;
  while (index < keys.length - 1 && (keys[index + 1] as Key).time <= time) index++;
  return index;
}

/** The value at a time of a particle's life, which runs from 0 to 1. */
export type Reader = (life: number) => number;

function readKeys(
  keys: readonly Key[],
  isStepped: boolean,
  mix: (from: number, to: number, share: number) => number,
): Reader {
  return (life) => {
    const index = lastKeyBefore(keys, life);
    const from = keys[index] as Key;
    const to = keys[index + 1];
    if (!to || isStepped || life <= from.time) return from.value;
    return mix(from.value, to.value, (life - from.time) / (to.time - from.time));
  };
}

function keysOf<Value>(curve: Curve<Value>, toNumber: (value: Value) => number): Key[] {
  const keys =
    'list' in curve
      ? curve.list
      : [
          { value: curve.start, time: 0 },
          { value: curve.end, time: 1 },
        ];
  return keys.map(({ value, time }) => ({ value: toNumber(value), time }));
}

const isStepped = (curve: Curve<unknown>) => 'list' in curve && curve.isStepped === true;

export const readNumbers = (curve: Curve<number>): Reader =>
  readKeys(keysOf(curve, Number), isStepped(curve), (from, to, share) => from + (to - from) * share);

export const readColours = (curve: Curve<string>): Reader =>
  readKeys(
    keysOf(curve, (value) => new Color(value).toNumber()),
    isStepped(curve),
    mixColours,
  );

function mixColours(from: number, to: number, share: number) {
  const part = (shift: number) => {
    const start = (from >> shift) & 255;
    return Math.round(start + (((to >> shift) & 255) - start) * share) << shift;
  };
  return part(16) | part(8) | part(0);
}
