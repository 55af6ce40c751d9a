import type { ComponentType, Instance } from '../../../core/declare';
import type { Engine } from '../../../core/registry';
import type { SharedState } from './gameState';
import type { defineQuestionList } from './questionList';

export type { CreateSystem } from '../../../core/definePackage';

/** The prefixes of the activities: "fc" has the singletons `fcGameState` and `fcQuestionData`. */
export type Prefix = ComponentType extends infer Type
  ? Type extends `${infer P}GameState`
    ? P
    : never
  : never;

/** The two singletons as the frame sees them: it passes on orders whose names only the activity knows. */
export type AnyGame = {
  state: { [K in keyof SharedState]: SharedState[K] extends string ? string : SharedState[K] } & {
    globalStateUpdated: boolean;
  };
  setGlobalState(step: string): void;
};
export type AnyQuestions = Instance<ReturnType<typeof defineQuestionList<Record<never, never>>>>;

type Named<Name extends string, Otherwise> = Name extends ComponentType ? Components[Name] : Otherwise;
export type GameOf<P extends Prefix> = Named<`${P}GameState`, AnyGame>;
export type QuestionsOf<P extends Prefix> = Named<`${P}QuestionData`, AnyQuestions>;

export type StepOf<P extends Prefix> =
  GameOf<P> extends { state: { globalState: infer Step extends string } } ? Step : never;
/** The activities that have these steps. A kit that leads to them works in no other. */
export type PrefixWith<Step extends string> = {
  [P in Prefix]: [Step] extends [StepOf<P>] ? P : never;
}[Prefix];

/** The orders that an activity has added to a shared sub-state. */
export type OwnOrder<P extends Prefix, SubState extends keyof SharedState> =
  GameOf<P> extends { state: Record<SubState, infer Order extends string> }
    ? Exclude<Order, SharedState[SubState]>
    : never;

export const gameOf = (engine: Engine, prefix: Prefix) =>
  engine.getSingleton(`${prefix}GameState` as ComponentType) as unknown as AnyGame;
export const questionsOf = <P extends Prefix>(engine: Engine, prefix: P) =>
  engine.getSingleton(`${prefix}QuestionData` as ComponentType) as unknown as AnyQuestions & QuestionsOf<P>;
