import type { Filter } from 'pixi.js';
import { defineComponent, type Instance } from '../declare';
import type { Colour } from '../helpers/colourUtils';

const style = {
  blur: { enabled: false, blur: 2, padding: 0 },
  dropShadow: {
    enabled: false,
    blur: 2,
    quality: 3,
    alpha: 0.5,
    distance: 5,
    rotation: 45, // degrees
    colour: '0x000000' as Colour,
    shadowOnly: false,
  },
  glow: {
    enabled: false,
    outerStrength: 4,
    innerStrength: 0,
    colour: '0xffffff' as Colour,
    quality: 0.1,
    knockout: false,
    padding: 4,
  },
  colourReplace: {
    enabled: false,
    origColour: null as Colour | null,
    newColour: null as Colour | null,
    tolerance: 0.1,
  },
  multiColourReplace: {
    enabled: false,
    replacements: null as readonly (readonly [from: Colour, to: Colour])[] | null,
    tolerance: 0.05,
    maxColours: null as number | null,
  },
  outline: { enabled: false, thickness: 1, colour: '#000000' as Colour, quality: 0.1, padding: 10 },
};
export type FilterStyle = typeof style;
export type FilterName = keyof FilterStyle;

type State = { style: FilterStyle; updated: boolean };
type Changes<Name extends FilterName> = {
  [Setting in keyof FilterStyle[Name]]?: FilterStyle[Name][Setting] | null | undefined;
};

/** Takes over what is given; a missing, null or empty setting stays as it is. */
const change =
  <Name extends FilterName>(name: Name) =>
  (state: State, changes: Changes<Name>) => {
    const given = Object.entries(changes).filter(([, value]) => value != null && value !== '');
    Object.assign(state.style[name], Object.fromEntries(given));
    state.updated = true;
  };

/** Blur, shadow, glow, outline and changed colours of a drawn entity. All are off at first. */
const renderFilter = defineComponent({
  type: 'renderFilter',
  state: {
    /** In the order in which they were switched on, which is that of their use. */
    filtersObj: {} as Partial<Record<FilterName, Filter>>,
    updated: true,
    style,
  },
  helpers: {
    updateBlur: change('blur'),
    updateDropShadow: change('dropShadow'),
    updateGlow: change('glow'),
    updateColourReplace: change('colourReplace'),
    updateMultiColorReplace: change('multiColourReplace'),
    updateOutline: change('outline'),
    isGlowEnabled: (state) => state.style.glow.enabled,
    getFiltersAr: (state) => Object.values(state.filtersObj),
  },
});
export default renderFilter;

declare global {
  interface Components {
    renderFilter: Instance<typeof renderFilter>;
  }
}
