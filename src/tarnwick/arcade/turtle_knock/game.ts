import { SLEEP } from '../../common/orders';
import { type AtStep, type Steps, takeStep } from '../../common/steps';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { subStates } from './components';

/** The steps of a play, from its first level until it is left. */
export const gameManager = ({ engine }: Pick<Context, 'engine'>) => {
  const data = () => engine.getSingleton('tkData');
  const end = (isActive = false) => {
    data().state.gameIsActive = isActive;
  };

  const steps: Steps<AtStep<{ game: Components['tkGameState'] }>> = {
    init({ state, next }) {
      Object.assign(state, subStates()); // whatever an earlier play was about to do, it leaves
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
      state.driftState = 'setupRound';
      state.levelState = 'setupRound';
      state.cameraState = 'setupRound';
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
  };
  return defineSystem({
    id: 'tk_game_manager',
    entities: [],
    singleton: [{ name: 'game', component: 'tkGameState' }],
    system: (play) => takeStep(play, steps),
  });
};
