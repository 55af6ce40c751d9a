import { VAVERIZA_HOLE } from '../../../characters/vaveriza';
import { WHITE_PIXEL } from '../../../core/assets/coreAssets';
import { createCoreFactory, createTween } from '../../../core/componentFactories';
import type { Context } from '../../../core/context';
import { defineSystem } from '../../../core/declare';
import { entityQueries } from '../../../ui';
import { SLEEP } from '../../common/activity';
import { MOUNTAIN, SFX_SWOOSH } from '../assets';
import * as scene from '../constants';

/** Sky, hills and holes; each question slides its own in from the right. */
export const background = ({ engine }: Context) => {
  const factory = createCoreFactory({ engine });

  function addPiece(sprite: Parameters<typeof factory.createSprite>[0], index: number, width: number) {
    const piece = { type: 'smcBackground' as const, init: { index, width } };
    engine.entityApi.addComponent(factory.createSprite(sprite), [piece, createTween()]);
  }

  function build(camera: Components['camera'], colour: number, index: 0 | 1) {
    const { virtualWidth, virtualHeight } = camera.state;
    const sky = {
      texture: WHITE_PIXEL,
      layer: scene.BG_LAYER,
      tint: scene.FILL_COLOURS[colour % scene.FILL_COLOURS.length],
      x: index * virtualWidth,
      scaleX: virtualWidth,
      scaleY: virtualHeight,
    };
    addPiece(sky, index, virtualWidth);
    const hills = {
      texture: MOUNTAIN,
      layer: scene.MOUNTAIN_LAYER,
      tint: scene.MOUNTAIN_COLOURS[colour % scene.MOUNTAIN_COLOURS.length],
      x: camera.translateX(scene.MOUNTAIN_OFFSET + index * scene.MOUNTAIN_W),
      y: camera.translateY(scene.MOUNTAIN_Y_POS),
      scale: scene.MOUNTAIN_SCALE,
    };
    addPiece(hills, index, scene.MOUNTAIN_W);
    if (index === 0) return;
    for (const { x, y } of scene.HOLE_POS_AR) {
      const hole = {
        texture: VAVERIZA_HOLE,
        layer: scene.VAVERIZA_HOLE_LAYER,
        x: camera.translateX(x + scene.MOUNTAIN_W),
        y: camera.translateY(y),
        scale: scene.HOLE_SCALE,
      };
      addPiece(hole, index, scene.MOUNTAIN_W);
    }
  }

  return defineSystem({
    id: 'smc_background',
    singleton: [
      { name: 'game', component: 'smcGameState' },
      { name: 'questions', component: 'smcQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'pieces', components: ['smcBackground', 'position', 'tween'] }],
    system({ game, questions, camera, soundEffect, pieces }) {
      const { state } = game;
      switch (state.backgroundState) {
        case 'init':
          build(camera, scene.FILL_COLOURS.length - 1, 0);
          state.backgroundState = SLEEP;
          break;
        case 'setupNextQuestion':
          build(camera, questions.getCurrentQuestionNumber() - 1, 1);
          state.backgroundState = SLEEP;
          break;
        case 'transitioning':
          for (const { smcBackground, position, tween } of pieces) {
            const x = position.state.x - smcBackground.state.width;
            tween.add({ target: position, duration: scene.SLIDE_DURATION, values: { x } });
          }
          soundEffect.add({ assetKey: SFX_SWOOSH });
          state.backgroundState = 'tweeningOnStage';
          break;
        case 'tweeningOnStage':
          if (!entityQueries.areAllTweensComplete(pieces)) break;
          for (const { id, smcBackground } of pieces) {
            if (smcBackground.state.currentIndex === 1) smcBackground.state.currentIndex = 0;
            else engine.entityApi.destroy(id);
          }
          state.backgroundState = SLEEP;
          game.setGlobalState('enterVaverizas');
      }
    },
  });
};
