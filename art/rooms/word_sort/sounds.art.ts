import type { Art } from '../../making/asset';
import { faint, faintLoop, loop, variants } from '../../making/sound';
import { bell, kalimba, marimba, pop, rustle, swoosh, thud, woodblock } from '../../sounding/instruments';
import { looped } from '../../sounding/loudness';
import {
  band,
  dice,
  dying,
  type Entry,
  muffle,
  noise,
  type Sound,
  shaped,
  swell,
  together,
  wave,
} from '../../sounding/samples';
import { step } from '../../sounding/scale';

const TURN = 2 * Math.PI;

/** The walls of the cave answer twice. */
const inTheCave = (heard: Sound) =>
  together([
    [0, heard],
    [0.14, muffle(heard, 1400), 0.3],
    [0.31, muffle(heard, 900, 2), 0.16],
  ]);

/** The ice hums: low tones that come and go against each other. */
const drone = () =>
  looped(
    together([
      [
        0,
        wave(14, (time) =>
          [98.1, 98.4, 146.8, 147.2, 196.2, 293.9, 294.2]
            .map((pitch, i) => Math.sin(TURN * pitch * time + i) * (i < 4 ? 0.3 : 0.16))
            .reduce((sum, value) => sum + value, 0),
        ),
      ],
      [0, muffle(noise(14, 5), 110, 3), 2.5],
    ]),
    2,
  );

/** Wind that goes by outside: never still, never sharp. */
const wind = () => {
  const pitch = (time: number) =>
    260 + 70 * Math.sin((TURN * time) / 5.5) + 40 * Math.sin((TURN * time) / 2.9);
  const blows = (time: number) => 0.75 + 0.25 * Math.sin((TURN * time) / 7 + 1);
  return looped(shaped(band(muffle(noise(18, 9), 700), pitch, 2.4), blows), 2);
};

/** A gust that sings a little in the mouth of the cave. */
const gust = (i: number) => {
  const seconds = [1.6, 2.2, 1.3, 2.6, 1.9][i] ?? 2;
  const [from, to] = [280 + 45 * ((i * 3) % 5), 520 + 60 * ((i * 2) % 5)];
  const pitch = (time: number) => from + (to - from) * Math.sin((Math.PI * time) / seconds) ** 1.5;
  return shaped(band(muffle(noise(seconds, i + 40), 1000), pitch, 5), swell(seconds, 0.45, 0.55));
};

/** Splinters of ice fall on one another. */
const tinkle = (i: number) => {
  const chance = dice(i + 3);
  const notes = Array.from({ length: 4 + (i % 3) * 2 }, (_, k): Entry => {
    const start = k * 0.07 + 0.06 * chance();
    return [start, dying(bell(step(9 + Math.floor(6 * chance())), 0.7), 0.35), 0.5 * 0.86 ** k];
  });
  return inTheCave(together(notes));
};

/** Deep in the wall the ice settles: a few dry ticks and a tone that falls. */
const crack = (i: number) => {
  const chance = dice(i + 11);
  const ticks = Array.from({ length: 3 + i }, (_, k): Entry => {
    const start = k * (0.05 + 0.03 * i) * (0.7 + 0.6 * chance());
    return [start, woodblock(300 + 260 * chance(), 0.1), 0.7 - 0.1 * k];
  });
  let phase = 0;
  const falling = wave(0.3, (time) => {
    phase += (TURN * (130 + (620 + 120 * i) * 2 ** (-time / 0.03))) / 44100;
    return Math.sin(phase) * Math.min(1, time / 0.002) * 2 ** (-time / 0.05);
  });
  return inTheCave(together([...ticks, [0.03, falling, 0.5], [0.02, muffle(thud(80, 0.3), 500), 0.4]]));
};

/** A card of ice comes to rest on wood and snow. */
const clunk = (i: number) => {
  const pitch = [440, 494, 523, 415, 466][i] ?? 440;
  return together([
    [0, woodblock(pitch, 0.2)],
    [0, marimba(pitch / 2, 0.22), 0.6],
    [0.005, rustle(0.09, 1, 1800, i + 2), 0.2],
  ]);
};

const chime = (i: number) =>
  together([
    [0, dying(kalimba(step(i), 0.6)), 0.7],
    [0.015, dying(bell(step(i + 5), 0.8), 0.4), 0.3],
  ]);

const bigWhoosh = (i: number) =>
  together([
    [0, swoosh(0.85, i ? 260 : 900, i ? 1000 : 240)],
    [0.1, swoosh(0.7, i ? 500 : 1500, i ? 1700 : 450), 0.35],
  ]);

export default {
  caveDrone: loop(drone),
  // the wind blows all the time, nearly at full volume: from far away it leaves room for words
  caveWindLoop: faintLoop(15, wind),
  ...Object.fromEntries(Array.from({ length: 5 }, (_, i) => [`wind${i + 1}`, faint(12, () => gust(i))])),
  ...variants('tinkle_', 5, tinkle),
  ...variants('iceCrack', 3, crack),
  ...variants('clunk', 5, clunk),
  ...variants('chime', 8, chime),
  ...variants('whoosh', 2, bigWhoosh),
  ...variants('whoosh', 3, (i) => swoosh(0.3 + 0.04 * i, 420 + 90 * i, 1500 + 250 * i), { first: 3 }),
  ...variants('pop', 3, (i) => pop([380, 460, 330][i], 0.09, [1.1, 1.3, 1.6][i])),
} satisfies Art;
