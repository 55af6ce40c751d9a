import { CORE_ASSETS } from '../../core/assets/coreAssets';
import { ZOZIREZI_ASSETS } from '../../popups';
import { createInlineSVGsForObj, UI_ASSETS } from '../../ui';
import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';
import { COMMON_GAME_ASSETS } from '../common/commonGameAssets';
import { STEP_LABEL_BUTTON, STEPS_AR } from './stepIcons';

export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];

export const ASSETS = [
  ...CORE_ASSETS,
  ...UI_ASSETS,
  ...COMMON_GAME_ASSETS,
  ...createInlineSVGsForObj(STEP_LABEL_BUTTON),
  ...STEPS_AR.flatMap(({ icon }) => createInlineSVGsForObj(icon)),
  ...ZOZIREZI_ASSETS,
];
