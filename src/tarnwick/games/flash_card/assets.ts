import { ZOZIREZI_ASSETS } from '../../popups';
import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';
import { STEP_ICON_ASSETS } from '../common/look_cover_write';

export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];

export const ASSETS = [...STEP_ICON_ASSETS, ...ZOZIREZI_ASSETS];
