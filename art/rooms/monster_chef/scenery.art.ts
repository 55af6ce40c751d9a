import { at, flip } from '../../drawing/paint';
import { cloud } from '../../drawing/scenery';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import { meadow, mountains, sky, terrace } from './dining';
import * as kitchen from './kitchen';
import { bubble, flame, flyingStar, foam, halfBubble, puff, STARS, steam } from './particles';
import { restaurant } from './restaurant';
import { tin, wand } from './things';

/** What the game stretches sideways is a picture of its own: nothing on a sheet can shine in from the side. */
const column = (height: number, draw: () => string) => image(1, height, draw, { lossless: true });

/** Part of the floor, from its own upper left corner. */
const floor = (x: number, y: number, width: number, height: number) =>
  picture(width, height, () => at(-x, -y, kitchen.floor()));

const middle = (size: number, draw: () => string) => picture(size, size, draw, [-size / 2, -size / 2]);

export default {
  'establishingShot.jpg': image(1280, 768, restaurant, { density: 1.25 }),
  'diningArea/sky.png': column(340, sky),
  'diningArea/middleground.png': column(482, meadow),
  'diningArea/foreground.png': image(640, 445, terrace, { density: 1.5 }),
  'kitchen/rearWall.png': column(267, kitchen.rearWall),
  'kitchen/stoveMiddle.png': column(396, kitchen.stoveMiddle),
  background: sheet(
    {
      'diningArea/mountains.png': picture(1280, 230, mountains),
      'diningArea/cloud01.png': picture(264, 124, () => cloud(124, 88, 1, 1)),
      'diningArea/cloud02.png': picture(216, 100, () =>
        at(
          116,
          72,
          flip(() => cloud(0, 0, 0.8, 1)),
        ),
      ),
      'kitchen/longBrick.png': picture(104, 34, kitchen.brick),
      'kitchen/shortBrick.png': picture(84, 52, () => at(0, 0, kitchen.bookworm(), 1.3)),
      // the ends reach a little under what lies beside them
      'kitchen/floorLeft.png': floor(0, 0, 149, 205),
      'kitchen/floorBottom.png': floor(147, 173, 1007, 32),
      'kitchen/floorRight.png': floor(1152, 0, 128, 205),
      'kitchen/stoveEnd.png': picture(48, 396, kitchen.stoveEnd),
      'kitchen/stoveTop.png': picture(1030, 42, kitchen.stoveTop),
      'kitchen/letterCanBacking.png': picture(95, 65, tin),
      'kitchen/mergedWordBacking.png': picture(270, 65, () => tin(270)),
      'kitchen/bossyEWand.png': picture(95, 65, wand),
    },
    { density: 2 },
  ),
  mc_vfx: sheet(
    {
      'bubble.png': middle(28, bubble),
      'halfBubble.png': picture(38, 24, halfBubble, [-19, -19]),
      'steam1.png': middle(56, steam),
      'dustPuff1.png': middle(72, () => puff(0)),
      'dustPuff2.png': middle(72, () => puff(1)),
      'dustPuff3.png': middle(72, () => puff(2)),
      'flame1.png': middle(60, () => flame(0)),
      'flame2.png': middle(60, () => flame(1)),
      'foam1.png': middle(38, () => foam(0)),
      'foam2.png': middle(38, () => foam(1)),
      'star.png': middle(44, () => flyingStar('#FFC93C')),
      ...Object.fromEntries(
        Object.entries(STARS).map(([name, colour]) => [
          `${name}Star.png`,
          middle(36, () => flyingStar(colour, 13)),
        ]),
      ),
    },
    { density: 2 },
  ),
} satisfies Art;
