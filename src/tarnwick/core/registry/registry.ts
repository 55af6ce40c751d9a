import type { AnySystem, ComponentRequest, ComponentType } from '../declare';
import { log } from '../logger';
import { type AnyInstance, createComponentApi } from './componentApi';
import {
  createKinds,
  type DeletedList,
  type EntityList,
  enter,
  type Kind,
  lend,
  type NormalisedQuery,
  replace,
  type View,
} from './entityLists';
import * as listHelpers from './listHelpers';

export type NormalisedSystem = Omit<
  Required<AnySystem>,
  'entities' | 'deleted' | 'destroy' | 'runsInPause'
> & {
  entities: readonly NormalisedQuery[];
  deleted: readonly NormalisedQuery[];
  destroy: AnySystem['destroy'];
};

type Entity = { view: View; kind: Kind; lists: readonly EntityList[] };
type System = {
  declaration: NormalisedSystem;
  lists: { name: string; list: EntityList }[];
  deleted: DeletedList[];
  enabled: boolean;
  /** Kept from frame to frame: only what has changed is written again. */
  args: Record<string, unknown>;
  knownSingletons: number;
  hadDeleted: boolean;
};

const NOTHING_DELETED: ReadonlySet<string> = new Set();
const listID = (systemID: string, name: string) => `${systemID}System#${name}`;

