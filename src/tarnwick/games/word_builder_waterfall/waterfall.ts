import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { picture } from './assets';
import { placeYoungest } from './youngest';

/** On the stage at 1024 by 768; both are as wide as the widest stage. The pool lies before the frogs' feet. */
const FALL = { x: -128, y: 0, layer: 1 };
const POOL = { x: -128, y: 414, layer: 25 };

export const waterfall = (context: Context) => {
  const { createSprite } = createCoreFactory(context);
  return defineSystem({
    id: 'wbw_background',
    entities: [],
    singleton: [
      { name: 'game', component: 'wbwGameState' },
      { name: 'camera', component: 'camera' },
    ],
    system({ game: { state }, camera }) {
      if (state.backgroundState !== 'init') return;
      state.backgroundState = SLEEP;
      const { translateX, translateY } = camera;
      const place = ({ x, y, layer }: typeof FALL) => ({ x: translateX(x), y: translateY(y), layer });
      createSprite({ texture: picture('wbwBackground.png'), ...place(FALL) });
      createSprite({ texture: picture('wbwForeground.png'), ...place(POOL) });
      placeYoungest(context, camera);
    },
  });
};
