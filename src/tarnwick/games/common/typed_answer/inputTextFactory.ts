import type { ComponentRequest } from '../../../core/declare';
import { mergeDeep } from '../../../core/helpers/objectUtils';
import type { Engine } from '../../../core/registry';
import { createSpeakerBtnComponent } from '../../../hud';
import {
  adhocButton,
  createUIEnterPress,
  createUIFactory,
  createUITagLink,
  input,
  inputCover,
  type UserData,
} from '../../../ui';
import * as styles from './typedAnswerStyles';

type FieldStyle = {
  x: number;
  y: number;
  layer: number;
  width?: number;
  height?: number;
  showInputText?: boolean;
  showDynamicText?: boolean;
  invertedColours?: boolean;
  textStyle?: { placeholder?: string; placeholderSize?: number; fontSize?: number; maxChars?: number };
};

/** At the end of the field, for the tick or the cross. */
const ICON_SPACE = 60;

/** Places every piece of the typed answer from the one style of its field. */
export function layOutBundle(own: FieldStyle) {
  const textStyle = { ...styles.INPUT_TEXT_STYLE.textStyle, ...styles.BUNDLE_TEXT_STYLE, ...own.textStyle };
  const field = { ...styles.INPUT_TEXT_STYLE, ...styles.BUNDLE_STYLE, ...own, textStyle };
  const { x, y, layer, width, height, invertedColours } = field;
  const inverse = !invertedColours;
  const textX = height + 20; // clear of the round speaker button
  const icon = { x: x + width - ICON_SPACE, y: y + 28, layer: layer + 1, invertedColours };
  const bannerInset = styles.FEEDBACK_STYLE.deltaW / 2;
  const checkX = x + width - styles.CHECK_BTN_STYLE.width - adhocButton.strokeThickness;

  return {
    inputBacking: field,
    speakerBtn: {
      ...styles.SPEAKER_BTN_STYLE,
      ...{ x, y, width: height, height, layer: layer + 2, invertedColours: inverse },
    },
    checkBtn: {
      ...styles.CHECK_BTN_STYLE,
      ...{ x: checkX, y: y + adhocButton.strokeThickness, layer: layer + 1 },
      ...{ visible: false, invertedColours: inverse },
    },
    correctIcon: { ...icon, ...styles.CORRECT_ICON_STYLE },
    wrongIcon: { ...icon, ...styles.WRONG_ICON_STYLE },
    continueBtn: {
      ...styles.CONTINUE_BTN_STYLE,
      ...{ x: x + width + 10, y, layer: layer + 1, width: height, height, enterPressEnabled: true },
    },
    inputText: {
      ...field,
      textX,
      textWidth: width - styles.CHECK_BTN_STYLE.width - textX,
      visible: field.showInputText,
      textStyle: { ...textStyle, align: textStyle.alignH },
    },
    enteredText: {
      ...field,
      textX,
      textStyle: {
        ...textStyle,
        trim: false, // else a word without tall letters stands too high
        shrinkToFit: true,
        alignV: 'center' as const,
        maxHeight: height,
        maxWidth: width - textX - ICON_SPACE - 20,
      },
      layer: layer + 1,
      visible: field.showDynamicText,
    },
    feedback: {
      ...styles.FEEDBACK_STYLE,
      ...{
        x: x + bannerInset,
        y: y - styles.FEEDBACK_STYLE.pokeY,
        width: width - styles.FEEDBACK_STYLE.deltaW,
      },
      ...{ textX: textX - bannerInset, textY: 2, layer: layer - 3, invertedColours: inverse },
    },
    inputCover: {
      ...styles.INPUT_COVER_STYLE,
      ...{ x: x + textX, y: y + (input.height - inputCover.height) / 2, layer: layer + 1, invertedColours },
    },
  };
}

export const createInputTextFactory = ({ engine }: { engine: Engine }) => {
  const ui = createUIFactory({ engine });
  return {
    createDefaultInputText: (
      tag: string,
      {
        style,
        ...more
      }: { style: FieldStyle; userData?: UserData; components?: readonly ComponentRequest[] },
    ) => ui.createInputText(tag, { ...more, style: mergeDeep({}, styles.INPUT_TEXT_STYLE, style) }),

    /** A field to type a word into, with all that belongs to it; the game drives the pieces by their tags. */
    assembleInputTextBundle(style: FieldStyle, ownTags: styles.BundleTags = {}) {
      const tags = { ...styles.DEFAULT_TAGS, ...ownTags };
      const layout = layOutBundle(style);
      const speaker = [createSpeakerBtnComponent()];
      const link = tags.inputBacking ? [createUITagLink({ tags: [tags.inputBacking] })] : [];
      const typing = [createUIEnterPress(), ...link];

      if (tags.inputText) ui.createInputText(tags.inputText, { style: layout.inputText, components: typing });
      if (tags.feedback) ui.createFeedback(tags.feedback, { style: layout.feedback });
      if (tags.enteredText) ui.createDynamicText(tags.enteredText, { style: layout.enteredText });
      if (tags.inputBacking) ui.createInputBacking(tags.inputBacking, { style: layout.inputBacking });
      if (tags.speakerBtn)
        ui.createInputTextSpeakerButton(tags.speakerBtn, { style: layout.speakerBtn, components: speaker });
      if (tags.checkBtn) ui.createAdhocButton(tags.checkBtn, { style: layout.checkBtn });
      if (tags.continueBtn) ui.createInputTextContinueButton(tags.continueBtn, { style: layout.continueBtn });
      if (tags.correctIcon) ui.createIcon(tags.correctIcon, { style: layout.correctIcon });
      if (tags.wrongIcon) ui.createIcon(tags.wrongIcon, { style: layout.wrongIcon });
      if (tags.inputCover) ui.createIcon(tags.inputCover, { style: layout.inputCover });
    },
  };
};
