import type { Context } from './context';
import type { AnyComponent, AnySystem, ComponentRequest } from './declare';

export type CreateSystem = (context: Context) => AnySystem;
export type Package = { register(context: Context): void };

/** A package registers its systems in the order of the list, which is their run order, then its components. */
export const definePackage = (parts: {
  systems?: readonly CreateSystem[];
  components?: readonly AnyComponent[];
  singletons?: readonly ComponentRequest[];
}): Package => ({
  register(context) {
    const { engine } = context;
    for (const create of parts.systems ?? []) engine.systemApi.register(create(context));
    for (const component of parts.components ?? []) engine.componentApi.register(component);
    engine.addSingletons(parts.singletons ?? []);
  },
});
