import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { fontFiles } from './fontFiles';

/** SVG text in a box whose upper left corner is (x, y). */
export type Drawing = { width: number; height: number; body: string; x?: number; y?: number };

/** Pixels of four bytes, colours multiplied by alpha. */
export type Pixels = { width: number; height: number; data: Uint8Array };

export const svgOf = ({ width, height, body, x = 0, y = 0 }: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}">${body}</svg>`;

export function rasterise(drawing: Drawing, density = 1): Pixels {
  const font = { fontFiles: drawing.body.includes('<text') ? fontFiles() : [], loadSystemFonts: false };
  const { width, height, pixels } = new Resvg(svgOf(drawing), {
    font,
    fitTo: { mode: 'zoom', value: density },
  }).render();
  return { width, height, data: pixels };
}

/** The box that holds a drawing with its lines, in whole units. */
export function boxOf(body: string) {
  const svg = new Resvg(svgOf({ width: 2000, height: 2000, x: -1000, y: -1000, body }), {
    font: { fontFiles: body.includes('<text') ? fontFiles() : [], loadSystemFonts: false },
  });
  const box = svg.getBBox();
  if (!box) throw new Error('There is nothing to see.');
  const [x, y] = [Math.floor(box.x) - 1, Math.floor(box.y) - 1];
  return { x, y, width: Math.ceil(box.x + box.width) + 1 - x, height: Math.ceil(box.y + box.height) + 1 - y };
}

type Encoding = { format?: 'webp' | 'png'; lossless?: boolean };

export function encode({ width, height, data }: Pixels, { format = 'webp', lossless }: Encoding = {}) {
  const picture = sharp(data, { raw: { width, height, channels: 4, premultiplied: true } });
  return (
    format === 'png'
      ? picture.png({ compressionLevel: 9 })
      : picture.webp({ quality: 90, alphaQuality: 95, effort: 3, smartSubsample: true, lossless })
  ).toBuffer();
}
