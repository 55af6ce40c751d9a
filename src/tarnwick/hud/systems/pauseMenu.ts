import { EXIT_ACTIVITY_BTN_STR } from '../../common/commonGameTexts';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { CLICK, ENTER_PRESSED } from '../../ui';
import { createPauseMenu, removePauseMenu } from '../createPauseMenu';
import { CONTINUE_BTN, EXIT_BTN } from '../pauseMenuStyles';

/** The menu needs these frames to be drawn before everything stands still. */
const NUM_FRAMES_TO_DELAY_ENGINE_PAUSE = 2;

type Manners = {
  exitStr: string;
  tellPaused?(dispatch: Components['dispatch']): void;
  tellResumed?(dispatch: Components['dispatch']): void;
  /** Called once. Who does not leave the page answers true: the menu closes. */
  exit(context: Context): unknown;
};

/** What the pause button of the toolbar opens. Escape goes on, as Continue does. */
export const createPauseMenuSystem = (manners: Manners) => (context: Context) => {
  const { engine } = context;
  let isEscaping = false;
  const noteEscape = ({ key }: KeyboardEvent) => {
    isEscaping ||= key === 'Escape';
  };
  document.addEventListener('keydown', noteEscape);
  return defineSystem({
    id: 'pause_menu',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'pauseMenuData', component: 'pauseMenuData' },
      { name: 'uiState', component: 'uiState' },
      { name: 'dispatch', component: 'dispatch' },
      { name: 'popupManager', component: 'popupManager' },
    ],
    entities: [{ name: 'parts', components: ['pauseMenuDestroyOnExit'] }],
    state: { needsToPauseEngine: false, enginePauseDelay: 0, hasLeft: false },
    system({ camera, pauseMenuData, uiState, dispatch, popupManager, parts, state }) {
      const requests = pauseMenuData.state;
      requests.needsToResumeActivity ||= isEscaping;
      isEscaping = false;
      // Buttons take a frame to go: a second press then counts for nothing.
      if (parts.length > 0) requests.needsToPauseActivity = false;
      else requests.needsToResumeActivity = false;
      if (requests.needsToPauseActivity) {
        createPauseMenu(context, camera, requests, manners.exitStr);
        Object.assign(popupManager.state, { popupIsShowing: true, pauseMenuIsOpen: true });
        Object.assign(state, { needsToPauseEngine: true, enginePauseDelay: 0, hasLeft: false });
        manners.tellPaused?.(dispatch);
        requests.needsToPauseActivity = false;
      } else if (requests.needsToResumeActivity) {
        removePauseMenu(context, parts);
        Object.assign(popupManager.state, { popupIsShowing: false, pauseMenuIsOpen: false });
        engine.resumeEngine();
        Object.assign(state, { needsToPauseEngine: false, enginePauseDelay: 0 });
        manners.tellResumed?.(dispatch);
        requests.needsToResumeActivity = false;
      }

      if (state.needsToPauseEngine) {
        if (state.enginePauseDelay === NUM_FRAMES_TO_DELAY_ENGINE_PAUSE) {
          engine.pauseEngine();
          state.needsToPauseEngine = false;
        }
        state.enginePauseDelay += 1;
      }

      uiState.onEvent(EXIT_BTN, CLICK, () => {
        if (!state.hasLeft && manners.exit(context)) requests.needsToResumeActivity = true;
        state.hasLeft = true;
      });
      uiState.onEvent(CONTINUE_BTN, [CLICK, ENTER_PRESSED], () => {
        requests.needsToResumeActivity = true;
      });
    },
    destroy: () => document.removeEventListener('keydown', noteEscape),
  });
};

export const create = createPauseMenuSystem({
  exitStr: EXIT_ACTIVITY_BTN_STR,
  tellPaused: (dispatch) => dispatch.activityPaused(),
  tellResumed: (dispatch) => dispatch.activityResumed(),
  exit: ({ engine }) => void engine.getSingleton('dispatch').activityExit(),
});