/** Entities, their components, the singletons and the systems of one view. */
export function createRegistry() {
  const entities = new Map<string, Entity>();
  const singletons = new Map<string, AnyInstance>();
  const systems = new Map<string, System>();
  const sharedLists = new Map<string, EntityList>();
  let kinds = createKinds();
  let pendingDeleted = new Map<string, Set<string>>();
  let counters = { entity: 0, component: 0, system: 0 };
  let singletonChanges = 0;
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
  function recordOf({ view, kind, lists }: Entity) {
    const listIDs = [...systems].flatMap(([id, system]) =>
      system.lists.filter(({ list }) => lists.includes(list)).map(({ name }) => listID(id, name)),
    );
    return {
      id: view.id,
      isPauseable: view.isPauseable,
      entityListIDs: listIDs,
      componentTypes: [...kind.types],
    };
  }

  /** Systems that ask for the same components share a list, unless one of them is younger than some entities. */
  function listFor(componentTypes: readonly ComponentType[]) {
    if (entities.size > 0) return kinds.addList(componentTypes);
    const key = componentTypes.toSorted().join();
    const list = sharedLists.get(key) ?? kinds.addList(componentTypes);
    sharedLists.set(key, list);
    return list;
  }

  function noteDeleted(id: string, deletedLists: readonly DeletedList[]) {
    for (const list of deletedLists) {
      const ids = pendingDeleted.get(list.id) ?? new Set();
      pendingDeleted.set(list.id, ids.add(id));
    }
  }

  function run(system: System, delivered: typeof pendingDeleted, dt: number) {
    const { declaration, lists, deleted, args } = system;
    if (delivered.size > 0 || system.hadDeleted) {
      system.hadDeleted = delivered.size > 0;
      for (const { name, id } of deleted) args[name] = delivered.get(id) ?? NOTHING_DELETED;
    }
    if (system.knownSingletons !== singletonChanges) {
      system.knownSingletons = singletonChanges;
      for (const { name, component } of declaration.singleton) args[name] = singletons.get(component);
    }
    for (const { name, list } of lists) {
      const views = lend(list);
      if (isPaused) args[name] = views.filter((view) => !view.isPauseable);
      else if (args[name] !== views) args[name] = views;
    }
    if (args.isPaused !== isPaused) args.isPaused = isPaused;
    declaration.system(args as never, dt);
  }

  const registry = {
    componentApi,

    createEntity(request: {
      entityID: string;
      components: readonly AnyInstance[];
      isPauseable?: boolean | undefined;
    }) {
      const { entityID: id, components, isPauseable = true } = request;
      if (entities.has(id)) throw new Error(`An entity with id, '${id}' has already been registered`);
      let kind = kinds.none;
      for (const { type } of components) kind = kinds.withType(kind, type);
      const view = { ...kind.emptyView, id, isPauseable };
      for (const component of components) view[component.type] = component;
      for (const list of kind.lists) enter(list, view);
      entities.set(id, { view, kind, lists: kind.lists });
    },
    destroyEntity(id: string) {
      const entity = entities.get(id);
      if (!entity) return;
      entities.delete(id);
      entity.view.isGone = true; // running systems keep the view, and all that it holds
      for (const list of entity.lists) list.hasGone = true;
      noteDeleted(id, entity.kind.deleted);
    },
    addComponentsToEntity(request: { entityID: string; components: readonly AnyInstance[] }) {
      const entity = entityOf(request.entityID);
      const { view, lists } = entity;
      for (const component of request.components) {
        view[component.type] = component;
        entity.kind = kinds.withType(entity.kind, component.type);
      }
      for (const list of entity.kind.lists) if (!lists.includes(list)) enter(list, view);
      entity.lists = entity.kind.lists;
    },
    removeComponentsFromEntity(request: {
      entityID: string;
      componentTypesToBeRemoved: readonly ComponentType[];
    }) {
      const entity = entityOf(request.entityID);
      const removed = request.componentTypesToBeRemoved;
      const needsRemoved = (list: { componentTypes: readonly ComponentType[] }) =>
        list.componentTypes.some((type) => removed.includes(type));
      const { view, kind, lists } = entity;
      const kept = [...kind.types].filter((type) => !removed.includes(type));
      entity.kind = kept.reduce(kinds.withType, kinds.none);
      entity.view = { ...entity.kind.emptyView, id: view.id, isPauseable: view.isPauseable };
      for (const type of kept) entity.view[type] = view[type];
      for (const list of lists) replace(list, view, needsRemoved(list) ? undefined : entity.view);
      entity.lists = lists.filter((list) => !needsRemoved(list));
      noteDeleted(view.id, kind.deleted.filter(needsRemoved));
    },

    hasEntity: (id: string) => entities.has(id),
    getEntity: (id: string) => recordOf(entityOf(id)),
    hasComponent: (asked: { entityID: string; componentType: ComponentType }) =>
      entityOf(asked.entityID).kind.types.has(asked.componentType),
    getComponent<T extends ComponentType>(asked: { entityID: string; componentType: T }): Components[T] {
      const component = entityOf(asked.entityID).view[asked.componentType];
      if (!component)
        throw new Error(`Entity '${asked.entityID}' does not have the component '${asked.componentType}'`);
      return component as unknown as Components[T];
    },
    getIDsOfFilteredEntities(types: ComponentType | readonly ComponentType[]) {
      const required = [types].flat() as ComponentType[];
      return [...entities]
        .filter(([, { kind }]) => required.every((type) => kind.types.has(type)))
        .map(([id]) => id);
    },
    getFilteredEntityCount: (types: ComponentType | readonly ComponentType[]): number =>
      registry.getIDsOfFilteredEntities(types).length,
    traceEntity(id: string) {
      const entity = entityOf(id);
      const components = [...entity.kind.types].map((type) => entity.view[type]);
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
        singletonChanges++;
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
    destroySingleton(type: ComponentType) {
      singletons.delete(type);
      singletonChanges++;
    },

    registerSystem(declaration: NormalisedSystem) {
      const { id } = declaration;
      if (systems.has(id)) throw new Error(`System '${id}' already exists`);
      const lists = declaration.entities.map(({ name, componentTypes }) => ({
        name,
        list: listFor(componentTypes),
      }));
      const deleted = declaration.deleted.map((query) => ({ ...query, id: listID(id, query.name) }));
      deleted.forEach(kinds.addDeletedList);
      systems.set(id, {
        declaration,
        lists,
        deleted,
        enabled: true,
        args: { state: declaration.state },
        knownSingletons: -1,
        hadDeleted: true,
      });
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
      const faults: unknown[] = [];
      for (const { declaration } of systems.values()) {
        try {
          declaration.destroy?.({ state: declaration.state });
        } catch (fault) {
          faults.push(fault); // the other systems still release what they hold
        }
      }
      componentApi.resetComponent();
      for (const store of [entities, singletons, systems, sharedLists]) store.clear();
      kinds = createKinds();
      pendingDeleted = new Map();
      counters = { entity: 0, component: 0, system: 0 };
      isResetRequested = false;
      if (faults.length > 0) throw faults[0];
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
