export type { ArcadeProps } from './components';
export { type ArcadeGame, defineArcadeGame } from './defineArcadeGame';
export { ARCADE_TEXT_GREY, createHUD, HUD_H } from './hud';
export { GAME_OVER_MY_SCORE } from './texts';
