import type { Art } from '../../making/asset';
import { loop, numbered, sound, variants } from '../../making/sound';
import { bell, marimba, ocarina, pop, rustle, swoosh, thud, woodblock } from '../../sounding/instruments';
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
} from '../../sounding/samples';
import { step } from '../../sounding/scale';
import { CAPTAIN, CROCODILE, crowd, GUNNER, LOOKOUT, melody, say } from './speech';

// ---- the sea; nothing of it lies where speech does

const SECONDS = 13;
const heave = (rounds: number, low: number) => (time: number) =>
  low + (1 - low) * (0.5 + 0.5 * Math.sin((2 * Math.PI * rounds * time) / (SECONDS - 1))) ** 2;

const openSea = () =>
  looped(
    together([
      [0, shaped(muffle(noise(SECONDS, 31), 180, 3), heave(2, 0.5)), 5],
      [0, shaped(muffle(noise(SECONDS, 32), 420, 3), heave(3, 0.1)), 2],
    ]),
  );
const softSea = () =>
  looped(
    together([
      [0, shaped(muffle(noise(SECONDS, 41), 520, 3), heave(4, 0)), 2.4],
      [0, shaped(muffle(noise(SECONDS, 42), 260, 3), heave(1, 0.3)), 2],
    ]),
  );

/** Bubbles that rise in a short time. */
const bubbles = (seconds: number, count: number, seed: number, pitch = 260): Entry[] => {
  const throwDice = dice(seed);
  return Array.from({ length: count }, (_, i) => [
    ((i + throwDice()) / count) * seconds,
    pop(pitch * (1 + throwDice() * 1.3), 0.05 + 0.05 * throwDice(), 0.9),
    0.25 + throwDice() * 0.25,
  ]);
};

/** A small wave against enamel. */
const lapping = (kind: number) =>
  together([
    [0, shaped(muffle(noise(0.8, 50 + kind), 600 + kind * 90, 2), swell(0.8, 0.3, 0.6)), 2],
    ...bubbles(0.5, 3, 60 + kind, 240).map(
      ([start, each, gain = 1]): Entry => [0.15 + start, each, gain * 0.7],
    ),
  ]);

// ---- balls, taps and paper

/** Iron on wood. */
const ballDrop = (kind: number) => {
  const pitch = [147, 165, 131, 175, 156][kind] ?? 150;
  return together([
    [0, woodblock(pitch * 2.2, 0.22), 0.9],
    [0, thud(pitch * 0.9, 0.26), 0.5],
    [0, marimba(pitch * 1.5, 0.3), 0.4],
    [0.1 + kind * 0.008, woodblock(pitch * 2.4, 0.14), 0.3],
  ]);
};

/** A tap that blows out water and foam: a soft boom, a cork, and spray. */
const blast = (kind: number) => {
  const pitch = [62, 68, 58, 73, 65][kind] ?? 65;
  const spray = band(noise(0.7, 70 + kind), (time) => 1500 * 0.22 ** (time / 0.5) + 180, 1.2);
  return together([
    [0, thud(pitch * 1.8, 0.6), 0.7],
    [0, pop(190 + kind * 16, 0.17, 1.8), 1],
    [0.01, shaped(spray, decay(0.008, 0.12)), 1.7],
    ...bubbles(0.3, 3, 80 + kind, 320).map(
      ([start, each, gain = 1]): Entry => [0.28 + start, each, gain * 0.5],
    ),
  ]);
};
/** The same from over there. */
const distant = (kind: number) => muffle(blast((kind + 2) % 5), 900 - kind * 60, 2);

const whistle = (kind: number) =>
  ocarina(step(kind ? 6 : 7), kind ? 0.95 : 0.8, (share) => -0.52 * share ** 1.4);

const splash = (kind: number) => {
  const water = band(noise(0.8, 90 + kind), (time) => (1300 + kind * 130) * 0.4 ** (time / 0.4) + 260, 0.9);
  return together([
    [0, pop(190 + kind * 22, 0.12, 1.4), 0.8],
    [0.03, shaped(water, decay(0.03, 0.12)), 1],
    ...bubbles(0.4, 5, 95 + kind, 300).map(
      ([start, each, gain = 1]): Entry => [0.2 + start, each, gain * 0.8],
    ),
  ]);
};

