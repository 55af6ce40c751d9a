import { defineSystem } from '../declare';
import { type Hsl, toHsl, toRgb } from '../helpers/colourUtils';
import { isSet } from '../helpers/valueUtils';
import { createFinder } from './drawnObjects';

/** Turns the colours that entities ask for into the values that the renderers lay over them. */
export const create = () =>
  defineSystem({
    id: 'tint',
    entities: [{ name: 'tinted', components: ['tint'] }],
    deleted: [{ name: 'untinted', components: ['tint'] }],
    state: { tintHSLs: new Map<string, Hsl>(), findHSLs: createFinder<Hsl>() },
    system({ tinted, untinted, state: { tintHSLs, findHSLs } }) {
      for (const id of untinted) tintHSLs.delete(id);
      const known = findHSLs(tinted, untinted, (id) => {
        const hsl = tintHSLs.get(id) ?? { h: Number.NaN, s: 0, l: 0 };
        tintHSLs.set(id, hsl);
        return hsl;
      });
      for (let index = 0; index < tinted.length; index++) {
        const { state } = (tinted[index] as (typeof tinted)[number]).tint;
        const last = known[index] as Hsl;
        if (isSet(state.tempColour)) {
          const { h, s, l } = toHsl(state.tempColour);
          Object.assign(state, { h, s, l, tempColour: null });
        }
        const { h, s, l } = state;
        if (last.h === h && last.s === s && last.l === l) continue;
        Object.assign(last, { h, s, l });
        const { r, g, b } = toRgb(state);
        state.hex = (r << 16) | (g << 8) | b;
        state.hexUpdated = true;
      }
    },
  });
