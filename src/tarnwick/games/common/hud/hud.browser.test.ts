import { afterEach, expect, test } from 'vitest';
import { popupsPackage } from '../../../popups';
import type { TestView } from '../../../testing';
import { startScene } from '../../../testing/startScene';
import { UI_ASSETS, uiPackage } from '../../../ui';
import { createHotStreakCounter, createPauseMenuData } from '../activity/exerciseLoader';
import { COMMON_GAME_ASSETS } from '../commonGameAssets';
import { effectsPackage } from '../effects';
import { createGamesFactory, gameHudPackage, PAUSE_BTN, SFX_OFF_BTN, SFX_ON_BTN } from './index';
import { CONTINUE_BTN, EXIT_BTN } from './pauseMenuStyles';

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

test('the pause menu stops the engine, goes on where it stopped, or leaves', async () => {
  await showToolbar();
  view.tap(PAUSE_BTN);
  view.run(0.1);
  expect(view.engine.getIsEnginePaused()).toBe(true);
  view.tap(CONTINUE_BTN);
  view.run(0.1);
  expect(view.engine.getIsEnginePaused()).toBe(false);
  expect(view.engine.getFilteredEntityCount('pauseMenuDestroyOnExit')).toBe(0);
  view.tap(PAUSE_BTN);
  view.run(0.1);
  view.tap(EXIT_BTN);
  view.run(0.1);
  expect(view.host.names()).toEqual(['onActivityPaused', 'onActivityResumed', 'onActivityPaused', 'onExit']);
});

test.each([
  { steps: [1, 1], sound: 'correct02', why: 'a streak climbs' },
  { steps: Array(12).fill(1), sound: 'correct10', why: 'up to the tenth chime' },
  { steps: [1, 0], sound: 'wrong01', why: 'and breaks' },
])('$why: $sound', async ({ steps, sound }) => {
  await showToolbar();
  const counter = view.singleton('hotStreakCounter');
  for (const step of steps) step ? counter.increment() : counter.reset();
  view.run(1 / 60);
  const playing = Object.values(view.singleton('soundEffect').state.soundBits).map(
    ({ assetKey }) => assetKey,
  );
  expect(playing).toEqual([sound]);
});
