import { at, shape } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { bush } from '../../drawing/scenery';
import { box, pebble } from '../../drawing/shapes';
import { land } from '../../drawing/valley';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';

/** Puffs on a flat foot, each with its middle, width and height. */
const cloud = (...puffs: readonly (readonly [x: number, width: number, height: number])[]) =>
  picture(320, 150, () => {
    const outline = puffs.map(([x, width, height]) => pebble(x, -height, width, height, 0.6, 0.8)).join('');
    const foot = box(-150, -50, 300, 50, 25);
    return at(160, 146, shape(outline + foot, C.white, 11, { line: 0, lit: 0, shade: 0.1 }));
  });

export default {
  land: sheet(
    {
      'bg.png': picture(1280, 768, () => land()),
      'bush.png': picture(190, 104, () => at(95, 86, bush(0, 0, 0.88))),
      'cloud01.png': cloud([-76, 130, 84], [6, 176, 140], [90, 120, 74]),
      'cloud02.png': cloud([-60, 160, 128], [52, 150, 98]),
      'cloud03.png': cloud([-92, 96, 72], [-24, 130, 104], [64, 150, 136]),
    },
    { density: 1.5 },
  ),
} satisfies Art;
