import { eyelid, paw, pupil } from '../../drawing/figures/dodo/parts';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { COUNTS, frameOf } from './frames';
import { bubble, card, tabletop, zigzag } from './things';

/** Where each set of frames stands on a stage of 1024 by 768, down to behind the table's edge; its eyes lie round (511, 197.5). */
const BOXES = {
  idle: [255, 80, 514],
  open: [225, 45, 574],
  sleep: [255, 80, 514],
  correct: [210, 20, 604],
  wrong: [215, 15, 594],
} as const;
const FOOT = 444;

const four = (index: number) => String(index + 1).padStart(4, '0');

/** A part of a set, as far as the sheet holds it. */
function frames(name: keyof typeof BOXES, from = 0, to: number = COUNTS[name]) {
  const [x, y, width] = BOXES[name];
  return Object.fromEntries(
    Array.from({ length: to - from }, (_, i) => [
      `${name}${four(from + i)}.png`,
      picture(width, FOOT - y, () => frameOf(name, from + i), [x - 511, y - 197.5]),
    ]),
  );
}

/** Seen for a moment only, so every frame is shut; one lies as well on either eye. */
const eyelids = Object.fromEntries(
  Array.from({ length: 13 }, (_, i) => [`eyelid${four(i)}.png`, picture(92, 112, eyelid, [-46, -61.5])]),
);

/** Seldom seen, and never for long: its pictures may be small. */
const AWAKE = { inParts: true };
const ASLEEP = { inParts: true, density: 0.75 };

export default {
  wordMonsterIdle: sheet(frames('idle'), { inParts: true, density: 1.5 }),
  wordMonsterOpen: sheet(frames('open'), AWAKE),
  wordMonsterFallAsleep01: sheet(frames('sleep', 0, 20), ASLEEP),
  wordMonsterFallAsleep02: sheet(frames('sleep', 20, 40), ASLEEP),
  wordMonsterFallAsleep03: sheet(frames('sleep', 40, 60), ASLEEP),
  wordMonsterSleepLoop: sheet(frames('sleep', 60), ASLEEP),
  wordMonsterCorrect01: sheet(frames('correct', 0, 14), AWAKE),
  wordMonsterCorrect02: sheet(frames('correct', 14, 28), AWAKE),
  wordMonsterCorrect03: sheet(frames('correct', 28), AWAKE),
  wordMonsterWrong: sheet(frames('wrong', 0, 20), AWAKE),
  wordMonsterBurp: sheet(frames('wrong', 20), AWAKE),
  wordMonsterOther: sheet(
    {
      ...eyelids,
      'pupil.png': picture(38, 38, pupil, [-19, -19]),
      'paw.png': picture(128, 104, paw),
      'card.png': picture(300, 105, card),
      'bubble.png': picture(189, 189, bubble),
      'zigzag.png': picture(1024, 168, zigzag),
      'tabletop.png': picture(1024, 330, tabletop),
    },
    { density: 1.5 },
  ),
} satisfies Art;
