import type { Art } from '../../making/asset';
import { faint, sound } from '../../making/sound';
import { flourish } from '../../sounding/flourish';
import {
  bell,
  kalimba,
  marimba,
  ocarina,
  pluck,
  pop,
  rustle,
  swoosh,
  thud,
  woodblock,
} from '../../sounding/instruments';
import {
  band,
  decay,
  dice,
  type Entry,
  muffle,
  noise,
  type Sound,
  shaped,
  swell,
  together,
} from '../../sounding/samples';
import { BEAT, step } from '../../sounding/scale';

/** Water that something falls into: a slap, a hollow gulp, and drops that come down again. */
function splash(size: number, seed: number): Sound {
  const throwDice = dice(seed);
  const drops = Array.from({ length: 5 + Math.round(size * 7) }, (_, i): Entry => {
    const start = 0.16 + i * 0.045 + throwDice() * 0.05 + size * 0.08;
    return [
      start,
      pop(520 + 700 * throwDice() - 160 * size, 0.05 + 0.03 * throwDice(), 1.1),
      0.1 + 0.14 * throwDice(),
    ];
  });
  const seconds = 0.32 + size * 0.4;
  return together([
    [
      0,
      shaped(
        muffle(
          band(noise(seconds, seed), (time) => 1500 - size * 700 - 900 * time, 0.8),
          2600,
        ),
        decay(0.012, 0.05 + size * 0.07),
      ),
      1,
    ],
    [0.02, pop(250 - size * 120, 0.16 + size * 0.1, 1.6), 0.8],
    ...(size > 0.6 ? ([[0, thud(85, 0.4), 0.7]] satisfies Entry[]) : []),
    ...drops,
  ]);
}

/** A box of confetti goes off: a cork, a soft boom and a shower of paper. */
const bang = (seed: number) =>
  sound(() =>
    together([
      [0, thud(82 + seed * 7, 0.45), 1],
      [0, pop(190 + 22 * seed, 0.12, -0.5), 0.7],
      [0.01, shaped(muffle(noise(0.5, 40 + seed), 900, 2), decay(0.004, 0.09)), 1.4],
      [0.12, shaped(rustle(0.7, 7, 3000, seed), swell(0.7, 0.1, 0.8)), 0.28],
      ...[0, 1, 2].map((i): Entry => [0.14 + i * 0.07, kalimba(step(5 + ((i * 2 + seed) % 5)), 0.3), 0.14]),
    ]),
  );

/** A ruler snaps and its bits clatter. */
const snap = (seed: number) =>
  sound(() => {
    const throwDice = dice(seed + 20);
    const bits = Array.from({ length: 4 + (seed % 3) }, (_, i): Entry => {
      const start = 0.08 + i * 0.065 + throwDice() * 0.03;
      return [start, woodblock(260 + 420 * throwDice(), 0.16), 0.55 - i * 0.08];
    });
    return together([
      [0, shaped(band(noise(0.06, seed + 3), 1300 + 150 * seed, 1), decay(0.001, 0.012)), 1.1],
      [0, woodblock(190 + 18 * seed, 0.22)],
      [0.02, thud(130, 0.2), 0.4],
      ...bits,
    ]);
  });

/** Thin ice and small bells: it breaks, and nobody is cut. */
const chink = (seed: number) =>
  sound(() => {
    const throwDice = dice(seed + 60);
    const bits = Array.from({ length: 6 }, (_, i): Entry => {
      const note = 5 + Math.floor(throwDice() * 7);
      return [
        0.02 + i * 0.045 + throwDice() * 0.03,
        bell(step(note) * (1 + 0.02 * throwDice()), 0.35),
        0.34 - i * 0.04,
      ];
    });
    return together([
      [0, shaped(band(noise(0.07, seed + 9), 3200 + 200 * seed, 1.2), decay(0.001, 0.014)), 0.5],
      [0, kalimba(step(6 + (seed % 3)), 0.25), 0.5],
      ...bits,
    ]);
  });

/** A few notes over slow water: three such tunes drift past each other, so they share one chord and leave much air. */
const tune = (
  seconds: number,
  notes: readonly (readonly [beat: number, note: number])[],
  play: (pitch: number) => Sound,
  seed: number,
) =>
  faint(12, () => {
    const sea = shaped(
      muffle(noise(seconds, seed), 240, 2),
      (time) => 0.5 - 0.5 * Math.cos((2 * Math.PI * time) / seconds),
    );
    return together(
      [[0, sea, 1.1], ...notes.map(([beat, note]): Entry => [0.4 + beat * BEAT, play(step(note)), 0.34])],
      seconds,
    );
  });

export default {
  sfxBG01Loop: tune(
    14.4,
    [
      [0, -10],
      [2, -8],
      [3, -6],
      [6, -5],
      [8, -7],
      [9, -8],
      [12, -10],
      [14, -6],
      [16, -8],
      [19, -10],
    ],
    (pitch) => pluck(pitch, 1.8, 0.15),
    31,
  ),
  sfxBG02Loop: tune(
    12,
    [
      [0, -3],
      [1, -5],
      [5, -6],
      [6, -5],
      [7, -3],
      [12, -5],
      [13, -8],
    ],
    (pitch) => marimba(pitch, 1),
    32,
  ),
  sfxBG03Loop: tune(
    13.2,
    [
      [0, -5],
      [4, -3],
      [9, -6],
      [14, -5],
    ],
    (pitch) => muffle(ocarina(pitch, 1.5), 900),
    33,
  ),
  sfxSplash01: sound(() => splash(0.45, 4)),
  sfxSplash02: sound(() => splash(1, 5)),
  sfxSplash03: sound(() => splash(0.12, 6)),
  ...Object.fromEntries(
    [1, 2, 3, 4].flatMap((i) => [
      [`sfxExplosion0${i}`, bang(i)],
      [`sfxWoodExplosion0${i}`, snap(i)],
      [`sfxGlassBreak0${i}`, chink(i)],
    ]),
  ),
  sfxFireCannon: sound(() =>
    together([
      [0, pop(150, 0.14, 1.8)],
      [0, thud(105, 0.26), 0.8],
      [0.03, swoosh(0.34, 700, 1500), 0.4],
    ]),
  ),
  sfxLevelComplete: sound(() =>
    together([
      [0, flourish([0, 2, 4, 5, 7], { gap: 0.14 })],
      [0.86, flourish([4, 5, 7, 9, 10], { gap: 0.12, bells: true })],
      [1.5, marimba(step(-5), 0.9), 0.5],
    ]),
  ),
  ...Object.fromEntries(
    [0, 1, 2].map((i) => [
      `sfxFilledStar${i + 1}`,
      sound(() =>
        together([
          [0, kalimba(step(3 + 2 * i), 0.7), 0.8],
          [0, bell(step(5 + 2 * i), 0.9), 0.4],
          [0.07, kalimba(step(5 + 2 * i), 0.7), 0.5 + 0.1 * i],
        ]),
      ),
    ]),
  ),
} satisfies Art;
