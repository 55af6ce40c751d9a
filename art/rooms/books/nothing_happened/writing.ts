// What stands in the Great Book after an evening on which everybody wrote.
import { stroke } from '../../../drawing/paint';
import { C, mix } from '../../../drawing/palette';

export const INK = '#2E2F7A';
export const PENCILS = [C.blue, C.coral, C.gold, '#5FB36A', C.orange, '#B26AD6'] as const;

/** Handwriting that only its writer can read. */
export function scrawl(x: number, y: number, width: number, colour: string, size = 1) {
  let d = `M${x} ${y}`;
  for (let i = 0; i * 17 * size < width; i++)
    d += `q${4 * size} ${(i % 3 ? -13 : -22) * size} ${8 * size} 0q${4 * size} ${(i % 4 ? 10 : 17) * size} ${9 * size} 0`;
  return stroke(d, mix(colour, C.dusk, 0.3), 4.5 * size);
}

/** Six lines in six colours on the left page of a book of these measures. */
export const sixLines = ([far, near, height]: readonly [number, number, number]) =>
  PENCILS.map((colour, i) => {
    const part = 0.16 + i * 0.135;
    const half = (far + (near - far) * part) / 2;
    return scrawl(
      -half * 0.88,
      height * part,
      half * (0.62 + 0.16 * ((i * 2) % 3) * 0.6),
      colour,
      near / 1090,
    );
  }).join('');
