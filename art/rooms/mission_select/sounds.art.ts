import type { Art } from '../../making/asset';
import { distant, sound } from '../../making/sound';
import { kalimba, marimba, ocarina, pluck } from '../../sounding/instruments';
import { dice, type Entry, shaped, swell, together, wave } from '../../sounding/samples';
import { BEAT, step } from '../../sounding/scale';

/** One call of a small bird: a whistle that slides, so many times a second. */
function whistle(pitch: number, seconds: number, slide: number) {
  let phase = 0;
  const tone = wave(seconds, (time) => {
    phase += (2 * Math.PI * pitch * (1 + (slide * time) / seconds)) / 44100;
    return Math.sin(phase) + 0.08 * Math.sin(2 * phase);
  });
  return shaped(tone, swell(seconds, 0.25, 0.5));
}

/** Verses of one bird with long rests between them: the songs play one after the other. */
const song = (seed: number, pitch: number, seconds: number) =>
  distant(() => {
    const throwDice = dice(seed);
    const calls: Entry[] = [];
    for (let start = throwDice() * 2; start < seconds - 3; start += 3 + throwDice() * 5) {
      const height = pitch * (0.9 + 0.25 * throwDice());
      const count = 2 + Math.floor(throwDice() * 4);
      const length = 0.07 + 0.08 * throwDice();
      const slide = throwDice() < 0.5 ? 0.25 : -0.2;
      for (let i = 0; i < count; i++)
        calls.push([start + i * (length + 0.06), whistle(height * (1 + 0.04 * i), length, slide), 0.5]);
    }
    return together(calls, seconds);
  });

/** The tune of the journey, once through: steps of the scale by beat, over plucked chords. */
function theme() {
  const tune = [
    [0, 0, 1],
    [1, 2, 1],
    [2, 3, 1],
    [3, 5, 2],
    [5, 4, 1],
    [6, 3, 1],
    [7, 2, 1],
    [8, 3, 1],
    [9, 2, 1],
    [10, 1, 1],
    [11, 2, 2],
    [13, 0, 1],
    [14, 2, 1],
    [15, 1, 1],
    [16, 0, 3],
  ] as const;
  const chords = [-5, -3, -4, -5, -3, -4, -6, -5, -5];
  return together([
    ...tune.flatMap(([beat, note, length]): Entry[] => [
      [beat * BEAT, ocarina(step(note), length * BEAT * 0.95), 0.42],
      [beat * BEAT, kalimba(step(note + 5), 0.9), 0.22],
    ]),
    ...chords.flatMap((root, i): Entry[] =>
      [0, 2, 4].map((part) => [
        (i * 2 + part * 0.25) * BEAT,
        part === 0 ? marimba(step(root - 5), 1) : pluck(step(root + part), 1.1, 0.4),
        0.4,
      ]),
    ),
  ]);
}

export default {
  birdChirp01: song(3, 3900, 9),
  birdChirp02: song(11, 4600, 11),
  birdChirp03: song(23, 3300, 12),
  birdChirp04: song(41, 5200, 10),
  journeyThemeMusicReprise: sound(theme),
} satisfies Art;
