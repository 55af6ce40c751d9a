import { quadEasing } from '../../common/easing';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { buildDiningArea } from './diningArea';
import { buildKitchen } from './kitchen';

/** In the 1024 by 768 layout. */
const IN_VIEW = -128;
const WIDTH = 1280;
/** The word that is carried to the terrace takes as long. */
export const PAN_SECONDS = 0.7;

/** Kitchen and terrace lie side by side; one of them is in view. */
export const background = (context: Context) =>
  defineSystem({
    id: 'mc_background',
    singleton: [
      { name: 'game', component: 'mcGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'kitchens', components: ['mcKitchen', 'position', 'tween'] },
      { name: 'diningAreas', components: ['mcDiningArea', 'position', 'tween'] },
    ],
    system({ game, camera, kitchens, diningAreas }) {
      const { state } = game;
      const [left, centre, right] = [IN_VIEW - WIDTH, IN_VIEW, IN_VIEW + WIDTH].map(camera.translateX);
      function pan(scenes: typeof kitchens | typeof diningAreas, x: number | undefined, duration: number) {
        for (const { position, tween } of scenes) {
          tween.clearAll();
          const props = { ease: quadEasing.easeInOut };
          if (duration > 0) tween.add({ target: position, duration, values: { x }, props });
          else position.move({ x });
        }
      }
      function showKitchen(seconds: number) {
        pan(kitchens, centre, seconds);
        pan(diningAreas, right, seconds);
      }

      switch (state.backgroundState) {
        case 'init':
          buildKitchen(context, left ?? 0);
          buildDiningArea(context, centre ?? 0);
          state.backgroundState = SLEEP;
          break;
        case 'panToKitchen':
          showKitchen(PAN_SECONDS);
          state.backgroundSoundEffectsState = 'panToKitchen';
          state.backgroundState = 'waitForPanToKitchenComplete';
          break;
        case 'waitForPanToKitchenComplete':
          if (!entityQueries.areAllTweensComplete(kitchens)) break;
          state.backgroundState = SLEEP;
          game.setGlobalState('hearWord');
          break;
        case 'panToDiningArea':
          pan(kitchens, left, PAN_SECONDS);
          pan(diningAreas, centre, PAN_SECONDS);
          state.backgroundSoundEffectsState = 'panToDiningArea';
          state.backgroundState = SLEEP;
          break;
        case 'showKitchen': // at once
          showKitchen(0);
          state.backgroundState = SLEEP;
      }
    },
  });
