import { defineComponent, type Instance } from '../declare';
import type { AlignH, AlignV } from './alignment';

export type PageTextStyle = {
  alignH: AlignH;
  alignV: AlignV;
  fontFamily: string;
  fontSize: number;
  fontStyle: string;
  fontWeight: string | number;
  maxWidth: number;
  maxHeight: number;
  isHorizontallyFlipped: boolean;
  isVerticallyFlipped: boolean;
  /** The tint that entity builders give to the text. */
  textColour?: string;
  /** Of the font's size. */
  lineHeight?: number;
  /** How the page breaks words that are wider than the box. */
  overflowWrap?: string;
};

/** Letters of a text, the second not included. */
export type Span = readonly [from: number, to: number];

export type PageTextStart = {
  text?: string | undefined;
  style?: Partial<PageTextStyle> | undefined;
  isAllowedToBeHiddenByPopups?: boolean | undefined;
};

/** A text shown as a page element over the canvas, in stage units. */
const htmlText = defineComponent({
  type: 'htmlText',
  state: {
    initialised: false,
    text: '',
    /** Shown as if written in white on a strip of the text's colour. */
    marked: [] as readonly Span[],
    textUpdated: false,
    style: {
      alignH: 'left',
      alignV: 'top',
      fontFamily: 'Lato, sans-serif',
      fontSize: 26,
      fontStyle: 'normal',
      fontWeight: '100',
      maxWidth: 100,
      maxHeight: 100,
      isHorizontallyFlipped: false,
      isVerticallyFlipped: false,
    } as PageTextStyle,
    styleUpdated: false,
    needsToInheritAncestorScaleForTextAlignment: false,
    hiddenByPopup: false,
    isAllowedToBeHiddenByPopups: true,
  },
  init(state, { text, style, isAllowedToBeHiddenByPopups }: PageTextStart) {
    state.text = text ?? '';
    Object.assign(state.style, style);
    state.textUpdated = true;
    state.styleUpdated = true;
    state.isAllowedToBeHiddenByPopups = isAllowedToBeHiddenByPopups ?? true;
  },
  helpers: {
    updateText(state, shown: string, marked: readonly Span[] = []) {
      state.text = shown;
      state.marked = marked;
      state.textUpdated = true;
    },
    updateStyle(state, style: Partial<PageTextStyle>) {
      Object.assign(state.style, style);
      state.styleUpdated = true;
    },
  },
});
export default htmlText;

declare global {
  interface Components {
    htmlText: Instance<typeof htmlText>;
  }
}
