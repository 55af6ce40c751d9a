import { afterEach, expect, test } from 'vitest';
import { CORE_ASSETS } from '../core/assets/coreAssets';
import type { Context } from '../core/context';
import { corePackage } from '../core/corePackage';
import { createView } from '../core/createView';
import { definePackage } from '../core/definePackage';
import { startView, type TestView } from '../testing';
import {
  CHECK_BTN,
  CLICK,
  CONTINUE_BTN,
  CORRECT_SWATCH,
  createUIBackBtnFactory,
  createUIFactory,
  EMPTY_INPUT_SWATCH,
  FADE_OUT,
  FEEDBACK,
  INPUT_BACKING,
  INPUT_TEXT,
  UI_ASSETS,
  UI_ROLL_OVER_BLUE,
  UPDATE_PROGRESS_BAR,
  uiPackage,
} from '.';
import { buildForm, formLogic } from './form.scene';

let view: TestView;
afterEach(() => view.leave());

const FRAME = 1 / 60;
const form = definePackage({ systems: [formLogic] });

/** Starts a view with the kit and, once its pictures are there, builds something in it. */
async function open(build: (context: Context) => void) {
  const setUp = ({ engine }: Context) => engine.getSingleton('assets').add([...CORE_ASSETS, ...UI_ASSETS]);
  view = startView(createView({ packages: [corePackage, uiPackage, form], setUp }), { props: {} });
  await view.until(() => view.singleton('loader').state.regularAssetsLoaded);
  build(view);
  view.run(0.1);
}
const isShown = (id: string) => view.component(id, 'display').state.visible;
const colourOf = (id: string) => `#${view.component(id, 'tint').state.hex.toString(16).padStart(6, '0')}`;

test('a word is typed, checked by Enter, praised in the banner, and the next one follows', async () => {
  await open(buildForm);
  expect(isShown(CHECK_BTN)).toBe(false);
  expect(colourOf(`${INPUT_BACKING}_middle`)).toBe(EMPTY_INPUT_SWATCH.decoratorColour);

  view.type('ship');
  view.run(0.1);
  expect([isShown(CHECK_BTN), isShown(CONTINUE_BTN)]).toEqual([true, false]);
  expect(colourOf(`${INPUT_BACKING}_middle`)).toBe('#ffffff');

  view.key('Enter');
  view.run(0.2);
  expect(view.component(`${FEEDBACK}_text`, 'text').state.text).toBe('Well done!');
  expect(colourOf(`${FEEDBACK}_middle`)).toBe(CORRECT_SWATCH.defaultColour);
  expect(view.component(FEEDBACK, 'position').state.y).toBe(326);
  view.run(0.8);
  expect(view.component(FEEDBACK, 'position').state.y).toBe(280);

  document.body.dispatchEvent(new KeyboardEvent('keypress', { charCode: 13, repeat: true, bubbles: true }));
  view.run(0.2);
  expect(isShown(CONTINUE_BTN), 'a key held down does not run on into the next button').toBe(true);

  view.tap(CONTINUE_BTN);
  view.run(0.2);
  expect(view.component(`${INPUT_TEXT}_text`, 'inputText').state.value).toBe('');
  expect([isShown(CHECK_BTN), isShown(CONTINUE_BTN), isShown(FEEDBACK)]).toEqual([false, false, false]);
  expect(colourOf(`${INPUT_BACKING}_middle`)).toBe(EMPTY_INPUT_SWATCH.decoratorColour);
});

test('a request is carried out in the next frame and seen in the one after', async () => {
  await open((context) => createUIFactory(context).createAdhocButton('go', { style: { x: 50, y: 50 } }));
  view.singleton('uiState').hide('go');
  view.run(FRAME);
  expect(isShown('go_middle')).toBe(true);
  view.run(FRAME);
  expect(isShown('go_middle')).toBe(false);
});

test('a button follows the pointer; a busy or disabled one does not, though its clicks are told', async () => {
  await open((context) => {
    const { createAdhocButton } = createUIFactory(context);
    for (const [i, id] of ['usable', 'busy', 'off'].entries())
      createAdhocButton(id, { style: { x: i * 100 } });
  });
  view.component('busy', 'uiButton').setToBusy();
  view.component('off', 'uiButton').disable();

  const wasToldOf = (id: string) => view.singleton('uiState').hasEvent(id, CLICK);
  const seen = ['usable', 'busy', 'off'].map((id) => {
    view.tap(id);
    view.run(FRAME);
    const told = [wasToldOf(id), view.component(id, 'uiButton').state.wasClicked];
    view.run(0.1);
    return [...told, colourOf(`${id}_leftEnd`), document.body.style.cursor];
  });
  expect(seen).toEqual([
    [true, true, '#0077b3', 'pointer'],
    [true, false, '#0c9ce5', 'default'],
    [true, true, '#666666', 'default'],
  ]);
});

test('the ends of a progress bar fill when the middle arrives, also when it turns back on its way', async () => {
  await open((context) => createUIFactory(context).createProgressBar('bar', { style: { width: 176 } }));
  const state = () => [
    colourOf('bar_leftEnd'),
    Math.round(view.component('bar_middle', 'scale').state.x),
    colourOf('bar_rightEnd'),
  ];
  const go = (progress: number, seconds: number) => {
    view.singleton('uiState').notify('bar', UPDATE_PROGRESS_BAR, progress);
    view.run(seconds);
    return state();
  };
  const [full, empty] = ['#000000', '#ffffff'];
  expect(go(0, 0.6)).toEqual([empty, 0, empty]);
  expect(go(100, 0.3)).toEqual([full, expect.any(Number), empty]);
  view.run(0.3);
  expect(state()).toEqual([full, 100, full]);
  expect(go(120, 0.6)).toEqual([full, 100, full]);
  go(0, 0.2);
  expect(go(30, 0.8)).toEqual([full, 30, empty]);
});

test('a faded widget is gone from sight as a whole', async () => {
  await open((context) => createUIFactory(context).createAdhocButton('go'));
  view.singleton('uiState').notify('go', FADE_OUT, { duration: 0.2 });
  view.run(0.3);
  expect(view.component('go_middle', 'display').state).toMatchObject({ visible: true, alpha: 0 });
});

test('the back button darkens under the pointer and tells its click', async () => {
  await open((context) => createUIBackBtnFactory(context).createUIBackBtn({ id: 'back' }));
  view.moveTo('back');
  view.run(0.1);
  expect([colourOf('back_text'), colourOf('back_iconBacking')]).toEqual([
    UI_ROLL_OVER_BLUE,
    UI_ROLL_OVER_BLUE,
  ]);
  view.tap('back');
  expect(view.component('back', 'click').state.clicked).toBe(true);
});
