import type { Art } from '../../making/asset';
import { loop, sound } from '../../making/sound';
import { woodblock } from '../../sounding/instruments';
import { looped } from '../../sounding/loudness';
import {
  band,
  decay,
  dice,
  type Entry,
  muffle,
  noise,
  SAMPLE_RATE,
  shaped,
  swell,
  together,
  wave,
} from '../../sounding/samples';
import { voice } from '../../sounding/voices';

const SECONDS = 16;

/** One wave: it gathers, breaks softly and runs out over the sand as foam. Nothing where speech lies. */
const breaker = (seconds: number, seed: number): Entry[] => [
  [0, shaped(muffle(noise(seconds, seed), 560, 3), swell(seconds, 0.4, 0.6)), 4],
  [
    seconds * 0.36,
    shaped(band(noise(seconds * 0.6, seed + 1), 7000, 1.6), swell(seconds * 0.6, 0.2, 0.8)),
    0.16,
  ],
];

const surf = (waves: readonly (readonly [start: number, seconds: number, gain: number])[], ground: number) =>
  looped(
    together(
      [
        [0, muffle(noise(SECONDS + 1, 3), 170, 3), ground],
        ...waves.flatMap(([start, seconds, gain], i) =>
          breaker(seconds, 10 * i + 7).map(
            ([after, wave, loudness = 1]): Entry => [start + after, wave, loudness * gain],
          ),
        ),
      ],
      SECONDS + 1,
    ),
  );

/** Little feet in dry sand: soft ticks in a rolling rhythm. */
const scuttle = () => {
  const seconds = 12;
  const throwDice = dice(17);
  const steps = Array.from({ length: 150 }, (_, i): Entry => {
    const grain = shaped(band(noise(0.03, i + 1), 380 + 300 * throwDice(), 2.4), decay(0.002, 0.006));
    return [
      (i * (seconds + 1)) / 150 + 0.03 * throwDice(),
      grain,
      (i % 6 < 3 ? 0.9 : 0.5) * (0.6 + 0.4 * throwDice()),
    ];
  });
  return looped(muffle(together(steps, seconds + 1), 900, 2));
};

const REED = [1, 0.75, 0.6, 0.3, 0.16]; // how loud each overtone of a gull's throat is

/** "Kee-ow": quickly up, slowly down, a little hoarse. */
function cry(top: number, seconds: number) {
  let phase = 0;
  const throat = wave(seconds, (time) => {
    const share = time / seconds;
    const height = share < 0.16 ? 0.76 + 1.5 * share : 1 - 0.4 * ((share - 0.16) / 0.84) ** 1.5;
    phase += (2 * Math.PI * top * height) / SAMPLE_RATE;
    const hoarse = 0.8 + 0.2 * Math.sin(2 * Math.PI * 43 * time);
    return hoarse * REED.reduce((sum, gain, i) => sum + gain * Math.sin((i + 1) * phase), 0);
  });
  return shaped(throat, swell(seconds, 0.1, 0.5));
}

/** Far away, each bird in its own way. */
const gull = (...calls: readonly (readonly [start: number, top: number, seconds: number])[]) =>
  sound(() =>
    together(
      calls.flatMap(([start, top, seconds]): Entry[] => {
        const far = muffle(cry(top, seconds), 2200);
        return [
          [start, far],
          [start + 0.13, muffle(far, 900), 0.35],
        ];
      }),
    ),
  );

const clack = (pitch: number, gain = 1): Entry[] => [
  [0, woodblock(pitch, 0.14), gain],
  [0.004, woodblock(pitch * 1.34, 0.1), gain * 0.5],
];
const later = (seconds: number, entries: Entry[]) =>
  entries.map(([start, played, gain]): Entry => [start + seconds, played, gain]);

export default {
  beachLoopClose: loop(() =>
    surf(
      [
        [0.4, 5.4, 1],
        [5.6, 4.6, 0.7],
        [10, 5.8, 0.9],
      ],
      1.4,
    ),
  ),
  beachLoopDistant: loop(() =>
    surf(
      [
        [0, 8, 0.5],
        [7.4, 8.6, 0.42],
      ],
      3.2,
    ),
  ),
  crabScuttleLoop: loop(scuttle),
  seaGull1: gull([0, 980, 0.5]),
  seaGull2: gull([0, 900, 0.28], [0.36, 1040, 0.5]),
  seaGull3: gull([0, 1080, 0.2], [0.24, 1060, 0.2], [0.48, 1020, 0.24], [0.78, 940, 0.42]),
  seaGull4: gull([0, 840, 0.74]),
  seaGull5: gull([0, 1000, 0.42], [0.56, 880, 0.54]),
  // claws that clack, an eye that squeaks out of its hole, a small "hm?"
  crab1: sound(() => together([...clack(780), ...later(0.13, clack(930, 0.8))])),
  crab2: sound(() =>
    voice({ glide: [520, 700, 980], seconds: 0.3, mouth: [0.2, 0.6, 1.4], vibrato: 0.01, seed: 21 }),
  ),
  crab3: sound(() =>
    together([
      [0, voice({ glide: [640, 560, 760], seconds: 0.34, mouth: [0.1, 0.5, 0.2], seed: 23 })],
      ...later(0.3, clack(700, 0.4)),
    ]),
  ),
} satisfies Art;
