import { WHITE_PIXEL } from '../core/assets/coreAssets';
import { LATO_AR } from '../core/assets/fonts';
import { createCoreFactory } from '../core/componentFactories';
import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { definePackage } from '../core/definePackage';
import { key, type Moments, type as typeText, type Widget, wait } from '../testing/scene';
import {
  CLEAR_INPUT_TEXT,
  CLICK,
  CORRECT_SWATCH,
  createUIBackBtnFactory,
  createUIFactory,
  createUITagLink,
  EMPTY_INPUT_SWATCH,
  ENTER_PRESSED,
  FOCUS_INPUT_TEXT,
  REVEAL_FEEDBACK,
  UI_ASSETS,
  UPDATE_PROGRESS_BAR,
  UPDATE_SWATCH,
  UPDATED,
  uiPackage,
  WRONG_SWATCH,
} from '.';
import {
  CHECK_BTN,
  CONTINUE_BTN,
  FEEDBACK,
  INPUT_BACKING,
  INPUT_TEXT,
  INPUT_TEXT_CHECK_ICON_CUTOUT,
  INPUT_TEXT_CONTINUE_ICON,
} from './uiConstants';

const ANSWER = 'ship';
const PROGRESS = 'progress';
const [X, Y, WIDTH] = [360, 320, 545];

/** The smallest game there is: write a word, check it, go on. */
export const formLogic = () =>
  defineSystem({
    id: 'form',
    singleton: [{ name: 'uiState', component: 'uiState' }],
    entities: [],
    state: { typed: '', done: 0 },
    system({ uiState, state }) {
      uiState.onEvent(INPUT_TEXT, UPDATED, ({ body }) => {
        state.typed = body.trim();
        if (state.typed) uiState.show(CHECK_BTN);
        else uiState.hide(CHECK_BTN);
      });
      uiState.onEvent(CHECK_BTN, [CLICK, ENTER_PRESSED], () => {
        const isRight = state.typed === ANSWER;
        uiState.hide(CHECK_BTN);
        uiState.show(CONTINUE_BTN);
        uiState.notify(FEEDBACK, REVEAL_FEEDBACK, isRight ? 'Well done!' : `It is spelt “${ANSWER}”.`);
        for (const tag of [FEEDBACK, INPUT_BACKING])
          uiState.notify(tag, UPDATE_SWATCH, isRight ? CORRECT_SWATCH : WRONG_SWATCH);
      });
      uiState.onEvent(CONTINUE_BTN, [CLICK, ENTER_PRESSED], () => {
        state.done += 1;
        uiState.notify(PROGRESS, UPDATE_PROGRESS_BAR, Math.min(100, state.done * 20));
        uiState.notify(INPUT_TEXT, CLEAR_INPUT_TEXT);
        uiState.hide(CONTINUE_BTN);
        uiState.hide(FEEDBACK);
      });
    },
  });

export function buildForm(context: Context) {
  const ui = createUIFactory(context);
  createCoreFactory(context).createSprite({
    texture: WHITE_PIXEL,
    scaleX: 1280,
    scaleY: 768,
    tint: '#7fcfe9',
    layer: 0,
  });
  createUIBackBtnFactory(context).createUIBackBtn({ id: 'back', layer: 10 });
  ui.createProgressBar(PROGRESS, {
    style: { x: 200, y: 10, width: 880, height: 24, bgColour: '#ceebfa', progressColour: '#0c9ce5' },
  });
  ui.createFeedback(FEEDBACK, {
    style: {
      x: X + 52,
      y: Y - 40,
      width: 440,
      layer: 2,
      pokeY: 40,
      visible: false,
      textX: 54,
      textY: 7,
      textStyle: { fontSize: 28, alignH: 'left', alignV: 'top' },
    },
  });
  ui.createInputBacking(INPUT_BACKING, {
    style: { x: X, y: Y, width: WIDTH, layer: 5, swatch: EMPTY_INPUT_SWATCH },
  });
  ui.createInputText(INPUT_TEXT, {
    style: {
      x: X,
      y: Y,
      width: WIDTH,
      layer: 5,
      textX: 30,
      textWidth: 340,
      textStyle: {
        placeholder: 'Write',
        fontFamily: LATO_AR,
        fontSize: 31,
        fontWeight: 'bold',
        align: 'left',
        maxChars: 20,
      },
    },
    components: [createUITagLink({ tags: [INPUT_BACKING] })],
  });
  ui.createAdhocButton(CHECK_BTN, {
    style: {
      x: X + WIDTH - 163,
      y: Y + 5,
      layer: 6,
      width: 158,
      visible: false,
      requiresStroke: false,
      requiresLeftEnd: false,
      icon: INPUT_TEXT_CHECK_ICON_CUTOUT,
      iconX: 6,
      text: 'Check',
      textX: 50,
      textStyle: { fontSize: 31, fontWeight: '400', alignH: 'left' },
    },
  });
  ui.createInputTextContinueButton(CONTINUE_BTN, {
    style: {
      x: X + WIDTH + 10,
      y: Y,
      layer: 6,
      visible: false,
      enterPressEnabled: true,
      icon: INPUT_TEXT_CONTINUE_ICON,
    },
  });
  context.engine.getSingleton('uiState').notify(INPUT_TEXT, FOCUS_INPUT_TEXT);
}

export const widget: Widget = {
  packages: [uiPackage, definePackage({ systems: [formLogic] })],
  assets: UI_ASSETS,
  build: buildForm,
};
export const moments: Moments = {
  'waiting for a word': [wait(0.5)],
  'a word is typed': [wait(0.5), typeText('ship'), wait(0.2)],
  'right answer': [wait(0.5), typeText('ship'), wait(0.2), key('Enter'), wait(1.2)],
  'wrong answer': [wait(0.5), typeText('shop'), wait(0.2), key('Enter'), wait(1.2)],
};
