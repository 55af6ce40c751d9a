import { createWindowLoop } from '../../../common/effects';
import { createCoreFactory, createMovement } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { BUBBLES_BACK, BUBBLES_FRONT_AR } from '../assets';

const LAYER = 4;
const DISTANCE = 500;
/** Each one longer than the stage; speeds for 1/60 s. */
const BACK_ROW = { textures: [BUBBLES_BACK], count: 3, y: 320, speed: 0.1 };
const FRONT_ROW = { textures: BUBBLES_FRONT_AR, count: 4, y: 450, speed: 0.4 };

export const create = ({ engine }: Context) => {
  function createRow({ textures, count, y, speed }: typeof BACK_ROW | typeof FRONT_ROW) {
    for (let place = 0; place < count; place += 1) {
      const texture = textures[place % textures.length] as string;
      const id = createCoreFactory({ engine }).createSprite({
        texture,
        x: DISTANCE * place,
        y,
        layer: LAYER,
      });
      engine.entityApi.addComponent(id, [createMovement({ xVeloc: speed }), createWindowLoop()]);
    }
  }
  return defineSystem({
    id: 'lava_bubbles',
    entities: [],
    singleton: [{ name: 'loader', component: 'loader' }],
    system({ loader }) {
      if (!loader.state.needsToLaunchView) return;
      createRow(BACK_ROW);
      createRow(FRONT_ROW);
    },
  });
};
