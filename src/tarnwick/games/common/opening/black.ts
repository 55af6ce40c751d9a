import { WHITE_PIXEL } from '../../../core/assets/coreAssets';
import { createCoreFactory, createTween } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';

type Stage = Pick<Context, 'engine'>;

const BLACK = 'black';
/** Over all but the Skip button and the popups. */
const BLACK_LAYER = 1002;

function cover({ engine }: Stage, layer: number) {
  const { entityApi } = engine;
  if (!entityApi.hasEntity(BLACK)) {
    createCoreFactory({ engine }).createSprite({ id: BLACK, texture: WHITE_PIXEL, tint: '#000000' });
    entityApi.addComponent(BLACK, createTween());
  }
  const { virtualWidth, virtualHeight } = engine.getSingleton('camera').state;
  Object.assign(entityApi.getComponent(BLACK, 'scale').state, { x: virtualWidth, y: virtualHeight });
  entityApi.getComponent(BLACK, 'layer').state.layer = layer;
  return { alpha: entityApi.getComponent(BLACK, 'alpha'), tween: entityApi.getComponent(BLACK, 'tween') };
}

const fade =
  (from: number, to: number) =>
  (stage: Stage, seconds: number, layer = BLACK_LAYER) => {
    const { alpha, tween } = cover(stage, layer);
    alpha.state.alpha = seconds === 0 ? to : from;
    tween.clearAll();
    if (seconds > 0) tween.add({ target: alpha, duration: seconds, values: { alpha: to } });
  };
/** What lies above `layer` stays in view. */
export const fadeToBlack = fade(0, 1);
export const fadeFromBlack = fade(1, 0);
export const isFading = ({ engine }: Stage) =>
  engine.entityApi.hasEntity(BLACK) && !engine.entityApi.getComponent(BLACK, 'tween').isComplete();
