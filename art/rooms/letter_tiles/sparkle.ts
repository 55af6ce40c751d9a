import { fill } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { oval, star } from '../../drawing/shapes';
import type { Animation } from '../../rigging/animation';
import { type Rig, slot } from '../../rigging/rig';

/** A white star, 300 across at its brightest: the game gives it the colour of its tile. */
export const SPARKLE: Rig = {
  bones: { root: ['', 0, 0], glow: ['root', 0, 0], rays: ['root', 0, 0], cross: ['root', 0, 0] },
  slots: [
    slot('glow', 'glow', () => fill(oval(0, 0, 62), C.white, 0.18) + fill(oval(0, 0, 42), C.white, 0.24)),
    slot('rays', 'rays', () => fill(star(0, 0, 84, 4, 0.16), C.white, 0.85)),
    slot('cross', 'cross', () => fill(star(0, 0, 150, 4, 0.11) + oval(0, 0, 22), C.white)),
  ],
};

const size = (share: number, rot = 0) => ({ sx: share, sy: share, rot });
const GONE = size(0.001);

/** Flashes up with a turn, glows for a moment and goes out; then the tile shines by itself for a while. */
const starburst1: Animation = {
  seconds: 2,
  isLoop: true,
  keys: [
    [0, { cross: GONE, rays: size(0.001, 45), glow: GONE }],
    [0.36, { cross: size(1.06, 30), glow: size(1.2) }, 'out'],
    [0.46, { rays: size(1, 62) }, 'out'],
    [0.62, { cross: size(0.84, 40), glow: size(0.9) }],
    [0.84, { cross: size(0.96, 50), rays: size(0.5, 74), glow: size(1) }],
    [1.3, { cross: size(0.001, 90), rays: size(0.001, 90), glow: GONE }, 'in'],
    [2, { cross: size(0.001, 90), rays: size(0.001, 90), glow: GONE }, 'even'],
  ],
};

/** Twinkles twice, the second time smaller and the other way round. */
const starburst2: Animation = {
  seconds: 2.4,
  isLoop: true,
  keys: [
    [0, { cross: GONE, rays: size(0.001, 45), glow: GONE }],
    [0.3, { cross: size(0.9, -16), rays: size(0.7, 30), glow: size(1) }, 'out'],
    [0.7, { cross: size(0.12, -44), rays: size(0.1, 10), glow: size(0.2) }, 'in'],
    [0.96, { cross: size(0.62, -60), rays: size(0.8, 0), glow: size(0.8) }, 'out'],
    [1.5, { cross: size(0.001, -90), rays: size(0.001, -45), glow: GONE }, 'in'],
    [2.4, { cross: size(0.001, -90), rays: size(0.001, -45), glow: GONE }, 'even'],
  ],
};

export const TWINKLES = { starburst1, starburst2 };
