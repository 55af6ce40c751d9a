import { at } from '../../drawing/paint';
import { spark } from '../../drawing/things';
import type { Art } from '../../making/asset';
import { picture, sheet } from '../../making/sheet';
import { flakes, puffs, twinkles } from './particles';
import { cave, emptySlot, glow, sky, tablet } from './scenery';

const slot = (width: number) => picture(width + 6, 56, () => emptySlot(width));
/** With room for the snow. */
const card = (width: number) => picture(width + 4, 62, () => tablet(width), [0, -12]);
const numbered = (name: string, drawings: readonly (() => string)[]) =>
  Object.fromEntries(drawings.map((draw, i) => [`${name}${i + 1}.png`, picture(40, 40, draw)]));

export default {
  wordSortScenery: sheet(
    {
      'word_sort_bg_sky.png': picture(1280, 768, sky),
      'word_sort_bg.png': picture(1280, 768, cave),
      'word_sort_bg_glow.png': picture(1280, 768, glow),
    },
    { density: 1.5 },
  ),
  wordSortThings: sheet(
    {
      'slot_backing_s.png': slot(190),
      'slot_backing_m.png': slot(270),
      'slot_backing_l.png': slot(350),
      'slot_backing_xl.png': slot(480),
      'card_s.png': card(190),
      'card_m.png': card(270),
      'card_l.png': card(350),
      'card_xl.png': card(480),
      'starParticle.png': picture(40, 40, () => at(20, 20, spark(0, 0, 14))),
      ...numbered('flake', flakes),
      ...numbered('twinkle', twinkles),
      ...numbered('dustPuff', puffs),
    },
    { density: 2 },
  ),
} satisfies Art;
