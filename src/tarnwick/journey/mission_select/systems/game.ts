import { defineSystem } from '../../../core/declare';
import { type AtStep, SLEEP, type Steps, takeStep } from '../../common';
import { JMS_HOST_DIV_BG_COLOUR } from '../constants';

type Map = AtStep<{
  game: Components['jmsGameState'];
  data: Components['jmsData'];
  dispatch: Components['dispatch'];
}>;

const SYSTEMS = [
  'backgroundState',
  'mainAvatarState',
  'backgroundAvatarState',
  'diagState',
  'missionCreationState',
  'missionClickState',
  'navContainerState',
  'uiLayoutState',
  'promptState',
  'hexlarkBtnState',
] as const;

function enableInteractions({ state, data }: Map) {
  if (data.hasDiag()) state.diagState = 'checkForClick';
  else state.missionCreationState = 'checkForNewMissions';
  if (data.isHexlarkEnabled()) state.hexlarkBtnState = 'checkForClick';
  state.promptState = 'startPromptTimer';
}

function sleep({ state }: Map) {
  for (const system of SYSTEMS) state[system] = SLEEP;
}

const steps: Steps<Map> = {
  init({ state, data, next }) {
    state.backgroundState = 'init';
    state.mainAvatarState = 'init';
    state.uiLayoutState = 'init';
    if (data.hasDiag()) state.diagState = 'init';
    else {
      state.backgroundAvatarState = 'init';
      state.navContainerState = 'init';
    }
    if (data.isHexlarkEnabled()) state.hexlarkBtnState = 'init';
    next('startGame');
  },
  startGame(map) {
    map.dispatch.journeyReady({ backgroundColour: JMS_HOST_DIV_BG_COLOUR });
    enableInteractions(map);
  },
  enableInteractions,
  disableInteractions: sleep,
  // The page has been told and takes the map away; until then it takes no more input.
  goToMission: sleep,
  goToDiag: sleep,
};

export const game = () =>
  defineSystem({
    id: 'jms_game',
    entities: [],
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'dispatch', component: 'dispatch' },
      { name: 'data', component: 'jmsData' },
    ],
    system: (map) => takeStep(map, steps),
  });
