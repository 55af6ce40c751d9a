import { defineSystem } from '../../../core/declare';
import {
  CHECK_FOR_CLICK,
  DISABLE_INTERACTIONS,
  ENABLE_INTERACTIONS,
  INIT,
  PRELOAD,
  SLEEP,
  START_GAME,
  START_PROMPT_TIMER,
} from '../../common';
import { CHECK_FOR_NEW_MISSIONS, GO_TO_DIAG, GO_TO_MISSION } from '../components';
import { JMS_HOST_DIV_BG_COLOUR } from '../constants';

type Map = Pick<Components, 'dispatch'> & { game: Components['jmsGameState']; data: Components['jmsData'] };

function enableInteractions({ game: { state }, data }: Map) {
  if (data.hasDiag()) state.diagState = CHECK_FOR_CLICK;
  else state.missionCreationState = CHECK_FOR_NEW_MISSIONS;
  if (data.isHexlarkEnabled()) state.hexlarkBtnState = CHECK_FOR_CLICK;
  state.promptState = START_PROMPT_TIMER;
}

function sleep({ game: { state } }: Map) {
  Object.assign(state, {
    driverState: SLEEP,
    backgroundState: SLEEP,
    mainAvatarState: SLEEP,
    backgroundAvatarState: SLEEP,
    diagState: SLEEP,
    missionCreationState: SLEEP,
    missionClickState: SLEEP,
    navContainerState: SLEEP,
    uiLayoutState: SLEEP,
    promptState: SLEEP,
    hexlarkBtnState: SLEEP,
  });
}

const steps: Record<string, (map: Map) => void> = {
  [PRELOAD]({ game }) {
    game.state.driverState = PRELOAD;
  },
  [INIT]({ game, data }) {
    const { state } = game;
    Object.assign(state, { backgroundState: INIT, mainAvatarState: INIT, uiLayoutState: INIT });
    if (data.hasDiag()) state.diagState = INIT;
    else Object.assign(state, { backgroundAvatarState: INIT, navContainerState: INIT });
    if (data.isHexlarkEnabled()) state.hexlarkBtnState = INIT;
    game.setGlobalState(START_GAME);
  },
  [START_GAME](map) {
    map.dispatch.journeyReady({ backgroundColour: JMS_HOST_DIV_BG_COLOUR });
    enableInteractions(map);
  },
  [ENABLE_INTERACTIONS]: enableInteractions,
  [DISABLE_INTERACTIONS]: sleep,
  // The page has been told and takes the map away; until then it takes no more input.
  [GO_TO_MISSION]: sleep,
  [GO_TO_DIAG]: sleep,
};

/** Acts once on each new step of the map: gives the other systems their orders. */
export const game = () =>
  defineSystem({
    id: 'jms_game',
    entities: [],
    singleton: [
      { name: 'game', component: 'jmsGameState' },
      { name: 'dispatch', component: 'dispatch' },
      { name: 'data', component: 'jmsData' },
    ],
    system({ game, dispatch, data }) {
      if (!game.state.globalStateUpdated) return;
      game.state.globalStateUpdated = false;
      const step = game.state.globalState;
      if (Object.hasOwn(steps, step)) steps[step]?.({ game, dispatch, data });
    },
  });
