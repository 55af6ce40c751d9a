import type { Pixels } from '../drawing/raster';

export type Placed<T> = T & { x: number; y: number };
type Box = { width: number; height: number };

const BIGGEST = 4096; // what every tablet's graphics chip takes

/** Lays boxes side by side on a sheet that is as small as may be, with a gap round each. */
export function pack<T extends Box>(boxes: readonly T[], gap = 2) {
  const sorted = [...boxes].sort((a, b) => b.height - a.height || b.width - a.width);
  const area = boxes.reduce((sum, { width, height }) => sum + (width + gap) * (height + gap), 0);
  const widest = Math.max(0, ...boxes.map(({ width }) => width)) + gap;
  const layouts = [0.9, 1.05, 1.2, 1.4, 1.7]
    .map((factor) => Math.min(BIGGEST, Math.max(widest, Math.ceil(Math.sqrt(area) * factor))))
    .map((width) => layOut(sorted, width, gap))
    .filter(({ height }) => height <= BIGGEST);
  const best = layouts.sort((a, b) => a.width * a.height - b.width * b.height)[0];
  if (!best) throw new Error(`Too much for one sheet of ${BIGGEST} pixels: make two.`);
  return best;
}

type Step = { x: number; y: number; width: number };

/** Every box goes where the skyline of those before it is lowest. */
function layOut<T extends Box>(boxes: readonly T[], width: number, gap: number) {
  let skyline: Step[] = [{ x: 0, y: 0, width }];
  const placed: Placed<T>[] = [];
  for (const box of boxes) {
    const wide = box.width + gap;
    const spots = skyline
      .filter(({ x }) => x + wide <= width)
      .map(({ x }) => ({ x, y: Math.max(...under(skyline, x, wide).map((step) => step.y)) }));
    const { x, y } = spots.reduce((low, spot) => (spot.y < low.y ? spot : low));
    skyline = [
      ...skyline.filter((step) => step.x < x),
      { x, y: y + box.height + gap, width: wide },
      ...skyline.flatMap((step) => {
        const hidden = Math.max(0, x + wide - step.x);
        return step.x >= x && hidden < step.width
          ? { ...step, x: step.x + hidden, width: step.width - hidden }
          : [];
      }),
    ];
    placed.push({ ...box, x: x + gap / 2, y: y + gap / 2 });
  }
  return { placed, width, height: Math.max(0, ...skyline.map((step) => step.y)) };
}

const under = (skyline: readonly Step[], x: number, width: number) =>
  skyline.filter((step) => step.x < x + width && step.x + step.width > x);

/** The smallest rectangle that holds everything visible; at least one pixel. */
export function boundsOf({ width, height, data }: Pixels) {
  const isSeen = (x: number, y: number) => (data[(y * width + x) * 4 + 3] ?? 0) > 0;
  const range = (length: number, isFilled: (i: number) => boolean) => {
    let [from, to] = [0, length];
    while (from < to && !isFilled(from)) from++;
    while (to > from && !isFilled(to - 1)) to--;
    // one clear pixel stays where there is one, for a soft edge when the picture is scaled
    return [Math.max(0, from - 1), Math.min(length, to + 1)] as const;
  };
  const [top, bottom] = range(height, (y) => {
    for (let x = 0; x < width; x++) if (isSeen(x, y)) return true;
    return false;
  });
  const [left, right] = range(width, (x) => {
    for (let y = top; y < bottom; y++) if (isSeen(x, y)) return true;
    return false;
  });
  return {
    x: Math.min(left, width - 1),
    y: Math.min(top, height - 1),
    width: right - left || 1,
    height: bottom - top || 1,
  };
}

/** Draws a part of one picture into another and repeats its outermost pixels once, so that no neighbour bleeds in. */
export function paste(to: Pixels, from: Pixels, part: { x: number; y: number } & Box, x: number, y: number) {
  for (let row = -1; row <= part.height; row++) {
    const sourceRow = part.y + Math.max(0, Math.min(part.height - 1, row));
    const start = (sourceRow * from.width + part.x) * 4;
    const end = start + part.width * 4;
    const target = ((y + row) * to.width + x) * 4;
    to.data.set(from.data.subarray(start, end), target);
    to.data.copyWithin(target - 4, target, target + 4);
    to.data.copyWithin(target + part.width * 4, target + part.width * 4 - 4, target + part.width * 4);
  }
}
