import { fill, pair, shape, stroke } from '../paint';
import { C, lineOf } from '../palette';
import { box, oval, pebble } from '../shapes';
import { eyes, type Face, mouth } from './face';

const METAL = '#9CC7D6';

/** Radaro, a helpful little machine that hears every question with the dish on its head. */
export const radaro = (o: Face = {}) =>
  [
    stroke('M0 -150V-186', lineOf(METAL), 20) + stroke('M0 -150V-186', METAL, 9),
    shape('M-74 -268Q-64 -190 8 -184Q62 -184 78 -214Z', C.white, 8, { shade: 0.2 }), // the dish
    stroke('M2 -226L34 -262', lineOf(C.wrong), 16) +
      stroke('M2 -226L34 -262', C.white, 6) +
      shape(oval(36, -266, 13), C.wrong, 4),
    pair(() => shape(box(-26, -34, 40, 68, 14), C.blue, 5), 106, -84), // ears
    shape(pebble(0, -168, 216, 176, 0.6, 0.9), METAL, 12),
    shape(box(-78, -138, 156, 104, 34), '#E9F6FB', 6, { line: 8, shade: 0.1 }),
    eyes(0, -94, 62, METAL, { gap: 1.08, ...o }),
    mouth(0, -54, 36, 'calm'),
    fill(oval(-62, -58, 11, 7) + oval(62, -58, 11, 7), C.coral, 0.6),
  ].join('');
