import { createLoadingDriver } from '../../common/loadingDriver';
import { font } from '../../core/assets/assetDescriptors';
import {
  getDynamicFontURL,
  PELLWICK_SWIS_BOLD_ASSET_KEY,
  PELLWICK_SWIS_BOLD_FILE,
  QUICKSAND_BOLD_ASSET_KEY,
  QUICKSAND_BOLD_FILE,
} from '../../core/assets/fonts';
import { ASSETS } from '../resultsAssets';

const FONTS = [
  font(QUICKSAND_BOLD_ASSET_KEY, getDynamicFontURL(QUICKSAND_BOLD_FILE)),
  font(PELLWICK_SWIS_BOLD_ASSET_KEY, getDynamicFontURL(PELLWICK_SWIS_BOLD_FILE)),
];

export const driver = createLoadingDriver('resp_driver', {
  load: (assets) => assets.add([...ASSETS, ...FONTS]),
  launch: ({ engine }) => engine.getSingleton('respGameState').setGlobalState('init'),
});
