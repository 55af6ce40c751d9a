import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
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
import { band, dice, type Entry, noise, shaped, together } from '../../sounding/samples';
import { step } from '../../sounding/scale';
import { voice } from '../../sounding/voices';

const COUNT_SECONDS = 3; // from 0 to 100
const ASCENTS = 22;

/** Runs up the scale while the number climbs, and ends where the highest note belongs. */
function ascent(index: number) {
  const seconds = (COUNT_SECONDS * (index + 1)) / ASCENTS;
  const notes = Math.max(2, Math.round(seconds / 0.12));
  const entries = Array.from({ length: notes }, (_, i): Entry[] => {
    const time = (seconds * i) / notes;
    const note = step(i - Math.round(notes * 0.55));
    return [
      [time, marimba(note, 0.3), 0.55 + (0.4 * i) / notes],
      [time, pluck(note / 2, 0.35, 0.4), 0.3],
    ];
  });
  return together([...entries.flat(), [seconds, kalimba(step(notes - Math.round(notes * 0.55)), 0.6)]]);
}

/** Many small creatures that cheer, clap and whistle. */
function crowd() {
  const chance = dice(4);
  const voices = Array.from({ length: 16 }, (_, i): Entry => {
    const pitch = 300 + 330 * chance();
    const seconds = 0.9 + chance();
    const glide = [pitch, pitch * (1.25 + 0.3 * chance()), pitch * (0.95 + 0.2 * chance())];
    return [chance() * 0.9, voice({ glide, seconds, mouth: [0.5, 1, 1.3], seed: i + 1 }), 0.4];
  });
  const claps = Array.from({ length: 90 }, (_, i): Entry => {
    const clap = shaped(
      band(noise(0.05, i + 20), 900 + 1400 * chance(), 1.4),
      (time) => 2 ** (-time / 0.008),
    );
    return [0.1 + 2.5 * chance() ** 1.3, clap, 0.5 + 0.4 * chance()];
  });
  const whistle = ocarina(1250, 0.5, (share) => 0.5 * share);
  return shaped(together([...voices, ...claps, [0.5, whistle, 0.12], [1.3, whistle, 0.09]], 3), (time) =>
    Math.min(1, time / 0.08, (3 - time) / 0.9),
  );
}

export default {
  ticker: sound(() =>
    together(
      [0, 0.1, 0.2, 0.3].map((time, i) => [time, woodblock(i % 2 ? 880 : 1047, 0.08)]),
      0.4,
    ),
  ),
  pop: sound(() => pop(420, 0.1)),
  outro: sound(() => flourish([2, 4, 5, 4, 7], { gap: 0.15, bells: true })),
  confettiPop: sound(() =>
    together([
      [0, thud(150, 0.3)],
      [0, pop(300, 0.12, 2), 0.8],
      [0.03, rustle(0.9, 9, 4200, 5), 0.5],
      [0.08, swoosh(0.7, 900, 3200), 0.4],
    ]),
  ),
  trophyUpgrade: sound(() =>
    together([
      [0, bell(step(4), 0.7), 0.7],
      [0.07, bell(step(7), 0.9)],
      [0.07, marimba(step(2), 0.5), 0.7],
    ]),
  ),
  cheering: sound(crowd),
  /** Planets slide down the sky. */
  hiddenKeysSound: sound(() =>
    together([
      ...[9, 7, 5, 4, 2, 0].map((note, i): Entry => [i * 0.11, kalimba(step(note), 0.8), 0.7]),
      [0, ocarina(1046, 1.3, (share) => -0.5 * share), 0.35],
      [0.75, bell(step(5), 1.3), 0.4],
    ]),
  ),
  woosh01: sound(() => swoosh(0.4, 400, 1500)),
  woosh02: sound(() => swoosh(0.45, 500, 1900)),
  woosh03: sound(() => swoosh(0.36, 350, 1300)),
  woosh04: sound(() => swoosh(0.5, 600, 1700)),
  ...Object.fromEntries(
    Array.from({ length: ASCENTS }, (_, i) => [
      `resultsAscending${String(i + 1).padStart(2, '0')}`,
      sound(() => ascent(i)),
    ]),
  ),
} satisfies Art;
