import { BlurFilter, Filter } from 'pixi.js';
import { DropShadowFilter } from 'pixi-filters/drop-shadow';
import { GlowFilter } from 'pixi-filters/glow';
import { MultiColorReplaceFilter } from 'pixi-filters/multi-color-replace';
import { OutlineFilter } from 'pixi-filters/outline';
import type { FilterName, FilterStyle } from '../components/renderFilter';
import { defineSystem } from '../declare';
import { toHashHex } from '../helpers/colourUtils';
import { degreesToRadians } from '../helpers/unitConversions';
import { createSoftColourReplace } from './softColourReplace';

export const BLUR = 'blur';
export const DROP_SHADOW = 'dropShadow';
export const COLOUR_REPLACE = 'colourReplace';
export const MULTI_COLOUR_REPLACE = 'multiColourReplace';
export const OUTLINE = 'outline';
export const GLOW = 'glow';

/** Blurs, shadows, outlines, glows and changed colours over what is drawn of an entity. */
export const create = () => {
  OutlineFilter.MAX_SAMPLES = 500;
  Filter.defaultOptions.resolution = 'inherit'; // else they blur what they change on a fine screen
  return defineSystem({
    id: 'render_filter',
    singleton: [{ name: 'render', component: 'render' }],
    entities: [{ name: 'filtered', components: ['renderFilter'] }],
    deleted: [{ name: 'unfiltered', components: ['renderFilter'] }],
    system({ render, filtered, unfiltered }) {
      const { drawnSprites, drawnSpines, drawnTexts, drawnSVGs, drawnParticles, drawnBitmapTexts } =
        render.state;
      const kinds = [drawnSprites, drawnSpines, drawnTexts, drawnSVGs, drawnParticles, drawnBitmapTexts];
      for (const id of unfiltered)
        for (const drawn of kinds) {
          const object = drawn[id];
          if (object) object.filters = [];
        }
      for (const { id, renderFilter } of filtered) {
        const objects = renderFilter.state.updated ? kinds.flatMap((drawn) => drawn[id] ?? []) : [];
        if (objects.length === 0) continue;
        rebuild(renderFilter.state);
        for (const object of objects) object.filters = renderFilter.getFiltersAr();
        renderFilter.state.updated = false;
      }
    },
  });
};

/** Filters that stay on keep their place in the order; one that is switched on goes to the end. */
function rebuild({ filtersObj, style }: Components['renderFilter']['state']) {
  for (const name of Object.keys(makers) as FilterName[]) {
    filtersObj[name]?.destroy();
    const filter = style[name].enabled ? makeFilter(name, style) : null;
    if (filter) filtersObj[name] = filter;
    else delete filtersObj[name];
  }
}

type Maker<Name extends FilterName> = (style: FilterStyle[Name]) => Filter | null;

const makeFilter = <Name extends FilterName>(name: Name, style: FilterStyle) =>
  (makers[name] as Maker<Name>)(style[name]);

/** Some settings hold only from the start of a filter, so every change makes a new one. */
const makers: { [Name in FilterName]: Maker<Name> } = {
  [BLUR]: ({ blur, padding }) => withPadding(new BlurFilter({ strength: blur }), padding),
  [DROP_SHADOW]: ({ blur, quality, alpha, distance, rotation, colour, shadowOnly }) => {
    const angle = degreesToRadians(rotation);
    const offset = { x: distance * Math.cos(angle), y: distance * Math.sin(angle) };
    return new DropShadowFilter({ offset, blur, quality, alpha, color: toHashHex(colour), shadowOnly });
  },
  [COLOUR_REPLACE]: ({ origColour, newColour, tolerance }) =>
    origColour === null || newColour === null
      ? null
      : createSoftColourReplace(toHashHex(origColour), toHashHex(newColour), tolerance),
  [MULTI_COLOUR_REPLACE]: ({ replacements, tolerance, maxColours }) => {
    const pairs = (replacements ?? []).map((pair) => pair.map(toHashHex) as [string, string]);
    if (pairs.length === 0) return null;
    return new MultiColorReplaceFilter({
      replacements: pairs,
      tolerance,
      maxColors: maxColours ?? pairs.length,
    });
  },
  [OUTLINE]: ({ thickness, colour, quality, padding }) =>
    withPadding(new OutlineFilter({ thickness, color: toHashHex(colour), quality }), padding),
  [GLOW]: ({ outerStrength, innerStrength, colour, knockout, quality, padding }) =>
    withPadding(
      new GlowFilter({ outerStrength, innerStrength, color: toHashHex(colour), knockout, quality }),
      padding,
    ),
};

/** Never less than the filter needs: its edges would be cut off. */
function withPadding(filter: Filter, padding: number) {
  filter.padding = Math.max(filter.padding, padding);
  return filter;
}
