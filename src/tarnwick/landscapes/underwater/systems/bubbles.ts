import { createWindowLoop } from '../../../common/effects';
import { createCoreFactory, createMovement } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { chooseRandomElement } from '../../../core/helpers/arrayUtils';
import { randomDecimalNumber } from '../../../core/helpers/randomUtils';

const BACK_LAYER = 10;
const FRONT_LAYER = 30;
const BUBBLES_IN_A_COLUMN = 12;
const COLUMN_WIDTH = 140;
const SPEED = -14; // for a bubble of full size, per 1/60 s

/** Left edge and foot of each column: the higher it stands, the further away it is. */
const COLUMNS = [
  { x: 20, y: 768 },
  { x: 520, y: 390 },
  { x: 892, y: 573 },
  { x: 1150, y: 768 },
];

/** Air rises where something in the picture blows it: `left` is the picture's left edge, in the 1024 by 768 layout. */
export const createBubbles =
  (textures: readonly string[], left?: number) =>
  ({ engine }: Context) => {
    function createColumn(x: number, y: number, column: number, nearness: number) {
      for (let bubble = 0; bubble < BUBBLES_IN_A_COLUMN; bubble += 1) {
        const scale = 0.4 * nearness * randomDecimalNumber(0.7, 1);
        const id = createCoreFactory({ engine }).createSprite({
          id: `cluster_${column}_bubble_${bubble}`,
          texture: chooseRandomElement(textures),
          x: randomDecimalNumber(x, x + Math.floor(COLUMN_WIDTH * nearness)),
          y: y - bubble * randomDecimalNumber(50, 80) * nearness,
          scale,
          layer: y > 400 ? FRONT_LAYER : BACK_LAYER,
        });
        const rising = createMovement({ yVeloc: SPEED * scale });
        engine.entityApi.addComponent(id, [rising, createWindowLoop(undefined, undefined, undefined, y)]);
      }
    }
    return defineSystem({
      id: 'underwater_bubbles',
      entities: [],
      singleton: [
        { name: 'camera', component: 'camera' },
        { name: 'loader', component: 'loader' },
      ],
      system({ camera, loader }) {
        if (!loader.state.needsToLaunchView) return;
        const shift = left === undefined ? 0 : camera.translateX(left);
        COLUMNS.forEach(({ x, y }, column) => {
          createColumn(x + shift, y, column, y / camera.state.virtualHeight);
        });
      },
    });
  };
