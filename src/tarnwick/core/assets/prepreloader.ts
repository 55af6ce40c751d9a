import type { Context } from '../context';
import { createSingleBatchLoader } from './singleBatchLoader';

/** Loads the loading screen's own art. */
export const create = (context: Context) =>
  createSingleBatchLoader(context, {
    id: 'prepreloader',
    queue: 'prepreloaderQueue',
    loadedFlag: 'preloaderAssetsLoaded',
    mayStart: () => true,
  });
