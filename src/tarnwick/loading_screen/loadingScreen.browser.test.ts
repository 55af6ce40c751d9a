import { afterEach, expect, test } from 'vitest';
import { type AssetDescriptor, txt } from '../core/assets/assetDescriptors';
import { corePackage } from '../core/corePackage';
import { createView } from '../core/createView';
import { defineSystem } from '../core/declare';
import { definePackage } from '../core/definePackage';
import { startView, type TestView } from '../testing';
import { missingFile, textFile } from '../testing/smallFiles';
import { uiPackage } from '../ui';
import { preloaderPackage } from '.';
import { HEADING, PLANET, PLAY_BTN, SUB_HEADING } from './preloaderLayout';

let view: TestView;
afterEach(() => view.leave());

/** Starts a view behind the loading screen; `launches` counts the frames in which it may start. */
function open({ heading = 'Word Meadow', hasPlayButton = true, assets = [] as AssetDescriptor[] } = {}) {
  const launches: number[] = [];
  const game = defineSystem({
    id: 'game',
    singleton: [{ name: 'loader', component: 'loader' }],
    entities: [],
    system({ loader }) {
      if (loader.state.needsToLaunchView) launches.push(1);
    },
  });
  const entry = createView({
    packages: [corePackage, preloaderPackage, uiPackage, definePackage({ systems: [() => game] })],
    setUp({ engine }) {
      const loader = engine.getSingleton('loader');
      Object.assign(loader.state, { requiresPreloader: true, waitForUserToLaunchView: hasPlayButton });
      loader.setLabels({
        heading,
        loadingMsgsAr: ['one', 'two', 'three'],
        loadCompleteMsgsAr: ['Ready!'],
      });
      engine.getSingleton('assets').add(assets);
    },
  });
  view = startView(entry, { props: {} });
  return launches;
}
const message = () => view.component(SUB_HEADING, 'htmlText').state.text;
const isLoaded = () => view.singleton('loader').state.regularAssetsLoaded;

test.each(['a press on the play button', 'the Enter key'])('%s starts the view, once', async (way) => {
  const launches = open();
  await view.until(isLoaded);
  view.run(1);
  expect(view.host.names()).toEqual(['onPreloaderReady']);
  expect(message()).toBe('Ready! Click the play button to start.');
  view.tap({ x: 20, y: 20 });
  view.run(0.1);
  expect(launches).toHaveLength(0);

  if (way === 'the Enter key') view.key('Enter');
  else view.tap(PLAY_BTN);
  view.run(0.5);
  expect(launches).toHaveLength(1);
  expect([HEADING, PLANET, PLAY_BTN, `${PLAY_BTN}_icon`].filter(view.engine.hasEntity)).toEqual([]);
});

test('the name of a word list, however long, stays above the message', async () => {
  open({ heading: 'My favourite words about the sea, the beach and the holidays with grandma' });
  await view.until(isLoaded);
  view.run(1);
  const [name, below] = [HEADING, SUB_HEADING].map((id) => document.getElementById(id));
  expect(name?.getBoundingClientRect().bottom).toBeLessThanOrEqual(
    Number(below?.getBoundingClientRect().top),
  );
});

test('on a slow network no message is used up unseen, and the last one stays', async () => {
  open();
  view.run(20);
  await view.until(() => view.engine.hasEntity(SUB_HEADING));
  view.singleton('loader').state.allowedToStartLoading = false;
  const seen = [message()];
  for (let i = 0; i < 4; i++) {
    view.run(3.1);
    seen.push(message());
  }
  expect(new Set(seen.slice(0, 3))).toEqual(new Set(['one', 'two', 'three']));
  expect(seen[4]).toBe(seen[2]);
});

test('a missing word is told to the page; nobody is asked to press play', async () => {
  const address = missingFile();
  const launches = open({ assets: [txt('word', address)] });
  await view.until(isLoaded);
  view.run(5);
  expect(view.host.calls.filter(({ name }) => name === 'onFailed').map(({ payload }) => payload)).toEqual([
    { reason: 'AssetsMissing', payload: JSON.stringify([address]) },
  ]);
  expect(message()).not.toContain('play');
  expect(launches).toHaveLength(0);
});

test('a view without a play button starts as soon as it has loaded', async () => {
  const launches = open({ hasPlayButton: false, assets: [txt('words', textFile('ship'))] });
  await view.until(isLoaded);
  view.run(0.1);
  expect(launches).toHaveLength(1);
  expect(view.engine.hasEntity(HEADING)).toBe(false);
});
