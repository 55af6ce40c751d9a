import { look_say_cover_write } from '#art';
import { COMMON_GAME_ASSETS } from '../../common/commonGameAssets';
import { artOf, type TextureOf } from '../../core/assets/art';
import { CORE_ASSETS } from '../../core/assets/coreAssets';
import { UI_ASSETS } from '../../ui';
import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';
import { STEP_ICON_ASSETS } from '../common/look_cover_write';

export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];

export const BEDTIME_SEA = 'bedtimeSea.png' satisfies TextureOf<typeof look_say_cover_write>;
export const ASSETS = [
  ...CORE_ASSETS,
  ...UI_ASSETS,
  ...COMMON_GAME_ASSETS,
  ...STEP_ICON_ASSETS,
  ...artOf(look_say_cover_write),
];
