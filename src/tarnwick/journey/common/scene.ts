import { orders } from '../../common/orders';
import { defineStepState } from '../../common/steps';
import type { ComponentType } from '../../core/declare';

const sharedState = () => ({
  backgroundState: orders('init'),
  uiLayoutState: orders('init', 'checkForClick'),
  navContainerState: orders('init', 'checkForDrag'),
  promptState: orders('startPromptTimer', 'checkPromptTimer'),
});

/** What the systems of a journey scene talk through. */
export const defineSceneState = <Own extends { globalState: string }>(type: ComponentType, ownState: Own) =>
  defineStepState(type, { ...sharedState(), ...ownState });

/** The scenes by the prefix of their components: "jms" has the singletons `jmsGameState` and `jmsNavData`. */
export type Prefix = ComponentType extends infer Type
  ? Type extends `${infer P}NavData`
    ? P
    : never
  : never;

/** The component of that name in the scene with that prefix. */
export const named = <const Name extends string>(prefix: Prefix, name: Name) =>
  `${prefix}${name}` as Extract<ComponentType, `${Prefix}${Name}`>;
