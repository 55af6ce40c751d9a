import { COMMON_GAME_ASSETS } from '../../common/commonGameAssets';
import { CORE_ASSETS } from '../../core/assets/coreAssets';
import { ROCKET_ASSETS } from '../../popups';
import { UI_ASSETS } from '../../ui';
import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';

export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];

export const ASSETS = [...CORE_ASSETS, ...UI_ASSETS, ...COMMON_GAME_ASSETS, ...ROCKET_ASSETS];
