import type { Context } from '../context';
import { defineSystem } from '../declare';
import { createLoader } from './loaderFactory';

type LoaderState = Components['loader']['state'];
type Batch = {
  id: string;
  queue: 'prepreloaderQueue' | 'queue' | 'nonEssentialQueue';
  /** The flag that says that all of it has loaded. */
  loadedFlag: 'preloaderAssetsLoaded' | 'regularAssetsLoaded' | 'nonEssentialAssetsLoaded';
  mayStart(loader: LoaderState): boolean;
  /** The loading screen has gone, which tells the page of files that the view cannot do without. */
  tellsFailures?: true;
  /** What to say when something is queued after the batch; without it latecomers are left alone. */
  complaint?: string;
};
type Step = 'init' | 'waitForAssets' | 'waitForLoadComplete' | 'checkForLateAdditions';

/** A system that loads one queue of a view, once. */
export function createSingleBatchLoader(context: Context, batch: Batch) {
  const { id, queue, loadedFlag, mayStart, tellsFailures, complaint } = batch;
  const files = createLoader(context);

  const steps: Record<Step, (frame: Pick<Components, 'assets' | 'loader' | 'dispatch'>) => Step> = {
    // Whoever queues does so during the first frame.
    init: () => 'waitForAssets',
    waitForAssets({ assets, loader }) {
      if (assets.state[queue].length === 0 || !mayStart(loader.state)) return 'waitForAssets';
      files.load(assets.state[queue].splice(0), { assets, loader });
      return 'waitForLoadComplete';
    },
    waitForLoadComplete({ loader, dispatch }) {
      if (!files.takeCompletion()) return 'waitForLoadComplete';
      loader.state[loadedFlag] = true;
      const failed = loader.state.criticalFilesThatFailedToLoad;
      if (tellsFailures && failed.length > 0) dispatch.failedToLoad(failed);
      return 'checkForLateAdditions';
    },
    checkForLateAdditions({ assets }) {
      if (complaint && assets.state[queue].length > 0) throw new Error(complaint);
      return 'checkForLateAdditions';
    },
  };

  return defineSystem({
    id,
    entities: [],
    singleton: [
      { name: 'loader', component: 'loader' },
      { name: 'assets', component: 'assets' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    state: { step: 'init' as Step },
    system({ state, loader, assets, dispatch }) {
      state.step = steps[state.step]({ loader, assets, dispatch });
    },
    destroy: files.destroy,
  });
}
