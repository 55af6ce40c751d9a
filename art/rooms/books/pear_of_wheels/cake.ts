import { at, fill, shape, stroke } from '../../../drawing/paint';
import { C } from '../../../drawing/palette';
import { box, leaf, oval } from '../../../drawing/shapes';

/** Of a pear, with its pip. */
export const slice = () =>
  shape('M0 -34C16 -34 14 -12 22 0C30 16 14 28 0 28S-30 16 -22 0C-14 -12 -16 -34 0 -34Z', '#E4E99A', 4, {
    line: 8,
    inside: fill(oval(0, 8, 5, 9), '#8A6A3A'),
  });

/** One storey on y, with icing that runs down. */
function storey(y: number, width: number, height: number) {
  const [half, top, drop] = [width / 2 + 7, y - height, (width + 14) / 16];
  const runs = Array.from({ length: 8 }, (_, i) => {
    const long = i % 3 === 1 ? 46 : 30;
    return `c0 ${long} ${-drop * 2} ${long} ${-drop * 2} 0`;
  });
  return (
    shape(box(-width / 2, top, width, height, 16), '#EBB567', 11, {
      inside: stroke(`M${-width / 2} ${y - height * 0.28}H${width / 2}`, '#FFF3D9', 14),
    }) +
    shape(
      `M${-half} ${top + 14}Q${-half} ${top - 14} ${-half + 30} ${top - 14}H${half - 30}Q${half} ${top - 14} ${half} ${top + 14}${runs.join('')}Z`,
      '#FFFDF6',
      6,
      {
        line: 10,
        shade: 0.12,
      },
    )
  );
}

const candle = (x: number, y: number, colour: string) =>
  shape(box(x - 9, y - 56, 18, 58, 4), colour, 3, { line: 8 }) +
  shape(leaf(x, y - 60, 36, 24, 0), C.orange, 2, { line: 6 });

const row = (y: number, count: number, step: number) =>
  Array.from({ length: count }, (_, i) => at((i - (count - 1) / 2) * step, y, slice())).join('');

/** The biggest pear cake in the world, as it stands on the cart. */
export const cake = () =>
  [
    [-66, -22, 22, 66]
      .map((x, i) => candle(x, -530, [C.coral, C.blue, C.gold, C.purple][i] ?? C.gold))
      .join(''),
    storey(-146, 410, 134),
    storey(-280, 310, 130),
    storey(-410, 210, 112),
    row(-196, 5, 74) + row(-330, 4, 70) + row(-446, 2, 76),
  ].join('');
