import { startView, type TestOptions, type TestView } from '../../testing';
import type { ArcadeProps } from '../common';
import { GAME_WORLD } from './constants';
import turtleKnockView from './index';

export const props: ArcadeProps = {
  leaderboardScores: [],
  myScoresObj: { allTimeHighScore: 0 },
  myGemCount: 125,
  costPerPlay: 5,
};

/** From the main menu into the first level, as a child comes there. */
export function buyPlay(view: Pick<TestView, 'tap' | 'run'>) {
  view.tap('playGameBtn');
  view.run(0.5);
  view.tap('arcadeConfirmPurchasePopup_popupYesBtn');
  view.run(0.5);
}

/** Opens a level as if the play had come so far. */
export function openLevel(view: Pick<TestView, 'engine' | 'run'>, world: number, level: number) {
  const state = { currentWorldNum: world, currentLevelNum: level, gameIsActive: false };
  Object.assign(view.engine.getSingleton('tkData').state, state);
  view.engine.getSingleton('tkGameState').setGlobalState('setupRound');
  view.run(0.2);
}

/** Fires at a place of the world, wherever the camera is. */
export function shootAt(view: Pick<TestView, 'component' | 'tap'>, { x, y }: { x: number; y: number }) {
  const [place, scale] = [view.component(GAME_WORLD, 'position'), view.component(GAME_WORLD, 'scale')];
  view.tap({ x: place.state.x + x * scale.state.x, y: place.state.y + y * scale.state.y });
}

export async function launchTurtleKnock(options: Partial<TestOptions<ArcadeProps>> = {}) {
  const view = startView(turtleKnockView, { props, ...options });
  await view.launch();
  view.run(0.5);
  const data = view.singleton('tkData').state;
  return { ...view, data, step: () => view.singleton('tkGameState').state.globalState };
}
