import type { Art } from '../../making/asset';
import { sound, variants } from '../../making/sound';
import { pop, rustle } from '../../sounding/instruments';
import { band, type Entry, noise, shaped, swell, together } from '../../sounding/samples';
import { voice } from '../../sounding/voices';

/** Earth gives way and something round jumps out. */
const popUp = (i: number) =>
  together([
    [0, rustle(0.12, 2, 1400, i + 1), 0.3],
    [0.05, pop([300, 340, 380, 330, 280][i], 0.11, [1.2, 1, 1.4, 0.8, 1.6][i])],
    [0.14, pop(620 + i * 40, 0.05, 0.6), 0.3],
  ]);

const cheer = (i: number) => {
  const glide = [
    [460, 700, 880, 760],
    [520, 820, 600, 900],
    [480, 640, 800, 980, 820],
  ][i] ?? [500, 800];
  return voice({ glide, seconds: 0.55 + i * 0.07, mouth: [0.5, 1, 1, 0.8], vibrato: 0.03, seed: i + 2 });
};

/** Short breaths through a big nose. */
const sniff = (i: number) => {
  const breaths = 2 + (i % 3);
  return together(
    Array.from({ length: breaths }, (_, k): Entry => {
      const seconds = 0.09 + (k === breaths - 1 ? 0.07 : 0);
      const air = band(noise(seconds, i * 7 + k + 1), (time) => 900 + i * 120 + 5200 * time, 1.6);
      return [k * 0.16, shaped(air, swell(seconds, 0.3, 0.4)), 0.8 + k * 0.1];
    }),
  );
};

export default {
  ...variants('vaverizaPop', 5, popUp, { digits: 2 }),
  ...variants('vaverizaCheer', 3, cheer, { digits: 2 }),
  ...variants('vaverizaSniff', 5, sniff, { digits: 2 }),
  vaverizaSad01: sound(() =>
    voice({
      glide: [520, 500, 390, 300],
      seconds: 0.7,
      mouth: [0.3, 0.5, 0.1],
      vibrato: 0.02,
      breath: 0.1,
      seed: 9,
    }),
  ),
} satisfies Art;
