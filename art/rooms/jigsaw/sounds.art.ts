import type { Art } from '../../making/asset';
import { faint, sound } from '../../making/sound';
import { bell, kalimba, pluck } from '../../sounding/instruments';
import { band, type Entry, muffle, noise, type Sound, shaped, together } from '../../sounding/samples';
import { step } from '../../sounding/scale';

type Gust = { seconds: number; seed: number; low: number; high: number; whistle?: number };

/** Air that rises and falls: below speech, with now and then a breath of a tone in it. */
function wind({ seconds, seed, low, high, whistle = 0 }: Gust): Sound {
  const push = (time: number) => {
    const share = time / seconds;
    const gust = Math.sin(Math.PI * share ** 0.8) ** 2;
    return gust * (0.8 + 0.2 * Math.sin(2 * Math.PI * (time / 1.7 + seed * 0.3)));
  };
  const height = (time: number) => low + (high - low) * push(time);
  const air = muffle(band(noise(seconds, seed), height, 1.1), 1100, 2);
  const tone = band(noise(seconds, seed + 50), (time) => height(time) * 1.5, 26);
  return shaped(
    together([
      [0, air],
      [0, tone, whistle],
    ]),
    push,
  );
}

const BEAT = 0.62;
/** A lullaby in three: beat, step of the scale. Its last line ends where the first began. */
const MELODY = [
  [0, 2],
  [2, 3],
  [3, 4],
  [6, 3],
  [8, 2],
  [9, 1],
  [12, 2],
  [14, 3],
  [15, 5],
  [18, 4],
  [20, 3],
  [21, 2],
  [24, 5],
  [26, 4],
  [27, 3],
  [30, 4],
  [32, 3],
  [33, 1],
  [36, 2],
  [38, 1],
  [39, 0],
] as const;
/** The lowest note of each bar, and the two that rock above it. */
const BARS = [-10, -10, -7, -7, -10, -6, -7, -8, -6, -10, -7, -7, -10, -10] as const;

const lullaby = () => {
  const notes = MELODY.flatMap(([beat, note]): Entry[] => [
    [beat * BEAT, kalimba(step(note), 1.8), 0.6],
    [beat * BEAT, bell(step(note), 1.6), 0.1],
  ]);
  const rocking = BARS.flatMap((root, bar): Entry[] =>
    [root, root + 3, root + 5].map((note, i) => [
      (bar * 3 + i) * BEAT,
      muffle(pluck(step(note), 2, 0.1), 900),
      i ? 0.34 : 0.6,
    ]),
  );
  const end = 42 * BEAT;
  const close: Entry[] = [0, 2, 5].map((note, i) => [end + i * 0.09, kalimba(step(note), 2.4), 0.45]);
  return together([...notes, ...rocking, ...close, [end, muffle(pluck(step(-10), 3, 0.1), 900), 0.6]]);
};

export default {
  lightWind: faint(12, () => wind({ seconds: 6, seed: 4, low: 260, high: 620 })),
  wind01: sound(() => wind({ seconds: 5.5, seed: 9, low: 180, high: 560, whistle: 0.35 })),
  wind02: sound(() => wind({ seconds: 7, seed: 15, low: 160, high: 480, whistle: 0.5 })),
  musicLoop: sound(lullaby),
} satisfies Art;
