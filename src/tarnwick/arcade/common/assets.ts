import { arcade, common } from '#art';
import { artOf } from '../../core/assets/art';
import { type AssetDescriptor, bitmapFont, font, spriteSheet } from '../../core/assets/assetDescriptors';
import { CORE_ASSETS } from '../../core/assets/coreAssets';
import { getDynamicFontURL, MIKADO_ASSET_KEY, MIKADO_BITMAP_80, MIKADO_FILE } from '../../core/assets/fonts';
import { UI_ASSETS } from '../../ui';
import { ICON_ASSETS } from './icons';

/** What every arcade game loads beside its own. */
export const COMMON_ARCADE_ASSETS: readonly AssetDescriptor[] = [
  ...CORE_ASSETS,
  ...UI_ASSETS,
  ...artOf(arcade),
  spriteSheet(common.sheets.commongame.json, common.sheets.commongame.image), // the pause menu's planet
  ...ICON_ASSETS,
  font(MIKADO_ASSET_KEY, getDynamicFontURL(MIKADO_FILE)),
  bitmapFont(MIKADO_BITMAP_80.name, MIKADO_BITMAP_80.url),
];
