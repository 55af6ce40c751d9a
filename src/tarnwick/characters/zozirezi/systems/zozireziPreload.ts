import { defineSystem } from '../../../core/declare';
import { ASSETS } from '../assets';

export const create = () =>
  defineSystem({
    id: 'zozirezi_preload',
    entities: [],
    singleton: [{ name: 'assets', component: 'assets' }],
    state: { isFirstRun: true },
    system({ assets, state }) {
      if (!state.isFirstRun) return;
      state.isFirstRun = false;
      assets.add(ASSETS);
    },
  });
