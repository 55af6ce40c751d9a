import type { Art } from '../../making/asset';
import { loop, sound } from '../../making/sound';
import {
  bell,
  kalimba,
  marimba,
  ocarina,
  pop,
  rustle,
  swoosh,
  thud,
  woodblock,
} from '../../sounding/instruments';
import { looped } from '../../sounding/loudness';
import { band, dice, type Entry, muffle, noise, shaped, swell, together } from '../../sounding/samples';
import { step } from '../../sounding/scale';

/** Stiff paper breaks: a knock, a tear and what falls down. */
const smash = (i: number) =>
  sound(() =>
    together([
      [0, thud([170, 190, 155][i], 0.2), 0.5],
      [0, woodblock([392, 440, 349][i] ?? 392, 0.12), 0.8],
      [0.015, rustle(0.16, 2, 2300 - i * 250, i + 3), 0.9],
      [0.19, rustle(0.26, 4, 3000, i + 8), 0.3],
    ]),
  );

/** Light bursts out: notes that run up into a bell. */
const flash = (i: number) =>
  sound(() => {
    const first = [2, 3, 4][i] ?? 2;
    return together([
      [0, swoosh(0.32, 700, 2600), 0.3],
      ...[0, 2, 4, 5].map((note, k): Entry => [k * 0.05, kalimba(step(first + note), 0.5), 0.6]),
      [0.2, bell(step(first + 7), 0.9), 0.32],
      [0.27, bell(step(first + 9), 0.8), 0.2],
    ]);
  });

const SECONDS = 18;

/** Leaves far off, a wood pigeon and another that answers: below and above where speech lies. */
const forest = () => {
  const breeze = (time: number) => 0.66 + 0.34 * Math.sin((2 * Math.PI * time) / 6 + 1);
  const chance = dice(12);
  const coo = (start: number, pitch: number, gain: number): Entry[] =>
    [0, 0.36, 0.94, 1.3].map((time, i) => [
      start + time,
      muffle(
        ocarina(pitch * (i === 1 ? 1.12 : 1), i === 1 ? 0.5 : 0.28, (share) => -0.04 * share),
        900,
      ),
      gain,
    ]);
  const chirps = Array.from({ length: 9 }, (): Entry[] => {
    const [start, pitch] = [chance() * (SECONDS - 1), 4600 + 1300 * chance()];
    return [0, 0.12, 0.24]
      .slice(chance() > 0.5 ? 1 : 0)
      .map((time) => [start + time, pop(pitch, 0.07, 0.18 - 0.3 * chance()), 0.012 + 0.01 * chance()]);
  });
  return looped(
    together(
      [
        [0, shaped(muffle(band(noise(SECONDS + 1, 31), 340, 0.9), 700), breeze), 0.9],
        [0, shaped(band(noise(SECONDS + 1, 32), 5600, 0.8), breeze), 0.012],
        ...coo(2.2, 440, 0.16),
        ...coo(10.6, 392, 0.1),
        ...chirps.flat(),
      ],
      SECONDS + 1,
    ),
  );
};

export default {
  /** A whole wood glides past. */
  sfxVaverizaSwoosh: sound(() =>
    together([
      [0, swoosh(0.6, 420, 1700)],
      [0.12, rustle(0.4, 5, 2600, 4), 0.22],
    ]),
  ),
  sfxResultsPop: sound(() =>
    together([
      [0, pop(360, 0.1, 1.3)],
      [0.03, marimba(step(0), 0.3), 0.4],
    ]),
  ),
  sfxResultsBang: sound(() =>
    together([
      [0, thud(140, 0.32)],
      [0, pop(300, 0.12, 2), 0.7],
      [0.03, rustle(0.9, 9, 3800, 6), 0.45],
      [0.06, swoosh(0.7, 900, 3000), 0.35],
      ...[4, 5, 7, 9].map((note, i): Entry => [0.08 + i * 0.07, kalimba(step(note), 0.7), 0.4]),
    ]),
  ),
  ...Object.fromEntries([0, 1, 2].map((i) => [`sfxSmash${i + 1}`, smash(i)])),
  ...Object.fromEntries([0, 1, 2].map((i) => [`sfxFlash${i + 1}`, flash(i)])),
  /** A heart drops out of its place: two notes down and a sigh. */
  sfxLostLife: sound(() =>
    together([
      [0, pop(520, 0.09, -0.4), 0.6],
      [0.05, marimba(step(-1), 0.4), 0.8],
      [0.21, marimba(step(-3), 0.45), 0.8],
      [0.37, marimba(step(-6), 0.6)],
      [
        0.2,
        shaped(
          band(noise(0.5, 9), (time) => 900 - 900 * time, 2),
          swell(0.5, 0.2, 0.7),
        ),
        0.16,
      ],
    ]),
  ),
  sfxGainedLife: sound(() =>
    together([
      [0, kalimba(step(4), 0.4), 0.8],
      [0.08, kalimba(step(6), 0.8)],
      [0.08, marimba(step(4), 0.4), 0.5],
      [0.1, bell(step(9), 0.8), 0.22],
    ]),
  ),
  backgroundAmbience: loop(forest),
} satisfies Art;
