import { defineSystem } from '../../../core/declare';
import {
  CHECK_FOR_CLICK,
  CHECK_FOR_DRAG,
  DISABLE_INTERACTIONS,
  ENABLE_INTERACTIONS,
  INIT,
  PRELOAD,
  SLEEP,
  START_GAME,
  START_PROMPT_TIMER,
} from '../../common';
import { CHECK_FOR_UPDATE, GO_TO_ACTIVITY, GO_TO_MISSION_SELECT } from '../components';
import { JAS_HOST_DIV_BG_COLOUR } from '../constants';

type Scene = Pick<Components, 'dispatch'> & {
  game: Components['jasGameState'];
  nav: Components['jasNavData'];
};

function enableInteractions({ game: { state }, nav }: Scene) {
  Object.assign(state, {
    promptState: START_PROMPT_TIMER,
    speechBubbleState: CHECK_FOR_UPDATE,
    activityState: CHECK_FOR_CLICK,
    uiLayoutState: CHECK_FOR_CLICK,
  });
  if (nav.state.isScrollNeeded) state.navContainerState = CHECK_FOR_DRAG;
}

/** The title goes on: it may be on its way. */
function sleep({ game: { state } }: Scene) {
  Object.assign(state, {
    promptState: SLEEP,
    backgroundState: SLEEP,
    characterState: SLEEP,
    activityState: SLEEP,
    chestState: SLEEP,
    uiLayoutState: SLEEP,
    navContainerState: SLEEP,
    speechBubbleState: SLEEP,
  });
}

const steps: Record<string, (scene: Scene) => void> = {
  [PRELOAD]({ game }) {
    game.state.driverState = PRELOAD;
  },
  [INIT]({ game }) {
    Object.assign(game.state, {
      backgroundState: INIT,
      missionTitleState: INIT,
      characterState: INIT,
      activityState: INIT,
      chestState: INIT,
      uiLayoutState: INIT,
      navContainerState: INIT,
      speechBubbleState: INIT,
    });
    game.setGlobalState(START_GAME);
  },
  [START_GAME](scene) {
    scene.dispatch.journeyReady({ backgroundColour: JAS_HOST_DIV_BG_COLOUR });
    enableInteractions(scene);
  },
  [ENABLE_INTERACTIONS]: enableInteractions,
  [DISABLE_INTERACTIONS]: sleep,
  [GO_TO_MISSION_SELECT](scene) {
    scene.dispatch.journeyActivityExit();
    sleep(scene);
  },
  // The page has been told and takes the scene away; until then it takes no more input.
  [GO_TO_ACTIVITY]: sleep,
};

/** Acts once on each new step of the scene: gives the other systems their orders. */
export const game = () =>
  defineSystem({
    id: 'jas_game',
    entities: [],
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'nav', component: 'jasNavData' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    system({ game, nav, dispatch }) {
      if (!game.state.globalStateUpdated) return;
      game.state.globalStateUpdated = false;
      const step = game.state.globalState;
      if (Object.hasOwn(steps, step)) steps[step]?.({ game, nav, dispatch });
    },
  });
