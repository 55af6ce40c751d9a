import { startView, type TestOptions, type TestView } from '../../testing';
import type { ArcadeProps } from '../common';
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
  view.run(0.3);
}

/** Opens a level as if the play had come so far. */
export function openLevel(view: Pick<TestView, 'engine' | 'run'>, world: number, level: number) {
  const state = { currentWorldNum: world, currentLevelNum: level, gameIsActive: false };
  Object.assign(view.engine.getSingleton('tkData').state, state);
  view.engine.getSingleton('tkGameState').setGlobalState('setupRound');
  view.run(0.2);
}

export async function launchTurtleKnock(options: Partial<TestOptions<ArcadeProps>> = {}) {
  const view = startView(turtleKnockView, { props, ...options });
  await view.launch();
  view.run(0.5);
  const data = view.singleton('tkData').state;
  return { ...view, data, step: () => view.singleton('tkGameState').state.globalState };
}
