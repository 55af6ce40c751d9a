import { at, stroke } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { padlock } from '../../drawing/things';
import type { Art } from '../../making/asset';
import { image } from '../../making/image';
import { picture, sheet } from '../../making/sheet';
import * as things from './things';

const sharp = { density: 2 };

export default {
  things: sheet(
    {
      'chestBacking.png': picture(137, 49, things.chestBacking),
      'missionLock.png': picture(39, 56, () => at(1.8, 2, padlock(), 0.445)),
      'shadow.png': picture(241, 36, things.groundShadow),
      'diagBtn.png': picture(207, 220, things.letterPlanet),
      'jmsTick.png': picture(14, 10, () => stroke('M2 5L5.500 8.500L12 1.500', C.white, 2.6)),
    },
    sharp,
  ),
  easter: sheet(
    {
      'redEgg.png': picture(48, 62, () => things.egg('#e8505b', C.gold), [-2, -1]),
      'greenEgg.png': picture(48, 62, () => things.egg('#5cb768', C.white), [-2, -1]),
      'blueEgg.png': picture(48, 62, () => things.egg('#4fb3e0', C.coral), [-2, -1]),
      'yellowEgg.png': picture(48, 62, () => things.egg(C.gold, C.purple), [-2, -1]),
      'meltedChoc.png': picture(137, 76, things.meltedChocolate),
      'sprinkles01.png': picture(137, 60, things.sprinkles),
    },
    sharp,
  ),
  ramadan: sheet({ 'ramadanOrnament.png': picture(300, 340, things.ramadanOrnament) }, { density: 1 }),
  'jmsHexlarkLogo.png': image(250, 40, things.hexlarkName, { density: 2 }),
} satisfies Art;
