import { type ComponentType, defineComponent } from '../../core/declare';

export const SLEEP = 'sleep';
export const PRELOAD = 'preload';
export const WAIT_FOR_PRELOAD_COMPLETE = 'waitForPreloadComplete';
export const INIT = 'init';
export const START_GAME = 'startGame';
export const ENABLE_INTERACTIONS = 'enableInteractions';
export const DISABLE_INTERACTIONS = 'disableInteractions';
export const CHECK_FOR_CLICK = 'checkForClick';
export const CHECK_FOR_DRAG = 'checkForDrag';
export const START_PROMPT_TIMER = 'startPromptTimer';
export const CHECK_PROMPT_TIMER = 'checkPromptTimer';
export const STOP_PROMPT_TIMER = 'stopPromptTimer';

const sharedState = () => ({
  /** The step that the scene is at; acted on once, in the frame after it was set. */
  globalState: PRELOAD,
  globalStateUpdated: true,
  driverState: SLEEP,
  backgroundState: SLEEP,
  uiLayoutState: SLEEP,
  navContainerState: SLEEP,
  promptState: SLEEP,
});
type SharedState = ReturnType<typeof sharedState>;

/**
 * The singleton that the systems of a journey scene talk through: each has a sub-state there, which others set to give
 * it an order and which it sets back to "sleep".
 */
export const defineSceneState = <Own extends object>(type: ComponentType, ownState: Own) =>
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

/** The scenes by the prefix of their components: "jms" has the singletons `jmsGameState` and `jmsNavData`. */
export type Prefix = ComponentType extends infer Type
  ? Type extends `${infer P}NavData`
    ? P
    : never
  : never;

/** The component of that name in the scene with that prefix. */
export const named = <const Name extends string>(prefix: Prefix, name: Name) =>
  `${prefix}${name}` as Extract<ComponentType, `${Prefix}${Name}`>;
