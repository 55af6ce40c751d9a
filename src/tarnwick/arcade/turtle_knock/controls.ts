import { SLEEP } from '../../common/orders';
import {
  createChild,
  createClick,
  createCoreFactory,
  createCustomCursor,
  createDrag,
  createHitTest,
  createTween,
} from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem, defineTag, type Tag } from '../../core/declare';
import { createKeyChoice } from '../../ui';
import { createHUD, HUD_H } from '../common';
import { FIRE_BUTTON, layers, RING } from './constants';
import { CURRENT_SCORE, FIRE, SHOTS } from './texts';

const KNOB = (RING.size - FIRE_BUTTON.size) / 2;

const CROSSHAIR_SCALE = 1.6;
/** From its upper left corner to its middle. */
export const CROSSHAIR_OFFSET = 13 * CROSSHAIR_SCALE;

export const HUD_SHOTS = 'hudShots';
export const HUD_CURRENT_SCORE = 'hudCurrentScore';

const tkCrosshair = defineTag('tkCrosshair');
/** A click on it fires. */
const tkFireButton = defineTag('tkFireButton');
/** The part of the stage over which the pointer aims. */
const tkPointerHitTest = defineTag('tkPointerHitTest');
/** On a tablet a finger on it aims, and does not fire. */
const tkAimArea = defineTag('tkAimArea');
export const controlTags = [tkCrosshair, tkFireButton, tkPointerHitTest, tkAimArea];
declare global {
  interface Components {
    tkCrosshair: Tag;
    tkFireButton: Tag;
    tkPointerHitTest: Tag;
    tkAimArea: Tag;
  }
}

/** What a play puts on the screen to aim and to fire with, and the strip above it. */
export const uiLayout = (context: Context) => {
  const { engine, tarnwick } = context;
  const factory = createCoreFactory(context);
  const add = engine.entityApi.addComponent;

  /** All that lies below the strip. */
  function addArea(id: string, layer: number, ignoreDepth: boolean) {
    const { virtualWidth: width, virtualHeight } = engine.getSingleton('camera').state;
    add(factory.createContainer({ id, y: HUD_H, layer }), [
      createHitTest({ type: TYPE_RECT, width, height: virtualHeight - HUD_H, ignoreDepth }),
      createClick(),
      'arcadeGame',
    ]);
    return id;
  }

  function addJoystick({ virtualWidth, virtualHeight }: Components['camera']['state']) {
    const ring = factory.createSprite({
      id: 'uiJoystickRing',
      texture: 'tk_ui_joystick_ring.png',
      x: RING.x,
      y: virtualHeight - RING.size - RING.bottom,
      layer: layers.UI,
    });
    add(ring, 'arcadeGame');
    const knob = { texture: 'tk_ui_joystick_knob.png', x: KNOB, y: KNOB, layer: 1 };
    add(factory.createSprite({ id: 'uiJoystickKnob', ...knob }), [
      createChild(ring),
      createHitTest({}),
      createDrag(),
      createTween(),
      'arcadeGame',
      {
        type: 'tkJoystick',
        init: {
          x: KNOB,
          y: KNOB,
          maxTravelRadius: RING.size / 2,
          virtualBoundsRect: { x: 0, y: HUD_H, width: virtualWidth, height: virtualHeight - HUD_H },
        },
      },
    ]);
    const fire = factory.createSprite({
      id: 'uiFireButton',
      texture: 'tk_ui_fire_btn.png',
      x: virtualWidth - FIRE_BUTTON.size - FIRE_BUTTON.right,
      y: virtualHeight - FIRE_BUTTON.size - FIRE_BUTTON.bottom,
      layer: layers.UI,
    });
    add(fire, [
      createHitTest({}),
      createClick(),
      'tkFireButton',
      'arcadeGame',
      createKeyChoice(FIRE, { takesFocus: true }),
    ]);
    const area = addArea('gameAimArea', layers.CROSSHAIR, false);
    add(area, [createDrag(), 'tkAimArea']);
    Object.assign(engine.entityApi.getComponent(area, 'drag').state, {
      xDragLocked: true,
      yDragLocked: true,
    });
  }

  /** A click anywhere below the strip fires; the crosshair takes the place of the pointer. */
  const addPointerArea = () =>
    add(addArea('gamePointerHitBox', layers.POINTER_HIT_TEST, true), [
      createCustomCursor('none'),
      'tkFireButton',
      'tkPointerHitTest',
      createKeyChoice(FIRE, { takesFocus: true }),
    ]);

  return defineSystem({
    id: 'tkUILayout',
    singleton: [
      { name: 'game', component: 'tkGameState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [],
    system({ game, camera }) {
      if (game.state.uiLayoutState !== 'init') return;
      game.state.uiLayoutState = SLEEP;
      const crosshair = { texture: 'tk_crosshair.png', scale: CROSSHAIR_SCALE, layer: layers.CROSSHAIR };
      add(factory.createSprite({ id: 'gameCrosshair', ...crosshair, visible: false }), [
        'tkCrosshair',
        'arcadeGame',
      ]);
      if (tarnwick.meta.isTablet) addJoystick(camera.state);
      else addPointerArea();
      createHUD(context, [
        { id: HUD_SHOTS, label: SHOTS, x: 200, valueXBuffer: 95 },
        { id: HUD_CURRENT_SCORE, label: CURRENT_SCORE, x: 580, valueXBuffer: 105 },
      ]);
    },
  });
};
