import { SLEEP } from '../../common/orders';
import type { Context } from '../../core/context';
import { createSteps } from '../common/steps';

/** The steps of a play, from its first level until it is left. */
export const gameManager = ({ engine }: Pick<Context, 'engine'>) => {
  const data = () => engine.getSingleton('tkData');
  const end = (isActive = false) => {
    data().state.gameIsActive = isActive;
  };

  return createSteps('tk_game_manager', 'tkGameState', {
    init({ state, next }) {
      engine.getSingleton('tkGameState').sleep();
      end();
      data().resetData();
      state.backgroundState = 'init';
      state.uiLayoutState = 'init';
      state.soundEffectState = 'init';
      next('setupRound');
    },
    setupRound({ state, next }) {
      data().resetValues();
      state.backgroundState = 'setupRound';
      state.cloudState = 'setupRound';
      state.levelState = 'setupRound';
      state.soundEffectState = 'setupRound';
      next('runPreStep');
    },
    /** In this frame the level came to rest. */
    runPreStep: ({ next }) => next('startRound'),
    startRound({ state }) {
      data().state.gameIsActive = true;
      state.userInputState = 'startRound';
      state.cameraState = 'startRound';
    },
    fireCannonball({ state }) {
      state.cannonballState = 'fireCannonball';
    },
    endRound({ state }) {
      state.levelState = 'startTimer';
    },
    levelFailed({ state }) {
      end();
      state.soundEffectState = 'levelFailed';
      state.popupState = 'levelFailed';
      state.userInputState = 'endRound';
    },
    levelComplete({ state }) {
      end();
      data().setStarRatingForCurrentLevel();
      state.levelState = SLEEP;
      state.soundEffectState = 'levelComplete';
      state.popupState = 'levelComplete';
      state.userInputState = 'endRound';
    },
    exitGameEarly({ state }) {
      end();
      state.soundEffectState = 'stopGame';
      engine.getSingleton('arcadeMenuState').setGlobalState('showMainMenu');
    },
  })({ engine });
};
