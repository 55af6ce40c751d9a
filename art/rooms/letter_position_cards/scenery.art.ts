import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { skeleton } from '../../making/skeleton';
import { back, front } from './cards';
import { background } from './scenery';
import { clam, pearl, pearlGlow } from './shells';
import { TWINKLE, TWINKLES } from './twinkle';

const GLOWS = 30;

export default {
  letterCards: sheet(
    {
      'wbcBackground.png': picture(1280, 768, background),
      'wbcCardBack.png': picture(105, 141, back),
      'wbcCardFront.png': picture(105, 141, front),
      'wbcClam.png': picture(166, 152, clam),
      'wbcPearl.png': picture(58, 58, pearl),
      ...Object.fromEntries(
        Array.from({ length: GLOWS }, (_, i) => [
          `wbcPearlGlow${String(i + 1).padStart(4, '0')}.png`,
          // slow at both ends, where the game turns round
          picture(102, 102, () => pearlGlow(0.5 - 0.5 * Math.cos((Math.PI * i) / (GLOWS - 1)))),
        ]),
      ),
    },
    { density: 2 },
  ),
  /** Its view shows it at a fiftieth to a twentieth. */
  starSparkle: skeleton(TWINKLE, { animations: TWINKLES, scale: 12, pages: { 'starburst.png': [] } }),
} satisfies Art;
