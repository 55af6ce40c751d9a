import type { Shape } from '../../../physics';

const rectangle = (width: number, height: number, x: number, y: number): Shape => ({
  type: 'rectangle',
  width,
  height,
  x,
  y,
});
const circle = (radius: number, x: number, y: number): Shape => ({ type: 'circle', radius, x, y });

export const BODY_SHAPE = {
  CANNONBALL: [circle(8, 0, 0)],
  TURTLE: [circle(21, 2, 0), rectangle(48, 14, 2, 16)],
  BOMB: [rectangle(63, 63, 1, 1)],
  CRATE: [rectangle(63, 63, 1, 1)],
  ELASTIC: [rectangle(100, 8, 3, 3)],
  GLASS_LARGE: [rectangle(68, 33, 1, 1)],
  GLASS_MED: [rectangle(33, 32, 3, 2)],
  GLASS_SMALL: [rectangle(16, 16, 3, 3)],
  GLASS_THIN: [rectangle(68, 16, 3, 1)],
  METAL_MED: [rectangle(52, 16, 1, 1)],
  METAL_LARGE: [rectangle(104, 16, 1, 1)],
  METAL_CORNER: [rectangle(38, 38, 2, 2)],
  METAL_CIRCLE: [circle(14, 2, 2)],
  METAL_SQUARE: [rectangle(25, 25, 1, 1)],
  OIL_DRUM: [circle(25, 2, 2)],
  WHEEL: [circle(25, 2, 2)],
  RAFT: [rectangle(260, 12, 1, -18), circle(25, -103, 12), circle(25, 107, 12)],
  STONE_LARGE: [rectangle(66, 32, 4, 2)],
  STONE_MED: [rectangle(32, 32, 2, 2)],
  STONE_SMALL: [rectangle(16, 16, 1, 3)],
  STONE_THIN: [rectangle(68, 16, 3, 1)],
  WOOD_SMALL: [rectangle(50, 13, 1, 1)],
  WOOD_MED: [rectangle(70, 13, 2, 1)],
  WOOD_LARGE: [rectangle(258, 13, 2, 1)],
};
