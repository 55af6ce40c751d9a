import type { AnyComponent, ComponentRequest, ComponentType } from '../declare';

export type AnyInstance = { type: ComponentType; state: Record<string, unknown> };

const copyOf = (state: object): Record<string, unknown> => JSON.parse(JSON.stringify(state));

type Helper = (state: object, ...more: unknown[]) => unknown;

function bindHelpers(instance: AnyInstance, helpers: Record<string, Helper> = {}) {
  for (const [name, helper] of Object.entries(helpers)) {
    if (name === 'state') throw new Error("'state' is a reserved property");
    Object.assign(instance, { [name]: (...more: unknown[]) => helper(instance.state, ...more) });
  }
}

/** Keeps the component declarations of one view and builds instances from them. */
export function createComponentApi(engine: { generateComponentID(): string }) {
  const declarations = new Map<string, AnyComponent>();

  return {
    register(declaration: AnyComponent): ComponentType {
      const type = declaration.type ?? (engine.generateComponentID() as ComponentType);
      if (declarations.has(type)) throw new Error(`${type} is already registered`);
      declarations.set(type, declaration);
      return type;
    },

    create(request: ComponentRequest): AnyInstance {
      const record = (typeof request === 'object' ? request : { type: request }) as {
        type: ComponentType;
        params?: Record<string, unknown>;
        init?: unknown;
      };
      const declaration = declarations.get(record.type);
      if (!declaration) throw new Error(`Component: '${record.type}' has not been registered`);
      if (declaration.init && record.init == null) throw new Error(`${record.type} requires an init param`);

      const state = copyOf(declaration.state ?? {});
      declaration.init?.(state, record.init);
      for (const member of Object.keys(state)) {
        const given = record.params?.[member];
        if (given !== undefined) state[member] = given;
      }
      const instance: AnyInstance = { type: record.type, state };
      bindHelpers(instance, declaration.helpers);
      return instance;
    },

    resetComponent: () => declarations.clear(),
  };
}

export type ComponentApi = ReturnType<typeof createComponentApi>;
