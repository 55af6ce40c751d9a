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

/** One short function for each step, with what it needs: a step without one does not compile. */
export type Steps<Step extends string, Scene> = Readonly<
  Record<Exclude<Step, typeof SLEEP>, (scene: Scene) => void>
>;

type AtStep<Step extends string> = { state: { globalState: Step; globalStateUpdated: boolean } };

/** Takes the step that a view was set to. It gives the other systems their orders. */
export function takeStep<Step extends string, Scene>(
  { state }: AtStep<Step>,
  steps: Steps<Step, Scene>,
  scene: Scene,
) {
  if (!state.globalStateUpdated) return;
  state.globalStateUpdated = false;
  const step: string = state.globalState;
  if (step === SLEEP) return;
  const known: Partial<Record<string, (scene: Scene) => void>> = steps;
  if (known[step]) known[step](scene);
  else logWarning('Switch not found', step);
}
