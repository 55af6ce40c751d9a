import { defineComponent, type Instance } from '../declare';
import type { AlignH, AlignV } from './alignment';

export type CanvasTextStyle = {
  alignH: AlignH;
  alignV: AlignV;
  dropShadow: boolean;
  dropShadowAlpha: number;
  dropShadowAngle?: number; // radians
  dropShadowBlur: number; // pixels of the rendered text
  dropShadowColor: string;
  dropShadowDistance: number;
  fill: string;
  fontFamily: string;
  fontSize: number;
  fontStyle: string;
  fontWeight: string | number;
  letterSpacing: number; // pixels of the rendered text
  lineHeight?: number;
  maxWidth: number;
  maxHeight: number;
  /** A text wider than its box is drawn smaller, about its middle line. */
  shrinkToFit?: boolean;
  stroke: string;
  strokeThickness: number;
  /** The tint that entity builders give to the text. */
  textColour?: string;
  trim: boolean;
  wordWrap: boolean;
};

/** A text drawn on the canvas from a web font. Sizes are in stage units where nothing else is said. */
const text = defineComponent({
  type: 'text',
  state: {
    text: '',
    textUpdated: false,
    style: {
      alignH: 'left',
      alignV: 'top',
      dropShadow: false,
      dropShadowAlpha: 1,
      dropShadowBlur: 0,
      dropShadowColor: '#000000',
      dropShadowDistance: 5,
      fill: 'white',
      fontFamily: 'Lato, sans-serif',
      fontSize: 26,
      fontStyle: 'normal',
      fontWeight: '100',
      letterSpacing: 0,
      maxWidth: 100, // of the box; wrapped lines break here
      maxHeight: 100,
      stroke: 'black',
      strokeThickness: 0,
      wordWrap: false,
      trim: true,
    } as CanvasTextStyle,
    styleUpdated: false,
    needsToInheritAncestorScaleForTextAlignment: false,
  },
  init(state, start: { text?: string | undefined; style?: Partial<CanvasTextStyle> | undefined }) {
    state.text = start.text ?? '';
    Object.assign(state.style, start.style);
    state.styleUpdated = true;
  },
  helpers: {
    updateText(state, shown: string) {
      state.text = shown;
      state.textUpdated = true;
    },
    updateStyle(state, style: Partial<CanvasTextStyle>) {
      Object.assign(state.style, style);
      state.styleUpdated = true;
    },
  },
});
export default text;

declare global {
  interface Components {
    text: Instance<typeof text>;
  }
}
