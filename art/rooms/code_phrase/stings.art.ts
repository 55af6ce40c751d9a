import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { flourish } from '../../sounding/flourish';
import { bell, kalimba, marimba, ocarina, pluck, thud, woodblock } from '../../sounding/instruments';
import { type Entry, together } from '../../sounding/samples';
import { step } from '../../sounding/scale';

/** On tiptoe: plucked strings walk, a woodblock ticks, and somebody is seen after all. */
function sting() {
  const walk = [-6, -4, -3, -4, -6, -4, -2, -3, -6, -4, -3, -1];
  const tune = [
    [0.38, 4, 0.16],
    [0.57, 5, 0.16],
    [0.76, 7, 0.34],
    [1.33, 6, 0.16],
    [1.52, 5, 0.16],
    [1.71, 4, 0.34],
  ] as const;
  return together([
    ...walk.map((note, i): Entry => [i * 0.19, pluck(step(note - 5), 0.5, 0.3), 0.62]),
    ...walk.map((_, i): Entry => [i * 0.19 + 0.095, woodblock(i % 4 === 3 ? 980 : 760, 0.08), 0.12]),
    ...tune.map(([time, note, seconds]): Entry => [time, ocarina(step(note), seconds), 0.3]),
    ...[-6, -1, 2, 4].map((note, i): Entry => [2.3 + i * 0.03, marimba(step(note), 0.9), 0.5]),
    [2.36, bell(step(9), 1), 0.14],
    [2.3, thud(96, 0.3), 0.5],
  ]);
}
const victory = () =>
  together([
    [0, flourish([-1, 2, 4, 5], { gap: 0.13 })],
    [0.56, flourish([4, 5, 7, 9], { gap: 0.1, bells: true })],
    ...[-6, -3, 0].map((note, i): Entry => [0.86 + i * 0.02, pluck(step(note), 1.1, 0.4), 0.4]),
  ]);
/** Down the stairs, one at a time, and a small bump. */
const defeat = () =>
  together([
    ...[4, 3, 1, -1].map(
      (note, i): Entry => [i * 0.24, ocarina(step(note), 0.24, (share) => -0.03 * share), 0.36],
    ),
    ...[-6, -7, -8, -11].map((note, i): Entry => [i * 0.24, pluck(step(note), 0.6, 0.25), 0.6]),
    [0.98, thud(100, 0.3), 0.5],
    [1.16, kalimba(step(-1), 0.8), 0.3],
  ]);

export default {
  sfxIntro: sound(sting),
  sfxWinGameSting: sound(victory),
  sfxLoseGameSting: sound(defeat),
  sfxCorrect1: sound(() => flourish([2, 4, 7], { gap: 0.09 })),
  sfxWrong1: sound(() =>
    together([
      [0, marimba(step(-1), 0.4), 0.7],
      [0.13, marimba(step(-3), 0.6), 0.7],
      [0.13, pluck(step(-3), 0.5, 0.3), 0.4],
    ]),
  ),
} satisfies Art;
