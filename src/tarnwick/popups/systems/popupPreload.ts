import { defineSystem } from '../../core/declare';
import { DEFAULT_ASSETS } from '../characterStyles';

export const create = () =>
  defineSystem({
    id: 'popup_preload',
    entities: [],
    singleton: [{ name: 'assets', component: 'assets' }],
    state: { isFirstRun: true },
    system({ assets, state }) {
      if (!state.isFirstRun) return;
      state.isFirstRun = false;
      assets.add(DEFAULT_ASSETS);
    },
  });
