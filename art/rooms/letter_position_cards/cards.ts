// Upright cards, 105 by 141, with a soft shadow inside the box.
import { at, fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, star } from '../../drawing/shapes';
import { scallop } from './shells';

const shadow = fill(box(5, 8, 98, 130, 14), C.dusk, 0.28);
const outline = box(4, 4, 97, 130, 13);

export function back() {
  const cloth = C.purple;
  const pale = mix(cloth, C.white, 0.45);
  return (
    shadow +
    shape(outline, cloth, 5, {
      line: 6,
      inside:
        stroke(box(13, 13, 79, 112, 7), pale, 2.5) +
        [26, 112].map((y) => fill(star(52.5, y, 6, 4, 0.4), pale)).join(''),
    }) +
    at(52.5, 84, scallop(30, '#F7D9C4', { line: 6 }))
  );
}

export const front = () => shadow + shape(outline, '#EFF8FE', 5, { line: 6, lit: 0, shade: 0.12 });
