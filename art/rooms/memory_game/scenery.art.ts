import { cloud } from '../../drawing/clouds';
import { at } from '../../drawing/paint';
import { spark } from '../../drawing/things';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { back, front, trumpet } from './cards';
import { flash } from './flash';
import { barrel, cannon, ship, sky } from './scenery';

export default {
  background: sheet(
    {
      'sky.png': picture(1, 768, sky),
      'ship.png': picture(640, 757, ship),
      'cannon.png': picture(244, 150, cannon),
      'barrelRed.png': picture(94, 112, () => barrel('red')),
      'barrelBlue.png': picture(94, 112, () => barrel('blue')),
      'cloud01.png': picture(340, 168, () => cloud(0)),
      'cloud02.png': picture(340, 168, () => cloud(1)),
      'cloud03.png': picture(340, 168, () => cloud(2)),
      'cloud04.png': picture(340, 168, () => cloud(3)),
      'cloud05.png': picture(340, 168, () => cloud(4)),
      'cardBack.png': picture(194, 143, back),
      'cardFront.png': picture(194, 143, front),
      'no_image.png': picture(168, 141, trumpet),
      'vfx/glow.png': picture(40, 40, flash),
      'vfx/star.png': picture(40, 40, () => at(20, 20, spark(0, 0, 14))),
    },
    { density: 2 },
  ),
} satisfies Art;
