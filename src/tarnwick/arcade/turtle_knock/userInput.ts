import { backEasing } from '../../common/easing';
import { clamp } from '../../common/mathHelpers';
import { SLEEP } from '../../common/orders';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { isInside } from '../../core/input/clickAndDragDetection';
import { HUD_H } from '../common';
import { aimAt } from './cannon';
import { CROSSHAIR_OFFSET } from './controls';
import { listenToKeysAndFingers, type Point } from './keysAndFingers';

const UNSCALED_SCROLL_BUFFER = 100; // from the edges of the stage
const JOYSTICK_RETURN_DUR = 0.05; // seconds

/** Aims with the pointer, the joystick or the arrow keys, and fires. */
export const userInput = (context: Context) => {
  let listener: ReturnType<typeof listenToKeysAndFingers> | undefined;

  return defineSystem({
    id: 'tkUserInput',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'data', component: 'tkData' },
      { name: 'arcade', component: 'arcadeData' },
      { name: 'pointerInput', component: 'pointerInput' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'pointerHitTests', components: ['tkPointerHitTest', 'hitTest'] },
      { name: 'crosshairs', components: ['tkCrosshair', 'position', 'visible'] },
      { name: 'fireButtons', components: ['tkFireButton', 'click', 'hitTest'] },
      { name: 'aimAreas', components: ['tkAimArea', 'click', 'drag'] },
      { name: 'joysticks', components: ['tkJoystick', 'drag', 'position', 'tween'] },
      { name: 'cannons', components: ['tkCannon', 'rotation'] },
      { name: 'worlds', components: ['tkWorld', 'position', 'scale'] },
    ],
    state: { aim: { x: 640, y: 300 }, pointer: { x: 0, y: 0 }, shown: { x: 0, y: 0 } },
    system({ game, data, arcade, pointerInput, camera, state, ...lists }, dt) {
      const { crosshairs, fireButtons, aimAreas, joysticks, cannons, worlds, pointerHitTests } = lists;
      const { virtualWidth, virtualHeight } = camera.state;
      listener ??= listenToKeysAndFingers(context);
      const { takeStep, takeHeard } = listener;

      /** The pointer's place, or where the joystick or the keys have moved it since. */
      function takeAim() {
        const [joystick] = joysticks;
        const { x, y } = pointerInput.state.mouse;
        const isKnown = x !== null && y !== null;
        if (joystick) {
          const isPointed = aimAreas.some(({ click, drag }) => click.state.clicked || drag.state.dragging);
          if (isKnown && isPointed) joystick.tkJoystick.state.aim = { x, y };
          return { ...joystick.tkJoystick.state.aim };
        }
        if (isKnown && (x !== state.pointer.x || y !== state.pointer.y)) {
          state.pointer = { x, y };
          state.aim = { x, y };
        }
        const step = takeStep(dt);
        if (step.x !== 0 || step.y !== 0)
          state.aim = {
            x: clamp(state.aim.x + step.x, 0, virtualWidth),
            y: clamp(state.aim.y + step.y, HUD_H, virtualHeight),
          };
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

      /** The barrel points at what the crosshair lies on, wherever the camera is. */
      function turnCannons(aim: Point) {
        const [world] = worlds;
        if (!world) return;
        const { position, scale } = world;
        const x = (aim.x - position.state.x) / scale.state.x;
        const y = (aim.y - position.state.y) / scale.state.y;
        for (const { rotation } of cannons) rotation.setRotationInRadians(aimAt({ x, y }));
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
        takeHeard();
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
      const isDragging = joysticks.some(({ drag }) => drag.state.dragging);
      const isAiming = joysticks.length === 0 || isDragging;
      for (const { tkWorld } of isBelowHud && isAiming ? worlds : []) {
        if (aim.x < UNSCALED_SCROLL_BUFFER) tkWorld.askToScroll('left');
        else if (aim.x > virtualWidth - UNSCALED_SCROLL_BUFFER) tkWorld.askToScroll('right');
      }
      if (aim.x !== state.shown.x || aim.y !== state.shown.y) stopPreview();
      state.shown = aim;

      const { isSpacePressed, fingers } = takeHeard();
      if (!data.state.gameIsActive) return;
      const others = isDragging ? fingers : []; // one thumb may aim while the other fires
      const isPressed = ({ click, hitTest }: (typeof fireButtons)[number]) =>
        click.state.clicked || others.some(({ x, y }) => isInside(hitTest, x, y));
      if (fireButtons.some(isPressed)) {
        stopPreview();
        game.setGlobalState('fireCannonball');
      }
      // so developers come to the later levels
      if (isSpacePressed && arcade.state.cheatsEnabled) game.setGlobalState('levelComplete');
    },
    destroy: () => listener?.stop(),
  });
};
