import { Resvg } from '@resvg/resvg-js';
import { fontFiles } from '../drawing/fontFiles';
import { svgOf } from '../drawing/raster';

type Box = { width: number; height: number; x?: number; y?: number };

/** What does not move is drawn once, `density` pixels to a unit, and shown as a picture from then on. */
export function still({ width, height, x = 0, y = 0 }: Box, draw: () => string, density = 1) {
  let drawn: string | undefined;
  return () => {
    if (!drawn) {
      const font = { fontFiles: fontFiles(), loadSystemFonts: false };
      const fitTo = { mode: 'zoom', value: density } as const;
      const picture = new Resvg(svgOf({ width, height, x, y, body: draw() }), { font, fitTo }).render();
      drawn = `<image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/png;base64,${picture
        .asPng()
        .toString('base64')}"/>`;
    }
    return drawn;
  };
}
