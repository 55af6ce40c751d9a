import { sineEasing } from '../../../common/easing';
import { SLEEP } from '../../../common/orders';
import { defineSystem } from '../../../core/declare';

const AUTO_PAN_DURATION = 1.2; // seconds
const COURSE_PREVIEW_DELAY = 2; // seconds
/** So much sea is seen to the right of the furthest pob. */
const AUTO_PAN_X_BUFFER = 50;

/** Shows what lies beyond the edge of the stage, then the boat; from then on the player scrolls. */
export const cameraManager = () =>
  defineSystem({
    id: 'cameraManager',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'worlds', components: ['tkWorld', 'position', 'tween'] },
      { name: 'parallaxBackgrounds', components: ['tkParallax', 'position'] },
    ],
    system({ game, data, camera, worlds, parallaxBackgrounds }, dt) {
      for (const { tkWorld, position, tween } of worlds) {
        const goHome = (delay: number) =>
          tween.add({
            target: position,
            duration: AUTO_PAN_DURATION,
            values: { x: 0 },
            props: { delay, ease: sineEasing.easeInOut },
          });

        if (game.state.cameraState === 'startRound') {
          const furthest = data.getXPosOfFurthestPob() + AUTO_PAN_X_BUFFER;
          tween.clearAll();
          tkWorld.reset(Math.max(0, furthest - camera.state.virtualWidth));
          position.move({ x: -tkWorld.state.furthestScroll });
          if (tkWorld.state.isPanningCoursePreview) goHome(COURSE_PREVIEW_DELAY);
          game.state.cameraState = 'waitForPanningPreviewComplete';
        } else if (game.state.cameraState === 'waitForPanningPreviewComplete') {
          if (!tkWorld.state.isPanningCoursePreview) {
            // whoever aims or fires wants to see the boat
            tween.clearAll();
            if (position.state.x < 0) goHome(0);
            game.state.cameraState = SLEEP;
          } else if (tween.isComplete()) {
            tkWorld.state.isPanningCoursePreview = false;
          }
        } else if (tween.isComplete()) {
          position.state.x = tkWorld.scrollFrom(position.state.x, dt);
        }

        for (const { tkParallax, position: place } of parallaxBackgrounds)
          place.state.x = Math.round(tkParallax.getRatioOffsetXPosition(position.state.x));
      }
    },
  });
