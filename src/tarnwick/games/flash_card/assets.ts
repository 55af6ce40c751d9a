import { CORE_ASSETS } from '../../core/assets/coreAssets';
import { ZOZIREZI_ASSETS } from '../../popups';
import { createInlineSVGsForObj, UI_ASSETS } from '../../ui';
import { KEY_INTRO } from '../common/activity';
import { COMMON_GAME_ASSETS } from '../common/commonGameAssets';
import { STEP_LABEL_BUTTON, STEPS_AR } from './stepIcons';

export const KEY_AS_IN = 'extraVocal_asIn';
export const REQUIRED_EXTRAS = [
  { name: 'intro', key: KEY_INTRO },
  { name: 'as in', key: KEY_AS_IN },
];

export const ASSETS = [
  ...CORE_ASSETS,
  ...UI_ASSETS,
  ...COMMON_GAME_ASSETS,
  ...createInlineSVGsForObj(STEP_LABEL_BUTTON),
  ...STEPS_AR.flatMap(({ icon }) => createInlineSVGsForObj(icon)),
  ...ZOZIREZI_ASSETS,
];
