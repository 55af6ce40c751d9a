import type { Context } from '../context';
import { createSingleBatchLoader } from './singleBatchLoader';

/** Loads what the view needs before it starts. */
export const create = (context: Context) =>
  createSingleBatchLoader(context, {
    id: 'loader_regular',
    queue: 'queue',
    loadedFlag: 'regularAssetsLoaded',
    mayStart: ({ allowedToStartLoading, requiresPreloader, preloaderCreated }) =>
      allowedToStartLoading && (preloaderCreated || !requiresPreloader),
    complaint: 'Preloader can only be used once per view. Use the backgroundLoader instead',
  });
