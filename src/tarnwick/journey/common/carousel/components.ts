import { type ComponentType, defineComponent, defineTag, type Instance } from '../../../core/declare';
import { named, type Prefix } from '../scene';

/** A dot below the strip; that of the leftmost page has index 0. */
const defineBreadcrumb = (type: ComponentType) =>
  defineComponent({
    type,
    state: { index: 0 },
    init(state, index: number) {
      state.index = index;
    },
  });
export type Breadcrumb = Instance<ReturnType<typeof defineBreadcrumb>>;

/** The strip's components for one scene, beside the scene's own `NavData`. */
export const carouselComponents = (prefix: Prefix) => [
  defineBreadcrumb(named(prefix, 'Breadcrumb')),
  ...(['NavContainer', 'NavBtnHotSpot', 'PrevBtn', 'NextBtn'] as const).map((name) =>
    defineTag(named(prefix, name)),
  ),
];
