import { type ComponentType, defineComponent } from '../../../core/declare';

export const SLEEP = 'sleep';

const sharedState = () => ({
  /** The step that the game is at; acted on once, in the frame after it was set. */
  globalState: 'preload',
  globalStateUpdated: true,
  isInitialised: false,
  introState: SLEEP,
  driverState: SLEEP,
  parserState: SLEEP,
  uiLayoutState: SLEEP,
  userInputState: SLEEP,
  vocalState: SLEEP,
  promptState: SLEEP,
  dispatchQueue: [] as string[],
});
export type SharedState = ReturnType<typeof sharedState>;

/**
 * The singleton that the systems of an activity talk through: each has a sub-state of its own there, which others
 * set to give it an order and which it sets back to "sleep".
 */
export const defineGameState = <Own extends object>(type: ComponentType, ownState: Own) =>
  defineComponent({
    type,
    state: { ...sharedState(), ...ownState },
    helpers: {
      setGlobalState(state: SharedState, step: string) {
        state.globalState = step;
        state.globalStateUpdated = true;
      },
    },
  });
