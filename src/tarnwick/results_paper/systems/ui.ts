import { createButtonInRow } from '../../common/buttonRow';
import { SLEEP } from '../../common/orders';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import {
  CLICK,
  ENTER_PRESSED,
  NAV_COLLECTIONS_ICON_CUTOUT,
  NAV_CONTINUE_ICON_CUTOUT,
  NAV_RETRY_ICON_CUTOUT,
} from '../../ui';
import { getReleaseStage, STAGE_0, STAGE_1, STAGE_2, STAGE_3, UI_LAYER } from '../resultsConstants';
import { COLLECTIONS_BTN_STR, CONTINUE_BTN_STR, RETRY_BTN_STR } from '../texts';

const BUTTON_Y = 624;
const BUTTON_GAP = 50;

const RETRY_BTN = { tag: 'respRetryBtn', icon: NAV_RETRY_ICON_CUTOUT, text: RETRY_BTN_STR };
const COLLECTIONS_BTN = {
  tag: 'respCollectionsBtn',
  icon: NAV_COLLECTIONS_ICON_CUTOUT,
  text: COLLECTIONS_BTN_STR,
};
export const CONTINUE_BTN = {
  tag: 'respContinueBtn',
  icon: NAV_CONTINUE_ICON_CUTOUT,
  text: CONTINUE_BTN_STR,
};

/** From left to right. */
const everyStage = { activityBtns: [RETRY_BTN, CONTINUE_BTN], missionBtns: [COLLECTIONS_BTN, CONTINUE_BTN] };
const BTN_RULES = {
  [STAGE_0]: everyStage,
  [STAGE_1]: everyStage,
  [STAGE_2]: { ...everyStage, missionBtns: [CONTINUE_BTN] },
  [STAGE_3]: everyStage,
};

/** The buttons that end the activity: the first click takes them all away. */
export const ui = (context: Context) => {
  const { engine } = context;

  function createButtons(needsToShowMissionComplete: boolean, camera: Components['camera']) {
    const { missionBtns, activityBtns } = BTN_RULES[getReleaseStage()];
    const buttons = needsToShowMissionComplete ? missionBtns : activityBtns;
    const place = { of: buttons.length, gap: BUTTON_GAP, y: camera.translateY(BUTTON_Y), layer: UI_LAYER };
    buttons.forEach((button, index) => void createButtonInRow(context, button, { ...place, index }));
  }

  return defineSystem({
    id: 'resp_ui',
    singleton: [
      { name: 'game', component: 'respGameState' },
      { name: 'respData', component: 'respData' },
      { name: 'camera', component: 'camera' },
      { name: 'uiState', component: 'uiState' },
      { name: 'dispatch', component: 'dispatch' },
    ],
    entities: [{ name: 'buttons', components: ['uiButton'] }],
    system({ game, respData, camera, uiState, dispatch, buttons }) {
      const { state } = game;
      if (state.uiState === 'init') {
        createButtons(respData.getNeedsToShowMissionComplete(), camera);
        state.uiState = 'waitForButtonClicks';
      }
      if (state.uiState !== 'waitForButtonClicks') return;

      const leave = (tellHost: () => void) => () => {
        if (state.uiState === SLEEP) return; // two buttons in one frame: the first counts
        engine.entityApi.destroyAllEntitiesInList([...buttons]);
        state.uiState = SLEEP;
        game.setGlobalState('exit');
        tellHost();
      };
      uiState.onEvent(RETRY_BTN.tag, CLICK, leave(dispatch.resultsRetryActivity));
      uiState.onEvent(COLLECTIONS_BTN.tag, CLICK, leave(dispatch.resultsGoToCollections));
      uiState.onEvent(CONTINUE_BTN.tag, [CLICK, ENTER_PRESSED], leave(dispatch.resultsExit));
    },
  });
};
