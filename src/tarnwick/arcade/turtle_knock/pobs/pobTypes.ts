import type { turtle_knock } from '#art';
import type { TextureOf } from '../../../core/assets/art';
import type { MotionType, Shape } from '../../../physics';
import { BODY_SHAPE as S } from './bodyShapes';
import { MATERIAL as M, type Material } from './materials';

type Picture = TextureOf<typeof turtle_knock>;

export type PobRecord = {
  motionType: MotionType;
  bodyShape: readonly Shape[];
  material: Material;
  health: number;
  wetPoints: number;
  explodePoints: number;
  /** From whole to most damaged; of a turtle: dry, hurt, wet. */
  asset: readonly Picture[];
  width: number; // of the picture
  height: number;
};

type Size = readonly [width: number, height: number];
type Points = readonly [wet: number, exploded: number];

const moving = (
  asset: readonly Picture[],
  [width, height]: Size,
  bodyShape: readonly Shape[],
  material: Material,
  health: number,
  [wetPoints, explodePoints]: Points = [0, 0],
): PobRecord => ({
  motionType: 'dynamic',
  bodyShape,
  material,
  health,
  wetPoints,
  explodePoints,
  asset,
  width,
  height,
});
const SOLID = Number.POSITIVE_INFINITY; // nothing hurts it
const fixed = (picture: Picture, size: Size, shape: readonly Shape[], material = M.METAL): PobRecord => ({
  ...moving([picture], size, shape, material, SOLID),
  motionType: 'static',
});

const turtle = (colour: 'blue' | 'red' | 'green', size: Size) =>
  moving(
    [`tk_turtle_${colour}0001.png`, `tk_turtle_${colour}0002.png`, `tk_turtle_${colour}0003.png`],
    size,
    S.TURTLE,
    M.TURTLE,
    300,
    [1000, 0],
  );
const wood = (size: 'small' | 'med' | 'large', width: number, shape: readonly Shape[], wetPoints: number) =>
  moving(
    [`tk_wood_${size}0001.png`, `tk_wood_${size}0002.png`, `tk_wood_${size}0003.png`],
    [width, 16],
    shape,
    M.WOOD,
    2000,
    [wetPoints, 150],
  );
const glass = (
  size: 'small' | 'med' | 'large' | 'thin',
  picture: Size,
  shape: readonly Shape[],
  wetPoints: number,
) =>
  moving([`tk_glass_${size}0001.png`, `tk_glass_${size}0002.png`], picture, shape, M.GLASS, 1000, [
    wetPoints,
    150,
  ]);

/** Every object of the game. */
export const POB_TYPES = {
  cannonball: moving(['tk_cannon_ball.png'], [16, 16], S.CANNONBALL, M.CANNONBALL, SOLID),
  blueTurtle: turtle('blue', [55, 48]),
  redTurtle: turtle('red', [54, 49]),
  greenTurtle: turtle('green', [54, 49]),
  bomb: moving(['tk_bomb.png'], [65, 65], S.BOMB, M.BOMB, 600, [0, 600]),
  crate: moving(
    ['tk_crate0001.png', 'tk_crate0002.png', 'tk_crate0003.png'],
    [65, 65],
    S.CRATE,
    M.CRATE,
    1500,
    [300, 150],
  ),
  woodLarge: wood('large', 262, S.WOOD_LARGE, 300),
  woodMed: wood('med', 74, S.WOOD_MED, 150),
  woodSmall: wood('small', 54, S.WOOD_SMALL, 100),
  glassLarge: glass('large', [72, 36], S.GLASS_LARGE, 600),
  glassMed: glass('med', [38, 36], S.GLASS_MED, 150),
  glassSmall: glass('small', [21, 21], S.GLASS_SMALL, 100),
  glassThin: glass('thin', [74, 19], S.GLASS_THIN, 300),
  stoneLarge: moving(['tk_stone_large.png'], [72, 36], S.STONE_LARGE, M.STONE, SOLID, [600, 0]),
  stoneMed: moving(['tk_stone_med.png'], [36, 38], S.STONE_MED, M.STONE, SOLID, [150, 0]),
  stoneSmall: moving(['tk_stone_small.png'], [19, 23], S.STONE_SMALL, M.STONE, SOLID, [100, 0]),
  stoneThin: moving(['tk_stone_thin.png'], [72, 19], S.STONE_THIN, M.STONE, SOLID, [300, 0]),
  oilDrum: moving(['tk_oil_drum.png'], [54, 54], S.OIL_DRUM, M.OIL_DRUM, SOLID, [300, 0]),
  wheel: moving(['tk_wheel.png'], [54, 54], S.WHEEL, M.STONE, SOLID, [300, 0]),
  raft: moving(['tk_raft.png'], [264, 64], S.RAFT, M.WOOD, SOLID),
  metalMed: fixed('tk_metal_med.png', [54, 18], S.METAL_MED),
  metalLarge: fixed('tk_metal_large.png', [106, 18], S.METAL_LARGE),
  metalCorner: fixed('tk_metal_corner.png', [42, 42], S.METAL_CORNER),
  metalCircle: fixed('tk_metal_circle.png', [32, 32], S.METAL_CIRCLE),
  metalSquare: fixed('tk_metal_square.png', [28, 28], S.METAL_SQUARE),
  elastic: fixed('tk_elastic0001.png', [106, 16], S.ELASTIC, M.ELASTIC),
} satisfies Record<string, PobRecord>;

export type PobType = keyof typeof POB_TYPES;
export const isTurtleType = (type: PobType) => type.endsWith('Turtle');

/** One object of a level, as the level's data place it. */
export type PobDef = {
  pobType: PobType;
  /** The body's centre in world pixels. */
  x: number;
  y: number;
  rotation: number; // degrees, clockwise on screen
};

export type Level = {
  /** For those who design levels. */
  idea: string;
  numShots: number;
  /** Scores for two and three stars. */
  twoStar: number;
  threeStar: number;
  pobDefs: readonly PobDef[];
};
