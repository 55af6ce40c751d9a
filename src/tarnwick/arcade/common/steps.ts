import type { globalStep, setGlobalState } from '../../common/orders';
import type { Context } from '../../core/context';
import { type AnySystem, type ComponentType, defineSystem } from '../../core/declare';
import { logWarning } from '../../core/logger';

export type CreateSystem = (context: Context) => AnySystem;

/** Singletons that hold a step. */
type Stepping = {
  [Type in ComponentType]: Components[Type] extends { setGlobalState: (step: string) => void } ? Type : never;
}[ComponentType];
type AnyStepping = {
  state: ReturnType<typeof globalStep>;
  setGlobalState: (step: Parameters<typeof setGlobalState>[1]) => void;
};

type Step<Type extends Stepping> = (play: {
  state: Components[Type]['state'];
  next(step: string): void;
}) => void;

/** Acts once on each new step of the singleton; what it asks for by `next` comes in the next frame. */
export const createSteps =
  <Type extends Stepping>(id: string, type: Type, steps: Record<string, Step<Type>>) =>
  ({ engine }: Pick<Context, 'engine'>) =>
    defineSystem({
      id,
      entities: [],
      system() {
        const { state, setGlobalState: next } = engine.getSingleton(type) as unknown as AnyStepping;
        if (!state.globalStateUpdated) return;
        state.globalStateUpdated = false;
        const step = Object.hasOwn(steps, state.globalState) && steps[state.globalState];
        if (!step) return logWarning('Switch not found', state.globalState);
        step({ state: state as unknown as Components[Type]['state'], next });
      },
    });
