import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { together } from '../../sounding/samples';
import { voice } from '../../sounding/voices';
import { eating, nom } from './voice';

/** Heard wherever the Word Monster is fed. */
export default {
  eat01: sound(() => eating({ bites: 7, gap: 0.2, seed: 3, comment: [1.36, nom(180, 235, 0.3, 4), 0.3] })),
  eat02Long: sound(() => eating({ bites: 8, gap: 0.19, seed: 8 })),
  eat03Long: sound(() =>
    eating({ bites: 8, gap: 0.2, seed: 14, comment: [0.9, nom(205, 165, 0.26, 5), 0.26] }),
  ),
  eat04: sound(() => eating({ bites: 6, gap: 0.23, seed: 21, comment: [1.3, nom(165, 220, 0.36, 6), 0.3] })),
  whimper: sound(() =>
    together([
      [0, voice({ glide: [330, 430, 350], seconds: 0.36, mouth: [0.1, 0.4, 0.1], vibrato: 0.03, seed: 2 })],
      [
        0.42,
        voice({ glide: [320, 390, 300, 240], seconds: 0.55, mouth: [0.1, 0.5, 0], vibrato: 0.035, seed: 3 }),
        0.85,
      ],
    ]),
  ),
} satisfies Art;
