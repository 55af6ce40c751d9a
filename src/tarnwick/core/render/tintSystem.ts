import { defineSystem } from '../declare';
import { type Hsl, toHsl, toRgb } from '../helpers/colourUtils';
import { isSet } from '../helpers/valueUtils';

/** Turns the colours that entities ask for into the values that the renderers lay over them. */
export const create = () =>
  defineSystem({
    id: 'tint',
    entities: [{ name: 'tinted', components: ['tint'] }],
    deleted: [{ name: 'untinted', components: ['tint'] }],
    state: { tintHSLs: new Map<string, Hsl>() },
    system({ tinted, untinted, state: { tintHSLs } }) {
      for (const id of untinted) tintHSLs.delete(id);
      for (const { id, tint } of tinted) {
        const { state } = tint;
        if (isSet(state.tempColour)) {
          const { h, s, l } = toHsl(state.tempColour);
          Object.assign(state, { h, s, l, tempColour: null });
        }
        const { h, s, l } = state;
        const last = tintHSLs.get(id);
        if (last && last.h === h && last.s === s && last.l === l) continue;
        tintHSLs.set(id, { h, s, l });
        const { r, g, b } = toRgb({ h, s, l });
        state.hex = (r << 16) | (g << 8) | b;
        state.hexUpdated = true;
      }
    },
  });
