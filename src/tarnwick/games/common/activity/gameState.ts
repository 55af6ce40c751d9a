import { orders, SLEEP } from '../../../common/orders';
import { defineStepState } from '../../../common/steps';
import type { ComponentType } from '../../../core/declare';

export { orders, SLEEP };

const sharedState = () => ({
  /** The steps that the frame itself knows how to take. */
  globalState: orders(
    'showFirstScreen',
    'showIntro',
    'startActivity',
    'incrementQuestionIndex',
    'activityComplete',
    'terminate',
  ),
  isInitialised: false,
  introState: orders('showIntro', 'waitForIntroComplete'),
  driverState: orders('waiting', 'waitForTerminate'),
  uiLayoutState: orders('init', 'setupNextQuestion', 'activityComplete'),
  userInputState: orders('cover', 'write', 'waitForCheckBtnClick'),
  feedbackState: orders('showCorrectAnswerFeedback', 'showWrongAnswerFeedback', 'waitForContinueBtnClick'),
  speakerState: orders('enableSpeakerBtn', 'disableSpeakerBtn'),
  vocalState: orders('waitForPlaylistComplete', 'playlistComplete', 'exit', 'activityComplete'),
  promptState: orders(
    'startPromptTimer',
    'checkPromptTimer',
    'waitForPromptVocalComplete',
    'resetPromptTimer',
    'stopPromptTimer',
  ),
  dispatchQueue: [] as string[],
});
export type SharedState = ReturnType<typeof sharedState>;

export type SharedStep = SharedState['globalState'];

/** A game adds its own orders to a shared sub-state by naming it again; one that names no steps may take any. */
type StateWith<Own> = Omit<SharedState, keyof Own | 'globalState'> & {
  [K in Exclude<keyof Own, 'globalState'>]: Own[K] | (K extends keyof SharedState ? SharedState[K] : never);
} & { globalState: Own extends { globalState: infer Step extends string } ? Step | SharedStep : string };

/** What the systems of an activity talk through. */
export const defineGameState = <Own extends object>(type: ComponentType, ownState: Own) =>
  defineStepState(type, { ...sharedState(), ...ownState } as StateWith<Own>);
