import { afterEach, expect, test } from 'vitest';
import { COMMON_GAME_ASSETS } from '../common/commonGameAssets';
import { effectsPackage } from '../common/effects';
import { createPopupFactory, popupsPackage } from '../popups';
import type { TestView } from '../testing';
import { startScene } from '../testing/startScene';
import { CHECK_BTN, CLEAR_BTN, CONTINUE_BTN, ENTER_PRESSED, UI_ASSETS, uiPackage } from '../ui';
import {
  createBottomButtons,
  createGamesFactory,
  createHotStreakCounter,
  createPauseMenuData,
  gameHudPackage,
  PAUSE_BTN,
  SFX_OFF_BTN,
  SFX_ON_BTN,
} from './index';
import { EXIT_BTN, CONTINUE_BTN as RESUME_BTN } from './pauseMenuStyles';

let view: TestView;
afterEach(() => view?.leave());

async function showToolbar(
  toolbar: Parameters<ReturnType<typeof createGamesFactory>['createToolbar']>[0] = {},
) {
  view = await startScene({
    moments: {},
    widget: {
      packages: [uiPackage, effectsPackage, gameHudPackage, popupsPackage, { register: addSingletons }],
      assets: [...UI_ASSETS, ...COMMON_GAME_ASSETS],
      build: (context) => createGamesFactory(context).createToolbar(toolbar),
    },
  });
  view.run(0.1);
}
const addSingletons = ({ engine }: Pick<TestView, 'engine'>) =>
  engine.addSingletons([
    createPauseMenuData({ title: 'Sea', pauseInstrStr: 'Swim.' }),
    createHotStreakCounter(),
  ]);

const xOf = (tag: string) => view.component(tag, 'position').state.x;

test('the sound button mutes the effects and shows it', async () => {
  await showToolbar();
  const isMuted = () => view.singleton('soundEffect').state.areSoundEffectsMuted;
  view.tap(SFX_ON_BTN);
  view.run(0.1);
  view.tap(SFX_OFF_BTN); // the second half of a double click
  view.run(0.5);
  expect([isMuted(), view.component(SFX_ON_BTN, 'visible').state.visible]).toEqual([true, false]);
  view.tap(SFX_OFF_BTN);
  view.run(0.1);
  expect([isMuted(), view.component(SFX_ON_BTN, 'visible').state.visible]).toEqual([false, true]);
});

test('buttons move up to the edge where one is left out', async () => {
  await showToolbar();
  expect([xOf(PAUSE_BTN), xOf(SFX_ON_BTN)]).toEqual([1218, 1146]);
  view.leave();
  await showToolbar({ btnsToNotCreate: [PAUSE_BTN], needsToNudgeForHamburger: true });
  expect(xOf(SFX_ON_BTN)).toBe(1280 - 162);
});

test('Enter presses what is shown at the lower edge, but never Clear', async () => {
  await showToolbar();
  createBottomButtons(view, [CHECK_BTN, CLEAR_BTN, CONTINUE_BTN], 35);
  const { show, hasEvent } = view.singleton('uiState');
  for (const tag of [CHECK_BTN, CLEAR_BTN]) show(tag);
  view.run(0.1);
  view.key('Enter');
  view.run(1 / 60);
  const pressed = [CHECK_BTN, CLEAR_BTN, CONTINUE_BTN].filter((tag) => hasEvent(tag, ENTER_PRESSED));
  expect(pressed).toEqual([CHECK_BTN]);
});

test('the pause menu stops the engine, goes on where it stopped, or leaves', async () => {
  await showToolbar();
  view.tap(PAUSE_BTN);
  view.run(0.1);
  expect(view.engine.getIsEnginePaused()).toBe(true);
  view.tap(RESUME_BTN);
  view.run(0.1);
  expect(view.engine.getIsEnginePaused()).toBe(false);
  expect(view.engine.getFilteredEntityCount('pauseMenuDestroyOnExit')).toBe(0);
  view.tap(PAUSE_BTN);
  view.run(0.1);
  view.tap(EXIT_BTN);
  view.run(0.1);
  expect(view.host.names()).toEqual(['onActivityPaused', 'onActivityResumed', 'onActivityPaused', 'onExit']);
});

test('Escape leaves the pause menu, and does nothing where none is open', async () => {
  await showToolbar();
  view.key('Escape');
  view.tap(PAUSE_BTN);
  view.run(0.1);
  expect(view.engine.getIsEnginePaused()).toBe(true);
  view.key('Escape');
  view.run(0.1);
  expect(view.engine.getIsEnginePaused()).toBe(false);
  expect(view.host.names()).toEqual(['onActivityPaused', 'onActivityResumed']);
});

test('on a phone the menu grows over the whole stage, and its buttons answer at their far ends', async () => {
  await showToolbar();
  Object.assign(view.tarnwick.meta, { isTablet: true, actualHeight: 390 });
  view.tap(PAUSE_BTN);
  view.run(0.1);
  const { x, y, scaleX } = view.component(RESUME_BTN, 'display').state;
  expect(scaleX).toBeGreaterThan(1.5);
  view.tap({ x: x + 170 * scaleX, y: y + 35 * scaleX });
  view.run(0.1);
  expect(view.engine.getIsEnginePaused()).toBe(false);
});

test('a popup that comes while the pause menu opens waits until it has closed', async () => {
  await showToolbar();
  view.singleton('pauseMenuData').state.needsToPauseActivity = true;
  view.run(1 / 60);
  createPopupFactory(view).createPopup({ id: 'late', headerStr: 'Late' });
  const isShown = () => view.engine.hasEntity('late_headerText');
  view.run(0.1);
  expect(isShown()).toBe(false);
  view.tap(RESUME_BTN);
  view.run(0.1);
  expect(isShown()).toBe(true);
});

test('every button of the pause menu counts once, however fast it is pressed', async () => {
  await showToolbar();
  for (const button of [PAUSE_BTN, RESUME_BTN, PAUSE_BTN, EXIT_BTN]) {
    const { x, y } = view.component(button, 'display').state;
    const spot = { x: x + 20, y: y + 20 };
    view.tap(spot);
    view.tap(spot);
    view.run(0.1);
  }
  expect(view.host.names()).toEqual(['onActivityPaused', 'onActivityResumed', 'onActivityPaused', 'onExit']);
});

test.each([
  { steps: ['increment', 'increment'], sounds: ['correct02'], why: 'a streak climbs' },
  { steps: Array(12).fill('increment'), sounds: ['correct10'], why: 'up to the tenth chime' },
  { steps: ['increment', 'reset'], sounds: ['wrong01'], why: 'and breaks' },
  { steps: ['increment', 'soundFirst'], sounds: ['correct01'], why: 'or sounds the same each time' },
  { steps: ['increment', 'forget'], sounds: [], why: 'or ends in silence' },
] as const)('$why: $sounds', async ({ steps, sounds }) => {
  await showToolbar();
  const counter = view.singleton('hotStreakCounter');
  for (const step of steps as readonly ('increment' | 'reset' | 'soundFirst' | 'forget')[]) counter[step]();
  view.run(1 / 60);
  const playing = Object.values(view.singleton('soundEffect').state.soundBits).map(
    ({ assetKey }) => assetKey,
  );
  expect(playing).toEqual(sounds);
});
