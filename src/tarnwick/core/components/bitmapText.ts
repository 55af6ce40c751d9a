import { defineComponent, type Instance } from '../declare';
import type { AlignH, AlignV } from './alignment';

export type BitmapTextStyle = {
  alignH: AlignH;
  alignV: AlignV;
  fontName: string;
  fontSize: number;
  letterSpacing: number;
  maxWidth: number;
  maxHeight: number;
  /** The tint that entity builders give to the text. */
  textColour?: string;
};

/** A text set from the glyphs of a loaded bitmap font, in stage units. */
const bitmapText = defineComponent({
  type: 'bitmapText',
  state: {
    text: '',
    textUpdated: false,
    style: {
      alignH: 'left',
      alignV: 'top',
      fontName: 'MikadoBoldBitmap80',
      fontSize: 26,
      letterSpacing: 0,
      maxWidth: 0, // also the longest line; 0 for any length
      maxHeight: 0,
    } as BitmapTextStyle,
    needsToInheritAncestorScaleForTextAlignment: false,
  },
  init(state, start: { text?: string | undefined; style?: Partial<BitmapTextStyle> | undefined }) {
    state.text = start.text ?? '';
    Object.assign(state.style, start.style);
  },
  helpers: {
    updateText(state, shown: string) {
      state.text = shown;
      state.textUpdated = true;
    },
  },
});
export default bitmapText;

declare global {
  interface Components {
    bitmapText: Instance<typeof bitmapText>;
  }
}
