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

type Stepping = {
  state: { globalState: string; globalStateUpdated: boolean };
  setGlobalState(step: never): void;
};

/** What a step gets: the sub-states, the way to another step, and whatever else its view needs. */
export type AtStep<Scene extends { game: Stepping }> = Scene & {
  state: Scene['game']['state'];
  next: Scene['game']['setGlobalState'];
};

/** One short function for each step, which gives the other systems their orders. A step without one does not compile. */
export type Steps<Scene extends { state: { globalState: string } }> = Readonly<
  Record<Exclude<Scene['state']['globalState'], typeof SLEEP>, (scene: Scene) => void>
>;

/** Takes a new step, once. */
export function takeStep<Scene extends { game: Stepping }>(scene: Scene, steps: Steps<AtStep<Scene>>) {
  const { state, setGlobalState: next } = scene.game;
  if (!state.globalStateUpdated) return;
  state.globalStateUpdated = false;
  if (state.globalState === SLEEP) return;
  const known: Partial<Record<string, (scene: AtStep<Scene>) => void>> = steps;
  const take = known[state.globalState];
  if (take) take({ ...scene, state, next });
  else logWarning('Switch not found', state.globalState);
}
