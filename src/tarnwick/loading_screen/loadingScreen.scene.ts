import { definePackage } from '../core/definePackage';
import { type Moments, type Step, type Widget, wait } from '../testing/scene';
import { uiPackage } from '../ui';
import { preloaderComponents } from './components';
import { PRE_PRELOADER_ASSETS, PRELOADER_ASSETS } from './preloaderAssets';
import { create as loaderPlayBtn } from './systems/loaderPlayBtn';
import { create as preloaderCreation } from './systems/preloaderCreation';
import { create as preloaderDeletion } from './systems/preloaderDeletion';
import { create as preloaderSubHeadingUpdater } from './systems/preloaderSubHeadingUpdater';

/** Everything has loaded by now; the screen is made to wait for a file that comes when the scene says so. */
const openScreen: Step = (view) => {
  const loader = view.singleton('loader');
  Object.assign(loader.state, {
    requiresPreloader: true,
    waitForUserToLaunchView: true,
    preloaderAssetsLoaded: true,
    regularAssetsLoaded: false,
  });
  loader.setLabels({
    heading: 'Word Meadow',
    loadingMsgsAr: ['Sharpening the pencils...', 'Waking up the letters...', 'Ironing the pages...'],
    loadCompleteMsgsAr: ['Everything is ready!'],
  });
  definePackage({
    systems: [preloaderCreation, preloaderSubHeadingUpdater, loaderPlayBtn, preloaderDeletion],
    components: preloaderComponents,
  }).register(view);
};
const lastFileArrives: Step = (view) => {
  view.singleton('loader').state.regularAssetsLoaded = true;
};

export const widget: Widget = {
  packages: [uiPackage],
  assets: [...PRE_PRELOADER_ASSETS.slice(2), ...PRELOADER_ASSETS],
  build() {},
};
export const moments: Moments = {
  loading: [openScreen, wait(1)],
  'ready to play': [openScreen, wait(1), lastFileArrives, wait(2)],
};
