import type { Context } from '../context';
import { defineSystem } from '../declare';
import { createLoader } from './loaderFactory';

/** Loads any number of batches, at any time after the loading screen stands. */
export const create = (context: Context) => {
  const files = createLoader(context, { isOptional: true });
  return defineSystem({
    id: 'backgroundLoader',
    entities: [],
    singleton: [
      { name: 'loader', component: 'loader' },
      { name: 'assets', component: 'assets' },
    ],
    system({ loader, assets }) {
      const { state } = loader;
      if (state.needsToResetBackgroundLoader) {
        state.needsToResetBackgroundLoader = false;
        state.backgroundLoaderIsRunning = false;
        files.reset();
      }
      state.backgroundAssetsLoaded = files.takeCompletion();
      if (state.backgroundAssetsLoaded) state.backgroundLoaderIsRunning = false;

      const mayStart = state.preloaderCreated || !state.requiresPreloader;
      if (!mayStart || !assets.areThereAssetsInTheBackgroundQueue()) return;
      files.load(assets.state.backgroundQueue.splice(0), { loader, assets });
      state.backgroundLoaderIsRunning = true;
    },
    destroy: files.destroy,
  });
};
