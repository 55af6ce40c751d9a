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
import { layers } from './constants';
import { CURRENT_SCORE, FIRE, SHOTS } from './texts';

const BUTTON_SIZE = 130;
const RING = { size: 220, x: 100, bottom: 5 };
const KNOB = (RING.size - BUTTON_SIZE) / 2;
const FIRE_BUTTON = { right: 145, bottom: 50 };

export const HUD_SHOTS = 'hudShots';
export const HUD_CURRENT_SCORE = 'hudCurrentScore';

const tkCrosshair = defineTag('tkCrosshair');
/** A click on it fires. */
const tkFireButton = defineTag('tkFireButton');
/** The part of the stage over which the pointer aims. */
const tkPointerHitTest = defineTag('tkPointerHitTest');
export const controlTags = [tkCrosshair, tkFireButton, tkPointerHitTest];
declare global {
  interface Components {
    tkCrosshair: Tag;
    tkFireButton: Tag;
    tkPointerHitTest: Tag;
  }
}

/** What a play puts on the screen to aim and to fire with, and the strip above it. */
export const uiLayout = (context: Context) => {
  const { engine, tarnwick } = context;
  const factory = createCoreFactory(context);
  const add = engine.entityApi.addComponent;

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
      x: virtualWidth - BUTTON_SIZE - FIRE_BUTTON.right,
      y: virtualHeight - BUTTON_SIZE - FIRE_BUTTON.bottom,
      layer: layers.UI,
    });
    add(fire, [createHitTest({}), createClick(), 'tkFireButton', 'arcadeGame', createKeyChoice(FIRE)]);
  }

  /** A click anywhere below the strip fires; the crosshair takes the place of the pointer. */
  function addPointerArea({ virtualWidth, virtualHeight }: Components['camera']['state']) {
    const area = factory.createContainer({
      id: 'gamePointerHitBox',
      y: HUD_H,
      layer: layers.POINTER_HIT_TEST,
    });
    add(area, [
      createHitTest({
        type: TYPE_RECT,
        width: virtualWidth,
        height: virtualHeight - HUD_H,
        ignoreDepth: true,
      }),
      createClick(),
      createCustomCursor('none'),
      'tkFireButton',
      'tkPointerHitTest',
      'arcadeGame',
      createKeyChoice(FIRE),
    ]);
  }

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
      const crosshair = { texture: 'tk_crosshair.png', layer: layers.CROSSHAIR, visible: false };
      add(factory.createSprite({ id: 'gameCrosshair', ...crosshair }), ['tkCrosshair', 'arcadeGame']);
      if (tarnwick.meta.isTablet) addJoystick(camera.state);
      else addPointerArea(camera.state);
      createHUD(context, [
        { id: HUD_SHOTS, label: SHOTS, x: 200, valueXBuffer: 95 },
        { id: HUD_CURRENT_SCORE, label: CURRENT_SCORE, x: 580, valueXBuffer: 105 },
      ]);
    },
  });
};
