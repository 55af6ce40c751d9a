import { createLoadingDriver } from '../../common/loadingDriver';
import type { AssetDescriptor } from '../../core/assets/assetDescriptors';
import type { Context } from '../../core/context';
import { named, type Prefix } from './scene';

/** Seconds after the start, when everything has come to rest: what a child waits for has the line for itself. */
const SETTLED = 2;

type Load = {
  /** Named when the scene's data stands. */
  assets(context: Context): readonly AssetDescriptor[];
  /** These come when the scene has settled. */
  nonEssentialAssets: readonly AssetDescriptor[];
};

/** Loads the scene, and begins it when the loading screen lets go. */
export const createDriver =
  (prefix: Prefix, { assets, nonEssentialAssets }: Load) =>
  (context: Context) => {
    const { getSingleton } = context.engine;
    let secondsLeft = Number.POSITIVE_INFINITY;
    return createLoadingDriver(`${prefix}_driver`, {
      load(queues) {
        queues.add(assets(context));
        queues.addToNonEssentialQueue(nonEssentialAssets);
        getSingleton('loader').state.mayLoadNonEssential = false;
      },
      launch() {
        getSingleton(named(prefix, 'GameState')).setGlobalState('init');
        secondsLeft = SETTLED;
      },
      keepTime(dt) {
        secondsLeft -= dt;
        if (secondsLeft <= 0) getSingleton('loader').state.mayLoadNonEssential = true;
      },
    })(context);
  };
