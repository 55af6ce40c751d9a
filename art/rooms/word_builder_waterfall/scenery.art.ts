import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { pool, waterfall } from './scenery';
import { leaper, letterStone, slab, totem, totemGlow, youngest } from './things';

export default {
  wordStones: sheet(
    {
      'wbwBackground.png': picture(1280, 768, waterfall),
      'wbwForeground.png': picture(1280, 354, pool),
      'wbwTotemDefault.png': picture(108, 163, totem),
      'wbwTotemGlow.png': picture(108, 163, totemGlow),
      'wbwLetterBacking.png': picture(58, 66, letterStone),
      'wbwYoungest.png': picture(110, 80, youngest),
      'wbwLeaper.png': picture(150, 170, leaper),
      'wbwSlabEnd.png': picture(44, 96, slab),
      'wbwSlabMiddle.png': picture(8, 96, slab, [200, 0]),
    },
    { density: 2 },
  ),
} satisfies Art;
