import type { Drawing } from '../../drawing/raster';
import type { Art, Asset } from '../../making/asset';
import { skeleton } from '../../making/skeleton';
import { strips } from '../../rigging/preview';
import type { Rig } from '../../rigging/rig';
import { ENGINE } from './engine';
import { ENGINE_MOVES } from './engineMoves';
import { TRUCK } from './house';
import { COOP_MOVES, TOWER_MOVES, TREE_MOVES } from './propMoves';
import { BIG_TREE, CHICKEN_COOP, WATER_TOWER } from './props';
import { RAILWAYMAN } from './railwayman';
import { RAILWAYMAN_MOVES } from './railwaymanMoves';
import { SPARKLES, STARBURST } from './starburst';
import { TRUCK_MOVES } from './truckMoves';

/** Drawn at twice their size on the stage. */
const HALF = { scale: 0.5, density: 0.65 };

/** The rig as one of its skins dresses it. */
const dressed = (rig: Rig, skin: string): Rig => ({
  ...rig,
  slots: rig.slots.map((slot) => ({
    ...slot,
    pictures: { ...slot.pictures, ...rig.skins?.[skin]?.[slot.name] },
  })),
});

const below = (upper: Drawing, lower: Drawing): Drawing => ({
  width: upper.width,
  height: upper.height + lower.height,
  body: `${upper.body}<g transform="translate(0 ${upper.height})">${lower.body}</g>`,
});

const { idle, lever_pull, ...driversMoves } = RAILWAYMAN_MOVES;
const railwaymen: Asset = {
  ...skeleton(RAILWAYMAN, {
    animations: RAILWAYMAN_MOVES,
    scale: 0.4,
    density: 0.55,
    pages: { 'vaverizaEngineer.png': [] },
  }),
  // each as the game shows him
  strips: () =>
    below(
      strips(dressed(RAILWAYMAN, 'engineer'), { idle, ...driversMoves }),
      strips(dressed(RAILWAYMAN, 'switchOperator'), { idle, lever_pull }),
    ),
};

export default {
  trainEngine: skeleton(ENGINE, { animations: ENGINE_MOVES, ...HALF, pages: { 'trainEngine.png': [] } }),
  engineerVaveriza: railwaymen,
  truck: skeleton(TRUCK, { animations: TRUCK_MOVES, ...HALF, pages: { 'truck.png': [] } }),
  starburst: skeleton(STARBURST, { animations: SPARKLES, density: 0.6, pages: { 'starburst.png': [] } }),
  bigTree: skeleton(BIG_TREE, { animations: TREE_MOVES, ...HALF, pages: { 'bigTree.png': [] } }),
  waterTower: skeleton(WATER_TOWER, { animations: TOWER_MOVES, ...HALF, pages: { 'waterTower.png': [] } }),
  chickenCoop: skeleton(CHICKEN_COOP, { animations: COOP_MOVES, ...HALF, pages: { 'chickenCoop.png': [] } }),
} satisfies Art;
