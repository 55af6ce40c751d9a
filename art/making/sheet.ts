import { type Asset, namesType } from './asset';
import { boundsOf, pack, paste } from './pack';
import { type Drawing, encode, type Pixels, rasterise } from './raster';

type Options = {
  /** Pixels for each unit of the drawings; the sheet's list tells the engine. */
  density?: number;
  lossless?: boolean;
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
  const { density = 1, lossless } = options;
  return {
    group: 'sheets',
    recipe: () =>
      JSON.stringify([Object.entries(frames).map(([name, drawing]) => [name, drawing()]), options]),
    make: async (key, save) => {
      const { list, pixels } = drawSheet(frames, density);
      const json = save(`${key}.json`, JSON.stringify({ frames: list, meta: { scale: String(density) } }));
      const image = save(`${key}.webp`, await encode(pixels, { lossless }));
      return `{ json: ${json}, image: ${image} } as Sheet<${namesType(Object.keys(frames))}>`;
    },
  };
}

export function drawSheet(frames: Record<string, () => Drawing>, density: number) {
  const byText = new Map<string, { names: string[]; picture: Pixels }>();
  for (const [name, drawing] of Object.entries(frames)) {
    const drawn = drawing();
    const text = JSON.stringify(drawn);
    const same = byText.get(text);
    if (same) same.names.push(name);
    else byText.set(text, { names: [name], picture: rasterise(drawn, density) });
  }
  const boxes = [...byText.values()].map((each) => {
    const { x, y, width, height } = boundsOf(each.picture);
    // an empty picture still needs a place
    return {
      ...each,
      width: width || 1,
      height: height || 1,
      part: { x, y, width: width || 1, height: height || 1 },
    };
  });
  const { placed, width, height } = pack(boxes, 4);
  const pixels: Pixels = { width, height, data: new Uint8Array(width * height * 4) };
  const list: Record<string, unknown> = {};
  for (const { names, picture, part, x, y } of placed) {
    paste(pixels, picture, part, x, y);
    const isTrimmed = part.width < picture.width || part.height < picture.height;
    const rectangle = { x, y, w: part.width, h: part.height };
    const entry = isTrimmed
      ? {
          frame: rectangle,
          trimmed: true,
          spriteSourceSize: { ...rectangle, x: part.x, y: part.y },
          sourceSize: { w: picture.width, h: picture.height },
        }
      : { frame: rectangle, trimmed: false };
    for (const name of names) list[name] = entry;
  }
  return { list, pixels };
}
