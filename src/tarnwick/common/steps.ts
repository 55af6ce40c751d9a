import { type ComponentType, defineComponent } from '../core/declare';
import { logWarning } from '../core/logger';
import { SLEEP } from './orders';

/**
 * The singleton that the systems of a view talk through: each has a sub-state there, which others set to give it an
 * order and which it sets back to "sleep". `globalState` names the steps of the view itself.
 */
export const defineStepState = <State extends { globalState: string }>(type: ComponentType, state: State) =>
  defineComponent({
    type,
    state: { ...state, globalStateUpdated: false },
    helpers: {
      /** The step is taken once, when its view's step machine runs next. */
      setGlobalState(state, step: State['globalState']) {
        state.globalState = step;
        state.globalStateUpdated = true;
      },
    },
  });

/** What the steps of a view need: `game` is the singleton that names them. */
type Scene = { game: { state: { globalState: string; globalStateUpdated: boolean } } };

/** One short function for each step, which gives the other systems their orders. A step without one does not compile. */
export type Steps<EachScene extends Scene> = Readonly<
  Record<Exclude<EachScene['game']['state']['globalState'], typeof SLEEP>, (scene: EachScene) => void>
>;

/** Takes a new step, once. */
export function takeStep<EachScene extends Scene>(scene: EachScene, steps: Steps<EachScene>) {
  const { state } = scene.game;
  if (!state.globalStateUpdated) return;
  state.globalStateUpdated = false;
  if (state.globalState === SLEEP) return;
  const known: Partial<Record<string, (scene: EachScene) => void>> = steps;
  const take = known[state.globalState];
  if (take) take(scene);
  else logWarning('Switch not found', state.globalState);
}
