import type { EntityView } from '../core/declare';

type Child = EntityView<'child'>;
const isChildOf = (parent: string) => (entity: Child) => entity.child.state.parent === parent;

/** Small questions to the entities that a system is given. */
export const entityQueries = {
  getChildEntity: <E extends Child>(parent: string, entities: readonly E[]) =>
    entities.find(isChildOf(parent)),
  getAllChildEntitiesForParent: <E extends Child>(parent: string, entities: readonly E[]) =>
    entities.filter(isChildOf(parent)),
  /** Also true when there are none. */
  areAllTweensComplete: (entities: readonly EntityView<'tween'>[]) =>
    entities.every(({ tween }) => tween.isComplete()),
  getClickedEntity: <E extends EntityView<'click'>>(entities: readonly E[]) =>
    entities.find(({ click }) => click.state.clicked),
  wasClicked: ({ click }: EntityView<'click'>) => click.state.clicked,
  isDragging: ({ drag }: EntityView<'drag'>) => drag.state.dragging,
  justStartedDragging: ({ drag }: EntityView<'drag'>) => drag.state.justStartedDragging,
  wasDropped: ({ drag }: EntityView<'drag'>) => drag.state.released,
  isOverDropZone: (zones: readonly EntityView<'hitTest'>[]) => zones.some(({ hitTest }) => hitTest.state.hit),
  isMousePressDown: ({ mousePress }: EntityView<'mousePress'>) => mousePress.state.mouseDown,
  justStartedMouseDown: ({ mousePress }: EntityView<'mousePress'>) => mousePress.state.justStartedMouseDown,
  justReleasedMouseDown: ({ mousePress }: EntityView<'mousePress'>) => mousePress.state.released,
};
