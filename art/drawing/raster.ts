import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { fontFiles } from './fontFiles';

/** SVG text in a box whose upper left corner is (x, y). */
export type Drawing = { width: number; height: number; body: string; x?: number; y?: number };

/** Pixels of four bytes, colours multiplied by alpha. */
export type Pixels = { width: number; height: number; data: Uint8Array };

export const svgOf = ({ width, height, body, x = 0, y = 0 }: Drawing) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${x} ${y} ${width} ${height}">${body}</svg>`;

/** Units of the drawing that are a whole number of pixels at every density in use. */
export const GRID = 4;

export function rasterise(drawing: Drawing, density = 1): Pixels {
  const room = roomFor(drawing);
  const font = { fontFiles: drawing.body.includes('<text') ? fontFiles() : [], loadSystemFonts: false };
  const { width, height, pixels } = new Resvg(svgOf(room), {
    font,
    fitTo: { mode: 'zoom', value: density },
  }).render();
  if (room === drawing) return { width, height, data: pixels };
  const left = Math.round(((drawing.x ?? 0) - (room.x ?? 0)) * density);
  const top = Math.round(((drawing.y ?? 0) - (room.y ?? 0)) * density);
  const [wide, high] = [Math.ceil(drawing.width * density), Math.ceil(drawing.height * density)];
  const data = new Uint8Array(wide * high * 4);
  for (let row = 0; row < high; row++) {
    const start = ((top + row) * width + left) * 4;
    data.set(pixels.subarray(start, start + wide * 4), row * wide * 4);
  }
  return { width: wide, height: high, data };
}

/** The rasteriser fails on things that lie more than two pictures away from the picture: they need a bigger one. */
function roomFor(drawing: Drawing) {
  const { x = 0, y = 0, width, height, body } = drawing;
  const seen = boxOf(body);
  if (!seen) return drawing;
  const needed = (from: number, size: number, start: number, length: number) =>
    Math.max(0, from - start - size, start + length - from - 2 * size) / 2;
  const more = (amount: number) => Math.ceil(amount / GRID) * GRID;
  const [aside, above] = [
    more(needed(x, width, seen.x, seen.width)),
    more(needed(y, height, seen.y, seen.height)),
  ];
  if (!aside && !above) return drawing;
  return { body, x: x - aside, y: y - above, width: width + 2 * aside, height: height + 2 * above };
}

type Box = { x: number; y: number; width: number; height: number };

/** The box that holds a drawing with its lines, in whole units; nothing if there is nothing to see. */
export function boxOf(body: string): Box | undefined {
  const svg = new Resvg(svgOf({ width: 4000, height: 4000, x: -2000, y: -2000, body }), {
    font: { fontFiles: body.includes('<text') ? fontFiles() : [], loadSystemFonts: false },
  });
  const box = svg.getBBox();
  if (!box) return undefined;
  const [x, y] = [Math.floor(box.x) - 2, Math.floor(box.y) - 2]; // room for a soft edge
  return { x, y, width: Math.ceil(box.x + box.width) + 2 - x, height: Math.ceil(box.y + box.height) + 2 - y };
}

const PNG = { compressionLevel: 9 };
const formats = {
  webp: { quality: 72, alphaQuality: 80, effort: 4, smartSubsample: true },
  png: PNG,
  'flat png': { ...PNG, palette: true, effort: 4, dither: 0 }, // 256 colours: too few for a sky or a shine
};
type Encoding = { format?: keyof typeof formats; lossless?: boolean };

export function encode({ width, height, data }: Pixels, { format = 'webp', lossless }: Encoding = {}) {
  const picture = sharp(data, { raw: { width, height, channels: 4, premultiplied: true } });
  return (
    format === 'webp' ? picture.webp({ ...formats.webp, lossless }) : picture.png(formats[format])
  ).toBuffer();
}
