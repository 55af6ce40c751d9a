import { font } from '../../core/assets/assetDescriptors';
import {
  getDynamicFontURL,
  PELLWICK_SWIS_BOLD_ASSET_KEY,
  PELLWICK_SWIS_BOLD_FILE,
  QUICKSAND_BOLD_ASSET_KEY,
  QUICKSAND_BOLD_FILE,
} from '../../core/assets/fonts';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../components';
import { ASSETS } from '../resultsAssets';

const FONTS = [
  font(QUICKSAND_BOLD_ASSET_KEY, getDynamicFontURL(QUICKSAND_BOLD_FILE)),
  font(PELLWICK_SWIS_BOLD_ASSET_KEY, getDynamicFontURL(PELLWICK_SWIS_BOLD_FILE)),
];

/** Loads the scene and starts it. */
export const driver = () =>
  defineSystem({
    id: 'resp_driver',
    entities: [],
    singleton: [
      { name: 'game', component: 'respGameState' },
      { name: 'assets', component: 'assets' },
      { name: 'loader', component: 'loader' },
    ],
    system({ game, assets, loader }) {
      const { state } = game;
      if (state.driverState === 'preload') {
        assets.add([...ASSETS, ...FONTS]);
        state.driverState = 'waitForPreloadComplete';
      } else if (state.driverState === 'waitForPreloadComplete' && loader.state.needsToLaunchView) {
        state.driverState = SLEEP;
        game.setGlobalState('init');
      }
    },
  });
