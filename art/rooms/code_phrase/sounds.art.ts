import type { Art } from '../../making/asset';
import { numbered, sound } from '../../making/sound';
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
  shaped,
  swell,
  together,
  wave,
} from '../../sounding/samples';
import { step } from '../../sounding/scale';
import { guardSays, type Syllable, spySays, vanSays } from './voices';

type Line = readonly [end: number, ...syllables: Syllable[]];
const said = (name: string, lines: readonly Line[], speaker = guardSays) =>
  numbered(
    name,
    lines.map(
      ([end, ...syllables], i) =>
        () =>
          speaker(syllables, { end, seed: i * 7 + name.length }),
    ),
  );

/** "Stop! Who goes there?" */
const challenges: readonly Line[] = [
  [5, [3, 0.2, 0.9], [-2, 0.13, 0.4], [0, 0.14, 0.7], [2, 0.34, 0.9]],
  [6, [0, 0.26, 0.3], [-3, 0.12, 0.6], [-3, 0.12, 0.6], [2, 0.32, 0.8]],
  [5, [5, 0.16, 1], [5, 0.16, 1], [-2, 0.14, 0.5], [1, 0.36, 0.7]],
  [7, [-3, 0.3, 0.1], [0, 0.12, 0.8], [0, 0.3, 1]],
  [4, [2, 0.14, 0.7], [0, 0.12, 0.5], [2, 0.14, 0.8], [0, 0.12, 0.5], [4, 0.32, 0.9]],
];
/** "Oh, yes: that is it." */
const yeses: readonly Line[] = [
  [-2, [0, 0.12, 0.2], [5, 0.28, 0.3]],
  [-3, [7, 0.26, 1], [4, 0.14, 0.6], [0, 0.24, 0.7]],
  [0, [0, 0.13, 0.7], [4, 0.13, 0.7], [7, 0.28, 0.9]],
  [-2, [4, 0.4, 0.3], [2, 0.24, 0.3]],
  [1, [5, 0.14, 1], [5, 0.3, 1]],
  [-4, [9, 0.34, 0.9], [2, 0.12, 0.5], [2, 0.2, 0.5]],
  [-1, [0, 0.16, 0.1], [0, 0.12, 0.1], [5, 0.3, 0.8]],
  [-2, [2, 0.12, 0.8], [7, 0.18, 0.9], [4, 0.26, 0.7]],
  [2, [4, 0.14, 0.4], [0, 0.12, 0.4], [4, 0.3, 0.6]],
  [-3, [7, 0.18, 0.3], [7, 0.12, 0.6], [5, 0.3, 0.9]],
];
/** "Hm, no: it goes another way." Never scolding. */
const noes: readonly Line[] = [
  [-2, [3, 0.2, 0.1], [0, 0.3, 0.1]],
  [-3, [5, 0.14, 0.6], [3, 0.14, 0.6], [0, 0.3, 0.5]],
  [-1, [2, 0.34, 0.2], [-1, 0.22, 0.5]],
  [-4, [4, 0.16, 0.9], [-2, 0.34, 0.6]],
  [-2, [0, 0.13, 0.4], [0, 0.13, 0.4], [-3, 0.32, 0.5]],
  [3, [2, 0.24, 0.1], [-2, 0.3, 0.3]],
  [-2, [5, 0.12, 0.5], [2, 0.12, 0.5], [5, 0.12, 0.5], [0, 0.26, 0.4]],
  [-3, [1, 0.42, 0.1], [-2, 0.18, 0.6]],
  [-2, [3, 0.16, 0.8], [3, 0.16, 0.8], [-1, 0.28, 0.6]],
  [-5, [4, 0.44, 0.7]],
];
/** "In you go!" */
const wins: readonly Line[] = [
  [2, [0, 0.13, 0.8], [4, 0.13, 0.8], [7, 0.13, 0.9], [12, 0.42, 1]],
  [-3, [12, 0.3, 1], [7, 0.13, 0.8], [9, 0.13, 0.8], [12, 0.36, 1]],
  [1, [7, 0.14, 0.7], [7, 0.14, 0.7], [12, 0.44, 0.9]],
  [-2, [4, 0.12, 0.9], [7, 0.12, 0.9], [4, 0.12, 0.9], [7, 0.12, 0.9], [12, 0.36, 1]],
  [3, [0, 0.2, 0.3], [12, 0.5, 1]],
  [-4, [9, 0.16, 1], [12, 0.16, 1], [9, 0.16, 1], [7, 0.36, 0.8]],
  [2, [5, 0.12, 0.6], [5, 0.12, 0.6], [9, 0.16, 0.8], [12, 0.4, 1]],
  [0, [12, 0.14, 0.9], [12, 0.14, 0.9], [14, 0.14, 0.9], [12, 0.4, 0.9]],
  [-2, [2, 0.14, 0.8], [7, 0.22, 0.9], [4, 0.14, 0.8], [9, 0.4, 1]],
  [4, [7, 0.3, 0.2], [7, 0.14, 0.9], [12, 0.36, 1]],
];
/** "I like you." */
const friendly: readonly Line[] = [
  [-2, [0, 0.2, 0.1], [4, 0.2, 0.1], [2, 0.36, 0.1]],
  [-1, [7, 0.24, 0.3], [4, 0.16, 0.3], [0, 0.36, 0.2]],
  [1, [4, 0.14, 0.7], [4, 0.14, 0.7], [7, 0.32, 0.6]],
  [-2, [2, 0.3, 0.1], [7, 0.42, 0.2]],
  [-3, [5, 0.14, 0.8], [7, 0.14, 0.8], [5, 0.14, 0.7], [2, 0.3, 0.6]],
  [0, [0, 0.14, 0.5], [2, 0.14, 0.5], [4, 0.14, 0.6], [4, 0.3, 0.6]],
  [2, [7, 0.16, 0.4], [2, 0.16, 0.4], [5, 0.34, 0.5]],
  [-2, [4, 0.44, 0.6], [0, 0.22, 0.2]],
  [-1, [9, 0.2, 0.7], [7, 0.14, 0.6], [4, 0.32, 0.6]],
  [-2, [0, 0.16, 0.1], [7, 0.16, 0.1], [4, 0.16, 0.1], [2, 0.32, 0.1]],
];
/** "Hmm. I wonder." */
const suspicions: readonly Line[] = [
  [4, [-2, 0.6, 0.1]],
  [3, [-3, 0.34, 0.1], [-1, 0.36, 0.2]],
  [5, [0, 0.16, 0.4], [-4, 0.46, 0.1]],
  [-2, [2, 0.14, 0.5], [-2, 0.14, 0.4], [1, 0.42, 0.1]],
  [6, [-4, 0.3, 0.1], [-4, 0.14, 0.5], [-2, 0.34, 0.6]],
];
/** "Oh! Who put out the light?" */
const alerts: readonly Line[] = [
  [3, [7, 0.13, 0.9], [7, 0.13, 0.9], [9, 0.3, 1]],
  [-6, [12, 0.34, 1], [5, 0.14, 0.5], [4, 0.2, 0.5]],
  [4, [4, 0.11, 0.7], [5, 0.11, 0.7], [7, 0.11, 0.8], [9, 0.28, 0.9]],
  [2, [9, 0.2, 0.3], [3, 0.14, 0.6], [9, 0.3, 0.4]],
  [5, [5, 0.16, 1], [2, 0.12, 0.6], [7, 0.34, 0.8]],
];
/** "Never mind. Would you like a biscuit?" */
const consolations: readonly Line[] = [
  [4, [4, 0.36, 0.7], [0, 0.14, 0.4], [2, 0.14, 0.5], [4, 0.32, 0.6]],
  [-2, [5, 0.4, 0.8], [2, 0.16, 0.4], [0, 0.34, 0.4]],
  [5, [2, 0.28, 0.2], [-1, 0.22, 0.2], [2, 0.34, 0.7]],
  [3, [7, 0.3, 0.6], [4, 0.3, 0.5], [2, 0.14, 0.5], [4, 0.3, 0.6]],
  [-1, [0, 0.2, 0.1], [4, 0.2, 0.1], [0, 0.36, 0.2]],
];
/** "Attention, attention: here it comes." */
const announcements: readonly Line[] = [
  [2, [0, 0.13, 0.8], [0, 0.13, 0.8], [5, 0.24, 1], [2, 0.14, 0.7], [4, 0.28, 0.9]],
  [-2, [5, 0.2, 0.4], [0, 0.13, 0.8], [4, 0.13, 0.8], [7, 0.32, 1]],
  [4, [2, 0.13, 1], [5, 0.13, 1], [2, 0.13, 1], [5, 0.13, 1], [4, 0.3, 0.7]],
];

