import { type Drawing, encode, rasterise } from '../drawing/raster';
import type { Asset } from './asset';

/** A file that is fetched by its own name and stands in no manifest; the key is its name. */
export const file = (recipe: () => string, data: () => Uint8Array | string | Promise<Uint8Array>): Asset => ({
  group: 'files',
  recipe,
  make: async (key, save) => save(key, await data()),
});

/** A PNG picture that is fetched by its own name. */
export const pngFile = (drawing: () => Drawing, density = 1, format: 'png' | 'flat png' = 'png') =>
  file(
    () => JSON.stringify([drawing(), density, format]),
    () => encode(rasterise(drawing(), density), { format }),
  );

/** The same for clothes and other things in a few flat colours: a third smaller. */
export const flatPngFile = (drawing: () => Drawing) => pngFile(drawing, 1, 'flat png');
