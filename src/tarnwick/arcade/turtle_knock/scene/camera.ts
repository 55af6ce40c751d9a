import { sineEasing } from '../../../common/easing';
import { SLEEP } from '../../../common/orders';
import { defineSystem, type EntityView } from '../../../core/declare';
import { SEAFLOOR_Y, WATER_Y_POS } from '../constants';
import { isTurtle } from '../pobs/pob';
import { growthOf, viewOf } from './view';

const AUTO_PAN_DURATION = 1.2; // seconds
const COURSE_PREVIEW_DELAY = 2; // seconds
const OVERLAP = 0.0015; // of their width: else a line would show where two pictures meet

type Scenery = EntityView<'tkParallax' | 'position' | 'scale'>;

/** Each picture follows the world's place and size as much as it is near. */
function layScenery(scenery: readonly Scenery[], world: { x: number; y: number }, worldScale: number) {
  const surface = world.y + WATER_Y_POS * worldScale;
  for (const { tkParallax, position, scale } of scenery) {
    const { startX, startY, scaleX, ratio } = tkParallax.state;
    const growth = growthOf(ratio, worldScale);
    const isOnSeafloor = startY > WATER_Y_POS;
    position.state.x = Math.round(startX * growth + world.x * ratio);
    position.state.y = isOnSeafloor
      ? SEAFLOOR_Y + (startY - SEAFLOOR_Y) * growth
      : surface + (startY - WATER_Y_POS) * growth;
    Object.assign(scale.state, { x: scaleX * (growth + OVERLAP), y: growth });
  }
}

/** Where all turtles are that have to be knocked down yet, if none is in sight. */
function findWayToTurtles(pobs: readonly EntityView<'tkPob' | 'display'>[], stageWidth: number) {
  const places = pobs
    .filter(({ tkPob: { state } }) => isTurtle(state) && !state.hasEnteredWater)
    .map(({ display: { state } }) => state.x + state.width / 2);
  if (places.length === 0 || places.some((x) => x > 0 && x < stageWidth)) return undefined;
  return places.some((x) => x > 0) ? 'right' : 'left';
}

/**
 * Comes close to the level; shows what lies beyond the edge of the stage, then the boat. From then on the player scrolls,
 * and nobody has to know that to find the last turtle.
 */
export const cameraManager = () =>
  defineSystem({
    id: 'cameraManager',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'worlds', components: ['tkWorld', 'position', 'scale', 'tween'] },
      { name: 'pobs', components: ['tkPob', 'display'] },
      { name: 'parallaxBackgrounds', components: ['tkParallax', 'position', 'scale'] },
    ],
    system({ game, data, camera, worlds, pobs, parallaxBackgrounds }, dt) {
      for (const { tkWorld, position, scale, tween } of worlds) {
        const goHome = (delay: number) =>
          tween.add({
            target: position,
            duration: AUTO_PAN_DURATION,
            values: { x: 0 },
            props: { delay, ease: sineEasing.easeInOut },
          });

        if (game.state.cameraState === 'setupRound') {
          const view = viewOf(data.getCurrentLevelObj().pobDefs, camera.state.virtualWidth);
          tween.clearAll();
          tkWorld.reset(view.furthestScroll);
          scale.setScale(view.scale);
          position.move({ x: -view.furthestScroll, y: view.surface - WATER_Y_POS * view.scale });
          game.state.cameraState = SLEEP;
        } else if (game.state.cameraState === 'startRound') {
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
          const way = findWayToTurtles(pobs, camera.state.virtualWidth);
          if (way && !tkWorld.state.needsToScroll) tkWorld.askToScroll(way);
          position.state.x = tkWorld.scrollFrom(position.state.x, dt);
        }

        layScenery(parallaxBackgrounds, position.state, scale.state.x);
      }
    },
  });