/** Thick paper takes a ball: a drum, a tear, a pencil that rolls away. */
const impact = (kind: number) => {
  const pitch = [98, 110, 87, 117, 104][kind] ?? 100;
  return together([
    [0, thud(pitch * 1.4, 0.34), 0.7],
    [0, woodblock(pitch * 3.4, 0.2), 0.8],
    [0.03, rustle(0.26, 3, 1900 + kind * 160, 100 + kind), 1.1],
    ...[0.2, 0.27, 0.33].map((start, i): Entry => [start, woodblock(620 + i * 60 + kind * 30, 0.08), 0.16]),
  ]);
};

const creak = (pitch: number, seconds: number, way: number) =>
  shaped(
    band(
      ocarina(pitch, seconds, (share) => way * share + 0.05 * Math.sin(share * 40)),
      pitch * 2,
      1.4,
    ),
    swell(seconds, 0.2, 0.4),
  );

/** It leans over with a groan, grows soft, and the bath closes over it. */
const sinking = () =>
  together([
    [0, creak(208, 0.9, -0.2), 0.5],
    [0.45, creak(165, 0.9, -0.3), 0.5],
    [0.2, rustle(0.7, 4, 1300, 111), 0.25],
    [0.9, shaped(muffle(noise(1.5, 112), 700, 2), swell(1.5, 0.3, 0.6)), 2.4],
    ...bubbles(1.7, 26, 113, 190).map(([start, each, gain = 1]): Entry => [0.9 + start, each, gain]),
    [2.62, pop(330, 0.1, 1.6), 0.6],
  ]);

const hornAndWake = (notes: readonly number[], seed: number) =>
  together([
    [0, shaped(muffle(noise(2, seed), 620, 2), swell(2, 0.35, 0.6)), 1.5],
    ...notes.flatMap((note, i): Entry[] => [
      [0.1 + i * 0.3, ocarina(step(note), i === notes.length - 1 ? 0.8 : 0.32), 0.5],
      [0.1 + i * 0.3, ocarina(step(note - 2), i === notes.length - 1 ? 0.8 : 0.32), 0.3],
    ]),
  ]);

// ---- who says what; any first half of a remark goes with any second half

const lines = (who: Parameters<typeof say>[0], name: string, texts: readonly string[], beat?: number) =>
  numbered(
    name,
    texts.map((text, i) => () => say(who, melody(text, beat), i + 1)),
  );

const laugh = (kind: number) =>
  crowd(
    CROCODILE,
    kind % 2 ? ['4 3 4 3 2 1-\\', '3 2 3 2 1 0-\\'] : ['2 4 2 4 2 0-', '1 3 1 3 1 0-'],
    0.12 + kind * 0.006,
  );
const jumping = (kind: number) =>
  together([
    [
      0,
      crowd(
        CROCODILE,
        [
          ['2 4--/', '1 3--/'],
          ['4---\\', '3---\\', '5---\\'],
          ['1 2 5--/', '2 3 4--/'],
        ][kind] ?? [],
        0.17,
      ),
    ],
    [0.62 + kind * 0.08, splash(kind), 0.7],
    [0.86 + kind * 0.08, splash(kind + 1), 0.6],
  ]);
/** A remark that the whole crew cheers. */
const cheered = (text: string, seed: number) =>
  together([
    [0, say(CAPTAIN, melody(text), seed)],
    [0.28, say(GUNNER, melody('2 4--/', 0.17), seed + 4), 0.5],
    [0.34, say(LOOKOUT, melody('1 3--/', 0.17), seed + 8), 0.4],
  ]);

