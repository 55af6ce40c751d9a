import { afterEach, expect, test } from 'vitest';
import { effectsPackage } from '../common/effects';
import type { TestView } from '../testing';
import { startScene } from '../testing/startScene';
import { UI_ASSETS, uiPackage } from '../ui';
import { placeButtons } from './buildPopup';
import * as helpModalScene from './helpModal.scene';
import {
  createPopupFactory,
  generateSavingGameScorePopup,
  POPUP_NO_BTN,
  POPUP_SKIP_BTN,
  POPUP_YES_BTN,
  type PopupSpec,
  popupsPackage,
  TWITCH,
  TWITCH_ASSETS,
} from './index';

let view: TestView;
afterEach(() => view?.leave());

const BESIDE = { x: 100, y: 700 };
const clicks = (id: string) => view.component(id, 'popup').state.buttonClicks;

async function show(...specs: PopupSpec[]) {
  view = await startScene({
    moments: {},
    widget: {
      packages: [uiPackage, effectsPackage, popupsPackage],
      assets: [...UI_ASSETS, ...TWITCH_ASSETS],
      build({ engine }) {
        for (const spec of specs) createPopupFactory({ engine }).createPopup(spec);
      },
    },
  });
  view.run(0.5);
}

test('a click beside the popup means Skip where nothing else can be chosen, and shakes it otherwise', async () => {
  await show({ id: 'intro', buttons: [POPUP_SKIP_BTN] });
  view.tap(BESIDE);
  expect(clicks('intro')).toEqual([POPUP_SKIP_BTN.tag]);
  view.leave();

  await show({ id: 'sure', buttons: [POPUP_YES_BTN, POPUP_NO_BTN] });
  const { x } = view.component('sure', 'position').state;
  view.tap(BESIDE);
  expect(clicks('sure')).toEqual([]);
  view.run(0.09);
  expect(view.component('sure', 'position').state.x).toBeLessThan(x);
  view.run(1);
  expect(view.component('sure', 'position').state.x).toBe(x);
});

test('on a phone a thumb finds Skip, and the character above is seen whole', async () => {
  await show();
  const phone = { isTablet: true, actualHeight: 390 };
  Object.assign(view.tarnwick.meta, phone);
  createPopupFactory(view).createPopup({ id: 'intro', character: TWITCH, buttons: [POPUP_SKIP_BTN] });
  view.run(0.5);
  const { hitTestHeight } = view.component(`intro_${POPUP_SKIP_BTN.tag}`, 'hitTest').state;
  expect(Math.round((hitTestHeight * phone.actualHeight) / view.tarnwick.meta.virtualHeight)).toBe(44);
  expect(view.component('intro_character', 'display').state.y).toBeGreaterThan(0);
});

test.each([
  { press: () => view.tap(BESIDE), why: 'a double click' },
  { press: () => view.key('Enter'), why: 'Enter pressed twice' },
])('$why on what stood there before does not close a popup unread', async ({ press }) => {
  await show();
  createPopupFactory(view).createPopup({ id: 'intro', buttons: [POPUP_SKIP_BTN] });
  const isSkipped = () => {
    press();
    const atOnce = clicks('intro').length;
    view.run(1 / 60);
    return atOnce + clicks('intro').length > 0;
  };
  view.run(0.3);
  expect(isSkipped()).toBe(false);
  view.run(0.15);
  expect(isSkipped()).toBe(true);
});

test('nor does a double click whose second half had to wait behind a long frame', async () => {
  await show();
  createPopupFactory(view).createPopup({ id: 'intro', buttons: [POPUP_SKIP_BTN] });
  view.run(1 / 60);
  view.engine.update(0.6);
  view.tap(BESIDE);
  const atOnce = clicks('intro').length;
  view.run(1 / 60);
  expect(atOnce + clicks('intro').length).toBe(0);
});

test.each([
  { buttons: [POPUP_SKIP_BTN], pressed: [POPUP_SKIP_BTN.tag], why: 'Enter presses a lone button' },
  { buttons: [POPUP_YES_BTN, POPUP_NO_BTN], pressed: [], why: 'of two buttons it presses none' },
])('$why', async ({ buttons, pressed }) => {
  await show({ id: 'asked', buttons });
  const seen = new Set<string>();
  view.key('Enter');
  for (let frame = 0; frame < 5; frame += 1) {
    for (const tag of clicks('asked')) seen.add(tag);
    view.run(1 / 60);
  }
  expect([...seen]).toEqual(pressed);
});