const reliefs: readonly Line[] = [
  [-7, [5, 0.5, 0.7]],
  [2, [0, 0.12, 0.9], [5, 0.26, 1]],
  [-2, [4, 0.13, 1.6], [7, 0.13, 1.6], [4, 0.24, 1]],
  [-5, [7, 0.2, 1], [2, 0.32, 0.5]],
  [3, [0, 0.1, 1], [2, 0.1, 1], [4, 0.1, 1], [7, 0.24, 1]],
  [0, [5, 0.16, 0.2], [9, 0.34, 1]],
];
const dismays: readonly Line[] = [
  [2, [9, 0.24, 2]],
  [-4, [5, 0.14, 0.7], [1, 0.3, 0.5]],
  [-3, [7, 0.1, 1.8], [7, 0.1, 1.8], [3, 0.28, 1]],
  [-6, [4, 0.42, 0.3]],
  [3, [2, 0.14, 0.4], [8, 0.26, 1.9]],
];

/** Somebody looks for the right place on a dial: hiss, and a whistle that slides into tune. */
const tuning = (whistles: readonly number[], i: number) => {
  const seconds = 0.62 + i * 0.08;
  const along = (time: number) => {
    const place = Math.min(0.999, time / seconds) * (whistles.length - 1);
    const from = whistles[Math.floor(place)] ?? 0;
    return from + ((whistles[Math.floor(place) + 1] ?? from) - from) * (place % 1);
  };
  let phase = 0;
  const whistle = wave(seconds, (time) => {
    phase += (2 * Math.PI * along(time)) / 44100;
    return Math.sin(phase) * (0.7 + 0.3 * Math.sin(2 * Math.PI * 31 * time));
  });
  const hiss = band(noise(seconds, i + 3), (time) => 700 + along(time) * 0.9, 1.4);
  return together([
    [0, shaped(hiss, swell(seconds, 0.15, 0.3)), 0.5],
    [0, shaped(whistle, swell(seconds, 0.2, 0.25)), 0.22],
    [seconds - 0.04, kalimba(step(5 + i), 0.4), 0.4],
  ]);
};
const click = () =>
  together([
    [0, woodblock(1500, 0.06), 0.5],
    [0.03, shaped(band(noise(0.09, 4), 1700, 1.2), decay(0.004, 0.02)), 0.6],
    [0.07, pop(880, 0.06, 0.1), 0.35],
  ]);

