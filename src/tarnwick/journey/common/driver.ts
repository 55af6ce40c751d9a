import { type AssetDescriptor, font } from '../../core/assets/assetDescriptors';
import { getDynamicFontURL } from '../../core/assets/fonts';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { INIT, named, PRELOAD, type Prefix, SLEEP, WAIT_FOR_PRELOAD_COMPLETE } from './scene';

/** Seconds after the start, when everything has come to rest: what a child waits for has the line for itself. */
const SETTLED = 2;

type Load = {
  /** Named when the scene's data stands. */
  assets(context: Context): readonly AssetDescriptor[];
  /** By family name, with the file of each. */
  fonts: Record<string, string>;
  /** These come when the scene has settled. */
  nonEssentialAssets: readonly AssetDescriptor[];
};

/** Loads the scene, and begins it when the loading screen lets go. */
export const createDriver =
  (prefix: Prefix, { assets, fonts, nonEssentialAssets }: Load) =>
  (context: Context) =>
    defineSystem({
      id: `${prefix}_driver`,
      entities: [],
      singleton: [
        { name: 'game', component: named(prefix, 'GameState') },
        { name: 'loader', component: 'loader' },
        { name: 'queues', component: 'assets' },
      ],
      state: { secondsLeft: Number.POSITIVE_INFINITY },
      system({ game, loader, queues, state }, dt) {
        if (game.state.driverState === PRELOAD) {
          queues.add(assets(context));
          queues.add(Object.entries(fonts).map(([family, file]) => font(family, getDynamicFontURL(file))));
          queues.addToNonEssentialQueue(nonEssentialAssets);
          loader.state.mayLoadNonEssential = false;
          game.state.driverState = WAIT_FOR_PRELOAD_COMPLETE;
        } else if (game.state.driverState === WAIT_FOR_PRELOAD_COMPLETE && loader.state.needsToLaunchView) {
          game.state.driverState = SLEEP;
          game.setGlobalState(INIT);
          state.secondsLeft = SETTLED;
        }
        state.secondsLeft -= dt;
        if (state.secondsLeft <= 0) loader.state.mayLoadNonEssential = true;
      },
    });
