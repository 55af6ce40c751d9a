export type { ArcadeProps } from './components';
export { type ArcadeGame, defineArcadeGame } from './defineArcadeGame';
export { ARCADE_TEXT_GREY, createHUD } from './hud';
export { HUD_H } from './hudHeight';
export { GAME_OVER_MY_SCORE } from './texts';
