import type { Art } from '../../making/asset';
import { loop, sound } from '../../making/sound';
import { ocarina, pop } from '../../sounding/instruments';
import { band, muffle, noise, shaped, swell, together } from '../../sounding/samples';
import { voice } from '../../sounding/voices';
import { eating, fluttering, nom } from '../word_monster/voice';

/** "Hm?": the taste is not what it had expected. */
const puzzled = (seed: number) => nom(150, 250, 0.34, seed);

/** In through the nose, out in a soft whistle: as long as the sleeping guest's breath. */
const snore = () => {
  const rattle = fluttering(
    band(noise(1.05, 5), (time) => 460 + 220 * time, 2),
    27,
    0.9,
  );
  const throat = fluttering(
    voice({ glide: [112, 134, 122], seconds: 1.05, mouth: [0.2, 0.5, 0.2], breath: 0.3 }),
    27,
    0.8,
  );
  return together(
    [
      [0.04, shaped(rattle, swell(1.05, 0.5, 0.3)), 1.3],
      [0.04, muffle(throat, 1500), 0.6],
      [1.28, ocarina(560, 0.9, (share) => -0.26 * share), 0.16],
      [1.28, shaped(band(noise(0.9, 6), 620, 1.4), swell(0.9, 0.2, 0.7)), 0.22],
    ],
    2.4,
  );
};

export default {
  eat02Short: sound(() => eating({ bites: 4, gap: 0.18, seed: 9, comment: [0.76, puzzled(2), 0.5] })),
  eat03Short: sound(() => eating({ bites: 3, gap: 0.2, seed: 15, comment: [0.62, puzzled(7), 0.5] })),
  eat05: sound(() => eating({ bites: 4, gap: 0.2, seed: 27, comment: [0.8, puzzled(11), 0.5] })),
  burp: sound(() => {
    const throat = voice({
      glide: [112, 158, 140, 92],
      seconds: 0.72,
      mouth: [0.2, 1, 0.9, 0.4],
      vibrato: 0.05,
      breath: 0.14,
    });
    return together([
      [0, muffle(fluttering(throat, 31, 0.6), 2400)],
      [0.02, pop(150, 0.1, 1.5), 0.5],
    ]);
  }),
  snore02: loop(snore),
} satisfies Art;
