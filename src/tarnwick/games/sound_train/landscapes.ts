import type { TextureOf } from '../../core/assets/art';
import type { TrainArt } from './assets';
import type { PropKind } from './props';

type Place = { x: number; y: number; layer: number };
type Part = Place & ({ texture: TextureOf<TrainArt> } | { prop: PropKind });

/** What the train rides past on one way, from left to right. */
export const LANDSCAPES: readonly (readonly Part[])[] = [
  [
    { texture: 'mountainArch.png', x: 7, y: 2, layer: 10 },
    { prop: 'chickenCoop', x: 2000, y: 650, layer: 2 },
    { texture: 'grassHill.png', x: 2600, y: 350, layer: 10 },
  ],
  [
    { prop: 'bigTree', x: 55, y: 400, layer: 10 },
    { prop: 'waterTower', x: 800, y: 650, layer: 7 },
    { texture: 'farHill.png', x: 774, y: 43, layer: 5 },
    { texture: 'grassHill.png', x: 2600, y: 350, layer: 10 },
  ],
  [
    { texture: 'farHill.png', x: 7, y: 43, layer: 5 },
    { texture: 'mountainArch.png', x: 2000, y: 2, layer: 2 },
  ],
  [
    { prop: 'chickenCoop', x: 100, y: 650, layer: 2 },
    { texture: 'farHill.png', x: 550, y: 43, layer: 5 },
    { prop: 'bigTree', x: 1900, y: 400, layer: 10 },
    { texture: 'grassHill.png', x: 2400, y: 350, layer: 10 },
  ],
  [
    { texture: 'farHill.png', x: -500, y: 43, layer: 5 },
    { prop: 'waterTower', x: 200, y: 650, layer: 7 },
    { texture: 'mountainArch.png', x: 1100, y: 2, layer: 10 },
    { texture: 'grassHill.png', x: 2600, y: 350, layer: 10 },
  ],
  [
    { texture: 'mountainArch.png', x: -200, y: 2, layer: 10 },
    { prop: 'bigTree', x: 1400, y: 400, layer: 10 },
    { texture: 'farHill.png', x: 1650, y: 43, layer: 5 },
  ],
];
