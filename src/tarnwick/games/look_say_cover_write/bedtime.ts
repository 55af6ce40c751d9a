import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { BEDTIME_SEA } from './assets';

const LAYER = 2; // over the sea by day
const X = -128; // in the 1024 by 768 layout

/** Night has fallen in the sea when the game appears. */
export const bedtime = ({ engine }: Context) =>
  defineSystem({
    id: 'fcu_bedtime',
    entities: [],
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'loader', component: 'loader' },
    ],
    system({ camera, loader }) {
      if (!loader.state.needsToLaunchView) return;
      createCoreFactory({ engine }).createSprite({
        texture: BEDTIME_SEA,
        x: camera.translateX(X),
        layer: LAYER,
      });
    },
  });
