import { fill } from '../../drawing/paint';
import { star } from '../../drawing/shapes';
import { gem } from '../../drawing/things';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { skeleton } from '../../making/skeleton';
import type { Animation } from '../../rigging/animation';
import { type Rig, slot } from '../../rigging/rig';

/** White, so that the game can tint it. */
const burst = () => fill(star(0, 0, 150, 4, 0.12), '#fff') + fill(star(0, 0, 70, 8, 0.3), '#fff', 0.7);
const STARBURST: Rig = {
  bones: { root: ['', 0, 0], star: ['root', 0, 0] },
  slots: [slot('star', 'star', burst)],
};

/** Grows, turns and is gone for a while. */
const twinkle = (turn: number, peak: number): Animation => ({
  seconds: 1.6,
  isLoop: true,
  keys: [
    [0, { star: { sx: 0.001, sy: 0.001 } }],
    [peak, { star: { sx: 1, sy: 1, rot: turn / 2 } }, 'out'],
    [2 * peak, { star: { sx: 0.001, sy: 0.001, rot: turn } }, 'in'],
    [1.6, { star: { sx: 0.001, sy: 0.001, rot: turn } }],
  ],
});

export default {
  gems: sheet({ 'gem.png': picture(248, 256, () => gem()) }),
  gemSparkle: skeleton(STARBURST, {
    animations: { starburst1: twinkle(90, 0.4), starburst2: twinkle(-60, 0.6) },
    pages: { 'starburst.png': [] },
  }),
} satisfies Art;
