import { createChestFactory, STATIC_GEM_CHEST_H, STATIC_GEM_CHEST_W } from '../../chests';
import { buttonScale } from '../../common/buttonRow';
import { createMotions } from '../../common/motions';
import { QUICKSAND_BOLD_AR } from '../../core/assets/fonts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { createGemFactory, GEM_ARTWORK_ORIG_H, GEM_ARTWORK_ORIG_W } from '../../gems';
import { calculateNumNewGems } from '../gemRules';
import * as constants from '../resultsConstants';
import { createTweenTools, DEFAULT_POP_DELAY, DEFAULT_POP_DUR } from '../tweenTools';
import { hasGemRow, SMALL_GEM_BIG_SCALE } from './gemRow';
import type { Scene } from './timeline';

type Place = { x: number; y: number };

const PERCENT_CHEST_ORIG = { x: 628, y: 434 };
const COMPLETE_CHEST_ORIG = { x: 410, y: 450 };
const CHEST_DEST = { x: 800, y: 600 };
/** On a phone large buttons lie there. */
const CHEST_DEST_ON_PHONE = { x: 715, y: 535 };
const CHEST_DEST_SCALE = 0.45;
const CHEST_TEXT_BUFFER = { x: 77, y: 37 };

const PERCENT_GEM_ORIG = { x: 750, y: 480 };
const COMPLETE_GEM_ORIG = { x: 550, y: 500 };
const GEM_DEST = { x: 800, y: 625 };
const GEM_DEST_SCALE = 0.2;
const GEM_TEXT_BUFFER = { x: 55, y: 18 };

const REWARD_COUNT_TEXT_STYLE = {
  fontFamily: QUICKSAND_BOLD_AR,
  fontSize: 24,
  fontWeight: '500',
  textColour: constants.DEFAULT_TEXT_COLOUR,
};

/** What a score has earned: it pops up under the score, flies to the bottom right and is counted there. */
export function createReward(context: Context) {
  const { engine } = context;
  const tweens = createTweenTools({ engine });
  const translate = ({ camera }: Scene, { x, y }: Place) => ({
    x: camera.translateX(x),
    y: camera.translateY(y),
  });

  function fly(id: string, goal: Place, scale: number, duration: number, delay: number) {
    const tween = engine.entityApi.getComponent(id, 'tween');
    const [position, size] = [
      engine.entityApi.getComponent(id, 'position'),
      engine.entityApi.getComponent(id, 'scale'),
    ];
    tween.add({ target: position, duration, values: goal, props: { delay } });
    tween.add({ target: size, duration, values: { x: scale, y: scale }, props: { delay } });
  }

  function showCount(count: number, goal: Place, buffer: Place) {
    const id = createCoreFactory({ engine }).createText({
      id: constants.entityIDs.REWARD_COUNT_TEXT,
      text: `+${count}`,
      style: REWARD_COUNT_TEXT_STYLE,
      x: goal.x + buffer.x,
      y: goal.y + buffer.y,
      layer: constants.TEXT_LAYER,
      alpha: 0,
    });
    engine.entityApi.addComponent(id, createTween());
    const target = engine.entityApi.getComponent(id, 'alpha');
    const tween = engine.entityApi.getComponent(id, 'tween');
    tween.add({ target, duration: 0.2, values: { alpha: 1 }, props: { delay: 1 } });
  }

  function giveChest(scene: Scene, origin: Place) {
    const type = scene.respData.state.chest;
    if (!type) return;
    const id = createChestFactory({ engine }).createStaticChest({
      id: constants.entityIDs.CHEST,
      type,
      ...translate(scene, origin),
      layer: constants.REWARD_LAYER,
    });
    engine.entityApi.addComponent(id, createTween());
    const goal = translate(scene, buttonScale(context) > 1.5 ? CHEST_DEST_ON_PHONE : CHEST_DEST);
    // Asked for first: when one slow frame holds both, the chest ends where it flies to.
    fly(id, goal, CHEST_DEST_SCALE, 0.2, DEFAULT_POP_DELAY + DEFAULT_POP_DUR);
    tweens.playPopInTween({ id, artworkW: STATIC_GEM_CHEST_W, artworkH: STATIC_GEM_CHEST_H });
    showCount(1, goal, CHEST_TEXT_BUFFER);
  }

  function giveGems(scene: Scene, origin: Place, count: number) {
    const id = createGemFactory({ engine }).createGem({
      id: constants.entityIDs.GEM,
      ...translate(scene, origin),
      scale: GEM_DEST_SCALE,
      layer: constants.REWARD_LAYER,
    });
    engine.entityApi.addComponent(id, createTween());
    const size = { width: GEM_ARTWORK_ORIG_W, height: GEM_ARTWORK_ORIG_H };
    createMotions({ engine }).pulse(id, size, SMALL_GEM_BIG_SCALE, { duration: 0.15 });
    const goal = translate(scene, GEM_DEST);
    fly(id, goal, GEM_DEST_SCALE, 0.4, 0.6);
    showCount(count, goal, GEM_TEXT_BUFFER);
  }

  return {
    /** For a score that is worth more gems than the best one before it. */
    rewardScore(scene: Scene) {
      const { respData } = scene;
      const count = calculateNumNewGems(respData.getPreviousBest(), respData.getPercentCorrect());
      if (count < 1) return;
      if (hasGemRow()) return giveGems(scene, PERCENT_GEM_ORIG, count);
      const isForMissionsOnly = constants.getReleaseStage() === constants.STAGE_0;
      if (isForMissionsOnly && !respData.getNeedsToShowMissionComplete()) return;
      giveChest(scene, PERCENT_CHEST_ORIG);
    },
    rewardFirstAttempt(scene: Scene) {
      if (scene.respData.getAttemptCount() !== 1 || constants.getMaxNumGems() < 1) return;
      if (hasGemRow()) giveGems(scene, COMPLETE_GEM_ORIG, constants.getMaxNumGems());
      else giveChest(scene, COMPLETE_CHEST_ORIG);
    },
  };
}
