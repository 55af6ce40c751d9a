import type { AnySystem, ComponentType } from '../declare';
import type { NormalisedQuery } from './entityLists';
import type { Registry } from './registry';

type Query = { name: string; components: ComponentType | readonly ComponentType[] };
const normalise = (queries: Query | readonly Query[] = []): NormalisedQuery[] =>
  [queries].flat().map(({ name, components }) => ({ name, componentTypes: [components].flat() }));

/** Checks system declarations and brings them into the form that the registry stores. */
export function createSystemApi(engine: Registry) {
  return {
    register(declaration: AnySystem): string {
      const id = declaration.id ?? engine.generateSystemID();
      if (!declaration.system) throw new Error(`Tried to register an invalid system: ${id}`);
      if (!declaration.entities) throw new Error(`${id} system's entities property is undefined`);
      engine.registerSystem({
        id,
        system: declaration.system,
        destroy: declaration.destroy,
        state: declaration.state ?? {},
        singleton: declaration.singleton ?? [],
        entities: normalise(declaration.entities),
        deleted: normalise(declaration.deleted),
      });
      return id;
    },
    enable: (id: string) => engine.enableSystem(id),
    disable: (id: string) => engine.disableSystem(id),
  };
}
