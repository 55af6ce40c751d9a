import { globalStep, orders, SLEEP, setGlobalState } from '../../../common/orders';
import { type ComponentType, defineComponent } from '../../../core/declare';

export { orders, SLEEP };

const sharedState = () => ({
  ...globalStep(),
  isInitialised: false,
  introState: orders('showIntro', 'waitForIntroComplete'),
  driverState: orders('preload', 'waitForPreloadComplete', 'waiting', 'waitForTerminate'),
  parserState: orders('preload'),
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

type GlobalStep = ReturnType<typeof globalStep>;
/** A game adds its own orders to a shared sub-state by naming it again. */
type StateWith<Own> = GlobalStep &
  Omit<SharedState, keyof Own | keyof GlobalStep> & {
    [K in keyof Own]: Own[K] | (K extends keyof SharedState ? SharedState[K] : never);
  };

/**
 * The singleton that the systems of an activity talk through: each has a sub-state of its own there, which others
 * set to give it an order and which it sets back to "sleep".
 */
export const defineGameState = <Own extends object>(type: ComponentType, ownState: Own) =>
  defineComponent({
    type,
    state: { ...sharedState(), ...ownState } as StateWith<Own>,
    helpers: { setGlobalState },
  });
