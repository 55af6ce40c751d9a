import type { Context } from '../../../core/context';
import type { AnySystem, ComponentType, Instance } from '../../../core/declare';
import type { Engine } from '../../../core/registry';
import type { defineGameState } from './gameState';
import type { defineQuestionList } from './questionList';

export type CreateSystem = (context: Context) => AnySystem;

/** The prefixes of the activities: "fc" has the singletons `fcGameState` and `fcQuestionData`. */
export type Prefix = ComponentType extends infer Type
  ? Type extends `${infer P}GameState`
    ? P
    : never
  : never;

/** The two singletons as the frame sees them; the activity's own system sees its own fields too. */
export type AnyGame = Instance<ReturnType<typeof defineGameState<Record<never, never>>>>;
export type AnyQuestions = Instance<ReturnType<typeof defineQuestionList<Record<never, never>>>>;

type Named<Name extends string, Otherwise> = Name extends ComponentType ? Components[Name] : Otherwise;
export type GameOf<P extends Prefix> = Named<`${P}GameState`, AnyGame>;
export type QuestionsOf<P extends Prefix> = Named<`${P}QuestionData`, AnyQuestions>;

export const gameOf = <P extends Prefix>(engine: Engine, prefix: P) =>
  engine.getSingleton(`${prefix}GameState` as ComponentType) as unknown as AnyGame & GameOf<P>;
export const questionsOf = <P extends Prefix>(engine: Engine, prefix: P) =>
  engine.getSingleton(`${prefix}QuestionData` as ComponentType) as unknown as AnyQuestions & QuestionsOf<P>;
