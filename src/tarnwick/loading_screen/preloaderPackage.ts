import { definePackage } from '../core/definePackage';
import { preloaderComponents } from './components';
import { create as loaderPlayBtn } from './systems/loaderPlayBtn';
import { create as preloaderCreation } from './systems/preloaderCreation';
import { create as preloaderDeletion } from './systems/preloaderDeletion';
import { create as preloaderDriver } from './systems/preloaderDriver';
import { create as preloaderSubHeadingUpdater } from './systems/preloaderSubHeadingUpdater';

/**
 * Registered after the core package: shows the loading screen and tells the view when to start. The screen goes in the
 * frame after, in which the scenes build theirs: between the two nothing is ever empty.
 */
export const preloaderPackage = definePackage({
  systems: [preloaderDriver, preloaderCreation, preloaderSubHeadingUpdater, preloaderDeletion, loaderPlayBtn],
  components: preloaderComponents,
});
