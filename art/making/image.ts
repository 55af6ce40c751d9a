import { type Drawing, encode, rasterise } from '../drawing/raster';
import { type Asset, withoutEnding } from './asset';

type Options = {
  /** How many pixels a unit of the drawing gets; the file's name tells the engine. */
  density?: number;
  lossless?: boolean;
};

/** A single picture, `width` by `height` stage pixels. */
export function image(width: number, height: number, draw: () => string, options: Options = {}): Asset {
  const { density = 1, lossless } = options;
  const drawing = (): Drawing => ({ width, height, body: draw() });
  return {
    group: 'images',
    recipe: () => JSON.stringify([drawing(), options]),
    make: async (key, save) =>
      save(
        `${withoutEnding(key)}${density === 1 ? '' : `@${density}x`}.webp`,
        await encode(rasterise(drawing(), density), { lossless }),
      ),
  };
}