test('a closed popup goes with all its parts at once, its cover fades, and page texts come back', async () => {
  await show({ id: 'told', headerStr: 'Look!', character: TWITCH, buttons: [POPUP_SKIP_BTN] });
  const { drawnSprites, drawnSVGs } = view.singleton('render').state;
  const whatIsSeen = () => [
    'told' in drawnSprites,
    'told_character' in drawnSprites,
    Object.keys(drawnSVGs).some((id) => id.startsWith(`told_${POPUP_SKIP_BTN.tag}`)),
    document.getElementById('told_headerText') !== null,
  ];
  expect(whatIsSeen()).toEqual([true, true, true, true]);
  expect(view.singleton('popupManager').state.popupIsShowing).toBe(true);
  view.component('told', 'popup').markForDeletion();
  for (let frame = 0; frame < 6; frame += 1) {
    view.run(1 / 60);
    expect(new Set(whatIsSeen()).size, `something is left behind in frame ${frame}`).toBe(1);
  }
  expect(whatIsSeen()).toEqual([false, false, false, false]);
  expect(view.singleton('popupManager').state.popupIsShowing).toBe(false);
  expect(view.engine.entityApi.hasEntity('told_darkCover')).toBe(true);
  view.run(0.5);
  expect(view.engine.entityApi.hasEntity('told_darkCover')).toBe(false);
});

test('a popup may follow another at once, or come back while its cover still fades', async () => {
  const sure = { id: 'sure', buttons: [POPUP_YES_BTN, POPUP_NO_BTN] };
  const really = { ...sure, id: 'really' };
  await show(sure);
  const { createPopup } = createPopupFactory(view);
  for (const [old, next] of [
    [sure, really],
    [really, sure],
  ] as const) {
    view.component(old.id, 'popup').markForDeletion();
    createPopup(next);
    view.run(0.2);
  }
  view.run(0.5);
  view.tap(POPUP_YES_BTN.tag);
  view.run(1 / 60);
  expect(clicks(sure.id)).toEqual([POPUP_YES_BTN.tag]);
});

test.each([
  { showResultsScreen: true, callback: 'onActivityReachedEnd' },
  { showResultsScreen: false, callback: 'onExit' },
])(
  'the saving popup tells the host once that it may go on: $callback',
  async ({ showResultsScreen, callback }) => {
    await show();
    createPopupFactory(view).createSavingGamePopup(generateSavingGameScorePopup({ showResultsScreen }));
    view.run(1);
    expect(view.host.names()).toEqual([]);
    view.run(5);
    expect(view.host.names()).toEqual([callback]);
  },
);

test.each([
  { widths: [90], places: [226.5] },
  { widths: [90, 90], places: [161.5, 291.5] },
  { widths: [177, 177, 177], backing: 701, places: [45, 262, 479] },
])('buttons stand in the middle: $places', ({ widths, backing = 543, places }) => {
  const buttons = widths.map((width) => ({ ...POPUP_YES_BTN, width }));
  expect(placeButtons(buttons, backing).map(({ x }) => x)).toEqual(places);
});

test('the slides of a help modal turn by themselves and by the arrows, and Enter closes it', async () => {
  view = await startScene(helpModalScene);
  const isSeen = (slide: string) =>
    view.component(slide, 'visible').state.visible &&
    Math.round(view.component(slide, 'position').state.x) === 3;
  const seen = () => [1, 2, 3, 4, 5].filter((number) => isSeen(`helpModal_slide_${number - 1}`));
  view.run(0.5);
  expect(seen()).toEqual([1]);
  view.run(4.5);
  expect(seen()).toEqual([2]);
  view.tap('helpModalPrevBtn');
  view.tap('helpModalPrevBtn'); // while they move, nobody counts
  view.run(1);
  expect(seen()).toEqual([1]);
  view.tap('helpModalPrevBtn');
  view.run(1);
  expect(seen()).toEqual([5]);
  view.key('Enter');
  view.run(0.1);
  expect(view.engine.getIDsOfFilteredEntities(['child'])).toEqual([]);
  expect(view.singleton('popupManager').state.popupIsShowing).toBe(false);
});
