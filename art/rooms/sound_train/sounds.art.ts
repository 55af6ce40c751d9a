import type { Art } from '../../making/asset';
import { loop, numbered, sound } from '../../making/sound';
import { bell, pop, rustle, swoosh, thud, woodblock } from '../../sounding/instruments';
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
import { voice } from '../../sounding/voices';

const TURN = 2 * Math.PI;

// the train

/** Three pipes blown by steam: they slide up to their notes and sink when the steam gives out. */
function whistle(seconds: number) {
  const notes = [step(-2), step(0), step(2)];
  const phases = [0, 0, 0];
  const pipes = wave(seconds, (time) => {
    const bend = 1 - 0.07 * 2 ** (-time / 0.04) - 0.05 * Math.max(0, 1 - (seconds - time) / 0.22) ** 2;
    const shake = 1 + 0.003 * Math.sin(TURN * 5.2 * time);
    return notes.reduce((sum, note, i) => {
      const phase = (phases[i] ?? 0) + (TURN * note * bend * shake) / 44100;
      phases[i] = phase;
      return sum + (Math.sin(phase) + 0.22 * Math.sin(2 * phase) + 0.08 * Math.sin(3 * phase)) / 3;
    }, 0);
  });
  const steam = band(noise(seconds, 17), 1500, 0.9);
  const edge = 0.07;
  return shaped(
    together([
      [0, pipes],
      [0, steam, 0.07],
    ]),
    (time) => Math.max(0, Math.min(1, time / edge, (seconds - time) / (edge * 2.4))),
  );
}

/** One breath of the engine; the first of each four is the strongest. */
const chuff = (i: number) => {
  const strength = i % 4 ? 0.62 + (i % 2) * 0.08 : 1;
  const air = band(noise(0.24, 40 + i), (time) => 1050 - 2400 * time, 1.1);
  return together([
    [0, shaped(air, decay(0.012, 0.042)), strength],
    [0, thud(150, 0.18), 0.2 * strength],
  ]);
};
const CHUFF = 0.19;
const CHUFFS = 8;
/** The last breath of a round still sounds when the next one begins. */
const chug = () =>
  together(
    Array.from({ length: CHUFFS + 1 }, (_, i): Entry => [(i - 1) * CHUFF, chuff((i + CHUFFS - 1) % CHUFFS)]),
    CHUFFS * CHUFF,
  );

const braking = () => {
  const squeal = (pitch: number, seconds: number) => {
    let phase = 0;
    return shaped(
      wave(seconds, (time) => {
        phase += (TURN * pitch * (1 - (0.16 * time) / seconds + 0.004 * Math.sin(TURN * 31 * time))) / 44100;
        return Math.sin(phase) + 0.3 * Math.sin(2 * phase);
      }),
      swell(seconds, 0.3, 0.5),
    );
  };
  const steam = shaped(
    muffle(
      band(noise(1.5, 5), (time) => 1900 - 800 * time, 0.9),
      1700,
      2,
    ),
    decay(0.12, 0.26),
  );
  return together([
    [0, squeal(1180, 0.85), 0.12],
    [0.05, squeal(885, 0.8), 0.1],
    [0.72, woodblock(196, 0.2), 0.5],
    [0.84, woodblock(165, 0.2), 0.35],
    [0.8, steam, 0.7],
  ]);
};

/** Small bright bells and crackle, thrown out by the wheels. */
const sparks = (seed: number) => () => {
  const throwDice = dice(seed);
  const count = 9 + (seed % 4);
  const bits = Array.from({ length: count }, (_, i): Entry => {
    const start = 0.42 * (i / count) ** 1.3 + throwDice() * 0.03;
    return [start, bell(step(2 + Math.floor(throwDice() * 8)), 0.22), 0.32 * (1 - i / (count + 4))];
  });
  const crackle = Array.from({ length: 22 }, (): Entry => {
    const grain = shaped(
      band(noise(0.02, Math.ceil(throwDice() * 999)), 2400 + 2600 * throwDice(), 2),
      decay(0.001, 0.004),
    );
    return [throwDice() ** 1.6 * 0.5, grain, 0.5 + throwDice() * 0.5];
  });
  return muffle(together([...bits, ...crackle, [0, swoosh(0.4, 500, 1500), 0.5]]), 2600);
};

