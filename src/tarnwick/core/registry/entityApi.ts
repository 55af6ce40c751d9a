import type { ComponentRequest, ComponentType } from '../declare';
import type { ComponentApi } from './componentApi';
import type { Registry } from './registry';

const asList = <T>(one: T | readonly T[]): readonly T[] => (Array.isArray(one) ? one : [one as T]);

export type EntityRequest = {
  id?: string | undefined;
  components: ComponentRequest | readonly ComponentRequest[];
  isPauseable?: boolean | undefined;
};

/** Creates entities from component types and creation records. */
export function createEntityApi(engine: Registry, componentApi: ComponentApi) {
  const build = (requests: ComponentRequest | readonly ComponentRequest[]) =>
    asList(requests).map(componentApi.create);

  return {
    create({ id, components, isPauseable }: EntityRequest): string {
      const built = build(components);
      const entityID = id ?? engine.generateEntityID();
      engine.createEntity({ entityID, components: built, isPauseable });
      return entityID;
    },
    /** Its children go with it in the next frame: until then their ids are taken. */
    destroy: (id: string) => engine.destroyEntity(id),
    destroyAllEntitiesInList(views: readonly { id: string }[]) {
      for (const { id } of views) engine.destroyEntity(id);
    },
    hasEntity: (id: string) => engine.hasEntity(id),
    addComponent: (id: string, components: ComponentRequest | readonly ComponentRequest[]) =>
      engine.addComponentsToEntity({ entityID: id, components: build(components) }),
    removeComponent: (id: string, types: ComponentType | readonly ComponentType[]) =>
      engine.removeComponentsFromEntity({ entityID: id, componentTypesToBeRemoved: asList(types) }),
    hasComponent: (id: string, componentType: ComponentType) =>
      engine.hasComponent({ entityID: id, componentType }),
    getComponent: <T extends ComponentType>(id: string, componentType: T): Components[T] =>
      engine.getComponent({ entityID: id, componentType }),
    setIsPauseable: (id: string, isPauseable: boolean) => engine.setIsEntityPauseable(id, isPauseable),
    getIsPauseable: (id: string) => engine.getIsEntityPauseable(id),
  };
}
