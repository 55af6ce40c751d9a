import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { pool, waterfall } from './scenery';
import { letterStone, totem, totemGlow } from './things';

export default {
  wordStones: sheet(
    {
      'wbwBackground.png': picture(1280, 768, waterfall),
      'wbwForeground.png': picture(1280, 354, pool),
      'wbwTotemDefault.png': picture(108, 163, totem),
      'wbwTotemGlow.png': picture(108, 163, totemGlow),
      'wbwLetterBacking.png': picture(58, 66, letterStone),
    },
    { density: 2 },
  ),
} satisfies Art;
