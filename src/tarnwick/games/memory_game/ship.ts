import { createClouds } from '../../common/effects';
import { createPartsOf } from '../../common/parts';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { chooseRandomElement, duplicateThenRandomise } from '../../core/helpers/arrayUtils';
import { randomNumber } from '../../core/helpers/randomUtils';
import { SLEEP } from '../common/activity';
import { BARRELS, CANNON, CLOUDS, SHIP, SKY } from './assets';

const LAYERS = { sky: 1, clouds: 2, ship: 10, cannons: 15, barrels: 20 };

/** In the 1024 by 768 layout; higher layers lie nearer. */
type Thing = { x: number; y: number; layer: number };
const DECK = { x: -128, y: 11, width: 1280 };
const CANNONS: readonly Thing[] = [
  { x: -140, y: 610, layer: 0 },
  { x: -215, y: 659, layer: 1 },
  { x: -270, y: 709, layer: 2 },
];
const BARREL: Thing = { x: 468, y: 657, layer: 1 };
const BARREL_PILES: readonly (readonly Thing[])[] = [
  [
    { x: 628, y: 658, layer: 1 },
    { x: 707, y: 673, layer: 2 },
  ],
  [
    { x: 938, y: 650, layer: 1 },
    { x: 990, y: 673, layer: 2 },
  ],
  [
    { x: 1016, y: 644, layer: 1 },
    { x: 1044, y: 562, layer: 3 },
    { x: 1072, y: 659, layer: 2 },
  ],
];

const SKY_CLOUDS = {
  textures: CLOUDS,
  count: [3, 6],
  x: [-100, 3000],
  y: [-100, 500],
  alpha: [0.6, 0.9],
  scale: [0.3, 1],
  speed: [-1, 0],
  layers: [LAYERS.clouds],
} as const;

const someOf = <Each>(list: readonly Each[], fewest: number) =>
  duplicateThenRandomise(list).slice(0, randomNumber(fewest, list.length));

/** The deck of a ship under its mainsail. Who comes again finds its cannons and barrels in other places. */
export const ship = (context: Context) =>
  defineSystem({
    id: 'mem_background',
    entities: [],
    singleton: [
      { name: 'game', component: 'memGameState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, camera }) {
      if (game.state.backgroundState !== 'init') return;
      game.state.backgroundState = SLEEP;
      const { createContainer, createSprite } = createCoreFactory(context);
      const placeOf = ({ x, y }: { x: number; y: number }) => ({
        x: camera.translateX(x),
        y: camera.translateY(y),
      });
      const place = (texture: string, thing: Thing, layer: number) =>
        createSprite({ texture, ...placeOf(thing), layer: layer + thing.layer });

      createSprite({ texture: SKY, scaleX: camera.state.virtualWidth, scaleY: 1, layer: LAYERS.sky });
      const parts = createPartsOf(context, createContainer({ ...placeOf(DECK), layer: LAYERS.ship }));
      parts.sprite('left', { texture: SHIP });
      parts.sprite('right', { texture: SHIP, x: DECK.width, scaleX: -1 });
      for (const cannon of someOf(CANNONS, 1)) place(CANNON, cannon, LAYERS.cannons);
      for (const barrel of [BARREL, ...someOf(BARREL_PILES, 0).flat()])
        place(chooseRandomElement(BARRELS), barrel, LAYERS.barrels);
      createClouds(context, SKY_CLOUDS);
    },
  });
