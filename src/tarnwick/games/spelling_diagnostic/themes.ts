import { lavaLandscapePackage, underwaterLandscapePackage } from '../../landscapes';
import { ROCKET, ROCKET_ASSETS, ZOZIREZI, ZOZIREZI_ASSETS } from '../../popups';
import { REEF_ASSETS, reef } from './reef';
import { LAVA_PRELOADER_MSGS, UNDERWATER_PRELOADER_MSGS } from './texts';

/** Where a test takes place, and who looks over the edge of its popups. */
export const LAVA_THEME = {
  preloaderMsgs: LAVA_PRELOADER_MSGS,
  landscapeModule: lavaLandscapePackage,
  scenery: [],
  assets: ROCKET_ASSETS,
  popupCharacter: ROCKET,
} as const;
export const UNDERWATER_THEME = {
  preloaderMsgs: UNDERWATER_PRELOADER_MSGS,
  landscapeModule: underwaterLandscapePackage,
  scenery: [reef],
  assets: [...ZOZIREZI_ASSETS, ...REEF_ASSETS],
  popupCharacter: ZOZIREZI,
} as const;

export type Theme = typeof LAVA_THEME | typeof UNDERWATER_THEME;
