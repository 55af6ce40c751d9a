import { defineSystem } from '../declare';
import type { AssetDescriptor } from './assetDescriptors';

/** Queues the art of a package in the view's first frame, so that it loads with everything else. */
export const createPreload = (id: string, assets: readonly AssetDescriptor[]) => () =>
  defineSystem({
    id,
    entities: [],
    singleton: [{ name: 'queue', component: 'assets' }],
    state: { isFirstRun: true },
    system({ queue, state }) {
      if (!state.isFirstRun) return;
      state.isFirstRun = false;
      queue.addWithLateEffects(assets);
    },
  });
