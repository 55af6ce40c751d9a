import type { Art } from '../../making/asset';
import { numbered, sound } from '../../making/sound';
import { rustle, swoosh, thud, woodblock } from '../../sounding/instruments';
import { dice, type Entry, muffle, together } from '../../sounding/samples';

/** Two pairs of feet in one pair of boots. */
const lightSteps = () => {
  const throwDice = dice(5);
  return together(
    Array.from({ length: 12 }, (_, i): Entry[] => {
      const [time, fade] = [i * 0.1, 1 - i * 0.05];
      return [
        [time, woodblock(430 + (i % 2) * 70, 0.07), 0.34 * fade],
        [time, thud(190, 0.07), 0.2 * fade],
        [time + 0.01, rustle(0.05, 1, 1500 + throwDice() * 500, i + 1), 0.16 * fade],
      ];
    }).flat(),
  );
};
const heavySteps = () =>
  together(
    Array.from({ length: 10 }, (_, i): Entry[] => [
      [i * 0.14, thud(120 + (i % 2) * 14, 0.16), 0.5 - i * 0.025],
      [i * 0.14, woodblock(210 + (i % 2) * 26, 0.12), 0.7 - i * 0.035],
      [i * 0.14 + 0.02, rustle(0.08, 1, 1100, i + 2), 0.2 - i * 0.01],
    ]).flat(),
  );

export default {
  ...numbered(
    'sfxWhoosh',
    [
      [0.42, 420, 1500],
      [0.5, 360, 1250],
      [0.36, 520, 1750],
    ].map(
      ([seconds, from, to]) =>
        () =>
          muffle(swoosh(seconds, from, to), 2600),
    ),
  ),
  sfxFootstepsSpy1: sound(lightSteps),
  sfxFootstepsAdversary1: sound(heavySteps),
} satisfies Art;
