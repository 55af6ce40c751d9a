import { defineComponent, type Instance } from '../../core/declare';
import { REGULAR_SWATCH, type Swatch } from '../uiPalettes';

const initialState = {
  /** Of the backing: the swatch's colour for the state that the widget is in. */
  primaryColour: null as string | null,
  /** Of outline, icon and text. */
  secondaryColour: null as string | null,
  invertedColours: false,
  swatch: REGULAR_SWATCH,
};

function setSwatch(state: typeof initialState, swatch: Swatch) {
  state.swatch = swatch;
  state.primaryColour = swatch.defaultColour;
  state.secondaryColour = swatch.decoratorColour;
}

/** The colours in force of a whole widget. */
const uiPalette = defineComponent({
  type: 'uiPalette',
  state: initialState,
  init(state, { swatch, invertedColours }: { swatch: Swatch; invertedColours: boolean }) {
    setSwatch(state, swatch);
    state.invertedColours = invertedColours;
  },
  helpers: {
    setSwatch,
    setInvertedColours(state, invertedColours: boolean) {
      state.invertedColours = invertedColours;
    },
  },
});
export default uiPalette;

declare global {
  interface Components {
    uiPalette: Instance<typeof uiPalette>;
  }
}
