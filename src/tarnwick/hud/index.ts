export { type BigButton, createBigButton, createBottomButtons } from './bigButtons';
export { gameHudPackage } from './gameHudPackage';
export * from './gamesFactory';
export { PAUSE_BTN, PROGRESS_BAR, SFX_OFF_BTN, SFX_ON_BTN, SPEAKER_BTN } from './gameToolbarStyles';
export { type Progress, showProgress } from './showProgress';
export { createToolbarPackage } from './toolbarPackage';
