import { defineComponent, type Instance } from '../declare';
import type { Colour } from '../helpers/colourUtils';

export type { Colour };

/** The colour laid over a drawn entity. Hue, saturation and lightness may be tweened. */
const tint = defineComponent({
  type: 'tint',
  state: {
    tempColour: null as Colour | null, // asked for, not yet converted
    hex: 0xffffff,
    hexUpdated: false,
    h: 0,
    s: 100,
    l: 100,
  },
  helpers: {
    setTint(state, colour: Colour) {
      state.tempColour = colour;
    },
    clearTint(state) {
      state.tempColour = '#FFFFFF';
    },
  },
});
export default tint;

declare global {
  interface Components {
    tint: Instance<typeof tint>;
  }
}