/** The little motor of a van made of cardboard: so many putts a second. */
function motor(seconds: number, putts: (share: number) => number, loudness: (time: number) => number) {
  const beats: Entry[] = [];
  for (let time = 0, i = 0; time < seconds; i++) {
    const rate = putts(time / seconds);
    beats.push([time, woodblock(250 + rate * 5 + (i % 2) * 24, 0.07), 0.36], [time, thud(130, 0.07), 0.24]);
    beats.push([time, shaped(band(noise(0.05, i + 1), 620, 1.2), decay(0.003, 0.012)), 0.6]);
    time += 1 / rate;
  }
  return shaped(together(beats, seconds), loudness);
}
const squeak = (pitch: number, seconds: number) =>
  ocarina(pitch, seconds, (share) => 0.1 * Math.sin(share * 3) - 0.16 * share);
const vanStops = () =>
  together([
    [0, motor(0.95, (share) => 26 - 17 * share, swell(0.95, 0.3, 0.3))],
    [0.5, squeak(1180, 0.26), 0.2],
    [0.78, thud(120, 0.2), 0.5],
    [0.86, bell(step(4), 0.6), 0.16],
  ]);
const vanStarts = () =>
  together([
    [0, pop(240, 0.09, 0.4), 0.5],
    [0.06, motor(1.05, (share) => 11 + 22 * share, swell(1.05, 0.1, 0.5))],
    [0.2, ocarina(step(-3), 0.12), 0.3],
    [0.36, ocarina(step(-3), 0.2), 0.3],
  ]);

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
  ...said('dialogueChallenge', challenges),
  ...said('dialogueVan', announcements, vanSays),
  ...said('dialogueCorrect', yeses),
  ...said('dialogueWrong', noes),
  ...said('dialogueWin', wins),
  ...said('dialogueTrust', friendly),
  ...said('dialogueSuspicion', suspicions),
  ...said('dialogueAlert', alerts),
  ...said('dialogueLose', consolations),
  ...said('sfxSpyCorrect', reliefs, spySays),
  ...said('sfxSpyWrong', dismays, spySays),
  sfxIntro: sound(sting),
  sfxWinGameSting: sound(victory),
  sfxLoseGameSting: sound(defeat),
  ...numbered(
    'sfxBroadCast',
    [
      [2100, 900, 1500, 1050],
      [800, 1900, 1100, 1250],
      [1600, 700, 2000, 1400],
    ].map((stations, i) => () => tuning(stations, i)),
  ),
  sfxGlitch1: sound(click),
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
  sfxVanStop1: sound(vanStops),
  sfxVanStart1: sound(vanStarts),
  sfxFootstepsSpy1: sound(lightSteps),
  sfxFootstepsAdversary1: sound(heavySteps),
  sfxCorrect1: sound(() => flourish([2, 4, 7], { gap: 0.09 })),
  sfxWrong1: sound(() =>
    together([
      [0, marimba(step(-1), 0.4), 0.7],
      [0.13, marimba(step(-3), 0.6), 0.7],
      [0.13, pluck(step(-3), 0.5, 0.3), 0.4],
    ]),
  ),
} satisfies Art;
