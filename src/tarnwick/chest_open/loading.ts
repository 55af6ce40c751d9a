import type { Context } from '../core/context';
import { defineSystem } from '../core/declare';
import { assetsOf } from './assets';
import { showChest } from './chest';

/** Loads the scene, shows it whole, and tells the page. */
export const loading = ({ engine }: Context) =>
  defineSystem({
    id: 'chopen_driver',
    entities: [],
    singleton: [
      { name: 'game', component: 'chopenGameState' },
      { name: 'data', component: 'chopenData' },
      { name: 'assets', component: 'assets' },
      { name: 'loader', component: 'loader' },
      { name: 'camera', component: 'camera' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    state: { hasAsked: false },
    system({ game, data, assets, loader, camera, dispatch, state }) {
      if (!state.hasAsked) assets.add(assetsOf(data.state.chest));
      state.hasAsked = true;
      if (game.state.step !== 'loading' || !loader.state.needsToLaunchView) return;
      showChest({ engine }, camera, data.state);
      game.state.step = 'shown';
      dispatch.chopenReady();
    },
  });
