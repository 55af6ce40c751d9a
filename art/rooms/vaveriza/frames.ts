import type { Mood } from '../../drawing/figures/face';
import { AT_REST, type Moment } from './parts';

/** Moments by the index of their frame; those between two of them are worked out. */
const KEYS: readonly (readonly [index: number, moment: Partial<Moment>])[] = [
  // out of the hole
  [0, { sunk: 1 }],
  [6, { sunk: 0.18, squash: -0.06, antlers: -8 }],
  [8, { squash: -0.045, card: [0, -14, 0], antlers: 8 }],
  [11, { squash: 0.05, card: [0, 10, 0], antlers: -5 }],
  [14, {}],
  // sniffs about
  [15, {}],
  [19, { face: [-0.9, 0], antlers: 3 }],
  [22, { face: [-0.9, -0.3], nose: 7, antlers: 4 }],
  [24, { face: [-0.9, 0], antlers: 3 }],
  [26, { face: [-0.9, -0.3], nose: 7, antlers: 4 }],
  [28, { face: [-0.9, 0], antlers: 3 }],
  [34, { face: [0.9, 0], antlers: -3 }],
  [37, { face: [0.9, -0.3], nose: 7, antlers: -4 }],
  [39, { face: [0.9, 0], antlers: -3 }],
  [41, { face: [0.9, -0.3], nose: 7, antlers: -4 }],
  [44, { face: [0.9, 0], antlers: -3 }],
  [50, {}],
  [55, {}],
  // pulled towards its card, then free of it
  [56, {}],
  [69, { squash: 0.07, face: [0, 1], card: [0, 98, 0], antlers: 10, ears: -14, mood: 'sad' }],
  [70, { squash: 0.07, face: [0, 1], card: [0, 98, 0], antlers: 10, ears: -14, mood: 'sad' }],
  [72, { squash: -0.045, face: [0, -0.8], antlers: -9 }],
  [74, {}],
  // cheers: both jumps are the same pictures
  [76, {}],
  [79, { squash: 0.08, card: [0, 44, 0], ears: 6, antlers: -5, mood: 'glad' }],
  [84, { squash: -0.045, card: [0, 18, -5], ears: -16, antlers: 7, mood: 'glad' }],
  [89, { squash: 0.08, card: [0, 44, 0], ears: 6, antlers: -5, mood: 'glad' }],
  [94, { squash: -0.045, card: [0, 18, 5], ears: -16, antlers: 7, mood: 'glad' }],
  [99, { squash: 0.08, card: [0, 44, 0], ears: 6, antlers: -5, mood: 'glad' }],
  [101, { squash: -0.02, card: [0, 26, 0], ears: -8, mood: 'glad' }],
  // is sorry
  [102, {}],
  [106, { squash: 0.08, face: [0, 0.4], card: [0, 48, 3], ears: 22, antlers: 6, mood: 'sad' }],
  [110, { squash: 0.08, face: [-0.8, 0.3], card: [0, 48, 3], ears: 24, antlers: 6, mood: 'sad' }],
  [115, { squash: 0.08, face: [0.8, 0.3], card: [0, 48, 3], ears: 24, antlers: 6, mood: 'sad' }],
  [120, { squash: 0.07, face: [0, 0.3], card: [0, 40, 2], ears: 22, antlers: 5, mood: 'sad' }],
  // ducks
  [121, { squash: 0.05, card: [0, 12, 0] }],
  [124, { squash: -0.03, card: [0, -8, 0], antlers: 4 }],
  [127, { squash: -0.045, card: [0, -12, 0], antlers: 6 }],
  [134, { sunk: 0.96, antlers: -8 }],
  [135, { sunk: 1 }],
];

/** Fifteen pictures a second are enough: two frames share one. */
export function momentAt(index: number): Moment {
  const next = KEYS.findIndex(([at]) => at > index);
  const [from, before] = KEYS.at(next < 0 ? -1 : next - 1) ?? [0, {}];
  const [to, after] = KEYS[next] ?? [from + 1, before];
  const steps = Math.floor((index - from) / 2) * 2;
  const share = 0.5 - 0.5 * Math.cos((Math.PI * steps) / (to - from));
  const [a, b] = [
    { ...AT_REST, ...before },
    { ...AT_REST, ...after },
  ];
  const between = (low: number, high: number) => Math.round((low + (high - low) * share) * 100) / 100;
  const mood: Mood = share > 0 ? b.mood : a.mood;
  return {
    sunk: between(a.sunk, b.sunk),
    squash: between(a.squash, b.squash),
    tilt: between(a.tilt, b.tilt),
    nose: between(a.nose, b.nose),
    ears: between(a.ears, b.ears),
    antlers: between(a.antlers, b.antlers),
    face: [between(a.face[0], b.face[0]), between(a.face[1], b.face[1])],
    card: [between(a.card[0], b.card[0]), between(a.card[1], b.card[1]), between(a.card[2], b.card[2])],
    mood,
  };
}

export const COUNT = 136;
export const frameName = (prefix: string, index: number) =>
  `${prefix}${String(index + 1).padStart(4, '0')}.png`;

/** The first and the last frame of each move, for looking at them. */
export const MOVES = {
  'pops up': [0, 14],
  sniffs: [15, 55],
  'is pulled': [56, 74],
  cheers: [76, 101],
  'is sorry': [102, 120],
  ducks: [121, 135],
} as const;
