import { backEasing, cubicEasing } from '../../common/easing';
import { burst } from '../../common/effects';
import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { LIFE_EMPTY, LIFE_FULL, LIVES_BACKING, SFX_LOST_LIFE } from './assets';
import { HEART_CRUMBS, LOST_HEART, LOST_HEART_FLASH } from './bursts';

const BOARD = 'hudBackingID';
const SIZE = { width: 282, height: 161 };
const Y = -33; // its ropes go up beyond the stage
const LAYER = 7;
const HEART = { width: 45, height: 42 };
/** On the board, about the middle of the row. */
const ROW = { x: 135, y: 51, gap: 39 };
const EFFECTS_LAYER = 60;

/** Seconds. */
const PULSE = { duration: 0.2, times: 4, ease: cubicEasing.easeOut };
const PULSE_SCALE = 1.75;
const EXIT = { delay: 1, duration: 0.75 };
const SOUND = { assetKey: SFX_LOST_LIFE, volume: 0.75, delay: 0.15 };

/** A heart for each life, over the clearing. The last one that is lost ends the game. */
export const lifeBoard = (context: Context) => {
  const { entityApi } = context.engine;

  function hang(lives: number, camera: Components['camera']) {
    const x = (camera.state.virtualWidth - SIZE.width) / 2;
    createCoreFactory(context).createSprite({ id: BOARD, texture: LIVES_BACKING, x, y: Y, layer: LAYER });
    entityApi.addComponent(BOARD, createTween());
    const parts = createPartsOf(context, BOARD);
    for (let lifeIndex = 1; lifeIndex <= lives; lifeIndex += 1) {
      const place = { x: ROW.x + (lifeIndex - 1 - lives / 2) * ROW.gap, y: ROW.y };
      const id = parts.sprite(`heart${lifeIndex}`, { texture: LIFE_FULL, layer: 1, ...place });
      entityApi.addComponent(id, [createTween(), { type: 'wamHudLife', params: { lifeIndex } }]);
    }
  }
  function leave() {
    const props = { delay: EXIT.delay, ease: backEasing.easeInOut };
    const target = entityApi.getComponent(BOARD, 'position');
    const { add } = entityApi.getComponent(BOARD, 'tween');
    add({ target, duration: EXIT.duration, values: { y: -SIZE.height }, props });
  }
  function empty(id: string) {
    const { x, y } = entityApi.getComponent(id, 'display').state;
    const kinds = [LOST_HEART_FLASH, HEART_CRUMBS, LOST_HEART];
    const middle = { x: x + HEART.width / 2, y: y + HEART.height / 2, width: 0, height: 0 };
    burst(context, { ...middle, layer: EFFECTS_LAYER, kinds });
    entityApi.getComponent(id, 'texture').updateTexture(LIFE_EMPTY);
    entityApi.getComponent(id, 'layer').state.layer = 2; // it swells over its neighbours
    createMotions(context).pulse(id, HEART, PULSE_SCALE, PULSE);
  }

  return defineSystem({
    id: 'wam_life_counter',
    singleton: [
      { name: 'game', component: 'wamGameState' },
      { name: 'questions', component: 'wamQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [{ name: 'hearts', components: ['wamHudLife'] }],
    system({ game, questions, camera, soundEffect, hearts }) {
      const { state } = game;
      const { lives } = questions.state;
      if (state.lifeCounterState === 'init') hang(lives, camera);
      else if (state.lifeCounterState === 'gameOver') leave();
      state.lifeCounterState = SLEEP;

      const lost = hearts.filter(
        ({ wamHudLife: { state: heart } }) => heart.isFull && heart.lifeIndex > lives,
      );
      for (const { id, wamHudLife } of lost) {
        wamHudLife.state.isFull = false;
        empty(id);
        soundEffect.add(SOUND);
      }
      if (lost.length > 0 && lives === 0) game.setGlobalState('outOfLives');
    },
  });
};
