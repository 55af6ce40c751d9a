import type { Art } from '../../making/asset';
import { sound, variants } from '../../making/sound';
import { bell, pop, thud as struck, swoosh, woodblock } from '../../sounding/instruments';
import { withSoftEnds } from '../../sounding/loudness';
import {
  band,
  decay,
  dice,
  type Entry,
  muffle,
  noise,
  type Sound,
  shaped,
  swell,
  together,
  wave,
} from '../../sounding/samples';
import { voice } from '../../sounding/voices';

// The times agree with his movements: the view starts some of these sounds a tenth of a second late.

const thud = (pitch: number, seconds: number) => withSoftEnds(struck(pitch, seconds));

/** A ruler on the edge of a table, after somebody has let go of its end. */
const twang = (pitch = 70, seconds = 0.5) => {
  let phase = 0;
  const wood = wave(seconds, (time) => {
    phase += (pitch * (1 + (0.9 * time) / seconds)) / 44100;
    return (phase % 1) ** 3 * 2 - 0.5;
  });
  return withSoftEnds(shaped(muffle(wood, 1500, 2), decay(0.004, seconds / 5)));
};

/** All of his weight on wood. */
const stomp = (pitch = 78) =>
  together([
    [0, thud(pitch * 1.3, 0.32), 0.8],
    [0, woodblock(pitch * 4, 0.2), 0.8],
    [0.02, twang(pitch, 0.4), 0.8],
  ]);

/** The cone of tin comes down on something hard. */
const clonk = (pitch = 520) =>
  together([
    [0, bell(pitch, 0.5), 0.5],
    [0, woodblock(pitch * 0.6, 0.2), 0.6],
    [0.11, bell(pitch * 1.12, 0.3), 0.16],
  ]);

/** Up with a swoosh, and down. */
const jump = (pitch: number): Sound =>
  together([
    [0.06, swoosh(0.26, 300, 900), 0.22],
    [0.4, stomp(pitch)],
  ]);

type Grunt = Omit<Parameters<typeof voice>[0], 'breath' | 'vibrato'>;
/** He has a deep voice, and a little gravel in it. */
const grunt = (said: Grunt, gravel = 24) =>
  shaped(
    muffle(voice({ vibrato: 0.01, breath: 0.05, ...said }), 2400),
    (time) => 0.84 + 0.16 * Math.sin(2 * Math.PI * gravel * time),
  );

const proud = (i: number) => {
  const low = [118, 104, 126, 110, 132][i] ?? 118;
  return together([
    [0, grunt({ glide: [low, low * 1.1], seconds: 0.16, mouth: [0.2, 0.5], seed: i + 1 }), 0.7],
    [
      0.2,
      grunt({
        glide: [low * 1.1, low * (1.5 + 0.08 * i), low * 1.2],
        seconds: 0.42,
        mouth: [0.5, 1, 0.7],
        seed: i + 7,
      }),
    ],
  ]);
};

/** Up in the air he wonders; on the ground he knows. */
const hurt = (i: number) => {
  const low = [150, 136, 162, 144, 128][i] ?? 150;
  return together([
    [
      0.04,
      grunt({
        glide: [low, low * 1.9, low * 2.3],
        seconds: 0.34,
        mouth: [0.1, 0.5, i % 2 ? 1 : 0.2],
        seed: i + 3,
      }),
      0.7,
    ],
    [0.42, grunt({ glide: [low * 1.1, low * 0.7], seconds: 0.3, mouth: [0.9, 0], seed: i + 11 })],
  ]);
};

const fall = (i: number) =>
  together([
    [0.02, twang(90 + i * 8, 0.4)],
    [0.42, thud(100 + i * 9, 0.4), 0.8],
    [0.42, woodblock(280 + i * 30), 0.8],
    [0.95, clonk(480 + i * 50), 0.7],
  ]);

