import { fill, shape, stroke } from '../paint';
import { C, lineOf, mix } from '../palette';
import { oval, pebble } from '../shapes';
import { eyes, type Face } from './face';

// Moles feel and listen more than they see: big pink nose and hands, small eyes.

const PINK = '#f4a3a2';

export const moleNose = () =>
  shape(pebble(0, -26, 74, 52, 0.5), PINK, 6, { line: 10 }) + fill(oval(-14, -10, 9, 6), C.white, 0.7);
export const whiskers = (fur: string) =>
  stroke('M-70 10L-112 0M-70 26L-110 28M70 10L112 0M70 26L110 28', lineOf(fur), 5);
/** What is pale round nose and mouth; (0, 0) is the nose. */
export const muzzle = (fur: string) => fill(pebble(0, -24, 170, 122, 0.5), mix(fur, C.white, 0.42));
export const moleEyes = (fur: string, face: Face = {}) => eyes(0, 0, 74, fur, { gap: 1.1, ...face });
/** A hand with two short strokes for fingers; it hangs from (0, 0) or lies over an edge there. */
export const moleHand = () =>
  shape(pebble(0, -25, 74, 64, 0.6), PINK, 6) + stroke('M-12 12V28M11 12V28', lineOf(PINK), 6);
