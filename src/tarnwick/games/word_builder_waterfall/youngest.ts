import { cubicEasing } from '../../common/easing';
import { burst, PUFFS } from '../../common/effects';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { picture } from './assets';

const IN_WATER = 'youngestFrog';
const IN_AIR = 'leapingFrog';

/** In the 1024 by 768 layout, over the pool. */
const REST = { texture: picture('wbwYoungest.png'), x: 427, y: 494, layer: 26 };
const TAKE_OFF = { texture: picture('wbwLeaper.png'), x: 407, y: 486, layer: 42 };
const SPLASH = { x: 432, y: 540, width: 100, height: 20, layer: 27, kinds: [PUFFS] };

const HEIGHT = 46;
const SECONDS_UP = 0.3;
const LEAPS = 2;

/** Too small for letters yet, it looks on from the pool. */
export function placeYoungest(context: Context, { translateX, translateY }: Components['camera']) {
  const { entityApi } = context.engine;
  const place = ({ x, y, ...more }: typeof REST) => ({ ...more, x: translateX(x), y: translateY(y) });
  const { createSprite } = createCoreFactory(context);
  createSprite({ id: IN_WATER, ...place(REST) });
  createSprite({ id: IN_AIR, ...place(TAKE_OFF), alpha: 0 });
  for (const id of [IN_WATER, IN_AIR]) entityApi.addComponent(id, createTween());
}

/** For joy at a word that is right. */
export function leap(context: Context, { translateX, translateY }: Components['camera']) {
  const { getComponent } = context.engine.entityApi;
  const delay = 2 * LEAPS * SECONDS_UP;
  for (const [id, now, afterwards] of [
    [IN_WATER, 0, 1],
    [IN_AIR, 1, 0],
  ] as const) {
    const target = getComponent(id, 'alpha');
    target.state.alpha = now;
    getComponent(id, 'tween').add({
      target,
      duration: 0.01,
      values: { alpha: afterwards },
      props: { delay },
    });
  }
  const position = getComponent(IN_AIR, 'position');
  getComponent(IN_AIR, 'tween').add({
    target: position,
    duration: SECONDS_UP,
    values: { y: translateY(TAKE_OFF.y) - HEIGHT },
    props: { ease: cubicEasing.easeOut, reflect: true, repeatCount: 2 * LEAPS },
  });
  burst(context, { ...SPLASH, x: translateX(SPLASH.x), y: translateY(SPLASH.y) });
}
