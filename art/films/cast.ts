import { at, clip, fill, flip, shape, stroke } from '../drawing/paint';
import { C, mix } from '../drawing/palette';
import { box, leaf, oval } from '../drawing/shapes';
import type { Animation } from '../rigging/animation';
import { drawMoment } from '../rigging/preview';
import { hero, heroWith } from '../rooms/avatar/hero';
import { MOVES } from '../rooms/avatar/moves';
import { ELDER } from '../rooms/elder/figure';
import { still } from './still';

const TRAVELLER = heroWith('School bag', 'Gold cap');

export const traveller = (animation: Animation, time: number) => drawMoment(TRAVELLER, animation, time);
export const elder = (animation: Animation, time: number) => drawMoment(ELDER, animation, time);

/** The writer's tool, point up; (0, 0) is its middle. */
export const pencil = still(
  { width: 60, height: 200, x: -30, y: -100 },
  () =>
    [
      shape('M-15 -52L0 -90L15 -52Z', C.cream, 3, { line: 9 }),
      fill('M-6 -75L0 -90L6 -75Z', C.dusk),
      shape(box(-16, -54, 32, 112, 3), C.gold, 7, { line: 9 }),
      shape(box(-16, 56, 32, 28, 9), C.coral, 4, { line: 9 }),
      stroke('M-5 -40V46', mix(C.gold, C.white, 0.55), 5),
    ].join(''),
  2,
);

/** A spaceship for writers: a pencil with a window. (0, 0) is the ground under it. */
const shipWith = (pilot: () => string) =>
  still(
    { width: 320, height: 560, x: -160, y: -550 },
    () => {
      const fin = () => shape(leaf(0, 0, 150, 74, 214, 0.1), C.coral, 8);
      const hull = box(-70, -390, 140, 330, 10);
      return [
        at(-52, -150, fin()) + at(52, -150, flip(fin)),
        shape('M-70 -386L0 -530L70 -386Z', C.cream, 9),
        clip('M-70 -386L0 -530L70 -386Z', fill('M-40 -466H40V-560H-40Z', C.dusk)),
        shape(hull, C.gold, 13, {
          inside:
            fill(box(-26, -400, 52, 360), mix(C.gold, C.white, 0.35)) +
            fill(box(-80, -110, 160, 20), C.orange),
        }),
        shape(box(-62, -66, 124, 44, 14), '#c3cad8', 6),
        shape(oval(0, -250, 58), '#c3cad8', 6),
        fill(oval(0, -250, 45), '#bfe8ea'),
        clip(oval(0, -250, 45), pilot()),
        stroke('M-26 -272A36 36 0 0 1 -6 -286', C.white, 7, 0.9),
      ].join('');
    },
    2,
  );
const manned = shipWith(() => at(0, -116, hero(MOVES.Idle, 0), 0.28));
const empty = shipWith(() => '');

/** With its fire burning as strongly as asked, 0 to 1, and the student at its window or not. */
export function rocket(time: number, fire = 1, isManned = true) {
  const flicker = 1 + 0.14 * Math.sin(time * 47) + 0.1 * Math.sin(time * 31);
  const flame = (size: number, colour: string) =>
    fill(leaf(0, -30, size * flicker * fire, size * 0.62, 180), colour);
  return (
    (fire > 0.05 ? flame(190, C.orange) + flame(130, C.gold) + flame(70, C.white) : '') +
    (isManned ? manned() : empty())
  );
}

/** A cloud of dust or smoke that grows and is gone, 0 to 1. */
export const puff = (x: number, y: number, size: number, part: number) =>
  part > 0 && part < 1
    ? fill(oval(x, y, size * (0.3 + part), size * (0.24 + 0.6 * part)), C.white, 0.85 * (1 - part))
    : '';
