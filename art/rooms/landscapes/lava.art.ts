import { at } from '../../drawing/paint';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import * as lake from './lava';

/** Each picture begins where its view puts it on a stage of 1280 by 768. */
export default {
  lavaFar: sheet(
    {
      'mountains.png': picture(1280 + lake.SHAKE, 334, lake.mountains),
      'statueWordMonster.png': picture(250, 312, lake.statue, [70, 150]),
      'temple.png': picture(310 + lake.SHAKE, 580, lake.temple, [970, 0]),
      'bubblesBack.png': picture(500, 52, lake.bubblesBack),
      'bubblesFront01.png': picture(500, 318, () => lake.bubblesFront(0)),
      'bubblesFront02.png': picture(500, 318, () => lake.bubblesFront(1)),
      'bubblesFront03.png': picture(500, 318, () => lake.bubblesFront(2)),
    },
    { density: 1.5 },
  ),
  lavaNear: sheet({ 'bridge.png': picture(1330 + lake.SHAKE, 768, lake.bridge, [-50, 0]) }, { density: 1.5 }),
  // a picture of its own: the game stretches it, and on a sheet its neighbours would show
  'lavaFill.png': image(1, 455, () => at(0, -313, lake.lava(1)), { lossless: true }),
} satisfies Art;
