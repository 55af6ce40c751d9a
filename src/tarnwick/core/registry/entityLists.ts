import type { ComponentType } from '../declare';
import type { AnyInstance } from './componentApi';

/** What systems see of an entity. One view serves all lists; it is replaced when the entity loses a component. */
export type View = { id: string; isPauseable: boolean; isGone: boolean } & Partial<
  Record<ComponentType, AnyInstance>
>;

/** The entities that have certain components, in the order in which they came to have them. */
export type EntityList = {
  componentTypes: readonly ComponentType[];
  views: View[];
  /** Systems have seen the array. It never changes any more: a list that changes gets a new one. */
  isLent: boolean;
  hasGone: boolean;
};
export type NormalisedQuery = { name: string; componentTypes: readonly ComponentType[] };
export type DeletedList = NormalisedQuery & { id: string };

/** Entities with the same components are of one kind: their lists are worked out once for all of them. */
export type Kind = {
  types: ReadonlySet<ComponentType>;
  /** Replaced, never changed: an entity that is older than a list keeps the lists it knows. */
  lists: readonly EntityList[];
  deleted: DeletedList[];
  /**
   * Views are copies of it. Read from text it has room for all its members; filled one by one, a large object would
   * become a slow one.
   */
  emptyView: View;
  /** The kind that one more component makes of it. */
  more: Map<ComponentType, Kind>;
};

const hasAll = ({ types }: Kind, required: readonly ComponentType[]) =>
  required.every((type) => types.has(type));

export function createKinds() {
  const lists: EntityList[] = [];
  const deletedLists: DeletedList[] = [];
  const kinds: Kind[] = [];

  function createKind(types: ReadonlySet<ComponentType>): Kind {
    const members = Object.fromEntries([...types].map((type) => [type, null]));
    const emptyView = JSON.parse(JSON.stringify({ id: '', isPauseable: true, isGone: false, ...members }));
    const kind: Kind = { types, lists: [], deleted: [], emptyView, more: new Map() };
    kind.lists = lists.filter((list) => hasAll(kind, list.componentTypes));
    kind.deleted = deletedLists.filter((list) => hasAll(kind, list.componentTypes));
    kinds.push(kind);
    return kind;
  }
  const none = createKind(new Set());

  function withType(kind: Kind, type: ComponentType) {
    if (kind.types.has(type)) return kind;
    const known = kind.more.get(type);
    if (known) return known;
    const next = createKind(new Set([...kind.types, type]));
    kind.more.set(type, next);
    return next;
  }

  return {
    none,
    withType,
    addList(componentTypes: readonly ComponentType[]) {
      const list: EntityList = { componentTypes, views: [], isLent: false, hasGone: false };
      lists.push(list);
      for (const kind of kinds) if (hasAll(kind, componentTypes)) kind.lists = [...kind.lists, list];
      return list;
    },
    addDeletedList(list: DeletedList) {
      deletedLists.push(list);
      for (const kind of kinds) if (hasAll(kind, list.componentTypes)) kind.deleted.push(list);
    },
  };
}

function ownViews(list: EntityList) {
  if (list.isLent) list.views = [...list.views];
  list.isLent = false;
  return list.views;
}

export const enter = (list: EntityList, view: View) => void ownViews(list).push(view);

/** Puts another view in its place, or takes it out. */
export function replace(list: EntityList, view: View, newer?: View) {
  const views = ownViews(list);
  views.splice(views.indexOf(view), 1, ...(newer ? [newer] : []));
}

/** The list as systems see it: the same array as long as nothing has changed. */
export function lend(list: EntityList): readonly View[] {
  if (list.hasGone) list.views = list.views.filter((view) => !view.isGone);
  list.hasGone = false;
  list.isLent = true;
  return list.views;
}
