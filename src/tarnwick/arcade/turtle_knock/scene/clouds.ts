import { createCoreFactory } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineComponent, defineSystem, type Instance } from '../../../core/declare';
import { chooseRandomElement } from '../../../core/helpers/arrayUtils';
import { randomNumber } from '../../../core/helpers/randomUtils';
import { layers } from '../constants';
import { getWorldCloudData } from './scenery';

const CLOUD_COUNT = 5;
const MAX_X = 1280;
const SPAWN_WIDTH = 30;
const Y = [100, 300] as const;
const SPEED = [10, 30] as const; // pixels a second, to the left
const EXIT_X = -200;

const tkCloud = defineComponent({ type: 'tkCloud', state: { velocity: 0 } });
export const cloudParts = [tkCloud];
declare global {
  interface Components {
    tkCloud: Instance<typeof tkCloud>;
  }
}

/** Clouds drift over the sky, whatever the world's scroll; one that has gone is followed by another. */
export const cloudManager = ({ engine }: Context) => {
  function create(worldNum: number, stageWidth: number, isInitial: boolean) {
    const { texture, isFlipped, xOffset } = chooseRandomElement(getWorldCloudData(worldNum));
    const edge = stageWidth + xOffset;
    const id = createCoreFactory({ engine }).createSprite({
      texture,
      x: isInitial ? randomNumber(0, MAX_X) : randomNumber(edge, edge + SPAWN_WIDTH),
      y: randomNumber(...Y),
      scaleX: isFlipped ? -1 : 1,
      layer: layers.CLOUD,
    });
    engine.entityApi.addComponent(id, [
      { type: 'tkCloud', params: { velocity: randomNumber(...SPEED) } },
      'arcadeGame',
    ]);
  }

  return defineSystem({
    id: 'cloudManager',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'clouds', components: ['tkCloud', 'position'] }],
    system({ game, data, camera, clouds }, dt) {
      const { currentWorldNum } = data.state;
      const { virtualWidth } = camera.state;
      if (game.state.cloudState === 'setupRound') {
        engine.entityApi.destroyAllEntitiesInList(clouds);
        for (let i = 0; i < CLOUD_COUNT; i += 1) create(currentWorldNum, virtualWidth, true);
        game.state.cloudState = 'processClouds';
      } else if (game.state.cloudState === 'processClouds') {
        if (clouds.length < CLOUD_COUNT) create(currentWorldNum, virtualWidth, false);
        for (const { id, tkCloud, position } of clouds) {
          position.state.x -= tkCloud.state.velocity * dt;
          if (position.state.x < EXIT_X) engine.entityApi.destroy(id);
        }
      }
    },
  });
};
