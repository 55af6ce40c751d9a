// The sign that hangs over the train and listens: it wears headphones and shows the sound. 190 by 190.
import { eyes, type Mood, mouth } from '../../drawing/figures/face';
import { at, shape, stroke } from '../../drawing/paint';
import { C, lineOf, mix } from '../../drawing/palette';
import { box } from '../../drawing/shapes';

const FRAMES: Record<Mood, string> = { calm: C.purple, glad: C.right, sad: C.coral };
const STEEL = '#9fb0cc';

/** `mood` says how the answer was. Its forehead stays white for one to three letters. */
export function soundSign(mood: Mood = 'calm') {
  const colour = FRAMES[mood];
  const chains = 'M140 -20V40M240 -20V40';
  const band = 'M20 190C14 66 66 24 190 24S366 66 360 190';
  const cup = (x: number) => shape(box(x - 19, 130, 38, 116, 18), C.gold, 6);
  const drawn = [
    stroke(chains, lineOf(STEEL), 16) + stroke(chains, STEEL, 7),
    stroke(band, lineOf(C.denim), 28) + stroke(band, C.denim, 17),
    stroke('M20 140C26 88 50 56 92 40', mix(C.denim, C.white, 0.45), 5),
    shape(box(30, 36, 320, 336, 108), colour, 9),
    shape(box(47, 52, 286, 234, 84), C.white, 5, { line: 0, lit: 0, shade: 0.1 }),
    cup(23) + cup(357),
    eyes(190, 321, 62, colour, { mood, gap: 1.75, look: [0, mood === 'calm' ? 0.7 : 0.4] }),
    mouth(190, mood === 'glad' ? 318 : 328, mood === 'glad' ? 42 : 32, mood),
  ];
  return at(0, 0, drawn.join(''), 0.5);
}
