import type { Animation, Key } from '../../rigging/animation';
import type { Pose } from '../../rigging/rig';
import { rolled } from './engine';

/** The wheels go round so many times. */
const rolling = (seconds: number, turns: number): Key[] =>
  Array.from(
    { length: turns * 12 + 1 },
    (_, i): Key => [(i * seconds) / (turns * 12), rolled(i * 30), 'even'],
  );

/** What it hears runs from the dot outwards, so many times. */
function listening(seconds: number, times = 1): Key[] {
  const quiet = { sx: 0.86, sy: 0.86 };
  const loud = { sx: 1.06, sy: 1.06 };
  const every = seconds / times;
  return Array.from({ length: times }, (_, i) => i * every).flatMap((start) =>
    ['dot', 'wave0', 'wave1', 'wave2'].flatMap((part, i): Key[] => [
      [start, { [part]: quiet }],
      [start + every * (0.06 + i * 0.12), { [part]: quiet }],
      [start + every * (0.24 + i * 0.12), { [part]: loud }, 'out'],
      [start + every * 0.98, { [part]: quiet }],
      [start + every, { [part]: quiet }],
    ]),
  );
}

/** One stroke of the engine: it draws breath, then puffs through its horn. */
const puff = (start: number, seconds: number, strength: number, lean = 0): Key[] => {
  const body = (low: number, rot = 0): Pose => ({
    pencil: { y: low * strength, rot: lean + rot * strength },
  });
  const horn = (wide: number, high: number, rot: number): Pose => ({
    horn: { sx: 1 + wide * strength, sy: 1 + high * strength, rot: lean * 5 + rot * strength },
  });
  return [
    [start, { ...body(0), ...horn(0, 0, 0) }],
    [start + seconds * 0.3, { ...body(2, 0.25), ...horn(0.05, -0.08, -1) }],
    [start + seconds * 0.5, { ...body(-3, -0.35), ...horn(-0.05, 0.11, 2) }, 'out'],
    [start + seconds, { ...body(0), ...horn(0, 0, 0) }],
  ];
};

const blurred = Object.fromEntries(
  ['Rear', 'Middle', 'Front'].map((name) => [`wheel${name}`, [[0, 'blurred']]] as const),
);

/** The driver stands behind it by himself, so its cab hardly moves. */
export const ENGINE_MOVES = {
  idle: {
    seconds: 2.4,
    isLoop: true,
    keys: [[0, rolled(0)], [2.4, rolled(0)], ...listening(2.4), ...puff(0, 1.2, 0.5), ...puff(1.2, 1.2, 0.5)],
  },
  speedNormal: {
    seconds: 0.76,
    isLoop: true,
    keys: [...rolling(0.76, 2), ...listening(0.76), ...puff(0, 0.38, 1), ...puff(0.38, 0.38, 1)],
  },
  speedFast: {
    seconds: 0.48,
    isLoop: true,
    keys: [
      ...rolling(0.48, 2),
      ...listening(0.48),
      ...puff(0, 0.24, 1.25, -1.6),
      ...puff(0.24, 0.24, 1.25, -1.6),
    ],
    show: blurred,
  },
} satisfies Record<string, Animation>;
