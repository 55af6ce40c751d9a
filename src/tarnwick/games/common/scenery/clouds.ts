import { createCoreFactory } from '../../../core/componentFactories';
import { defineComponent, defineSystem, type Instance } from '../../../core/declare';
import { randomNumber } from '../../../core/helpers/randomUtils';
import type { CreateSystem, Prefix } from '../activity';

/** Stage units for a sixtieth of a second. */
export const sceneryCloud = defineComponent({ type: 'sceneryCloud', state: { speed: 0 } });
declare global {
  interface Components {
    sceneryCloud: Instance<typeof sceneryCloud>;
  }
}

const BIG_SPEED = -0.4;
const SMALL_SPEED = -0.2;
const RUSH = 30; // times as fast
const HIGHEST = 50;
const LOWEST = 230;

type Clouds = {
  big: string;
  small: string;
  layer: number;
  /** So far below the upper edge of its picture a cloud begins, such as one that hangs on a thread. */
  top?: number;
  driftInPause?: boolean;
};

/** Three clouds that rush by while the scenery slides, and drift from the first slide on. */
export const createSceneryClouds =
  (prefix: Prefix, { big, small, layer, top = 0, driftInPause = false }: Clouds): CreateSystem =>
  ({ engine }) => {
    const randomHeight = () => randomNumber(HIGHEST, LOWEST) - top;
    function create(texture: string, speed: number, stageWidth: number) {
      const place = { x: randomNumber(1, stageWidth), y: randomHeight(), layer };
      const id = createCoreFactory({ engine }).createSprite({ texture, ...place });
      engine.entityApi.addComponent(id, { type: 'sceneryCloud', params: { speed } });
      engine.entityApi.setIsPauseable(id, !driftInPause);
    }

    return defineSystem({
      id: `${prefix}_cloud`,
      runsInPause: true,
      singleton: [{ name: 'camera', component: 'camera' }],
      entities: [
        { name: 'pieces', components: ['scenery'] },
        { name: 'clouds', components: ['sceneryCloud', 'position', 'display'] },
      ],
      state: { areThere: false, pace: 0 },
      system({ camera, pieces, clouds, state }, dt) {
        const { virtualWidth } = camera.state;
        if (!state.areThere && pieces.length > 0) {
          state.areThere = true;
          create(big, BIG_SPEED, virtualWidth);
          for (let left = 2; left > 0; left -= 1) create(small, SMALL_SPEED, virtualWidth);
        }
        if (pieces.some(({ scenery }) => scenery.state.isComing)) state.pace = RUSH;
        else if (state.pace === RUSH) state.pace = 1;
        for (const { sceneryCloud, position, display } of clouds) {
          position.state.x += sceneryCloud.state.speed * state.pace * dt * 60;
          if (position.state.x < -display.state.width)
            position.move({ x: virtualWidth, y: camera.translateY(randomHeight()) });
        }
      },
    });
  };
