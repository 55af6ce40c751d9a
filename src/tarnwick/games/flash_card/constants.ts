import { generateIntroPopup, generateSavingGameScorePopup, ZOZIREZI } from '../../popups';
import { INSTRUCTION } from './texts';

/** Seconds. */
export const MIN_LOOK_DUR = 1.5;
export const MIN_SAY_DUR = 2;
export const MIN_COVER_DUR = 1;
export const PROMPT_TIMER_DUR = 10;
export const TERMINATE_TIMER_DUR = 0.5;

export const INTRO_POPUP = generateIntroPopup({ bodyStr: INSTRUCTION, character: ZOZIREZI });
export const SAVING_GAME_SCORE_POPUP = generateSavingGameScorePopup({ character: ZOZIREZI });

/** Places in the 1024 by 768 layout. */
export const CHARACTER = { x: 500, y: 550, scale: 0.5, layer: 20 };
export const FIELD = { x: 270, y: 188, layer: 40 };
export const STEP_ICONS = { x: 395, y: 87, distance: 50, layer: 40 };
export const ACTIVATED_STEP_ALPHA = 1;
export const DEACTIVATED_STEP_ALPHA = 0.6;
