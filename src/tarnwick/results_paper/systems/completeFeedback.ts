import { createJob } from '../../common/delayedJobs';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { play } from '../feedback/play';
import { createReward } from '../feedback/reward';
import { createTimeline, runFeedback, type Scene, sceneSingletons } from '../feedback/timeline';
import { ACTIVITY_COMPLETE, COMPLETE_TICK, OUTRO, POP } from '../resultsAssets';
import { COMPLETE_TICK_LAYER, CONGRATS_TEXT_LAYER, entityIDs } from '../resultsConstants';
import { createTweenTools } from '../tweenTools';

const TICK = {
  id: entityIDs.COMPLETE_TICK,
  texture: COMPLETE_TICK,
  layer: COMPLETE_TICK_LAYER,
  x: 175,
  y: 300,
  artworkW: 149,
  artworkH: 145,
};
const LETTERING = {
  id: entityIDs.CONGRATS_TEXT,
  texture: ACTIVITY_COMPLETE,
  layer: CONGRATS_TEXT_LAYER,
  x: 350,
  y: 250,
  artworkW: 486,
  artworkH: 210,
};

/** For activities that are done or not done, without a score. */
export const completeFeedback = (context: Context) => {
  const reward = createReward(context);

  const popIn =
    ({ artworkW, artworkH, ...sprite }: typeof TICK) =>
    ({ camera, soundEffect }: Scene) => {
      const place = { x: camera.translateX(sprite.x), y: camera.translateY(sprite.y) };
      const id = createCoreFactory(context).createSprite({ ...sprite, ...place });
      context.engine.entityApi.addComponent(id, createTween());
      createTweenTools(context).playPopInTween({ id, artworkW, artworkH });
      play(soundEffect, { assetKey: POP });
    };

  const plan = () => [
    createJob(0, popIn(TICK)),
    createJob(0.4, popIn(LETTERING)),
    createJob(0.6, reward.rewardFirstAttempt),
    createJob(0.6, ({ soundEffect }: Scene) => play(soundEffect, { assetKey: OUTRO, volume: 0.2 })),
  ];

  return defineSystem({
    id: 'resp_complete_feedback',
    singleton: sceneSingletons,
    entities: [{ name: 'tweenables', components: ['tween'] }],
    state: { timeline: createTimeline<Scene>() },
    system({ state: { timeline }, isPaused, ...scene }, dt) {
      if (isPaused) return;
      const { state } = scene.game;
      state.completeFeedbackState = runFeedback(state.completeFeedbackState, { timeline, scene, dt, plan });
    },
  });
};
