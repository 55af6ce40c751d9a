import { takeStep } from '../../../common/steps';
import { defineSystem } from '../../../core/declare';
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
  type StepOf,
} from './activitySystem';
import { type SharedStep, SLEEP } from './gameState';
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
export type Play<P extends Prefix> = Pick<AnyPlay, 'tell'> & {
  game: GameOf<P>;
  state: GameOf<P>['state'];
  questions: QuestionsOf<P>;
  next(step: StepOf<P>): void;
};

/** The activity's own steps; one of a shared name takes its place. */
export type Steps<P extends Prefix> = {
  readonly [Step in Exclude<StepOf<P>, SharedStep>]: (play: Play<P>) => void;
} & { readonly [Step in SharedStep]?: (play: Play<P>) => void };

/** Ends a question, right or wrong; with the last one the activity is completed. */
export function settle({ questions, tell }: Pick<AnyPlay, 'questions' | 'tell'>, event: string) {
  tell(event);
  if (!questions.isThereAnotherQuestion()) tell(events.ACTIVITY_COMPLETED);
}

type Machine<EachPlay extends { state: object }, Step, OwnSteps> = {
  /** Systems that build the scene, by their sub-states. */
  scene: readonly (keyof EachPlay['state'] & string)[];
  /** The step that sets up a word. */
  firstStep: Step;
  savingPopup: PopupSpec;
  /** Comes before the instruction; whoever ends it goes on to "showIntro". */
  opening?(play: EachPlay): void;
  steps: OwnSteps;
};
type AnySteps = Record<string, (play: AnyPlay) => void>;
type AnyMachine = Machine<AnyPlay, string, AnySteps>;

const sharedSteps = (
  machine: AnyMachine,
  showSavingPopup: () => void,
): Record<Exclude<SharedStep, typeof SLEEP>, (play: AnyPlay) => void> => ({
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
});

/** The steps of an activity: its own, and what all activities do between them. */
export const createStepMachine =
  <P extends Prefix>(prefix: P, ownMachine: Machine<Play<P>, StepOf<P>, Steps<P>>): CreateSystem =>
  ({ engine }) => {
    const machine = ownMachine as unknown as AnyMachine;
    const popups = createPopupFactory({ engine });
    const showSavingPopup = () => popups.createSavingGamePopup(machine.savingPopup);
    const steps = { ...sharedSteps(machine, showSavingPopup), ...machine.steps };

    return defineSystem({
      id: `${prefix}_game`,
      entities: [],
      system() {
        const game = gameOf(engine, prefix);
        const tell = (event: string) => game.state.dispatchQueue.push(event);
        takeStep({ game, questions: questionsOf(engine, prefix), tell }, steps);
      },
    });
  };
