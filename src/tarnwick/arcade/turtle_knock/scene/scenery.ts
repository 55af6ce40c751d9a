import type { turtle_knock } from '#art';
import type { TextureOf } from '../../../core/assets/art';
import { layers, WATER_Y_POS } from '../constants';

type Picture = TextureOf<typeof turtle_knock>;
export type SceneryEntry = {
  id: string;
  texture: Picture;
  layer: number;
  /** How far it goes with the world: 0 stays where it is on the screen. */
  ratio: number;
  x: number;
  y: number;
  /** Mirrored, it lies to the left of its place. */
  isFlipped?: true;
  xScale?: number;
};

const STATIC_X_RATIO = 0;
const MIDDLEGROUND_X_RATIO = 0.08;
const FOREGROUND_X_RATIO = 0.6;
const SEAWEED_X_RATIO = 1.1; // nearer than the pobs

const SEAWEED_Y_POS = 680;
const SEAWEED_W = 1026;
const WATER_SURFACE_Y_POS = 590;

type WorldNum = 1 | 2 | 3;
type Look = {
  seaweed: Picture;
  foreground: { y: number; second: Pick<SceneryEntry, 'x' | 'isFlipped'> };
  waterTint: string;
};
const LOOKS: Record<WorldNum, Look> = {
  1: {
    seaweed: 'tk_scenery_world1_and_2_seaweed.png',
    foreground: { y: 425, second: { x: 2500, isFlipped: true } },
    waterTint: '#30b6fc',
  },
  2: {
    seaweed: 'tk_scenery_world1_and_2_seaweed.png',
    foreground: { y: 425, second: { x: 1250 } },
    waterTint: '#3ddcd7',
  },
  3: {
    seaweed: 'tk_scenery_world3_seaweed.png',
    foreground: { y: 396, second: { x: 2500, isFlipped: true } },
    waterTint: '#74ff47',
  },
};
const worldOf = (num: number) => (num in LOOKS ? num : 1) as WorldNum;

export const getWaterOverlayTint = (worldNum: number) => LOOKS[worldOf(worldNum)].waterTint;

/** From the back to the front. */
export function getWorldBGData(worldNum: number): SceneryEntry[] {
  const n = worldOf(worldNum);
  const { seaweed, foreground } = LOOKS[n];
  const middle = {
    texture: `tk_scenery_world${n}_middleground.png`,
    layer: layers.PARALLAX_MID,
    ratio: MIDDLEGROUND_X_RATIO,
    y: 317,
  } as const;
  const fore = {
    texture: `tk_scenery_world${n}_foreground.png`,
    layer: layers.PARALLAX_FORE,
    ratio: FOREGROUND_X_RATIO,
    y: foreground.y,
  } as const;
  return [
    { id: 'gameBG', texture: `gameBG0${n}.png`, layer: layers.BG, ratio: STATIC_X_RATIO, x: 0, y: 0 },
    { id: 'gameMid1', ...middle, x: 0 },
    { id: 'gameMid2', ...middle, x: 1500, isFlipped: true },
    { id: 'gameFore1', ...fore, x: 0 },
    { id: 'gameFore2', ...fore, ...foreground.second },
    {
      id: 'gameWater',
      texture: `tk_world${n}_water.png`,
      layer: layers.WATER,
      ratio: STATIC_X_RATIO,
      x: 0,
      y: WATER_Y_POS,
      xScale: 1280,
    },
    ...[0, 1, 2, 3].map((i) => ({
      id: `gameSeaweed${i + 1}`,
      texture: seaweed,
      layer: layers.WATER_SEAWEED,
      ratio: SEAWEED_X_RATIO,
      x: i * SEAWEED_W,
      y: SEAWEED_Y_POS,
    })),
  ];
}

/** In front of all that swims. */
export const WATER_SURFACE_DATA: readonly SceneryEntry[] = [0, 1280].map((x, i) => ({
  id: `gameWaterSurface${i + 1}`,
  texture: 'tk_water_surface.png',
  layer: layers.WATER_SURFACE,
  ratio: FOREGROUND_X_RATIO,
  x,
  y: WATER_SURFACE_Y_POS,
}));

/** A picture that passes by; mirrored, it lies to the left of its place. */
export type Drifting = { texture: Picture; isFlipped?: true; xOffset: number };
const drifting = (texture: Picture): Drifting => ({ texture, xOffset: 0 });

/** One of them is picked for each new cloud. */
export function getCloudData(worldNum: number): readonly Drifting[] {
  const cloud = (kind: 1 | 2 | 3) => drifting(`tk_scenery_world${worldOf(worldNum)}_cloud${kind}.png`);
  return [cloud(1), cloud(1), cloud(2), cloud(3), { ...cloud(3), isFlipped: true, xOffset: 162 }];
}
/** On the far water. */
export const getFloaterData = (worldNum: number) => [drifting(`tk_floater_world${worldOf(worldNum)}.png`)];
export const getSwimmerData = (worldNum: number) =>
  ([1, 2, 3] as const).map((kind) => drifting(`tk_swimmer_world${worldOf(worldNum)}_${kind}.png`));
