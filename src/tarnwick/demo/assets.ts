import { chests, common, demo, fonts, gems, landscapes } from '#art';
import { artOf } from '../core/assets/art';
import { inlineSVG } from '../core/assets/assetDescriptors';
import { CORE_ASSETS } from '../core/assets/coreAssets';

export const PANEL = 'demoPanel';
const panel =
  '<svg xmlns="http://www.w3.org/2000/svg" width="520" height="190">' +
  '<rect x="4" y="4" width="512" height="182" rx="30" fill="#fff" fill-opacity=".92" stroke="#0c9ce5" stroke-width="8"/>' +
  '</svg>';

export const ASSETS = [
  ...CORE_ASSETS,
  ...artOf(demo, gems, landscapes, fonts),
  ...artOf({ ...common, sounds: {} }),
  ...artOf({ ...chests, images: {}, skeletons: { rareChestSpine: chests.skeletons.rareChestSpine } }),
  inlineSVG(PANEL, panel),
];
