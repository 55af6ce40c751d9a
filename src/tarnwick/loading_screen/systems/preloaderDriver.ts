import { defineSystem } from '../../core/declare';
import { PRE_PRELOADER_ASSETS, PRELOADER_ASSETS } from '../preloaderAssets';

/** Asks for the loading screen's art in the first frame that is not paused. */
export const create = () =>
  defineSystem({
    id: 'preloader_driver',
    singleton: [
      { name: 'assets', component: 'assets' },
      { name: 'loader', component: 'loader' },
    ],
    entities: [],
    state: { hasAsked: false },
    system({ assets, loader, isPaused, state }) {
      if (state.hasAsked || isPaused) return;
      assets.addToPrepreloaderQueue(PRE_PRELOADER_ASSETS);
      if (loader.state.waitForUserToLaunchView) assets.add(PRELOADER_ASSETS);
      state.hasAsked = true;
    },
  });
