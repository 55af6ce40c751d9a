import type { Context } from '../context';
import { defineSystem, type EntityView } from '../declare';
import type { Engine } from '../registry';
import type { Display } from './drawnObjects';

type Child = EntityView<
  'child',
  'display' | 'position' | 'scale' | 'alpha' | 'rotation' | 'visible' | 'layer'
>;

/** Lays the displays of parents over those of their children, and lets children go with their parents. */
export const create = ({ engine }: Context) =>
  defineSystem({
    id: 'childDisplay',
    entities: [
      {
        name: 'children',
        components: ['child'],
        optional: ['display', 'position', 'scale', 'alpha', 'rotation', 'visible', 'layer'],
      },
    ],
    deleted: [{ name: 'deleted', components: ['display'] }],
    state: { waiting: new Map<string, Child>() },
    system({ children, deleted, isPaused, state: { waiting } }) {
      if (deleted.size > 0) destroyDescendants(engine, isPaused ? findChildren(engine) : children, deleted);
      for (const child of children)
        if (deleted.size === 0 || engine.hasEntity(child.id)) waiting.set(child.id, child);
      for (const child of children) inherit(engine, child, waiting);
    },
  });

/** Also those that a pause hides: they go with their parents too. */
const findChildren = (engine: Engine) =>
  engine
    .getIDsOfFilteredEntities('child')
    .map((id) => ({ id, child: engine.entityApi.getComponent(id, 'child') }));

type Kin = Pick<Child, 'id' | 'child'>;

/** A parent that only lost its display keeps its children. */
function destroyDescendants(engine: Engine, children: readonly Kin[], deleted: ReadonlySet<string>) {
  const childrenOf = new Map<string | null, Kin[]>();
  for (const child of children) {
    const { parent } = child.child.state;
    childrenOf.set(parent, [...(childrenOf.get(parent) ?? []), child]);
  }
  const destroyChildrenOf = (parent: string) => {
    for (const { id } of childrenOf.get(parent) ?? []) {
      if (!engine.hasEntity(id)) continue;
      engine.destroyEntity(id);
      destroyChildrenOf(id);
    }
  };
  for (const id of deleted) if (!engine.hasEntity(id)) destroyChildrenOf(id);
}

/** A parent that is a child itself comes first, wherever it stands in the list. */
function inherit(engine: Engine, child: Child, waiting: Map<string, Child>) {
  if (!waiting.delete(child.id)) return;
  const parentID = child.child.state.parent ?? '';
  const parentAsChild = waiting.get(parentID);
  if (parentAsChild) inherit(engine, parentAsChild, waiting);

  if (child.display)
    compose(child, child.display.state, engine.entityApi.getComponent(parentID, 'display').state);
  const isPauseable = engine.getIsEntityPauseable(parentID);
  if (child.isPauseable !== isPauseable) engine.setIsEntityPauseable(child.id, isPauseable);
}

/** The parent's rotation turns the child, but not the way to it. Only a child with a place of its own has a scale. */
function compose(
  { position, scale, alpha, rotation, visible, layer }: Child,
  display: Display,
  parent: Display,
) {
  const placed = position?.state;
  const scaled = placed && scale?.state;
  display.x = parent.x + (placed?.x ?? 0) * (scaled ? parent.scaleX : 1);
  display.y = parent.y + (placed?.y ?? 0) * (scaled ? parent.scaleY : 1);
  display.scaleX = parent.scaleX * (scaled?.x ?? 1);
  display.scaleY = parent.scaleY * (scaled?.y ?? 1);
  display.alpha = parent.alpha * (alpha?.state.alpha ?? 1);
  display.rotation = parent.rotation + (rotation?.state.rotation ?? 0);
  display.visible = parent.visible && (visible?.state.visible ?? true);
  if (layer) display.layer = parent.layer + layer.state.layer;
}
