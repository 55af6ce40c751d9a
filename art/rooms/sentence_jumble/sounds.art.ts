import type { Art } from '../../making/asset';
import { loop, numbered } from '../../making/sound';
import { bell, kalimba, marimba, pop, rustle, swoosh, thud, woodblock } from '../../sounding/instruments';
import { looped } from '../../sounding/loudness';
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

const SECONDS = 16;

/** Warm air in the leaves where the wood ends; what sings there comes by itself. */
const woodland = () => {
  const breeze = (time: number) =>
    0.62 + 0.24 * Math.sin((2 * Math.PI * time) / 8) + 0.14 * Math.sin((2 * Math.PI * time) / 3.2);
  return looped(
    together([
      [0, shaped(muffle(band(noise(SECONDS + 1, 61), 300, 0.8), 600), breeze), 0.9],
      [0, shaped(band(noise(SECONDS + 1, 62), 480, 1.2), breeze), 0.08],
      [0, shaped(band(noise(SECONDS + 1, 63), 5400, 0.8), breeze), 0.016],
    ]),
  );
};

/** All words fall out of the picture. */
const fall = (from: number, to: number) => () =>
  together([
    [0, swoosh(0.85, from, to)],
    [0.1, swoosh(0.7, from * 0.6, to * 0.7), 0.6],
    [0.1, rustle(0.55, 7, 2400, Math.round(from)), 0.2],
  ]);
const flight = (seconds: number, from: number, to: number) => () => swoosh(seconds, from, to);

/** A word lands like a small plank. */
const clunk = (pitch: number) => () =>
  together([
    [0, woodblock(pitch, 0.18)],
    [0, marimba(pitch / 2, 0.22), 0.6],
    [0, thud(170, 0.16), 0.25],
  ]);

const flash = (first: number) => () =>
  together([
    [0, swoosh(0.4, 600, 2600), 0.3],
    ...[0, 2, 4, 7].map((note, i): Entry => [i * 0.06, kalimba(step(first + note), 0.7), 0.6]),
    [0.05, marimba(step(first - 3), 0.6), 0.5],
    [0.26, bell(step(first + 9), 1.1), 0.28],
  ]);

/** A small beak: a clear tone that glides through these pitches. */
function whistle(glide: readonly number[], seconds: number) {
  let phase = 0;
  const tone = wave(seconds, (time) => {
    const place = (time / seconds) * (glide.length - 1);
    const from = Math.min(glide.length - 2, Math.floor(place));
    const [low = 0, high = 0] = [glide[from], glide[from + 1]];
    const share = 0.5 - 0.5 * Math.cos((place - from) * Math.PI);
    phase += (2 * Math.PI * (low + (high - low) * share)) / 44100;
    return Math.sin(phase) + 0.1 * Math.sin(2 * phase);
  });
  return shaped(tone, swell(seconds, 0.2, 0.5));
}

/** Calls in a row: [start, pitches, seconds], and the same once more from far away. */
const birds = (calls: readonly (readonly [number, readonly number[], number])[]) => () => {
  const sung = together(calls.map(([start, glide, seconds]): Entry => [start, whistle(glide, seconds), 0.6]));
  return together([
    [0, sung],
    [0.09, muffle(sung, 1800), 0.25],
    [0.2, muffle(sung, 1200), 0.12],
  ]);
};

const repeated = (count: number, gap: number, glide: readonly number[], seconds: number, climb = 1) =>
  Array.from(
    { length: count },
    (_, i) => [i * gap, glide.map((pitch) => pitch * climb ** i), seconds] as const,
  );

/** Dry little wings: a high tone that beats fast, swells and dies away. */
const cicada = (pitch: number, beats: number, seconds: number) => () => {
  const rasp = together([
    [0, band(noise(seconds, Math.round(pitch)), pitch, 9)],
    [0, wave(seconds, (time) => 0.16 * Math.sin(2 * Math.PI * pitch * 0.98 * time))],
  ]);
  const wings = (time: number) => 0.35 + 0.65 * Math.max(0, Math.sin(2 * Math.PI * beats * time)) ** 2;
  return shaped(shaped(rasp, wings), swell(seconds, 0.35, 0.5));
};

/** Wind moves a few tubes that hang in a tree. */
const chimes = (seed: number) => () => {
  const chance = dice(seed);
  let time = 0;
  return together(
    Array.from({ length: 5 + (seed % 3) }, (): Entry => {
      const entry: Entry = [time, bell(step(3 + Math.floor(chance() * 7)), 1.3), 0.25 + 0.5 * chance()];
      time += 0.09 + 0.26 * chance();
      return entry;
    }),
  );
};

/** High over the cliffs: a thin cry that falls, and its echo from the rock. */
const eagle = (pitch: number, cries: number) => () => {
  const cry = together(
    Array.from({ length: cries }, (_, i): Entry => {
      const [top, seconds] = [pitch * (1 - 0.05 * i), 0.6 - 0.08 * i];
      const tone = whistle([top * 0.86, top, top * 0.94, top * 0.7], seconds);
      const breath = shaped(band(noise(seconds, 71 + i), top, 7), decay(0.05, seconds / 3));
      return [
        i * 0.62,
        together([
          [0, tone, 0.6],
          [0, breath, 0.4],
        ]),
        1 - 0.2 * i,
      ];
    }),
  );
  return together([
    [0, cry, 0.7],
    [0.34, muffle(cry, 1500), 0.5],
    [0.68, muffle(cry, 1000, 2), 0.35],
  ]);
};

export default {
  woodlandAmbience: loop(woodland),
  ...numbered('whoosh', [
    fall(1500, 320),
    fall(1200, 260),
    flight(0.34, 460, 1500),
    flight(0.38, 380, 1300),
    flight(0.32, 560, 1750),
  ]),
  ...numbered('clunk', [clunk(440), clunk(494), clunk(392)]),
  ...numbered('pop', [() => pop(430, 0.08, 1.1), () => pop(500, 0.08, 0.9), () => pop(370, 0.09, 1.3)]),
  ...numbered('flash', [flash(1), flash(2), flash(3)]),
  ...numbered('birds', [
    birds(repeated(3, 0.22, [2600, 3300, 2900], 0.15)),
    birds([...repeated(2, 0.4, [3100, 2500], 0.3), [0.8, [2300, 2900, 2300], 0.34]]),
    birds(repeated(6, 0.11, [3500, 3000], 0.08, 0.97)),
    birds([
      [0, [1900, 2000], 0.26],
      [0.34, [1500, 1480], 0.4],
    ]),
    birds([...repeated(4, 0.16, [2700, 3400], 0.1, 1.04), [0.7, [3600, 2700, 3200], 0.3]]),
    birds([
      [0, [2200, 3000, 2400, 3100, 2300], 0.6],
      [0.76, [3000, 2600], 0.16],
    ]),
  ]),
  ...numbered('cicada', [cicada(4700, 22, 2.4), cicada(5200, 17, 3)]),
  ...numbered('chime', [chimes(3), chimes(4), chimes(8), chimes(14)]),
  ...numbered('eagle', [eagle(2300, 2), eagle(2100, 1), eagle(2450, 3)]),
} satisfies Art;
