import type { Context } from '../context';
import { createSingleBatchLoader } from './singleBatchLoader';

/** Loads what a view can start without, after what it needs. */
export const create = (context: Context) =>
  createSingleBatchLoader(context, {
    id: 'loader_non_essential',
    queue: 'nonEssentialQueue',
    loadedFlag: 'nonEssentialAssetsLoaded',
    mayStart: ({ regularAssetsLoaded, mayLoadNonEssential, criticalFilesThatFailedToLoad }) =>
      regularAssetsLoaded && mayLoadNonEssential && criticalFilesThatFailedToLoad.length === 0,
    tellsFailures: true,
    complaint: 'Non-essential preloader can only be used once per view. Use the backgroundLoader instead',
  });
