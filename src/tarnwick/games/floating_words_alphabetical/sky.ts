import { createClouds } from '../../common/effects';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { CLOUDS_AR, SKY_GRADIENT, STATIC_CLOUD } from './assets';

const SKY_LAYER = 1;
/** In the 1024 by 768 layout. */
const BANK = { x: -128, y: 580, layer: 4 };

/** The nearer, the larger and the faster. */
const CLOUD_DATA = [
  { count: 10, layer: 2, scale: [0.2, 0.3], rise: 3 },
  { count: 8, layer: 3, scale: [0.4, 0.6], rise: 5 },
  { count: 5, layer: 5, scale: [0.8, 1], rise: 8 },
] as const;

/** Clouds rush up, so that everybody seems to fall towards the town below. */
export const sky = (context: Context) =>
  defineSystem({
    id: 'fwa_background_creation',
    entities: [],
    singleton: [
      { name: 'game', component: 'fwaGameState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game, camera }) {
      if (game.state.backgroundState !== 'init') return;
      game.state.backgroundState = SLEEP;
      const { createSprite } = createCoreFactory(context);
      createSprite({ texture: SKY_GRADIENT, layer: SKY_LAYER, scaleX: camera.state.virtualWidth });
      createSprite({
        texture: STATIC_CLOUD,
        layer: BANK.layer,
        x: camera.translateX(BANK.x),
        y: camera.translateY(BANK.y),
      });
      for (const { count, layer, scale, rise } of CLOUD_DATA)
        createClouds(context, {
          textures: CLOUDS_AR,
          count: [count, count],
          x: [-200, 900],
          y: [50, 700],
          alpha: [0.86, 0.86],
          scale,
          speed: [0, 0],
          rise,
          layers: [layer],
        });
    },
  });
