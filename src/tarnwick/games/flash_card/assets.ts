import { COMMON_GAME_ASSETS } from '../../common/commonGameAssets';
import { CORE_ASSETS } from '../../core/assets/coreAssets';
import { ZOZIREZI_ASSETS } from '../../popups';
import { UI_ASSETS } from '../../ui';
import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';
import { STEP_ICON_ASSETS } from '../common/look_cover_write';

export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];

export const ASSETS = [
  ...CORE_ASSETS,
  ...UI_ASSETS,
  ...COMMON_GAME_ASSETS,
  ...STEP_ICON_ASSETS,
  ...ZOZIREZI_ASSETS,
];