export default {
  seaLoopMain: loop(openSea),
  seaLoopSoft: loop(softSea),
  shipsBell: sound(() =>
    together([
      [0, bell(step(2), 1.3)],
      [0.32, bell(step(2), 1.6), 0.8],
    ]),
  ),
  ...variants('ambientSplash', 3, lapping),

  sfxClick: sound(() =>
    together([
      [0, woodblock(740, 0.06)],
      [0, pop(520, 0.04, 0.5), 0.4],
    ]),
  ),
  ...variants('sfxBallDrop', 5, ballDrop),
  ...variants('sfxWhistle', 2, whistle),
  sfxWhoosh: sound(() =>
    together([
      [0, swoosh(0.9, 260, 1300)],
      [0.5, swoosh(0.4, 900, 300), 0.4],
    ]),
  ),
  sfxHolderOpen: sound(() =>
    together([
      [0, woodblock(262, 0.16), 0.8],
      [0.05, rustle(0.26, 2, 900, 121), 0.5],
      [0.3, woodblock(175, 0.24)],
      [0.3, thud(92, 0.24), 0.6],
    ]),
  ),
  ...variants('sfxCannonFire', 5, blast),
  ...variants('sfxDistantFire', 4, distant),
  ...variants('sfxSplash', 4, splash),
  ...variants('sfxImpact', 5, impact),
  'sfxShipSink.mp3': sound(sinking),
  sfxShipEnter: sound(() => hornAndWake([-3, -3, -1], 131)),
  sfxShipExit: sound(() => hornAndWake([-1, -3, -5], 132)),
  ...variants('sfxCrocAbandonShip', 3, jumping),
  ...variants('sfxCrocLaugh', 4, laugh),

  dialogueIntroReride: sound(() => say(CAPTAIN, melody('2- 0 1 2-/ 4 3 1 2 0--\\', 0.17), 1)),
  dialogueIntroCannon: sound(() => say(GUNNER, melody('0 2 4- 3 2 4--/', 0.16), 2)),
  ...lines(LOOKOUT, 'dialogueSpotted', [
    '2 4-/ 3--',
    '4- 4- 2 3-/',
    '1 2 3 4--/',
    '3-/ 1 3--',
    '4 2 4 2 4--/',
  ]),
  ...lines(
    CAPTAIN,
    'dialogueLoadCannons',
    ['3- 1 2 0-\\', '2 2 4- 1--\\', '4- 2 3 1-\\', '1 3 2- 0--', '3 3 1 4- 0-\\'],
    0.17,
  ),
  ...lines(
    CAPTAIN,
    'dialoguePegsFire',
    ['2/ 5---\\', '4-- 2--\\', '1 2 5---\\', '5---\\', '3 3 5---\\'],
    0.16,
  ),
  ...lines(GUNNER, 'dialogueCannonFire', ['1 4--/', '3 3 4-/', '2- 4--', '0 2 4--/', '4 1 4-/'], 0.15),
  ...lines(CAPTAIN, 'dialogueMissedPrefix', ['2-- 1 1-/', '3- 1- 2-', '1-- 2 1-/'], 0.16),
  ...lines(
    CAPTAIN,
    'dialogueMissedSuffix',
    ['1 2 1 0--\\', '2 0 1- 0-', '1 1 2 1 0-', '3 2 0--\\', '0 2- 1 0-'],
    0.16,
  ),
  ...lines(CAPTAIN, 'dialogueDamagedPrefix', ['1 3-/ 2-', '2 2 4-/', '3- 2 3-/'], 0.16),
  ...lines(
    CAPTAIN,
    'dialogueDamagedSuffix',
    ['3 1 2 0--', '2 3 1- 0-', '4 2 1 0--', '1 3 2 0-', '3- 1 1 0-'],
    0.16,
  ),
  ...numbered(
    'dialogueSunkPrefix',
    ['2 4--/', '4 3 5--/', '1 3 5--/'].map((text, i) => () => cheered(text, i + 1)),
  ),
  ...lines(
    CAPTAIN,
    'dialogueSunkSuffix',
    ['4 2 3 5--/', '3 5 4 2-- 5-', '5 3 5 3 4--', '2 3 4 5---', '4- 5 2 5--/'],
    0.15,
  ),
} as Art;
