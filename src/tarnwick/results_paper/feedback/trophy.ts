import { backEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import type { EntityView } from '../../core/declare';
import {
  createRESPScoreStar,
  createRESPStatusText,
  createRESPTrophy,
  createRESPTrophyStar,
} from '../components';
import { NEW_SCORE, OLD_SCORE, STAR_BURST, TROPHY_UPGRADE } from '../resultsAssets';
import * as constants from '../resultsConstants';
import { getCongratsTexture, getTrophyTexture, type TrophyName } from '../trophyRules';
import { createTweenTools } from '../tweenTools';
import { play, playWoosh } from './play';
import type { Scene } from './timeline';

const TROPHY_X = 191;
const TROPHY_Y = 190;
const TROPHY_ENTRY_X = -500;
const TROPHY_W = 300;
const TROPHY_H = 390;
const UPGRADED_TROPHY_SCALE = 1.12;

const STATUS_TEXT_X = 575;
const STATUS_TEXT_Y = 135;
const STATUS_TEXT_W = 283;
const STATUS_TEXT_H = 190;

const CONGRATS_TEXT_X = 550;
const CONGRATS_TEXT_Y = 130;
const CONGRATS_TEXT_W = 450;
const CONGRATS_TEXT_H = 200;

export const STAR_GOLD = '#fcd822';
export const STAR_SILVER = '#ffffff';

const TROPHY_STARS = [
  { anim: 'starburst1', x: 290, y: 250, scale: 0.15 },
  { anim: 'starburst1', x: 450, y: 330, scale: 0.1, timeScale: 0.8 },
  { anim: 'starburst2', x: 395, y: 500, scale: 0.1 },
];
const SCORE_STARS = [
  { anim: 'starburst2', x: 640, y: 350, scale: 0.1 },
  { anim: 'starburst1', x: 820, y: 350, scale: 0.1 },
  { anim: 'starburst2', x: 740, y: 410, scale: 0.1, timeScale: 0.8 },
];

export type Trophies = readonly EntityView<'respTrophy' | 'texture'>[];
export type StatusTexts = readonly EntityView<'respStatusText' | 'texture' | 'alpha'>[];

/** The trophy and the lettering beside it. */
export function createTrophyFeedback({ engine }: Pick<Context, 'engine'>) {
  const core = createCoreFactory({ engine });
  const tweens = createTweenTools({ engine });
  const popInStatusText = (id: string) =>
    tweens.playPopInTween({ id, artworkW: STATUS_TEXT_W, artworkH: STATUS_TEXT_H });

  return {
    showOldScoreLabel({ camera }: Scene) {
      const id = core.createSprite({
        id: constants.entityIDs.STATUS_TEXT,
        texture: OLD_SCORE,
        x: camera.translateX(STATUS_TEXT_X),
        y: camera.translateY(STATUS_TEXT_Y),
        layer: constants.TEXT_LAYER,
        alpha: constants.getReleaseStage() === constants.STAGE_0 ? 0 : 1,
      });
      engine.entityApi.addComponent(id, [createRESPStatusText(), createTween()]);
      popInStatusText(id);
    },

    showNewScoreLabel(statusTexts: StatusTexts) {
      for (const { id, texture, alpha } of statusTexts) {
        texture.updateTexture(NEW_SCORE);
        alpha.state.alpha = 1;
        popInStatusText(id);
      }
    },

    slideTrophyIn({ camera, soundEffect }: Scene, name: TrophyName) {
      const id = core.createSprite({
        id: constants.entityIDs.TROPHY,
        texture: getTrophyTexture(name),
        x: camera.translateX(TROPHY_ENTRY_X),
        y: camera.translateY(TROPHY_Y),
        layer: constants.TROPHY_LAYER,
      });
      engine.entityApi.addComponent(id, [createRESPTrophy(), createTween()]);
      engine.entityApi.getComponent(id, 'tween').add({
        target: engine.entityApi.getComponent(id, 'position'),
        duration: 0.2,
        values: { x: camera.translateX(TROPHY_X) },
        props: { ease: backEasing.easeOut, delay: 0.2 },
      });
      playWoosh(soundEffect, 0.2);
    },

    changeTrophy(trophies: Trophies, name: TrophyName) {
      for (const { texture } of trophies) texture.updateTexture(getTrophyTexture(name));
    },

    /** A better trophy takes a deep breath, and a chime tells of it. */
    celebrateUpgrade({ camera, soundEffect }: Scene, trophies: Trophies) {
      for (const { id } of trophies) {
        // The breath before may not be over.
        engine.entityApi.getComponent(id, 'tween').clearAll();
        engine.entityApi.getComponent(id, 'scale').setScale(1);
        const rest = { x: camera.translateX(TROPHY_X), y: camera.translateY(TROPHY_Y) };
        Object.assign(engine.entityApi.getComponent(id, 'position').state, rest);
        const size = { width: TROPHY_W, height: TROPHY_H };
        createMotions({ engine }).pulse(id, size, UPGRADED_TROPHY_SCALE, { duration: 0.12 });
      }
      play(soundEffect, { assetKey: TROPHY_UPGRADE, volume: 0.5 });
    },

    showCongratulation({ camera }: Scene, statusTexts: StatusTexts, name: TrophyName) {
      engine.entityApi.destroyAllEntitiesInList([...statusTexts]);
      const id = core.createSprite({
        id: constants.entityIDs.CONGRATS_TEXT,
        texture: getCongratsTexture(name),
        x: camera.translateX(CONGRATS_TEXT_X),
        y: camera.translateY(CONGRATS_TEXT_Y),
        layer: constants.CONGRATS_TEXT_LAYER,
      });
      engine.entityApi.addComponent(id, createTween());
      tweens.playPopInTween({ id, artworkW: CONGRATS_TEXT_W, artworkH: CONGRATS_TEXT_H });
    },

    burstStars({ camera }: Scene, place: 'trophy' | 'score', tint: string) {
      const [stars, tag] =
        place === 'trophy' ? [TROPHY_STARS, createRESPTrophyStar()] : [SCORE_STARS, createRESPScoreStar()];
      for (const { anim, x, y, scale, timeScale = 1 } of stars) {
        const id = core.createSpineAnim({
          assetKey: STAR_BURST,
          x: camera.translateX(x),
          y: camera.translateY(y),
          layer: constants.STAR_BURST_LAYER,
          scale,
          tint,
        });
        engine.entityApi.addComponent(id, tag);
        const spine = engine.entityApi.getComponent(id, 'spine');
        spine.setAnimation({ anim, loop: true });
        spine.setTimeScale(timeScale);
      }
    },
  };
}
