import { eyelid, paw, pupil } from '../../drawing/figures/word_monster/parts';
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

function frames(name: keyof typeof BOXES) {
  const [x, y, width] = BOXES[name];
  return Object.fromEntries(
    Array.from({ length: COUNTS[name] }, (_, i) => [
      `${name}${four(i)}.png`,
      picture(width, FOOT - y, () => frameOf(name, i), [x - 511, y - 197.5]),
    ]),
  );
}

/** Seen for a moment only, so every frame is shut; one lies as well on either eye. */
const eyelids = Object.fromEntries(
  Array.from({ length: 13 }, (_, i) => [`eyelid${four(i)}.png`, picture(92, 112, eyelid, [-46, -61.5])]),
);

/** Seldom seen, and never for long: its pictures may be small. */
export default {
  wordMonsterIdle: sheet(frames('idle'), { inParts: true, density: 1.5 }),
  wordMonsterOpen: sheet(frames('open'), { inParts: true }),
  wordMonsterAsleep: sheet(frames('sleep'), { inParts: true, density: 0.75 }), // seldom seen, and never for long
  wordMonsterCorrect: sheet(frames('correct'), { inParts: true }),
  wordMonsterWrong: sheet(frames('wrong'), { inParts: true }),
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
