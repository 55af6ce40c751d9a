import type { Extent } from '../components/drag';
import { defineSystem, type EntityView } from '../declare';

const within = (value: number, extent?: Extent) =>
  extent ? (value > extent.max ? extent.max : Math.max(value, extent.min)) : value;

/** Keeps a draggable entity inside its extents. */
export function repositionBasedOnDragExtents({ drag, position }: EntityView<'drag' | 'position'>) {
  const { enabled, extents } = drag.state;
  if (!enabled) return;
  position.state.x = within(position.state.x, extents.x);
  position.state.y = within(position.state.y, extents.y);
}

/** Runs early in the frame: what game logic moved out of the extents is back before it is drawn. */
export const create = () =>
  defineSystem({
    id: 'drag_extents_repositioner',
    entities: [{ name: 'dragEntities', components: ['hitTest', 'drag', 'position', 'display'] }],
    system({ dragEntities }) {
      dragEntities.forEach(repositionBasedOnDragExtents);
    },
  });
