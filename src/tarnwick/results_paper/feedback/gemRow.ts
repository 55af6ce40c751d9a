import { backEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import { createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { createGemFactory, GEM_ARTWORK_ORIG_H, GEM_ARTWORK_ORIG_W } from '../../gems';
import { calculateNumGemsForScore, calculatePercentPerGem } from '../gemRules';
import {
  getMaxNumGems,
  getReleaseStage,
  MAX_GEMS_PER_ROW,
  SMALL_GEM_LAYER,
  STAGE_2,
} from '../resultsConstants';
import { timeUntilThreshold } from '../trophyRules';
import { playWoosh } from './play';
import type { Scene } from './timeline';

const SMALL_GEM_X_POS_OF_FIRST = 665;
const SMALL_GEM_Y_POS_OF_FIRST = 460;
const SMALL_GEM_SMALL_SCALE = 0.15;
export const SMALL_GEM_BIG_SCALE = 0.35;
const SMALL_GEM_GAP_W = 7;
const SMALL_GEM_GAP_H = 7;
const ENTRY_DISTANCE = 500;
const DIM_ALPHA = 0.15;

export const hasGemRow = () => getReleaseStage() >= STAGE_2;

const placeOf = (index: number, camera: Components['camera']) => {
  const width = GEM_ARTWORK_ORIG_W * SMALL_GEM_SMALL_SCALE + SMALL_GEM_GAP_W;
  const height = GEM_ARTWORK_ORIG_H * SMALL_GEM_SMALL_SCALE + SMALL_GEM_GAP_H;
  return {
    x: camera.translateX(SMALL_GEM_X_POS_OF_FIRST + width * (index % MAX_GEMS_PER_ROW)),
    y: camera.translateY(SMALL_GEM_Y_POS_OF_FIRST + height * Math.floor(index / MAX_GEMS_PER_ROW)),
  };
};

/** The gems of the old score are bright; each new one lights up as the count reaches it. */
export function showGemRow({ engine }: Pick<Context, 'engine'>, scene: Scene, secondsUntilCount: number) {
  const { camera, respData, soundEffect } = scene;
  const [previousBest, percent] = [respData.getPreviousBest(), respData.getPercentCorrect()];

  function lightUp(id: string, rest: { x: number; y: number }, delay: number) {
    const target = engine.entityApi.getComponent(id, 'alpha');
    const tween = engine.entityApi.getComponent(id, 'tween');
    tween.add({ target, duration: 0.01, values: { alpha: 1 }, props: { delay } });
    const size = { width: GEM_ARTWORK_ORIG_W, height: GEM_ARTWORK_ORIG_H };
    createMotions({ engine }).pulse(id, size, SMALL_GEM_BIG_SCALE, { rest, duration: 0.15, delay });
  }

  playWoosh(soundEffect, 0.4);
  for (let index = 0; index < getMaxNumGems(); index += 1) {
    const rest = placeOf(index, camera);
    const isBright = index < calculateNumGemsForScore(previousBest);
    const id = createGemFactory({ engine }).createGem({
      x: rest.x + ENTRY_DISTANCE,
      y: rest.y,
      scale: SMALL_GEM_SMALL_SCALE,
      layer: SMALL_GEM_LAYER + index,
      alpha: isBright ? 1 : DIM_ALPHA,
    });
    engine.entityApi.addComponent(id, createTween());
    engine.entityApi.getComponent(id, 'tween').add({
      target: engine.entityApi.getComponent(id, 'position'),
      duration: 0.2,
      values: { x: rest.x },
      props: { ease: backEasing.easeOut, delay: 0.4 },
    });
    const neededScore = calculatePercentPerGem() * (index + 1);
    if (isBright || neededScore > percent) continue;
    lightUp(id, rest, secondsUntilCount + timeUntilThreshold(previousBest, neededScore));
  }
}
