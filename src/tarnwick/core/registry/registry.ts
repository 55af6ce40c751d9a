import type { ComponentRequest, ComponentType } from '../declare';
import { log } from '../logger';
import { type AnyInstance, createComponentApi } from './componentApi';
import { createEntityApi } from './entityApi';
import * as listHelpers from './listHelpers';
import { createSystemApi, type NormalisedQuery, type NormalisedSystem } from './systemApi';

/** What systems see of an entity. One view serves all lists; it is replaced when the entity loses a component. */
type View = { id: string; isPauseable: boolean } & Record<string, unknown>;
type Entity = { view: View; types: Set<ComponentType>; lists: Set<EntityList>; knownLists: number };
type EntityList = NormalisedQuery & { id: string; members: Set<Entity>; built: View[]; isStale: boolean };
type DeletedList = NormalisedQuery & { id: string };
type System = {
  declaration: NormalisedSystem;
  lists: EntityList[];
  deleted: DeletedList[];
  enabled: boolean;
};
type DeletedSets = Map<string, Set<string>>;

const NOTHING_DELETED: ReadonlySet<string> = new Set();
const hasAll = (types: ReadonlySet<ComponentType>, required: readonly ComponentType[]) =>
  required.every((type) => types.has(type));

/** Entities, their components, the singletons and the systems of one view. */
function createRegistry() {
  const entities = new Map<string, Entity>();
  const singletons = new Map<string, AnyInstance>();
  const systems = new Map<string, System>();
  const lists: EntityList[] = [];
  const listsByType = new Map<ComponentType, EntityList[]>();
  const deletedByType = new Map<ComponentType, DeletedList[]>();
  let pendingDeleted: DeletedSets = new Map();
  let counters = { entity: 0, component: 0, system: 0 };
  let isPaused = false;
  let isResetRequested = false;

  const nextID = (kind: keyof typeof counters) => `${kind}_${counters[kind]++}`;
  const componentApi = createComponentApi({ generateComponentID: () => nextID('component') });

  function entityOf(id: string) {
    const entity = entities.get(id);
    if (!entity) throw new Error(`Entity '${id}' does not exist`);
    return entity;
  }
  function systemOf(id: string) {
    const system = systems.get(id);
    if (!system) throw new Error(`System '${id}' does not exist`);
    return system;
  }
  const recordOf = (entity: Entity) => ({
    id: entity.view.id,
    isPauseable: entity.view.isPauseable,
    entityListIDs: [...entity.lists].map((list) => list.id),
    componentTypes: [...entity.types],
  });
  const enter = <T>(index: Map<ComponentType, T[]>, types: readonly ComponentType[], value: T) => {
    for (const type of types) index.set(type, [...(index.get(type) ?? []), value]);
  };

  function join(entity: Entity, candidates: readonly EntityList[]) {
    for (const list of candidates) {
      if (entity.lists.has(list) || !hasAll(entity.types, list.componentTypes)) continue;
      entity.lists.add(list);
      list.members.add(entity);
      list.isStale = true;
    }
  }

  /** Takes the entity out of the lists that need a removed type; running systems keep the views they have. */
  function leave(entity: Entity, removed: readonly ComponentType[]) {
    for (const list of entity.lists) {
      list.isStale = true;
      if (!list.componentTypes.some((type) => removed.includes(type))) continue;
      list.members.delete(entity);
      entity.lists.delete(list);
    }
    for (const type of removed)
      for (const { id, componentTypes } of deletedByType.get(type) ?? []) {
        if (!hasAll(entity.types, componentTypes)) continue;
        const ids = pendingDeleted.get(id) ?? new Set();
        pendingDeleted.set(id, ids.add(entity.view.id));
      }
  }

  function viewsOf(list: EntityList) {
    if (list.isStale) {
      list.built = Array.from(list.members, (entity) => entity.view);
      list.isStale = false;
    }
    return isPaused ? list.built.filter((view) => !view.isPauseable) : list.built;
  }

  function run({ declaration, lists: own, deleted }: System, delivered: DeletedSets, dt: number) {
    const args: Record<string, unknown> = { state: declaration.state };
    for (const { name, id } of deleted) args[name] = delivered.get(id) ?? NOTHING_DELETED;
    for (const { name, component } of declaration.singleton) args[name] = singletons.get(component);
    for (const list of own) args[list.name] = viewsOf(list);
    args.isPaused = isPaused;
    declaration.system(args as never, dt);
  }

  const registry = {
    componentApi,

    createEntity(request: {
      entityID: string;
      components: readonly AnyInstance[];
      isPauseable?: boolean | undefined;
    }) {
      const id = request.entityID;
      if (entities.has(id)) throw new Error(`An entity with id, '${id}' has already been registered`);
      const view = { id, isPauseable: request.isPauseable ?? true };
      entities.set(id, { view, types: new Set(), lists: new Set(), knownLists: 0 });
      registry.addComponentsToEntity(request);
    },
    destroyEntity(id: string) {
      const entity = entities.get(id);
      if (!entity) return;
      leave(entity, [...entity.types]);
      entities.delete(id);
    },
    addComponentsToEntity(request: { entityID: string; components: readonly AnyInstance[] }) {
      const entity = entityOf(request.entityID);
      const added = request.components.map(({ type }) => type).filter((type) => !entity.types.has(type));
      for (const component of request.components) {
        entity.types.add(component.type);
        entity.view[component.type] = component;
      }
      for (const type of added) join(entity, listsByType.get(type) ?? []);
      // Lists that came after the entity take it in now.
      if (entity.knownLists < lists.length) join(entity, lists.slice(entity.knownLists));
      entity.knownLists = lists.length;
    },
    removeComponentsFromEntity(request: {
      entityID: string;
      componentTypesToBeRemoved: readonly ComponentType[];
    }) {
      const entity = entityOf(request.entityID);
      const removed = request.componentTypesToBeRemoved.filter((type) => entity.types.has(type));
      leave(entity, removed);
      entity.view = { ...entity.view };
      for (const type of removed) {
        entity.types.delete(type);
        delete entity.view[type];
      }
    },

    hasEntity: (id: string) => entities.has(id),
    getEntity: (id: string) => recordOf(entityOf(id)),
    hasComponent: (asked: { entityID: string; componentType: ComponentType }) =>
      entityOf(asked.entityID).types.has(asked.componentType),
    getComponent<T extends ComponentType>(asked: { entityID: string; componentType: T }): Components[T] {
      const { types, view } = entityOf(asked.entityID);
      if (!types.has(asked.componentType))
        throw new Error(`Entity '${asked.entityID}' does not have the component '${asked.componentType}'`);
      return view[asked.componentType] as Components[T];
    },
    getIDsOfFilteredEntities(types: ComponentType | readonly ComponentType[]) {
      const required = [types].flat() as ComponentType[];
      return [...entities].filter(([, entity]) => hasAll(entity.types, required)).map(([id]) => id);
    },
    getFilteredEntityCount: (types: ComponentType | readonly ComponentType[]): number =>
      registry.getIDsOfFilteredEntities(types).length,
    traceEntity(id: string) {
      const entity = entityOf(id);
      const components = [...entity.types].map((type) => entity.view[type]);
      log({ id, entityListIDs: recordOf(entity).entityListIDs, components });
    },
    setIsEntityPauseable(id: string, isPauseable: boolean) {
      entityOf(id).view.isPauseable = isPauseable;
    },
    getIsEntityPauseable: (id: string) => entityOf(id).view.isPauseable,

    addSingletons(requests: ComponentRequest | readonly ComponentRequest[]) {
      for (const request of [requests].flat() as ComponentRequest[]) {
        const type = typeof request === 'object' ? request.type : request;
        if (singletons.has(type)) throw new Error(`A singleton of '${type}' has already been registered`);
        singletons.set(type, componentApi.create(request));
      }
    },
    addAndGetSingleton<T extends ComponentType>(request: ComponentRequest<T>): Components[T] {
      if (Array.isArray(request)) throw new Error('This function does not accept an Array of components');
      registry.addSingletons(request as ComponentRequest);
      return registry.getSingleton((typeof request === 'object' ? request.type : request) as T);
    },
    hasSingleton: (type: ComponentType) => singletons.has(type),
    getSingleton<T extends ComponentType>(type: T): Components[T] {
      const singleton = singletons.get(type);
      if (!singleton) throw new Error(`Singleton '${type}' does not exist`);
      return singleton as unknown as Components[T];
    },
    destroySingleton: (type: ComponentType) => void singletons.delete(type),

    registerSystem(declaration: NormalisedSystem) {
      const { id } = declaration;
      if (systems.has(id)) throw new Error(`System '${id}' already exists`);
      const own = declaration.entities.map((query): EntityList => {
        const listID = `${id}System#${query.name}`;
        return { ...query, id: listID, members: new Set(), built: [], isStale: false };
      });
      const deleted = declaration.deleted.map((query) => ({ ...query, id: `${id}System#${query.name}` }));
      for (const list of own) enter(listsByType, list.componentTypes, list);
      for (const list of deleted) enter(deletedByType, list.componentTypes, list);
      lists.push(...own);
      systems.set(id, { declaration, lists: own, deleted, enabled: true });
    },
    enableSystem(id: string) {
      systemOf(id).enabled = true;
    },
    disableSystem(id: string) {
      systemOf(id).enabled = false;
    },
    isSystemEnabled: (id: string) => systemOf(id).enabled,
    hasSystem: (id: string) => systems.has(id),
    getSystem: (id: string) => systemOf(id).declaration,
    getSystemIdsInOrderTheyWillRun: () => [...systems.keys()],

    update(dt: number) {
      const step = Number.isNaN(dt) ? 0 : Math.max(dt, 0);
      const delivered = pendingDeleted;
      pendingDeleted = new Map();
      for (const system of systems.values()) if (system.enabled) run(system, delivered, step);
      if (isResetRequested) registry.resetEngine();
    },
    pauseEngine() {
      isPaused = true;
    },
    resumeEngine() {
      isPaused = false;
    },
    getIsEnginePaused: () => isPaused,

    resetEngine() {
      for (const { declaration } of systems.values()) declaration.destroy?.({ state: declaration.state });
      componentApi.resetComponent();
      for (const store of [entities, singletons, systems, listsByType, deletedByType]) store.clear();
      lists.length = 0;
      pendingDeleted = new Map();
      counters = { entity: 0, component: 0, system: 0 };
      isResetRequested = false;
    },
    resetEngineAtEndOfUpdateLoop() {
      isResetRequested = true;
    },

    generateEntityID: () => nextID('entity'),
    generateComponentID: () => nextID('component'),
    generateSystemID: () => nextID('system'),
    ...listHelpers,
  };
  return registry;
}

export type Registry = ReturnType<typeof createRegistry>;

/** The registry with the APIs that packages, systems and games use day to day. */
export function create() {
  const registry = createRegistry();
  return Object.assign(registry, {
    entityApi: createEntityApi(registry, registry.componentApi),
    systemApi: createSystemApi(registry),
  });
}

export type Engine = ReturnType<typeof create>;
