import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';

const BG_ID = 'UnderwaterBackground';
const BG_LAYER = 1;

/** `left` in the 1024 by 768 layout; without it the picture begins at the stage's edge. */
export const createBackground =
  (texture: string, left?: number) =>
  ({ engine }: Context) =>
    defineSystem({
      id: 'underwater_background',
      entities: [],
      singleton: [
        { name: 'camera', component: 'camera' },
        { name: 'loader', component: 'loader' },
      ],
      system({ camera, loader }) {
        if (!loader.state.needsToLaunchView) return;
        const x = left === undefined ? 0 : camera.translateX(left);
        createCoreFactory({ engine }).createSprite({ id: BG_ID, texture, x, layer: BG_LAYER });
      },
    });
