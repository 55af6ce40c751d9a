import { at, clip, fill, flip, shape } from '../../../drawing/paint';
import { C, tinted } from '../../../drawing/palette';
import { lyingBook } from '../../../drawing/scenery';
import { limb, oval, pebble } from '../../../drawing/shapes';
import { room } from './burrow';
import { elder, walrus, zozirezi } from './guests';
import { flying, glow, hole, lip, patchwork, post, SOIL, snore } from './things';
import { inHole } from './tuft';

/** A leg in the air, its sole to us. */
const leg = (through: string, degrees: number) => {
  const [x = 0, y = 0] = through.split(' ').at(-1)?.split(',').map(Number) ?? [];
  const pads =
    oval(-32, -30, 13, 15) + oval(0, -44, 14, 16) + oval(32, -30, 13, 15) + pebble(0, -10, 64, 50, 0.5);
  return (
    shape(limb(through, 62, 46), C.fur, 9) +
    at(x, y, shape(pebble(0, -76, 116, 132, 0.46, 0.8), C.fur, 8) + fill(pads, C.cream), 1, degrees)
  );
};

/** The bed from its foot, with all three in it. */
const sleepers = () =>
  [
    post(-290, -20, 330, '#4C9FD0', 20) + post(290, -20, 330, '#4C9FD0', 20),
    lyingBook(-290, -300, [580, 120], '#8E6AB8'),
    clip(
      'M-600 -900H600V-40H-600Z',
      at(-190, 40, walrus(true), 0.94, -6) +
        at(196, 200, elder(true), 0.84, 6) +
        at(4, -150, zozirezi(true), 0.84),
    ),
    shape(
      'M-330 -56Q-240 -104 -160 -70T0 -66T160 -70T330 -56Q344 10 326 72Q240 98 160 76T0 78T-160 76T-326 72Q-344 10 -330 -56Z',
      C.gold,
      12,
      { inside: patchwork(-350, -150, 9, 4, 80) },
    ),
    post(-328, 90, 190, '#EE8C90', 22) + post(328, 90, 190, '#EE8C90', 22),
  ].join('');

/** Page 7: from the floor, the lamp turned low. */
export const newHole = () =>
  [
    tinted(
      at(-110, -90, room({ lit: 0.3, isDug: true }), 1.2) +
        fill(oval(830, 560, 400, 40), C.dusk, 0.3) +
        at(800, 470, sleepers(), 0.96),
      '#B4A4D4',
    ),
    glow(606, 54, 560, 460, 0.36),
    snore(478, 210, 0.8, -14) + snore(404, 112, 1.3, -18) + snore(770, 100, 0.8, 8) + snore(806, 44, 1.1, 14),
    at(
      330,
      736,
      hole(SOIL, 220, 48) +
        inHole(
          leg('-74,20 -96,-110 -120,-200', -14) +
            flip(() => leg('-74,20 -110,-90 -170,-160', -40)) +
            shape(pebble(0, -78, 330, 330, 0.5), C.fur, 15) +
            shape(pebble(0, -90, 96, 80, 0.5), C.cream, 8),
          220,
        ) +
        lip(SOIL, 220, 48),
    ),
    flying(
      '70,440,30 150,300,22 44,640,24 320,400,18 590,500,26 640,650,20 560,380,15 250,210,16 780,720,34 900,640,17 980,760,18 1130,560,14 50,170,20 420,300,12 690,560,12 1120,790,62 500,700,9 30,780,22',
    ),
  ].join('');
