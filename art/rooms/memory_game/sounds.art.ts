import type { Art } from '../../making/asset';
import { sound } from '../../making/sound';
import { bell, kalimba, pluck, rustle, swoosh, thud, woodblock } from '../../sounding/instruments';
import { band, dice, dying, type Entry, muffle, noise, shaped, together, wave } from '../../sounding/samples';
import { step } from '../../sounding/scale';
import { voice } from '../../sounding/voices';
import { tune } from './accordion';

/** Stiff paper is lifted and snaps down. */
const cardFlip = () =>
  together([
    [0, swoosh(0.11, 900, 2600), 0.5],
    [0.02, rustle(0.07, 1, 2600, 4), 0.35],
    [0.1, woodblock(520, 0.1), 0.6],
  ]);

/** "Yo-ho!", says a small crew, not quite together. */
function cheer() {
  const chance = dice(3);
  const crew = [196, 233, 262, 330, 392].flatMap((pitch, i): Entry[] => {
    const late = 0.05 * chance();
    return [
      [late, voice({ glide: [pitch, pitch * 1.12], seconds: 0.2, mouth: [2, 0.6], seed: i + 1 }), 0.4],
      [
        0.24 + late,
        voice({
          glide: [pitch * 1.3, pitch * 1.5, pitch * 1.34],
          seconds: 0.55 + 0.1 * chance(),
          mouth: [0.3, 0.7, 0.5],
          vibrato: 0.02,
          seed: i + 7,
        }),
        0.5,
      ],
    ];
  });
  return together([...crew, [0.24, pluck(step(-5), 0.7, 0.3), 0.5], [0.24, thud(110, 0.25), 0.4]]);
}

const sparkle = () =>
  together(
    [5, 7, 6, 9, 8, 10, 12, 11, 14].flatMap((note, i): Entry[] => [
      [i * 0.055 + (i % 2) * 0.012, dying(bell(step(note), 0.8), 0.4), 0.4 - i * 0.02],
      [i * 0.055, dying(kalimba(step(note - 5), 0.5)), 0.25],
    ]),
  );

/**
 * Waves that come and go, each with its own length. It begins and ends in a trough, since the game plays it again and
 * again with a breath between.
 */
function sea(seconds: number, waves: readonly number[], height: number, seed: number) {
  const deep = muffle(noise(seconds, seed), 420, 2);
  const foam = band(muffle(noise(seconds, seed + 1), 1100, 2), 620, 0.8);
  const total = waves.reduce((sum, length) => sum + length, 0);
  const ends: number[] = [];
  for (const length of waves) ends.push((ends.at(-1) ?? 0) + (length / total) * seconds);
  const heave = (time: number, sharpness: number) => {
    const i = ends.findIndex((end) => time < end);
    const [from, to] = [ends[i - 1] ?? 0, ends[i] ?? seconds];
    const share = i < 0 ? 1 : Math.max(0, (time - from) / (to - from));
    return Math.max(0, Math.sin(Math.PI * share ** 0.8)) ** sharpness;
  };
  const rim = (time: number) => Math.min(1, time / 0.8, (seconds - time) / 0.8);
  return shaped(
    together([
      [0, shaped(deep, (time) => 0.3 + 0.7 * heave(time, 1)), 1.6],
      [0, shaped(foam, (time) => 0.08 + heave(time - 0.15, 3)), height],
    ]),
    rim,
  );
}

/** Water that claps against wood, and the wood that answers. */
const hull = () => {
  const chance = dice(12);
  const claps = [2.1, 5.2, 8.9, 12.4].flatMap((start): Entry[] => [
    [start, muffle(thud(70 + 30 * chance(), 0.4), 420, 2), 0.35],
    [start + 0.22, muffle(thud(95 + 30 * chance(), 0.3), 420, 2), 0.16],
  ]);
  return together([[0, sea(15, [3.6, 3.2, 4.2, 4], 2.2, 17)], ...claps]);
};

/** A bell of brass: it hums an octave below its note and rings long. */
function brass(pitch: number, seconds: number) {
  const tones = [
    [0.5, 0.3, 0.7],
    [1, 0.6, 0.5],
    [1.19, 0.3, 0.4],
    [2, 0.35, 0.26],
    [2.74, 0.16, 0.14],
    [4.1, 0.08, 0.06],
  ] as const;
  return wave(seconds, (time) => {
    let value = 0;
    for (const [ratio, gain, half] of tones)
      value += gain * 2 ** (-time / half) * Math.sin(2 * Math.PI * pitch * ratio * time);
    return value * Math.min(1, time / 0.002, (seconds - time) / 0.3);
  });
}

export default {
  cardFlip: sound(cardFlip),
  pirateWin: sound(cheer),
  sparkle: sound(sparkle),
  seaLoopMain: sound(hull),
  seaLoopSoft: sound(() => sea(13, [4.4, 4, 4.6], 1.2, 31)),
  shipsBell: sound(() =>
    together([
      [0, brass(step(2), 2.6)],
      [0.32, brass(step(2), 2.6), 0.9],
    ]),
  ),
  accordion: sound(tune),
} satisfies Art;
