import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { flourish } from '../../sounding/flourish';
import { together } from '../../sounding/samples';
import { voice } from '../../sounding/voices';

export default {
  avatarWonGame: sound(() =>
    together([
      [0, flourish([0, 2, 3, 5, 4, 5, 7], { gap: 0.1 })],
      [0.34, voice({ glide: [420, 640, 720, 560], seconds: 0.6, mouth: [0.4, 1, 1], seed: 4 }), 0.35],
    ]),
  ),
} satisfies Art;
