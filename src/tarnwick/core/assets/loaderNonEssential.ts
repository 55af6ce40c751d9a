import type { Context } from '../context';
import { createSingleBatchLoader } from './singleBatchLoader';

/** Loads what a view can start without, after what it needs. */
export const create = (context: Context) =>
  createSingleBatchLoader(context, {
    id: 'loader_non_essential',
    queue: 'nonEssentialQueue',
    loadedFlag: 'nonEssentialAssetsLoaded',
    mayStart: ({ regularAssetsLoaded, mayLoadNonEssential }) => regularAssetsLoaded && mayLoadNonEssential,
    complaint: 'Non-essential preloader can only be used once per view. Use the backgroundLoader instead',
  });
