import { bubble } from '../../drawing/sea';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { burst, type Family, shudderingBubble, wordBubble } from './bubbles';
import { background } from './scenery';

const MOVES = [
  ['Idle', 30, 203, 132, wordBubble],
  ['Correct', 3, 446, 293, burst],
  ['Wrong', 5, 203, 132, shudderingBubble],
] as const;

/** All movements of three families: "fwaBubbleIdle0001.png", "fwaBubble2Idle0001.png". */
const bubbles = () =>
  Object.fromEntries(
    ([0, 1, 2] as const).flatMap((family: Family) =>
      MOVES.flatMap(([move, count, width, height, draw]) =>
        Array.from({ length: count }, (_, i) => [
          `fwaBubble${family ? family + 1 : ''}${move}${String(i + 1).padStart(4, '0')}.png`,
          picture(width, height, () => draw(move === 'Correct' ? i / 2 : i / count, family)),
        ]),
      ),
    ),
  );

export default {
  bubblePop: sheet(
    {
      'fwBackground.png': picture(1280, 768, background),
      'fwBackgroundBubble01.png': picture(160, 160, () => bubble(0)),
      'fwBackgroundBubble02.png': picture(160, 160, () => bubble(24)),
      'fwBackgroundBubble03.png': picture(160, 160, () => bubble(-30)),
    },
    { density: 1.25 },
  ),
  wordBubbles: sheet(bubbles(), { density: 1.5, inParts: true }),
} satisfies Art;
