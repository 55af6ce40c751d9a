import { at, fill, stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';
import { leaf } from '../../../drawing/shapes';

/** Capitals as a brush writes them, 100 high: width and strokes. */
const CAPITALS: Record<string, readonly [width: number, strokes: string]> = {
  A: [66, 'M4 98L33 2L62 98M16 64H50'],
  B: [56, 'M6 3V97M6 3H26C56 4 56 46 26 47H6M26 47C64 48 62 97 26 97H6'],
  C: [58, 'M56 20C42 -8 4 -2 4 50S42 108 56 80'],
  E: [46, 'M44 3H6V97H44M6 49H36'],
  G: [66, 'M58 20C42 -8 4 -2 4 50C4 106 62 108 62 56H40'],
  H: [60, 'M6 2V98M54 2V98M6 50H54'],
  I: [12, 'M6 2V98'],
  L: [46, 'M6 2V97H44'],
  N: [60, 'M6 98V4L54 96V2'],
  O: [74, 'M37 3C80 3 80 97 37 97S-6 3 37 3Z'],
  P: [54, 'M6 98V3H28C62 4 62 57 28 57H6'],
  R: [58, 'M6 98V3H28C62 4 62 54 28 54H6M30 54L56 98'],
  S: [56, 'M50 16C38 -4 6 0 7 26C8 52 50 46 50 73C50 102 14 104 4 82'],
  T: [62, 'M2 3H60M31 3V98'],
  U: [60, 'M6 2V62C6 109 54 109 54 62V2'],
  '!': [12, 'M6 2V62M6 95V96'],
  ' ': [22, ''],
};
const GAP = 32;
const WIDTH = 22;

export const widthOf = (word: string) =>
  [...word].reduce((sum, letter) => sum + (CAPITALS[letter]?.[0] ?? 0) + GAP, -GAP);

/** A word in wet paint about (0, 0). The letter at `slip` is fresh from the brush: it leans and drips. */
export function painted(word: string, colour: string, slip = -1) {
  let x = -widthOf(word) / 2;
  const letters = [...word].map((letter, i) => {
    const [width, strokes] = CAPITALS[letter] ?? [0, ''];
    const isFresh = i === slip;
    const body =
      (isFresh ? drips(width, colour) : '') +
      stroke(strokes, colour, isFresh ? WIDTH + 3 : WIDTH) +
      at(-2.5, -3.5, stroke(strokes, mix(colour, C.white, 0.45), 4, 0.8));
    const turn = isFresh ? -5 : ((i * 37) % 5) - 2;
    const put = at(
      x + width / 2,
      isFresh ? -3 : ((i * 53) % 7) - 3,
      at(-width / 2, -50, body),
      isFresh ? 1.1 : 1,
      turn,
    );
    x += width + GAP;
    return put;
  });
  return letters.join('');
}

const drips = (width: number, colour: string) =>
  stroke(`M${width * 0.24} 92V108M${width * 0.66} 92V112`, colour, 9) +
  fill(leaf(width * 0.24, 117, 22, 15, 0) + leaf(width * 0.66, 126, 27, 17, 0), colour);
