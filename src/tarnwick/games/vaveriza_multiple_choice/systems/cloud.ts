import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { randomNumber } from '../../../core/helpers/randomUtils';
import { SLEEP } from '../../common/activity';
import { CLOUD_1, CLOUD_2 } from '../assets';
import * as scene from '../constants';

const CLOUDS = [
  { texture: CLOUD_1, speed: scene.CLOUD_LARGE_SPEED },
  { texture: CLOUD_2, speed: scene.CLOUD_SMALL_SPEED },
  { texture: CLOUD_2, speed: scene.CLOUD_SMALL_SPEED },
];
const PACES: Partial<Record<string, number>> = {
  transitioning: scene.CLOUD_FAST_SPEED_MULTIPLIER,
  waitForUserAnswer: scene.CLOUD_NORMAL_SPEED_MULTIPLIER,
};
const randomHeight = () => randomNumber(scene.SKY_HEIGHT_MIN, scene.SKY_HEIGHT_MAX);

/** Clouds drift, also behind the pause menu, and rush by when the scenery slides. */
export const cloud = ({ engine }: Context) =>
  defineSystem({
    id: 'smc_cloud',
    runsInPause: true,
    singleton: [
      { name: 'game', component: 'smcGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'clouds', components: ['smcCloud', 'position', 'display'] }],
    system({ game, camera, clouds }) {
      const { virtualWidth } = camera.state;
      if (game.state.cloudState === 'init') {
        for (const { texture, speed } of CLOUDS) {
          const place = { x: randomNumber(1, virtualWidth), y: randomHeight(), layer: scene.CLOUD_LAYER };
          const id = createCoreFactory({ engine }).createSprite({ texture, ...place });
          engine.entityApi.addComponent(id, { type: 'smcCloud', init: speed });
          engine.entityApi.setIsPauseable(id, false);
        }
        game.state.cloudState = SLEEP;
      }
      const pace = PACES[game.state.cloudState] ?? 0;
      for (const { smcCloud, position, display } of clouds) {
        const x = position.state.x + smcCloud.state.speed * pace;
        if (x < -display.state.width)
          position.move({ x: virtualWidth, y: camera.translateY(randomHeight()) });
        else position.state.x = x;
      }
    },
  });
