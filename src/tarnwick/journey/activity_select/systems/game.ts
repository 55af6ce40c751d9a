import { defineSystem } from '../../../core/declare';
import { type AtStep, SLEEP, type Steps, takeStep } from '../../common';
import { JAS_HOST_DIV_BG_COLOUR } from '../constants';

type Scene = AtStep<{
  game: Components['jasGameState'];
  nav: Components['jasNavData'];
  dispatch: Components['dispatch'];
}>;

/** The title is none of them: it may be on its way while the others rest. */
const SYSTEMS = [
  'backgroundState',
  'characterState',
  'activityState',
  'chestState',
  'uiLayoutState',
  'navContainerState',
  'speechBubbleState',
] as const;

function enableInteractions({ state, nav }: Scene) {
  state.promptState = 'startPromptTimer';
  state.speechBubbleState = 'checkForUpdate';
  state.activityState = 'checkForClick';
  state.uiLayoutState = 'checkForClick';
  if (nav.state.isScrollNeeded) state.navContainerState = 'checkForDrag';
}

function sleep({ state }: Scene) {
  for (const system of SYSTEMS) state[system] = SLEEP;
  state.promptState = SLEEP;
}

const steps: Steps<Scene> = {
  init({ state, next }) {
    for (const system of SYSTEMS) state[system] = 'init';
    state.missionTitleState = 'init';
    next('startGame');
  },
  startGame(scene) {
    scene.dispatch.journeyReady({ backgroundColour: JAS_HOST_DIV_BG_COLOUR });
    enableInteractions(scene);
  },
  enableInteractions,
  disableInteractions: sleep,
  goToMissionSelect(scene) {
    scene.dispatch.journeyActivityExit();
    sleep(scene);
  },
  // The page has been told and takes the scene away; until then it takes no more input.
  goToActivity: sleep,
};

export const game = () =>
  defineSystem({
    id: 'jas_game',
    entities: [],
    singleton: [
      { name: 'game', component: 'jasGameState' },
      { name: 'nav', component: 'jasNavData' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    system: (scene) => takeStep(scene, steps),
  });
