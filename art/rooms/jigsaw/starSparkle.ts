import { fill } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { oval, star } from '../../drawing/shapes';
import type { Animation } from '../../rigging/animation';
import { type Rig, slot } from '../../rigging/rig';

/** A star that twinkles, 100 across when it shines most. */
export const STAR: Rig = {
  bones: { root: ['', 0, 0], glow: ['root', 0, 0], cross: ['root', 0, 0], rays: ['root', 0, 0] },
  slots: [
    slot('glow', 'glow', () => fill(oval(0, 0, 30), '#cfe8ff', 0.25) + fill(oval(0, 0, 20), '#cfe8ff', 0.2)),
    slot('rays', 'rays', () => fill(star(0, 0, 30, 4, 0.2), C.white, 0.8)),
    slot('cross', 'cross', () => fill(star(0, 0, 50, 4, 0.2) + oval(0, 0, 9), C.white)),
  ],
};

const even = (size: number) => ({ sx: size, sy: size });

/** Breathes slowly, and once in a while its short rays flash up. */
const starburst1: Animation = {
  seconds: 3.6,
  isLoop: true,
  keys: [
    [0, { cross: even(0.7), glow: even(0.8), rays: { ...even(0.3), rot: 45 } }],
    [0.9, { cross: even(1), glow: even(1.2), rays: { ...even(0.5), rot: 45 } }],
    [1.8, { cross: even(0.62), glow: even(0.8), rays: { ...even(0.3), rot: 45 } }],
    [2.25, { cross: even(1.08), glow: even(1.4), rays: { ...even(1), rot: 45 } }, 'out'],
    [2.8, { cross: even(0.8), glow: even(1), rays: { ...even(0.4), rot: 45 } }],
    [3.6, { cross: even(0.7), glow: even(0.8), rays: { ...even(0.3), rot: 45 } }],
  ],
};

/** Shrinks to a point and opens again, turned by one arm. */
const starburst2: Animation = {
  seconds: 4.4,
  isLoop: true,
  keys: [
    [0, { cross: { ...even(0.9), rot: 0 }, glow: even(1), rays: { ...even(0.6), rot: 45 } }],
    [1.4, { cross: { ...even(0.34), rot: 30 }, glow: even(0.5), rays: { ...even(0.2), rot: 45 } }],
    [2, { cross: { ...even(1.08), rot: 84 }, glow: even(1.4), rays: { ...even(0.9), rot: 45 } }, 'out'],
    [2.7, { cross: { ...even(0.76), rot: 90 }, glow: even(0.9), rays: { ...even(0.4), rot: 45 } }],
    [3.5, { cross: { ...even(1), rot: 90 }, glow: even(1.1), rays: { ...even(0.7), rot: 45 } }],
    [4.4, { cross: { ...even(0.9), rot: 90 }, glow: even(1), rays: { ...even(0.6), rot: 45 } }],
  ],
};

export const TWINKLES = { starburst1, starburst2 };
