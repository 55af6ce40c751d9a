export const STAGE_0 = 0;
export const STAGE_1 = 1;
export const STAGE_2 = 2;
export const STAGE_3 = 3;
export type ReleaseStage = typeof STAGE_0 | typeof STAGE_1 | typeof STAGE_2 | typeof STAGE_3;

/** Later stages compare with the best score so far and count in gems. */
export const getReleaseStage = (): ReleaseStage => STAGE_0;
export const areSoundEffectsEnabled = () => true;
export const areVocalsEnabled = () => true;
export const isHiddenKeySequenceEnabled = () => true;
export const getMaxNumGems = () => 10;
export const MAX_GEMS_PER_ROW = 5;

export const SCORE_TYPE_PERCENT = 'percent';
export const SCORE_TYPE_COMPLETE = 'complete';

export const BG_LAYER = 1;
export const LOGO_LAYER = 2;
export const TROPHY_LAYER = 3;
export const COMPLETE_TICK_LAYER = 3;
export const CONGRATS_TEXT_LAYER = 4;
export const TEXT_LAYER = 50;
export const SMALL_GEM_LAYER = 55;
export const STAR_BURST_LAYER = 60;
export const REWARD_LAYER = 70;
export const UI_LAYER = 80;
export const CONFETTI_LAYER = 90;

export const entityIDs = {
  BG: 'respBG',
  QV_LOGO: 'respQVLogo',
  TITLE: 'respTitle',
  ACCURACY_TEXT: 'respAccuracyText',
  TROPHY: 'respTrophy',
  CHEST: 'respChest',
  GEM: 'respGem',
  REWARD_COUNT_TEXT: 'respRewardCountText',
  COMPLETE_TICK: 'respCompleteTick',
  CONGRATS_TEXT: 'respCongratsText',
  STATUS_TEXT: 'respStatusText',
};

/** Names under which sounds can be reached while they play. */
export const soundNames = {
  CHEER: 'resultsCheer',
  CONFETTI: 'resultsConfetti',
  ASCENDING: 'resultsAscending',
  TICKER: 'resultsTicker',
};

export const DEFAULT_TEXT_COLOUR = '#333333';
