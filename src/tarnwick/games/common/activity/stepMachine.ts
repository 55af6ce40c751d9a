import { defineSystem } from '../../../core/declare';
import { logWarning } from '../../../core/logger';
import { createPopupFactory, type PopupSpec } from '../../../popups';
import {
  type AnyGame,
  type AnyQuestions,
  type CreateSystem,
  type GameOf,
  gameOf,
  type Prefix,
  type QuestionsOf,
  questionsOf,
} from './activitySystem';
import { SLEEP } from './gameState';
import * as events from './hostEvents';

export type Play<P extends Prefix> = {
  game: AnyGame & GameOf<P>;
  /** The sub-states: an order given here is carried out in this same frame. */
  state: (AnyGame & GameOf<P>)['state'];
  questions: AnyQuestions & QuestionsOf<P>;
  next(step: string): void;
  /** The host hears of it at the end of this frame. */
  tell(event: string): void;
};
export type Steps<P extends Prefix> = Record<string, (play: Play<P>) => void>;

type Machine<P extends Prefix> = {
  /** Systems that build the scene, by their sub-states. */
  scene: readonly (keyof GameOf<P>['state'] & string)[];
  /** The step that sets up a word. */
  firstStep: string;
  savingPopup: PopupSpec;
  /** The activity's own steps; one of a shared name takes its place. */
  steps: Steps<P>;
};

const sharedSteps = <P extends Prefix>(machine: Machine<P>, showSavingPopup: () => void): Steps<P> => ({
  preload({ state }) {
    state.parserState = 'preload';
    state.driverState = 'preload';
  },
  showFirstScreen({ state, tell }) {
    if (!state.isInitialised) {
      for (const system of machine.scene) Object.assign(state, { [system]: 'init' });
      tell(events.ACTIVITY_READY);
      state.isInitialised = true;
    }
    state.introState = 'showIntro';
  },
  startActivity({ tell, next }) {
    tell(events.ACTIVITY_STARTED);
    next(machine.firstStep);
  },
  incrementQuestionIndex({ questions, next }) {
    if (!questions.isThereAnotherQuestion()) return next('activityComplete');
    questions.state.questionIndex += 1;
    next(machine.firstStep);
  },
  activityComplete({ state }) {
    state.uiLayoutState = 'activityComplete';
    state.vocalState = 'activityComplete';
    state.driverState = 'waitForTerminate';
  },
  terminate({ next }) {
    showSavingPopup();
    next(SLEEP);
  },
  [SLEEP]() {},
});

/** Acts once on each new step of the activity: gives the other systems their orders and tells the host. */
export const createStepMachine =
  <P extends Prefix>(prefix: P, machine: Machine<P>): CreateSystem =>
  ({ engine }) => {
    const popups = createPopupFactory({ engine });
    const showSavingPopup = () => popups.createSavingGamePopup(machine.savingPopup);
    const steps: Steps<P> = { ...sharedSteps(machine, showSavingPopup), ...machine.steps };

    return defineSystem({
      id: `${prefix}_game`,
      entities: [],
      system() {
        const game = gameOf(engine, prefix);
        if (!game.state.globalStateUpdated) return;
        game.state.globalStateUpdated = false;
        const step = game.state.globalState;
        if (!Object.hasOwn(steps, step)) return logWarning('Switch not found', step);
        steps[step]?.({
          game,
          state: game.state,
          questions: questionsOf(engine, prefix),
          next: game.setGlobalState,
          tell: (event) => game.state.dispatchQueue.push(event),
        });
      },
    });
  };
