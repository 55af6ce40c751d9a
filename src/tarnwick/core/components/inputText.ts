import { defineComponent, type Instance } from '../declare';

/** Sizes in stage units; the optional members are page style values, plain numbers among them pixels. */
export type InputTextStyle = {
  width: number;
  height: number;
  fontSize: number;
  placeholder: string;
  /** If it has another size than what is typed. */
  placeholderSize?: number;
  align: string;
  /** A number above 0 makes a text area of that many rows. */
  rows: number;
  maxChars?: number;
  background?: string;
  borderRadius?: string | number;
  resize?: string;
  padding?: string | number;
  fontFamily?: string;
  fontWeight?: string | number;
  fontStyle?: string;
  fontColour?: string;
  lineHeight?: string | number;
};

/** A page text field over the canvas, as game logic sees it. */
const inputText = defineComponent({
  type: 'inputText',
  state: {
    initialised: false,
    style: {
      width: 100,
      height: 100,
      fontSize: 60,
      placeholder: 'Enter Text',
      align: 'center',
      rows: 0,
    } as InputTextStyle,
    value: '',
    valueUpdated: false, // set by game logic, not yet written into the field
    updated: false, // changed by the user, for one frame
    needsToFocus: false,
    focused: false,
    focusUpdated: false, // for one frame
    clear: false,
    hiddenByPopup: false,
  },
  init(state, start: { style?: Partial<InputTextStyle> | undefined }) {
    Object.assign(state.style, start.style);
  },
  helpers: {
    setValue(state, value?: string | null) {
      state.value = value ?? '';
      state.valueUpdated = true;
    },
  },
});
export default inputText;

declare global {
  interface Components {
    inputText: Instance<typeof inputText>;
  }
}