/** Two short calls of a friendly horn. */
const horn = () => {
  const call = (seconds: number) => {
    const phases = [0, 0];
    const reeds = wave(seconds, () =>
      [step(-6), step(-4)].reduce((sum, note, i) => {
        phases[i] = ((phases[i] ?? 0) + note / 44100) % 1;
        return sum + ((phases[i] ?? 0) * 2 - 1) * 0.5;
      }, 0),
    );
    return shaped(muffle(reeds, 1500, 2), (time) =>
      Math.max(0, Math.min(1, time / 0.02, (seconds - time) / 0.05)),
    );
  };
  return together([
    [0, call(0.16)],
    [0.24, call(0.36)],
  ]);
};

// its people: lower than other Vaverizas, since they are grown up

const happy = [
  () =>
    voice({ glide: [330, 520, 660, 560], seconds: 0.55, mouth: [0.4, 1, 1, 0.7], vibrato: 0.03, seed: 21 }),
  () =>
    together([
      [0, voice({ glide: [380, 560], seconds: 0.2, mouth: [0.5, 1], seed: 22 })],
      [0.22, voice({ glide: [440, 700, 600], seconds: 0.42, mouth: [0.6, 1, 0.9], vibrato: 0.03, seed: 23 })],
    ]),
  () =>
    voice({
      glide: [420, 350, 560, 740, 620],
      seconds: 0.68,
      mouth: [0.2, 0.6, 1, 1, 0.6],
      vibrato: 0.035,
      seed: 24,
    }),
];
const sad = () =>
  voice({
    glide: [400, 420, 330, 235],
    seconds: 0.8,
    mouth: [0.5, 0.4, 0.2, 0],
    vibrato: 0.02,
    breath: 0.1,
    seed: 25,
  });

/** "Hooray", each time another way. */
const faster = [
  () =>
    voice({
      glide: [300, 420, 860, 940, 700],
      seconds: 0.8,
      mouth: [0, 0.4, 1, 1, 1.2],
      vibrato: 0.03,
      seed: 31,
    }),
  () =>
    together([
      [0, voice({ glide: [430, 560], seconds: 0.16, mouth: [0.8, 1], seed: 32 })],
      [
        0.17,
        voice({
          glide: [520, 900, 980, 860],
          seconds: 0.62,
          mouth: [0.3, 1.4, 2, 1.8],
          vibrato: 0.03,
          seed: 33,
        }),
      ],
    ]),
  () =>
    together(
      [0, 0.17, 0.34].map(
        (start, i): Entry => [
          start,
          voice({
            glide: [460 + i * 90, 720 + i * 110, 600 + i * 90],
            seconds: 0.19 + (i === 2 ? 0.22 : 0),
            mouth: [0.4, 1],
            vibrato: 0.025,
            seed: 34 + i,
          }),
        ],
      ),
    ),
];

// what stands beside the line: each sound fits the movement that it goes with

const syllable = (pitch: number, seconds: number, rise = 1.5) =>
  voice({
    glide: [pitch, pitch * rise, pitch * 0.85],
    seconds,
    mouth: [0.4, 1.1, 0.6],
    vibrato: 0.05,
    breath: 0.12,
    seed: 51,
  });
const clucks = [
  () =>
    together([
      [0, syllable(420, 0.1)],
      [0.14, syllable(440, 0.1)],
      [0.3, syllable(520, 0.36, 1.9)],
    ]),
  () =>
    together([
      [0, syllable(470, 0.11)],
      [0.17, syllable(400, 0.12, 1.3)],
      [0.36, syllable(440, 0.1)],
    ]),
  () =>
    together([
      [0, syllable(520, 0.26, 1.8)],
      [0.34, syllable(430, 0.1)],
      [0.48, syllable(410, 0.11, 1.3)],
    ]),
];

const coopJump = () =>
  together([
    [0, pop(170, 0.16, 1.3), 0.8],
    [0, woodblock(247, 0.2), 0.4],
    [0.42, thud(105, 0.25), 0.8],
    [0.42, woodblock(196, 0.25)],
    [0.5, woodblock(262, 0.18), 0.5],
  ]);

const treeShake = () =>
  muffle(
    together([
      [0, rustle(1, 7, 1700, 4), 0.8],
      [0.02, rustle(0.9, 6, 800, 9)],
      [0.05, woodblock(131, 0.2), 0.3],
    ]),
    1900,
    2,
  );

/** Five bees that come, go round and go home. */
const bees = () => {
  const seconds = 2.7;
  return together(
    [172, 196, 205, 231, 247].map((pitch, i): Entry => {
      let phase = 0;
      const buzz = wave(seconds - i * 0.12, (time) => {
        const flight =
          1 + 0.09 * Math.sin(TURN * (0.7 + i * 0.13) * time + i) + 0.02 * Math.sin(TURN * 11 * time);
        phase = (phase + (pitch * flight) / 44100) % 1;
        return (phase * 2 - 1) * (0.7 + 0.3 * Math.sin(TURN * (0.9 + i * 0.2) * time + i * 2));
      });
      return [i * 0.12, shaped(muffle(buzz, 2400, 2), swell(seconds - i * 0.12, 0.15, 0.3)), 0.3];
    }),
  );
};

