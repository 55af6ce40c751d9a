import type { Art } from '../../making/asset';
import { loop, sound } from '../../making/sound';
import { bell, kalimba, marimba, pluck, pop, swoosh, thud, woodblock } from '../../sounding/instruments';
import { looped } from '../../sounding/loudness';
import {
  band,
  decay,
  dice,
  type Entry,
  muffle,
  noise,
  type Sound,
  shaped,
  silence,
  swell,
  together,
} from '../../sounding/samples';
import { BEAT, step } from '../../sounding/scale';
import { voice } from '../../sounding/voices';

/** Lays sounds on a round track: what rings on at its end is heard at its beginning. */
function around(seconds: number, entries: readonly Entry[]): Sound {
  const track = silence(seconds);
  for (const [start, played, gain = 1] of entries) {
    const from = Math.round(start * 44100);
    for (let i = 0; i < played.length; i++) {
      const place = (from + i) % track.length;
      track[place] = (track[place] ?? 0) + (played[i] ?? 0) * gain;
    }
  }
  return track;
}

const randomly = (count: number, seed: number, make: (throwDice: () => number) => Entry) => {
  const throwDice = dice(seed);
  return Array.from({ length: count }, () => make(throwDice));
};

const SECONDS = 14;

/** Thick soup: slow, low bubbles over a dull roll. */
const soup = () => {
  const roll = looped(
    shaped(muffle(noise(SECONDS + 1, 31), 190, 3), (time) => 0.75 + 0.25 * Math.sin(time * 1.8)),
  );
  const bubbles = randomly(96, 12, (throwDice) => {
    const size = throwDice();
    return [
      throwDice() * SECONDS,
      pop(230 + 400 * (1 - size), 0.06 + 0.08 * size, 0.7 + throwDice()),
      0.07 + 0.16 * throwDice() ** 2,
    ];
  });
  return around(SECONDS, [[0, roll, 2], ...bubbles]);
};

/** Butter in a pan: above where speech lies. */
const simmer = () => {
  const hiss = looped(band(noise(SECONDS + 1, 41), 7000, 1.2));
  const crackles = randomly(190, 7, (throwDice) => [
    throwDice() * SECONDS,
    shaped(
      band(noise(0.02, Math.floor(throwDice() * 900)), 5200 + 1900 * throwDice(), 1.6),
      decay(0.0008, 0.0025),
    ),
    0.4 + 0.7 * throwDice() ** 2,
  ]);
  return around(SECONDS, [[0, hiss, 0.3], ...crackles]);
};

/** A terrace at noon: someone plucks an easy tune far away, glasses touch, the wind is in the bushes. */
const terrace = () => {
  const beats = 24;
  const wind = looped(
    shaped(muffle(noise(beats * BEAT + 1, 51), 260, 2), (time) => 0.7 + 0.3 * Math.sin(time * 0.9)),
  );
  const bass = [-10, -6, -7, -10, -8, -6, -7, -5].map(
    (note, i): Entry => [i * 3 * BEAT, pluck(step(note), 1.6, 0.1), 0.4],
  );
  const chords = Array.from({ length: beats }, (_, i): Entry[] =>
    i % 3 ? [[i * BEAT, pluck(step([-5, -4, -3, -5][Math.floor(i / 3) % 4] ?? -5), 0.8, 0.1), 0.22]] : [],
  ).flat();
  const tune = [
    [1, -1],
    [2, 0],
    [4, 1],
    [5.5, 0],
    [7, -2],
    [10, -1],
    [11, 1],
    [13, 2],
    [14.5, 1],
    [16, 0],
    [19, -2],
    [20, -1],
    [21.5, -3],
  ].map(([beat = 0, note = 0]): Entry => [beat * BEAT, muffle(marimba(step(note), 0.7), 1500), 0.34]);
  const glasses = [2.4, 6.1, 6.25, 11.3].map(
    (time, i): Entry => [time, bell(step(12 + (i % 3)), 0.7), 0.035],
  );
  return around(beats * BEAT, [[0, wind, 0.5], ...bass, ...chords, ...tune, ...glasses]);
};

const poured = (from: number, to: number, seed: number) =>
  sound(() =>
    together([
      [0, swoosh(0.42, from, to)],
      ...[0, 1, 2, 3].map((i): Entry => [0.06 + i * 0.07, pop(520 - i * 60 + seed * 24, 0.05, 0.5), 0.1]),
    ]),
  );

export default {
  soupLoop: loop(soup),
  simmerLoop: loop(simmer),
  diningAreaLoop: loop(terrace),
  tink: sound(() =>
    together([
      [0, bell(step(11), 0.4), 0.8],
      [0, bell(step(14), 0.24), 0.3],
      [0, woodblock(880, 0.08), 0.35],
    ]),
  ),
  phonemeWoosh01: poured(1500, 480, 0),
  phonemeWoosh02: poured(1800, 560, 2),
  phonemeWoosh03: poured(1300, 400, 4),
  phonemeWoosh04: sound(() => swoosh(0.4, 420, 1900)),
  bgSwoosh: sound(() =>
    together([
      [0, swoosh(0.7, 340, 1100)],
      [0.05, swoosh(0.6, 180, 420), 0.8],
    ]),
  ),
  orderUpDing: sound(() =>
    together([
      [0, bell(step(7), 1.5)],
      [0.004, bell(step(12), 0.9), 0.25],
      [0, woodblock(700, 0.05), 0.3],
    ]),
  ),
  gasp: sound(() =>
    together([
      [
        0,
        shaped(
          band(noise(0.42, 61), (time) => 700 + 2600 * time, 1.8),
          swell(0.42, 0.5, 0.3),
        ),
        0.9,
      ],
      [
        0.16,
        voice({
          glide: [210, 380, 420],
          seconds: 0.42,
          mouth: [0.5, 1, 0.8],
          vibrato: 0.02,
          breath: 0.2,
          seed: 4,
        }),
        0.6,
      ],
    ]),
  ),
  tableHit: sound(() =>
    together([
      [0, thud(96, 0.28)],
      [0.002, woodblock(185, 0.2), 0.7],
      [0.035, thud(118, 0.2), 0.5],
      [0.09, kalimba(step(9), 0.2), 0.07], // the plate
      [0.15, kalimba(step(10), 0.16), 0.04],
    ]),
  ),
  bellyGurgle: sound(() => {
    const pitches = [230, 290, 250, 370, 310, 470, 390, 270, 230, 190];
    return together(
      pitches.map(
        (pitch, i): Entry => [
          i * 0.095 + (i % 3) * 0.012,
          pop(pitch, 0.13, i % 2 ? 0.9 : -0.35),
          0.6 + (i % 4) * 0.14,
        ],
      ),
    );
  }),
  foodComaSigh: sound(() =>
    together([
      [
        0,
        voice({
          glide: [250, 300, 240, 170, 130],
          seconds: 1.5,
          mouth: [0.3, 1, 0.8, 0.3, 0],
          vibrato: 0.012,
          breath: 0.3,
        }),
      ],
      [
        0.1,
        shaped(
          band(noise(1.5, 71), (time) => 900 - 320 * time, 1.5),
          swell(1.5, 0.15, 0.7),
        ),
        0.3,
      ],
    ]),
  ),
  thud01: sound(() =>
    together([
      [0, thud(120, 0.22)],
      [0, woodblock(230, 0.14), 0.4],
    ]),
  ),
  thud06: sound(() =>
    together([
      [0, thud(74, 0.42)],
      [0, woodblock(150, 0.24), 0.7],
    ]),
  ),
} satisfies Art;
