import type { AnyComponent, ComponentRequest, ComponentType } from '../declare';

export type AnyInstance = { type: ComponentType; state: Record<string, unknown> };

type State = Record<string, unknown>;
type Given = { params?: State; init?: unknown };
type Helper = (state: object, ...more: unknown[]) => unknown;

/** Makes fresh copies of a default state. Plain data only: functions and missing members vanish. */
function createCopier(defaults: object): () => State {
  const text = JSON.stringify(defaults);
  const members: State = JSON.parse(text);
  const isFlat = Object.values(members).every((value) => typeof value !== 'object' || value === null);
  return isFlat ? () => ({ ...members }) : () => JSON.parse(text);
}

/**
 * Makes the class of a declaration's instances. A helper is bound to its instance when it is first asked for: most
 * instances never need theirs, and small ones keep large worlds quick.
 */
function createInstanceClass(type: ComponentType, helpers: Record<string, Helper> = {}) {
  class ComponentInstance implements AnyInstance {
    declare readonly type: ComponentType;
    constructor(readonly state: State) {}
  }
  const { prototype } = ComponentInstance;
  Object.defineProperty(prototype, 'type', { value: type, enumerable: true });
  for (const [name, helper] of Object.entries(helpers)) {
    if (name === 'state') throw new Error("'state' is a reserved property");
    const own = (instance: AnyInstance, value: unknown) =>
      Object.defineProperty(instance, name, { value, writable: true, configurable: true, enumerable: true });
    Object.defineProperty(prototype, name, {
      enumerable: true,
      get(this: AnyInstance) {
        const bound = (...more: unknown[]) => helper(this.state, ...more);
        own(this, bound);
        return bound;
      },
      set(this: AnyInstance, other: unknown) {
        own(this, other);
      },
    });
  }
  return ComponentInstance;
}

type Maker = { copyState(): State; Instance: ReturnType<typeof createInstanceClass> };
type Declared = { declaration: AnyComponent; maker: Maker };

/**
 * All views of the page share them: the browser compiles the systems for the objects that it has met, and classes of
 * their own would make every view slower than the one before.
 */
const makers = new WeakMap<AnyComponent, Maker>();

function makerOf(declaration: AnyComponent, type: ComponentType) {
  const maker = makers.get(declaration) ?? {
    copyState: createCopier(declaration.state ?? {}),
    Instance: createInstanceClass(type, declaration.helpers),
  };
  if (declaration.type) makers.set(declaration, maker);
  return maker;
}

const nothingGiven: Given = {};

/** Keeps the component declarations of one view and builds instances from them. */
export function createComponentApi(engine: { generateComponentID(): string }) {
  const declarations = new Map<string, Declared>();

  return {
    register(declaration: AnyComponent): ComponentType {
      const type = declaration.type ?? (engine.generateComponentID() as ComponentType);
      if (declarations.has(type)) throw new Error(`${type} is already registered`);
      declarations.set(type, { declaration, maker: makerOf(declaration, type) });
      return type;
    },

    create(request: ComponentRequest): AnyInstance {
      const isBare = typeof request === 'string';
      const type = isBare ? request : request.type;
      const { params, init } = isBare ? nothingGiven : (request as Given);
      const declared = declarations.get(type);
      if (!declared) throw new Error(`Component: '${type}' has not been registered`);
      const { declaration, maker } = declared;
      if (declaration.init && init == null) throw new Error(`${type} requires an init param`);

      const state = maker.copyState();
      declaration.init?.(state, init);
      for (const member in params) {
        const given = params[member];
        if (given !== undefined && Object.hasOwn(state, member)) state[member] = given;
      }
      return new maker.Instance(state);
    },

    resetComponent: () => declarations.clear(),
  };
}

export type ComponentApi = ReturnType<typeof createComponentApi>;
