import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { CLICK, createUIFactory, ENTER_PRESSED, FADE_IN } from '../../ui';
import { PRELOADER_PLANET_LOADED } from '../preloaderAssets';
import * as layout from '../preloaderLayout';

type Step = 'waitForPreloadComplete' | 'waitForPlayBtnClick' | 'sleep';

function settle(planet: EntityView<'texture' | 'rotation' | 'tween'>) {
  const { texture, rotation, tween } = planet;
  tween.add({ target: rotation, duration: layout.FADE_DURATION, values: { speed: 0 } });
  texture.updateTexture(PRELOADER_PLANET_LOADED);
}

/** Starts the view once it has loaded: at once, or when the student presses the play button. */
export const create = ({ engine }: Context) => {
  const { createFixedIconButton } = createUIFactory({ engine });

  function addPlayButton({ translateX, translateY }: Components['camera'], uiState: Components['uiState']) {
    const tag = layout.PLAY_BTN;
    const [x, y] = [translateX(layout.PLAY_BTN_PLACE.x), translateY(layout.PLAY_BTN_PLACE.y)];
    const style = {
      x,
      y,
      layer: layout.BTN_LAYER,
      alpha: 0,
      icon: layout.START_EXERCISE_ICON,
      iconX: layout.START_EXERCISE_ICON_X,
      enterPressEnabled: true,
    };
    createFixedIconButton(tag, { style, components: ['preloadPlayBtn'] }, layout.PLAY_BTN_DIMENSIONS);
    uiState.notify(tag, FADE_IN, { duration: layout.FADE_DURATION });

    const { getComponent } = engine.entityApi;
    const scale = layout.PLAY_BTN_PULSE_SCALE;
    const shift = (layout.PLAY_BTN_DIMENSIONS.width * (1 - scale)) / 2; // keeps its middle in place
    const pulse = {
      duration: layout.PLAY_BTN_PULSE_DURATION,
      props: { delay: layout.PLAY_BTN_PULSE_DELAY, repeatCount: 0, reflect: true },
    };
    const tween = getComponent(tag, 'tween');
    tween.add({ ...pulse, target: getComponent(tag, 'scale'), values: { x: scale, y: scale } });
    tween.add({ ...pulse, target: getComponent(tag, 'position'), values: { x: x + shift, y: y + shift } });
    // What can be pressed, and the ring of the focus, stay where they are.
    const area = getComponent(tag, 'hitTest');
    tween.add({ ...pulse, target: area, values: { offsetX: -shift, offsetY: -shift } });
  }

  return defineSystem({
    id: 'loaderPlayBtn',
    singleton: [
      { name: 'loader', component: 'loader' },
      { name: 'uiState', component: 'uiState' },
      { name: 'camera', component: 'camera' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    entities: [
      { name: 'topRings', components: ['preloadTopRing', 'alpha', 'tween', 'visible'] },
      { name: 'bottomRings', components: ['preloadBottomRing', 'visible', 'tint'] },
      { name: 'planets', components: ['preloadPlanet', 'visible', 'texture', 'rotation', 'tween'] },
    ],
    state: { step: 'waitForPreloadComplete' as Step },
    system({ loader, uiState, camera, dispatch, topRings, bottomRings, planets, state }) {
      const launch = () => {
        loader.state.needsToDeletePreloader = true;
        loader.state.needsToLaunchView = true;
        state.step = 'sleep';
      };
      const steps: Record<Step, () => void> = {
        waitForPreloadComplete() {
          const { regularAssetsLoaded, requiresPreloader, waitForUserToLaunchView } = loader.state;
          const failed = loader.state.criticalFilesThatFailedToLoad;
          if (!regularAssetsLoaded) return;
          if (failed.length > 0) {
            state.step = 'sleep';
            return dispatch.failedToLoad(failed);
          }
          if (!requiresPreloader || !waitForUserToLaunchView) return launch();
          addPlayButton(camera, uiState);
          for (const planet of planets) settle(planet);
          for (const { tint } of bottomRings) tint.setTint(layout.BOTTOM_RING_LOADED_COLOUR);
          for (const { tween, alpha } of topRings)
            tween.add({ target: alpha, duration: layout.FADE_DURATION, values: { alpha: 0 } });
          state.step = 'waitForPlayBtnClick';
        },
        waitForPlayBtnClick: () => uiState.onEvent(layout.PLAY_BTN, [CLICK, ENTER_PRESSED], launch),
        sleep() {},
      };
      loader.state.needsToLaunchView = false;
      steps[state.step]();
    },
  });
};
