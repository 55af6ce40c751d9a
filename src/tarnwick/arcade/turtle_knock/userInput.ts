import { backEasing } from '../../common/easing';
import { clamp } from '../../common/mathHelpers';
import { SLEEP } from '../../common/orders';
import { defineSystem } from '../../core/declare';
import { HUD_H } from '../common';
import { aimAt } from './cannon';

const CROSSHAIR_OFFSET = 13; // from its upper left corner to its middle
const UNSCALED_SCROLL_BUFFER = 100; // from the edges of the stage
const JOYSTICK_RETURN_DUR = 0.05; // seconds
const KEY_STEP = 4; // pixels in a frame

type Point = { x: number; y: number };
const ARROWS: Record<string, Point> = {
  ArrowLeft: { x: -1, y: 0 },
  ArrowRight: { x: 1, y: 0 },
  ArrowUp: { x: 0, y: -1 },
  ArrowDown: { x: 0, y: 1 },
};

/** Keys that are down, and whether the level is to be won without a shot: so developers come to the later ones. */
function listenToKeys() {
  const down = new Set<string>();
  const keys = { down, isSpacePressed: false };
  const listening = new AbortController();
  const { signal } = listening;
  document.addEventListener(
    'keydown',
    ({ key, target }) => {
      if (key in ARROWS) down.add(key);
      // a button that has the focus is pressed by it
      if (key === ' ' && !(target instanceof HTMLButtonElement)) keys.isSpacePressed = true;
    },
    { signal },
  );
  document.addEventListener('keyup', ({ key }) => down.delete(key), { signal });
  window.addEventListener('blur', () => down.clear(), { signal });
  return { keys, stop: () => listening.abort() };
}

/** Aims with the pointer, the joystick or the arrow keys, and fires. */
export const userInput = () => {
  let listener: ReturnType<typeof listenToKeys> | undefined;

  return defineSystem({
    id: 'tkUserInput',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'pointerInput', component: 'pointerInput' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'pointerHitTests', components: ['tkPointerHitTest', 'hitTest'] },
      { name: 'crosshairs', components: ['tkCrosshair', 'position', 'visible'] },
      { name: 'fireButtons', components: ['tkFireButton', 'click'] },
      { name: 'joysticks', components: ['tkJoystick', 'drag', 'position', 'tween'] },
      { name: 'cannons', components: ['tkCannon', 'rotation'] },
      { name: 'worlds', components: ['tkWorld', 'position'] },
    ],
    state: { aim: { x: 640, y: 300 }, pointer: { x: 0, y: 0 }, shown: { x: 0, y: 0 } },
    system({ game, data, pointerInput, camera, state, ...lists }) {
      const { crosshairs, fireButtons, joysticks, cannons, worlds, pointerHitTests } = lists;
      const { virtualWidth, virtualHeight } = camera.state;
      listener ??= listenToKeys();
      const { keys } = listener;

      /** The pointer's place, or where the keys have moved it since. */
      function takeAim() {
        const [joystick] = joysticks;
        if (joystick) return { ...joystick.tkJoystick.state.aim };
        const { x, y } = pointerInput.state.mouse;
        if (x !== null && y !== null && (x !== state.pointer.x || y !== state.pointer.y)) {
          state.pointer = { x, y };
          state.aim = { x, y };
        }
        for (const key of keys.down) {
          const way = ARROWS[key] as Point;
          state.aim = {
            x: clamp(state.aim.x + way.x * KEY_STEP, 0, virtualWidth),
            y: clamp(state.aim.y + way.y * KEY_STEP, HUD_H, virtualHeight),
          };
        }
        return { ...state.aim };
      }

      function moveJoysticks() {
        for (const { tkJoystick, drag, position, tween } of joysticks) {
          if (drag.state.dragging) position.move(tkJoystick.getClampedJoystickPosition(position.state));
          else if (drag.state.released) {
            tween.clearAll();
            const props = { ease: backEasing.easeOut };
            const { rest } = tkJoystick.state;
            tween.add({ target: position, duration: JOYSTICK_RETURN_DUR, values: rest, props });
          }
        }
      }

      /** The barrel points at what the crosshair lies on, also when the world has been scrolled. */
      function turnCannons({ x, y }: Point) {
        const scroll = worlds[0]?.position.state.x ?? 0;
        for (const { rotation } of cannons) rotation.setRotationInRadians(aimAt({ x: x - scroll, y }));
      }

      function show(isShown: boolean) {
        for (const { visible } of crosshairs) visible.state.visible = isShown;
        for (const { hitTest } of pointerHitTests) hitTest.state.enabled = isShown;
      }
      const enableJoysticks = (isEnabled: boolean) => {
        for (const { drag } of joysticks) drag.state.enabled = isEnabled;
      };

      const { userInputState } = game.state;
      if (userInputState === 'endRound') {
        show(false);
        enableJoysticks(false);
        game.state.userInputState = SLEEP;
      }
      if (userInputState === 'startRound') {
        keys.isSpacePressed = false;
        enableJoysticks(true);
        state.shown = takeAim();
        game.state.userInputState = 'checkForUserInput';
      }
      if (game.state.userInputState !== 'checkForUserInput') return;

      moveJoysticks();
      const aim = takeAim();
      const isBelowHud = aim.y >= HUD_H;
      show(isBelowHud);
      for (const { position } of crosshairs)
        position.move({ x: aim.x - CROSSHAIR_OFFSET, y: aim.y - CROSSHAIR_OFFSET });
      turnCannons(aim);

      const stopPreview = () => {
        for (const { tkWorld } of worlds) tkWorld.state.isPanningCoursePreview = false;
      };
      const isAiming = joysticks.length === 0 || joysticks.some(({ drag }) => drag.state.dragging);
      for (const { tkWorld } of isBelowHud && isAiming ? worlds : []) {
        if (aim.x < UNSCALED_SCROLL_BUFFER) tkWorld.askToScroll('left');
        else if (aim.x > virtualWidth - UNSCALED_SCROLL_BUFFER) tkWorld.askToScroll('right');
      }
      if (aim.x !== state.shown.x || aim.y !== state.shown.y) stopPreview();
      state.shown = aim;

      if (!data.state.gameIsActive) return;
      if (fireButtons.some(({ click }) => click.state.clicked)) {
        stopPreview();
        game.setGlobalState('fireCannonball');
      }
      if (keys.isSpacePressed) game.setGlobalState('levelComplete');
      keys.isSpacePressed = false;
    },
    destroy: () => listener?.stop(),
  });
};
