import { zozirezi } from '../../drawing/figures/zozirezi';
import { at, fill } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { littlePlanet, twinkle } from '../../drawing/planet';
import { svgOf } from '../../drawing/raster';
import { cloud } from '../../drawing/scenery';
import { box, oval } from '../../drawing/shapes';
import type { Art } from '../../making/asset';
import { file, pngFile } from '../../making/file';
import { image } from '../../making/image';
import * as logos from './logos';

/** Squares in which browsers, tablets and phones ask for the product's icon. */
const ICON_SIZES = [
  1024, 512, 192, 180, 167, 152, 144, 120, 114, 100, 96, 87, 80, 76, 72, 58, 57, 50, 48, 40, 36, 32, 29, 16,
];

const svgFile = (size: number, body: () => string) => {
  const text = () => svgOf({ width: size, height: size, body: body() });
  return file(text, text);
};

/** Behind an error's message: someone lost between the stars. The lowest 215 px stay plain. */
const lost = () =>
  fill(box(0, 0, 800, 594), '#EAF6FB') +
  fill(oval(400, 250, 420, 230), C.haze, 0.8) +
  cloud(140, 120, 0.7) +
  cloud(668, 96, 0.8) +
  [
    [84, 220, 14],
    [300, 64, 16],
    [520, 60, 12],
    [716, 236, 14],
  ]
    .map(([x = 0, y = 0, r = 0]) => twinkle(x, y, r, C.gold))
    .join('') +
  at(566, 262, littlePlanet(), 0.92, 14) +
  at(284, 372, zozirezi({ mood: 'sad', look: [0.8, -0.5] }), 0.62);

export default {
  errorArtwork: image(800, 594, lost),
  retry: image(40, 40, logos.retrySign, { density: 2 }),
  missions: image(40, 40, logos.missionsSign, { density: 2 }),
  ...Object.fromEntries(
    ICON_SIZES.map((size) => [
      `icon-${size}.png`,
      pngFile(() => ({ width: 512, height: 512, body: logos.icon() }), size / 512),
    ]),
  ),
  'icon.svg': svgFile(512, logos.icon),
  'mask-icon.svg': svgFile(512, logos.silhouette),
} satisfies Art;
