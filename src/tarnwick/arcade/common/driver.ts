import { SLEEP } from '../../common/orders';
import type { AssetDescriptor } from '../../core/assets/assetDescriptors';
import { defineSystem } from '../../core/declare';

/** Loads the game, and shows its menu when the loading screen lets go. */
export const createDriver = (assets: readonly AssetDescriptor[]) => () =>
  defineSystem({
    id: 'arcade_driver',
    entities: [],
    singleton: [
      { name: 'menu', component: 'arcadeMenuState' },
      { name: 'loader', component: 'loader' },
      { name: 'queues', component: 'assets' },
    ],
    system({ menu, loader, queues }) {
      if (menu.state.driverState === 'preload') {
        queues.add(assets);
        menu.state.driverState = 'waitForPreloadComplete';
      } else if (menu.state.driverState === 'waitForPreloadComplete' && loader.state.needsToLaunchView) {
        menu.state.driverState = SLEEP;
        menu.setGlobalState('showMainMenu');
      }
    },
  });
