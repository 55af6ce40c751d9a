import { look_say_cover_write } from '#art';
import { artOf, type TextureOf } from '../../core/assets/art';
import { AS_IN_VOCAL, INTRO_VOCAL } from '../common/activity';
import { STEP_ICON_ASSETS } from '../common/look_cover_write';

export const REQUIRED_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];

export const BEDTIME_SEA = 'bedtimeSea.png' satisfies TextureOf<typeof look_say_cover_write>;
export const ASSETS = [...STEP_ICON_ASSETS, ...artOf(look_say_cover_write)];
