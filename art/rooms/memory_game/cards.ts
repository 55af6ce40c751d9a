// The cards, 194 by 143 each, with a soft shadow inside the box.
import { at, fill, shape, stroke } from '../../drawing/paint';
import { C, mix } from '../../drawing/palette';
import { box, limb, oval, star } from '../../drawing/shapes';

const shadow = fill(box(6, 9, 184, 131, 17), C.dusk, 0.2);
const outline = box(5, 5, 183, 130, 15);

/** An anchor whose shank is a pencil, 100 high; (0, 0) is its middle. */
function anchor(colour: string, wood: string) {
  return [
    stroke('M-38 8Q-36 40 0 42Q36 40 38 8', colour, 10),
    fill('M-50 16L-39 -6L-26 14ZM50 16L39 -6L26 14Z', colour),
    stroke('M-20 -20H20', colour, 9),
    stroke(oval(0, -43, 9), colour, 6),
    fill('M-8 -34H8V34L0 54L-8 34Z', colour) + fill('M-8 34H8L0 54Z', wood),
  ].join('');
}

export function back() {
  const blue = '#2C79BE';
  const pale = mix(blue, C.white, 0.42);
  const rim = stroke(box(17, 17, 159, 106, 9), pale, 3);
  const corner = (x: number, y: number) => fill(star(x, y, 9, 4, 0.4), pale);
  return (
    shadow +
    shape(outline, blue, 6, {
      line: 6,
      inside: rim + corner(33, 33) + corner(160, 33) + corner(33, 107) + corner(160, 107),
    }) +
    at(96.5, 68, anchor(mix(blue, C.white, 0.72), C.gold), 0.74)
  );
}

export const front = () => shadow + shape(outline, '#FFFDF4', 6, { line: 6, lit: 0, shade: 0.12 });

/** The captain's speaking trumpet, 168 by 141: this card says its word. */
export function trumpet() {
  const brass = C.gold;
  return (
    at(
      66,
      76,
      shape(limb('-22,12 -14,44', 10), C.earth, 4, { line: 8 }) +
        shape('M-44 -12L36 -44Q46 -46 46 -36V36Q46 46 36 44L-44 12Z', brass, 8, {
          line: 8,
          inside: fill('M-10 -60H4V60H-10Z', mix(brass, C.orange, 0.6)),
        }) +
        shape(box(-58, -17, 22, 34, 8), mix(brass, C.orange, 0.6), 4, { line: 8 }) +
        shape(oval(42, 0, 13, 46), mix(brass, C.dusk, 0.45), 4, { line: 8, lit: 0 }),
      1,
      -8,
    ) + stroke('M126 46Q138 66 130 88M142 32Q162 64 148 100', C.blue, 8)
  );
}
