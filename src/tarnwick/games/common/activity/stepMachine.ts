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

type AnyPlay = {
  game: AnyGame;
  /** The sub-states: an order given here is carried out in this same frame. */
  state: AnyGame['state'];
  questions: AnyQuestions;
  next(step: string): void;
  /** The host hears of it at the end of this frame. */
  tell(event: string): void;
};
export type Play<P extends Prefix> = Omit<AnyPlay, 'game' | 'state'> & {
  game: GameOf<P>;
  state: GameOf<P>['state'];
  questions: QuestionsOf<P>;
};
type StepsOf<EachPlay> = Record<string, (play: EachPlay) => void>;
export type Steps<P extends Prefix> = StepsOf<Play<P>>;

/** Ends a question, right or wrong; with the last one the activity is completed. */
export function settle({ questions, tell }: Pick<AnyPlay, 'questions' | 'tell'>, event: string) {
  tell(event);
  if (!questions.isThereAnotherQuestion()) tell(events.ACTIVITY_COMPLETED);
}

type Machine<EachPlay extends { state: object }> = {
  /** Systems that build the scene, by their sub-states. */
  scene: readonly (keyof EachPlay['state'] & string)[];
  /** The step that sets up a word. */
  firstStep: string;
  savingPopup: PopupSpec;
  /** Comes before the instruction; whoever ends it goes on to "showIntro". */
  opening?(play: EachPlay): void;
  /** The activity's own steps; one of a shared name takes its place. */
  steps: StepsOf<EachPlay>;
};

const sharedSteps = (machine: Machine<AnyPlay>, showSavingPopup: () => void): StepsOf<AnyPlay> => ({
  preload({ state }) {
    state.parserState = 'preload';
    state.driverState = 'preload';
  },
  showFirstScreen(play) {
    const { state, tell } = play;
    if (!state.isInitialised) {
      for (const system of machine.scene) Object.assign(state, { [system]: 'init' });
      tell(events.ACTIVITY_READY);
      state.isInitialised = true;
    }
    if (machine.opening) machine.opening(play);
    else state.introState = 'showIntro';
  },
  showIntro({ state }) {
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
  <P extends Prefix>(prefix: P, ownMachine: Machine<Play<P>>): CreateSystem =>
  ({ engine }) => {
    const machine = ownMachine as unknown as Machine<AnyPlay>;
    const popups = createPopupFactory({ engine });
    const showSavingPopup = () => popups.createSavingGamePopup(machine.savingPopup);
    const steps = { ...sharedSteps(machine, showSavingPopup), ...machine.steps };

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
