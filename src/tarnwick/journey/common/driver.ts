import { type AssetDescriptor, font, getDynamicFontURL } from '../../core/assets';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { INIT, named, PRELOAD, type Prefix, SLEEP, WAIT_FOR_PRELOAD_COMPLETE } from './scene';

type Load = {
  /** Named when the scene's data stands. */
  assets(context: Context): readonly AssetDescriptor[];
  /** By family name, with the file of each. */
  fonts: Record<string, string>;
  /** The scene starts without these. */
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
      system({ game, loader, queues }) {
        if (game.state.driverState === PRELOAD) {
          queues.add(assets(context));
          queues.add(Object.entries(fonts).map(([family, file]) => font(family, getDynamicFontURL(file))));
          queues.addToNonEssentialQueue(nonEssentialAssets);
          game.state.driverState = WAIT_FOR_PRELOAD_COMPLETE;
        } else if (game.state.driverState === WAIT_FOR_PRELOAD_COMPLETE && loader.state.needsToLaunchView) {
          game.state.driverState = SLEEP;
          game.setGlobalState(INIT);
        }
      },
    });
