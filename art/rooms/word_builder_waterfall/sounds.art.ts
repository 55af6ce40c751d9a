import type { Art } from '../../making/asset';
import { loop, sound } from '../../making/sound';
import { kalimba, pop, thud, woodblock } from '../../sounding/instruments';
import { looped } from '../../sounding/loudness';
import { band, dice, type Entry, muffle, noise, shaped, together } from '../../sounding/samples';

const SECONDS = 16;

/** Water that runs over stones: a low rush, and drops and bubbles that never come in step. */
const stream = () => {
  const run = (time: number) => 0.8 + 0.2 * Math.sin((2 * Math.PI * time) / 4);
  const chance = dice(15);
  const bubbles = Array.from({ length: 150 }, (): Entry => {
    const [start, size] = [chance() * SECONDS, chance()];
    return [start, pop(340 + 520 * size, 0.04 + 0.05 * (1 - size), 0.7 + chance()), 0.03 + 0.07 * chance()];
  });
  return looped(
    together(
      [
        [0, shaped(muffle(band(noise(SECONDS + 1, 51), 420, 0.8), 800), run), 0.8],
        [0, shaped(band(noise(SECONDS + 1, 52), 680, 2), run), 0.12],
        [0, band(noise(SECONDS + 1, 53), 5200, 0.8), 0.008],
        ...bubbles,
      ],
      SECONDS + 1,
    ),
  );
};

/** A river stone falls into its place and rocks once: stone on stone, each on a pitch of its own. */
const stoneDrop = (i: number) =>
  sound(() => {
    const pitch = [392, 440, 349, 494, 415][i] ?? 392;
    return together([
      [0, woodblock(pitch, 0.16)],
      [0, kalimba(pitch * 2.4, 0.1), 0.25],
      [0, thud(150, 0.16), 0.5],
      [0.07 + i * 0.006, woodblock(pitch * 1.19, 0.1), 0.35],
      [0.125 + i * 0.01, woodblock(pitch * 1.12, 0.07), 0.14],
    ]);
  });

export default {
  sfxSmallStream: loop(stream),
  /** A stone leaves the wet ground. */
  sfxClick: sound(() =>
    together([
      [0, woodblock(620, 0.07), 0.8],
      [0.012, pop(480, 0.06, 0.9), 0.7],
    ]),
  ),
  ...Object.fromEntries([0, 1, 2, 3, 4].map((i) => [`sfxStoneDrop${i + 1}`, stoneDrop(i)])),
} satisfies Art;
