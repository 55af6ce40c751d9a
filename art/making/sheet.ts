import { boxOf, type Drawing, encode, GRID, type Pixels, rasterise } from '../drawing/raster';
import { type Asset, namesType } from './asset';
import { boundsOf, pack, paste } from './pack';
import { sheetOfParts } from './parts';

type Options = {
  /** Pixels for each unit of the drawings; the sheet's list tells the engine. */
  density?: number;
  lossless?: boolean;
  /** For figures of many frames: see `sheetOfParts`. */
  inParts?: boolean;
};

/** One frame: a drawing in a box whose upper left corner is (x, y), 0, 0 unless said otherwise. */
export const picture =
  (
    width: number,
    height: number,
    draw: () => string,
    [x, y]: readonly [number, number] = [0, 0],
  ): (() => Drawing) =>
  () => ({ width, height, x, y, body: draw() });

/** Many pictures on one image. Their names are their texture keys; equal drawings share a place. */
export function sheet(frames: Record<string, () => Drawing>, options: Options = {}): Asset {
  const { density = 1, lossless, inParts } = options;
  return {
    group: 'sheets',
    recipe: () =>
      JSON.stringify([Object.entries(frames).map(([name, drawing]) => [name, drawing()]), options]),
    make: async (key, save) => {
      const { list, pixels, ...more } = inParts ? sheetOfParts(frames, density) : drawSheet(frames, density);
      const meta = { scale: String(density) };
      const json = save(`${key}.json`, JSON.stringify({ frames: list, meta, ...more }));
      const image = save(`${key}.webp`, await encode(pixels, { lossless }));
      return `{ json: ${json}, image: ${image} } as Sheet<${namesType(Object.keys(frames))}>`;
    },
  };
}

type Frame = { names: string[]; picture: Pixels; left: number; top: number; whole: { w: number; h: number } };

/** Draws only the part of a frame in which there is something. */
function drawFrame(drawing: Drawing, density: number): Omit<Frame, 'names'> {
  const { x = 0, y = 0, width, height, body } = drawing;
  const whole = { w: Math.round(width * density), h: Math.round(height * density) };
  const seen = boxOf(body);
  const cut = (from: number, to: number, size: number) => {
    const start = Math.max(0, Math.floor((from - 1) / GRID) * GRID);
    const end = Math.min(size, Math.ceil((to + 1) / GRID) * GRID);
    return [start, end - start] as const;
  };
  const [left, wide] = seen ? cut(seen.x - x, seen.x - x + seen.width, width) : [0, 0];
  const [top, high] = seen ? cut(seen.y - y, seen.y - y + seen.height, height) : [0, 0];
  if (wide <= 0 || high <= 0)
    return { picture: { width: 1, height: 1, data: new Uint8Array(4) }, left: 0, top: 0, whole };
  const picture = rasterise({ x: x + left, y: y + top, width: wide, height: high, body }, density);
  return { picture, left: Math.round(left * density), top: Math.round(top * density), whole };
}

function drawSheet(frames: Record<string, () => Drawing>, density: number) {
  const byText = new Map<string, Frame>();
  for (const [name, drawing] of Object.entries(frames)) {
    const drawn = drawing();
    const text = JSON.stringify(drawn);
    const same = byText.get(text);
    if (same) same.names.push(name);
    else byText.set(text, { names: [name], ...drawFrame(drawn, density) });
  }
  const boxes = [...byText.values()].map((frame) => {
    const part = boundsOf(frame.picture);
    return { ...frame, part, width: part.width, height: part.height };
  });
  const { placed, width, height } = pack(boxes, 4);
  const pixels: Pixels = { width, height, data: new Uint8Array(width * height * 4) };
  const list: Record<string, unknown> = {};
  for (const { names, picture, part, left, top, whole, x, y } of placed) {
    paste(pixels, picture, part, x, y);
    const rectangle = { x, y, w: part.width, h: part.height };
    const isWhole = part.width === whole.w && part.height === whole.h;
    const trim = {
      trimmed: true,
      spriteSourceSize: { ...rectangle, x: left + part.x, y: top + part.y },
      sourceSize: whole,
    };
    for (const name of names) list[name] = { frame: rectangle, ...(isWhole ? { trimmed: false } : trim) };
  }
  return { list, pixels };
}
