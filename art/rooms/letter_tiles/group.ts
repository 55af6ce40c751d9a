import { at, clip, fill, shape } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box } from '../../drawing/shapes';
import { gem } from '../../drawing/things';

/** 73 by 80: a compartment of the letter cabinet. The letter stands in its middle, the count below it on the left. */
export function stack(isEmpty = false) {
  const [wood, felt] = isEmpty ? ['#b9a690', '#6b6a72'] : ['#e2a765', '#123a5c'];
  const inner = box(7.5, 7.5, 58, 65, 8);
  return (
    shape(box(2, 2, 69, 76, 12), wood, 3, { line: 3.6 }) +
    fill(inner, felt) +
    clip(inner, fill('M0 0H73V12.5H12.5V80H0Z', '#000', 0.24))
  );
}

/** 20 by 20. */
export const badge = () => at(1.6, 1.2, gem('#35b6ff'), 0.068);

/** 44 by 36, under the number of tiles of one kind. */
export const plate = () =>
  shape(box(2.5, 2.5, 39, 31, 8), '#3a7daa', 3, { line: 4 }) +
  fill(box(7, 6, 30, 3, 1.5), mix('#3a7daa', C.white, 0.4), 0.6);
