import { at, clip, soft, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { box, limb, pebble } from '../../../drawing/shapes';
import { elder, elderArm, hair, longQuill } from './cast';
import { candle, dusk, openBook, shelves, wash } from './things';

const ARM = '74,-286 150,-206 196,-166';
const DAYS = ['Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/** By candlelight: the elder behind a book as big as a door. */
export function diary() {
  const overTheShoulder = limb('10,-30 -70,26 -150,34 -214,80 -226,170 -204,236', 86, 22);
  return [
    shelves({ haze: 0.34, air: '#43306A' }),
    dusk(430, 380, 800, '#1E1238', 0.86),
    soft(box(510, 296, 300, 330, 60), mix(C.earth, C.dusk, 0.42), 8),
    at(
      660,
      640,
      elder({
        hat: 'empty',
        eyes: 'down',
        lids: 'half',
        arms: [undefined, ARM],
        beard: hair(overTheShoulder + pebble(0, -86, 210, 130, 0.5), 11),
      }),
      0.78,
    ),
    wash('M-20 800V560L90 500H1110L1220 560V820H-20Z', '#A9714B', '#6B4136', 500, 800),
    stroke('M-20 560L90 500H1110L1220 560', mix(C.earth, C.cream, 0.4), 6, 0.8),
    at(
      650,
      504,
      openBook([700, 900, 206], {
        rows: [
          ...DAYS.map((day, i) => ({
            side: -1 as const,
            at: 0.2 + i * 0.138,
            words: `${day}. Weather fine. Nothing happened.`,
            size: 20,
          })),
          { side: 1, at: 0.38, words: 'Monday. Weather fi', size: 20, aside: -90 },
        ],
      }),
    ),
    clip(
      box(700, 470, 300, 210) + box(786, 300, 300, 300),
      at(
        660,
        640,
        elderArm(ARM, { held: stroke('M4 -6L8 58', '#afa5bf', 8) + at(0, -6, longQuill(230), 1, 28) }),
        0.78,
      ),
    ),
    at(112, 590, candle(0.95)),
  ].join('');
}