const birds = () => {
  const wings = (start: number, seed: number, pitch: number) =>
    Array.from({ length: 12 }, (_, i): Entry => {
      const beat = shaped(band(noise(0.08, seed + i), pitch + i * 40, 1.2), swell(0.08, 0.3, 0.6));
      return [start + i * 0.094, beat, 0.9 * (1 - i / 13)];
    });
  const call = (pitch: number) => {
    let phase = 0;
    const tone = wave(0.11, (time) => {
      phase += (TURN * pitch * (1 + 2.2 * time)) / 44100;
      return Math.sin(phase);
    });
    return shaped(tone, swell(0.11, 0.25, 0.5));
  };
  return together([
    ...wings(0.12, 60, 620),
    ...wings(0.2, 80, 820),
    ...[0.1, 0.24, 0.4, 0.62, 0.78].map(
      (start, i): Entry => [start, call([2300, 2700, 2100, 2900, 2500][i] ?? 2300), 0.2],
    ),
  ]);
};

const fruit = () =>
  together(
    [0.3, 0.46, 0.62, 0.68, 0.9].flatMap((land, i): Entry[] => [
      [land, thud(150 + i * 14, 0.2)],
      [land, pop(300 + i * 45, 0.07, 0.4), 0.4],
      [land + 0.28, thud(190 + i * 14, 0.12), 0.25],
    ]),
  );

/** Water that runs: a soft rush with many small bubbles. */
function water(seconds: number, seed: number, bubbles: number) {
  const throwDice = dice(seed);
  const rush = shaped(muffle(band(noise(seconds, seed), 700, 0.6), 1500), swell(seconds, 0.12, 0.35));
  const drops = Array.from({ length: Math.round(seconds * bubbles) }, (): Entry => {
    const size = throwDice();
    return [
      throwDice() * (seconds - 0.12),
      pop(340 + 620 * size, 0.05 + 0.05 * (1 - size), 1),
      0.16 + 0.2 * throwDice(),
    ];
  });
  return together([[0, rush, 0.5], ...drops]);
}

const towerFall = () =>
  together([
    ...[0.08, 0.24, 0.42, 0.54].map(
      (start, i): Entry => [start, woodblock([220, 185, 208, 165][i] ?? 200, 0.2), 0.4],
    ),
    [0.5, swoosh(0.5, 900, 300), 0.5],
    [1, thud(112, 0.4), 0.9],
    [1, woodblock(147, 0.3), 0.8],
    [1.28, thud(140, 0.25), 0.4],
    [1.02, water(0.95, 6, 26), 0.9],
  ]);

const towerSpill = () =>
  together([
    [0.2, woodblock(185, 0.2), 0.3],
    [0.52, pop(240, 0.12, 1.6), 1],
    [0.56, water(1.25, 12, 28), 0.9],
    [1.2, woodblock(165, 0.25), 0.6],
  ]);

const towerFlow = () =>
  together([
    [0.14, woodblock(392, 0.12), 0.3],
    [0.24, woodblock(440, 0.12), 0.3],
    [0.38, water(2.1, 3, 20)],
    [2.62, pop(620, 0.07, 1), 0.3],
  ]);

export default {
  establishingShotWhistle: sound(() =>
    together([
      [0, whistle(0.5)],
      [0.66, whistle(1.9)],
    ]),
  ),
  trainWhistle01: sound(() =>
    together([
      [0, whistle(0.2)],
      [0.3, whistle(0.5)],
    ]),
  ),
  trainChug: loop(chug),
  trainBraking: sound(braking),
  ...numbered(
    'trainSpark',
    Array.from({ length: 9 }, (_, i) => sparks(i + 3)),
    { digits: 2 },
  ),
  truckHorn: sound(horn),
  ...numbered('happyVaveriza', happy, { digits: 2 }),
  sadVaveriza01: sound(sad),
  ...numbered('speedBoostVaveriza', faster, { digits: 2 }),
  ...numbered('chickenCluck', clucks, { digits: 2 }),
  chickenCoopJump: sound(coopJump),
  treeShake: sound(treeShake),
  beeBuzzing: sound(bees),
  birdsFlyAway: sound(birds),
  fruitFall: sound(fruit),
  waterTowerSplash: sound(towerFlow),
  waterTowerFall: sound(towerFall),
  waterTowerSpill: sound(towerSpill),
} satisfies Art;
