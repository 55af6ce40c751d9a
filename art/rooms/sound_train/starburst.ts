// A sparkle for what is well done. The game shows it at a tenth to a third of its size.
import { fill, shape } from '../../drawing/paint';
import { C } from '../../drawing/palette';
import { oval, star } from '../../drawing/shapes';
import type { Animation, Key } from '../../rigging/animation';
import { type Rig, slot } from '../../rigging/rig';

const glow = () =>
  `<radialGradient id="sparkle"><stop stop-color="#fffbe0" stop-opacity=".9"/><stop offset="1" stop-color="#ffe27a" stop-opacity="0"/></radialGradient>${fill(oval(0, 0, 150), 'url(#sparkle)')}`;
const sparkle = (r: number, colour: string) => () =>
  shape(star(0, 0, r, 4, 0.3), colour, r * 0.07, { line: r * 0.1 });

const RAYS = 5;
const rays = Array.from({ length: RAYS }, (_, i) => `ray${i}`);

export const STARBURST: Rig = {
  bones: {
    root: ['', 0, 0],
    glow: ['root', 0, 0],
    ...Object.fromEntries(rays.map((name) => [name, ['root', 0, 0] as const])),
    star: ['root', 0, 0],
  },
  slots: [
    slot('glow', 'glow', glow),
    ...rays.map((name, i) => slot(name, name, sparkle(52, [C.white, C.gold, C.coral][i % 3] ?? C.white))),
    slot('star', 'star', sparkle(170, C.gold)),
  ],
};

const NONE = { sx: 0, sy: 0 };

/** It shines up, turns a little and is gone; small ones fly out of it. */
const burst = (seconds: number, turn: number, reach: number): Animation => ({
  seconds,
  isLoop: true,
  keys: [
    [0, { star: { ...NONE, rot: -turn }, glow: NONE }],
    [seconds * 0.3, { star: { sx: 1.12, sy: 1.12 }, glow: { sx: 1.2, sy: 1.2 } }, 'out'],
    [seconds * 0.45, { star: { sx: 0.92, sy: 0.92, rot: turn * 0.3 }, glow: {} }],
    [seconds * 0.8, { star: { ...NONE, rot: turn }, glow: NONE }, 'in'],
    [seconds, { star: { ...NONE, rot: turn }, glow: NONE }],
    ...rays.flatMap((name, i): Key[] => {
      const angle = ((i + 0.4) / RAYS) * 2 * Math.PI;
      const [x, y] = [Math.cos(angle) * reach, Math.sin(angle) * reach];
      const start = seconds * (0.2 + (i % 3) * 0.04);
      return [
        [0, { [name]: NONE }],
        [start, { [name]: NONE }],
        [start + seconds * 0.3, { [name]: { x: x * 0.86, y: y * 0.86, rot: turn } }, 'out'],
        [start + seconds * 0.55, { [name]: { x, y: y + 26, rot: turn * 2, ...NONE } }, 'in'],
        [seconds, { [name]: NONE }, 'jump'],
      ];
    }),
  ],
});

export const SPARKLES = { starburst1: burst(0.9, 45, 230), starburst2: burst(1.25, -60, 190) };
