/**
 * How components and systems are declared. Everything else about their types follows by inference:
 * a system that touches a component it did not ask for does not compile.
 */
declare global {
  /** All component types by name: every component file adds its own line. */
  interface Components {}
}

export type ComponentType = keyof Components;

// biome-ignore lint/suspicious/noExplicitAny: a helper's arguments after the state are its own affair
type Helpers<State> = Record<string, (state: State, ...more: any[]) => unknown>;

export type ComponentDeclaration<State extends object, Own extends Helpers<State>, Start> = {
  type: ComponentType;
  /** Plain data only: every instance gets a copy of it. */
  state: State;
  helpers?: Own;
  /** Fills the fresh state from the one value that a creation record hands over. */
  init?(state: State, start: Start): void;
};

export const defineComponent = <State extends object, Own extends Helpers<NoInfer<State>>, Start = undefined>(
  declaration: ComponentDeclaration<State, Own, Start>,
) => declaration;

declare const START: unique symbol;

/** A mark without fields: by it the systems find what others have built. */
export const defineTag = (type: ComponentType) => defineComponent({ type, state: {} });
export type Tag = Instance<ReturnType<typeof defineTag>>;

/** What `getComponent`, `getSingleton` and every system get: the state and the helpers bound to it. */
export type Instance<Declaration> =
  Declaration extends ComponentDeclaration<infer State, infer Own, infer Start>
    ? { readonly type: ComponentType; state: State; readonly [START]?: Start } & {
        readonly [K in keyof Own]: Own[K] extends (state: never, ...more: infer More) => infer Result
          ? (...more: More) => Result
          : never;
      }
    : never;

/** The one value that a component's `init` is given. */
export type StartOf<T extends ComponentType> = Components[T] extends { readonly [START]?: infer Start }
  ? Exclude<Start, undefined>
  : never;
type StateOf<T extends ComponentType> = Components[T] extends { state: infer State } ? State : never;
/** Members of the default state that a creation record may replace. */
export type ParamsOf<T extends ComponentType> = { [P in keyof StateOf<T>]?: StateOf<T>[P] | undefined };

/** Asks for one component: `params` replace members of its default state, `init` goes to its `init`. */
export type CreationRecord<T extends ComponentType = ComponentType> = {
  [K in T]: { type: K; params?: ParamsOf<K>; init?: StartOf<K> };
}[T];

/** Wherever a component is expected: its bare type or a creation record. */
export type ComponentRequest<T extends ComponentType = ComponentType> = T | CreationRecord<T>;

type Query = {
  readonly name: string;
  readonly components: ComponentType | readonly ComponentType[];
  /** Components that some of these entities have: they may be read, and ask for nothing. */
  readonly optional?: readonly ComponentType[];
};
type Single = { readonly name: string; readonly component: ComponentType; readonly optional?: true };

type TypesOf<Q extends Query> = Q['components'] extends readonly (infer T)[] ? T : Q['components'];

type OptionalOf<Q extends Query> = Q extends { readonly optional: readonly (infer T)[] } ? T : never;

/** One entity as a system sees it: its id and the components that the query names. */
export type EntityView<T extends ComponentType = never, Optional extends ComponentType = never> = {
  readonly id: string;
  readonly isPauseable: boolean;
} & { readonly [K in T]: Components[K] } & { readonly [K in Optional]?: Components[K] };

type Arguments<
  E extends readonly Query[],
  S extends readonly Single[],
  D extends readonly Query[],
  Memory,
> = {
  state: Memory;
  isPaused: boolean;
} & {
  readonly [Q in E[number] as Q['name']]: readonly EntityView<
    TypesOf<Q> & ComponentType,
    OptionalOf<Q> & ComponentType
  >[];
} & {
  readonly [One in S[number] as One['name']]: One extends { optional: true }
    ? Components[One['component']] | undefined
    : Components[One['component']];
} & { readonly [Q in D[number] as Q['name']]: ReadonlySet<string> };

export type SystemDeclaration<
  E extends readonly Query[],
  S extends readonly Single[],
  D extends readonly Query[],
  Memory extends object,
> = {
  id: string;
  entities: E;
  /** Singletons by argument name; one that may be missing is marked `optional: true`. */
  singleton?: S;
  /** Ids of the entities that had all these components and lost one of them since the last update. */
  deleted?: D;
  /** The system's own memory across frames. */
  state?: Memory;
  /** Activities stand still in a pause; a system so marked runs on. */
  runsInPause?: true;
  system(args: Arguments<E, S, D, Memory>, dt: number): void;
  destroy?(args: { state: Memory }): void;
};

export const defineSystem = <
  const E extends readonly Query[],
  const S extends readonly Single[] = [],
  const D extends readonly Query[] = [],
  Memory extends object = Record<never, never>,
>(
  declaration: SystemDeclaration<E, S, D, Memory>,
) => declaration;

/** Any component or system, where only the registry needs to look inside. */
// biome-ignore lint/suspicious/noExplicitAny: declarations of all shapes stand in one list
export type AnyComponent = ComponentDeclaration<any, any, any>;
export type AnySystem = Pick<
  // biome-ignore lint/suspicious/noExplicitAny: declarations of all shapes stand in one list
  SystemDeclaration<any, any, any, any>,
  'id' | 'entities' | 'singleton' | 'deleted' | 'state' | 'runsInPause'
> & {
  // biome-ignore lint/suspicious/noExplicitAny: declarations of all shapes stand in one list
  system(args: any, dt: number): void;
  // biome-ignore lint/suspicious/noExplicitAny: declarations of all shapes stand in one list
  destroy?(args: any): void;
};
