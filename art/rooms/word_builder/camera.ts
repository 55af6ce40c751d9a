// The camera moves that the ship, its foreground and the sea make together: near things move more than far ones.
import type { Ease, Key } from '../../rigging/animation';

type Shot = readonly [time: number, x: number, y: number, zoom: number, ease?: Ease];

export const INTRO_SECONDS = 6.4;

/** The captain at his treasure speaks, the gunner answers, then the whole deck comes into view. */
const INTRO: readonly Shot[] = [
  [0, -190, 62, 1.8],
  [2.5, -150, 58, 1.86, 'even'],
  [3.05, 300, 62, 1.8],
  [4.6, 312, 60, 1.84, 'even'],
  [5.7, 0, 0, 1],
  [INTRO_SECONDS, 0, 0, 1],
];

/** `depth` 1 is the deck; what lies behind it moves less. */
export const intro = (depth: number): Key[] =>
  INTRO.map(([time, x, y, zoom, ease]) => {
    const scale = 1 + (zoom - 1) * depth;
    return [
      time,
      { camera: { x: -x * scale * depth, y: -y * scale * depth, sx: scale, sy: scale } },
      ease,
    ] as const;
  });

export const PAN_SECONDS = 1.1;
/** Quickly to the left, a little too far, and back. */
export const pan = (bone: string, way: number): Key[] => [
  [0, { [bone]: {} }],
  [0.12, { [bone]: { x: -way * 0.012 } }, 'out'],
  [0.72, { [bone]: { x: way * 1.02 } }],
  [PAN_SECONDS, { [bone]: { x: way } }],
];