const LAUGH_BEAT = 0.35;
const laugh = () =>
  together([
    ...Array.from({ length: 6 }, (_, i): Entry => {
      const pitch = 150 - i * 4 + (i % 2) * 14;
      return [
        0.2 + i * LAUGH_BEAT,
        grunt({ glide: [pitch * 1.25, pitch], seconds: 0.27, mouth: [0.6, 1], seed: i + 1 }),
      ];
    }),
    [2.32, grunt({ glide: [150, 210, 230, 190], seconds: 0.6, mouth: [0.6, 1, 1], seed: 9 }), 0.9],
  ]);

const rumble = (seconds: number, loudness: (time: number) => number, seed = 5) =>
  shaped(muffle(noise(seconds, seed), 220, 2), (time) => 5 * loudness(time));

/** The ground trembles, and stones fall from 0.6 seconds on. */
const rubble = () => {
  const throwDice = dice(12);
  const stones = Array.from({ length: 26 }, (_, i): Entry => {
    const size = throwDice();
    const stone = together([
      [0, thud(90 + 90 * size, 0.22), 0.8],
      [0, woodblock(190 + 260 * size, 0.12), 0.5],
    ]);
    return [0.75 + (i * 1.9) / 26 + 0.08 * throwDice(), stone, 0.25 + 0.35 * throwDice()];
  });
  return together([[0, rumble(2.9, swell(2.9, 0.15, 0.4))], ...stones]);
};

const collapse = () =>
  together([
    [0.28, thud(84, 0.5), 0.9],
    [0.28, woodblock(230, 0.25), 0.8],
    [0.3, twang(62, 0.7)],
    [0.56, stomp(96), 0.4],
    [1, clonk(430), 0.6],
    [0.3, rumble(1, decay(0.02, 0.2), 3), 0.6],
  ]);

/** It builds up, bursts, roars for a while, and the cone comes down again. */
const eruption = () => {
  const fire = band(noise(1.5, 8), (time) => 520 - 160 * time, 0.8);
  const throwDice = dice(5);
  const crackle = Array.from(
    { length: 14 },
    (): Entry => [0.7 + 1.1 * throwDice(), pop(160 + 200 * throwDice(), 0.07), 0.3],
  );
  return together([
    [0, rumble(2.1, (time) => Math.min(1, (time / 0.66) ** 2) * Math.min(1, (2.1 - time) / 0.5))],
    [0.64, thud(90, 0.4)],
    [0.64, shaped(muffle(fire, 1200), swell(1.5, 0.05, 0.5)), 2.4],
    ...crackle,
    [2.01, clonk(500), 0.7],
  ]);
};

export default {
  rocketWonPointTripleJump: sound(() =>
    together([
      [0, jump(84)],
      [0.5, jump(78)],
      [1, jump(68), 1.2],
    ]),
  ),
  ...variants('rocketWonPointJump', 5, (i) => jump([80, 72, 88, 76, 92][i] ?? 80), { digits: 2 }),
  ...variants('rocketWonPointGrunt', 5, proud, { digits: 2 }),
  ...variants('rocketLostPointFall', 3, fall, { digits: 2 }),
  ...variants('rocketLostPointGrunt', 5, hurt, { digits: 2 }),
  rocketWonGameLaugh: sound(laugh),
  rocketWonGameRubble: sound(rubble),
  rocketLostGame01: sound(collapse),
  rocketLostGameGrunt01: sound(() =>
    together([
      [0.06, grunt({ glide: [170, 120], seconds: 0.2, mouth: [0.9, 0.2], seed: 4 }), 0.8],
      [0.5, grunt({ glide: [138, 146, 112, 84], seconds: 1.1, mouth: [0.1, 0.5, 0.3, 0], seed: 6 }, 17)],
    ]),
  ),
  rocketTiedGameGrunt: sound(() =>
    together([
      [0.1, grunt({ glide: [84, 92, 110], seconds: 0.6, mouth: [0, 0.1, 0.3], seed: 2 }, 30), 0.6],
      [0.7, grunt({ glide: [130, 190, 176, 120], seconds: 0.8, mouth: [0.5, 1, 1, 0.6], seed: 8 }, 30)],
    ]),
  ),
  rocketTiedGameEruption: sound(eruption),
} satisfies Art;
