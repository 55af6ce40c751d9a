import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { pop, swoosh, woodblock } from '../../sounding/instruments';
import { together } from '../../sounding/samples';

/** A card turns over under water: a soft push, a tap and a small bubble. */
export default {
  sfxCardFlip: sound(() =>
    together([
      [0, swoosh(0.12, 500, 1300), 0.5],
      [0.09, woodblock(440, 0.12), 0.6],
      [0.11, pop(620, 0.06, 0.8), 0.35],
    ]),
  ),
} satisfies Art;
