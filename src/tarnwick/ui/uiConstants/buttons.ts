import { ROBOTO_AR } from '../../core/assets/fonts';
import { type DimensionRecord, type SvgType, svgTypes } from '../uiTypes';

const { CIRCLE_BACKING, CIRCLE_STROKE, PILL_BACKING, PILL_STROKE } = svgTypes;

const part = (svgKey: string, svgType: SvgType) => ({ svgKey, svgType });

function disc(size: number, strokeThickness: number, backing: string, stroke?: string) {
  return {
    width: size,
    height: size,
    strokeThickness,
    svgs: {
      backing: part(backing, CIRCLE_BACKING),
      ...(stroke && { stroke: part(stroke, CIRCLE_STROKE) }),
    },
  } satisfies DimensionRecord;
}

const pill = (width: number, height: number, strokeThickness: number, name: string) =>
  ({
    width,
    height,
    strokeThickness,
    svgs: { backing: part(`${name}Backing`, PILL_BACKING), stroke: part(`${name}Stroke`, PILL_STROKE) },
  }) satisfies DimensionRecord;

/** In the middle of what the icon leaves. */
const label = (fontSize: number) =>
  ({ fontSize, alignH: 'center', alignV: 'center', fontFamily: ROBOTO_AR }) as const;

export const INPUT_TEXT_SPEAKER_BTN = disc(86, 5, 'inputTextSpeakerBtnBacking', 'inputTextSpeakerBtnStroke');
export const INPUT_TEXT_CONTINUE_BTN = disc(
  86,
  5,
  'inputTextContinueBtnBacking',
  'inputTextContinueBtnStroke',
);
export const FLOATING_SPEAKER_BTN = disc(76, 3.5, 'floatingSpeakerBtnBacking', 'floatingSpeakerBtnStroke');
export const SMALL_TOOLBAR_BUTTON = disc(30, 0, 'smallToolbarButtonBacking');
export const LARGE_TOOLBAR_BUTTON = disc(52, 3.5, 'largeToolbarButtonBacking', 'largeToolbarButtonStroke');
export const LOW_RES_PHONE_TOOLBAR_BUTTON = disc(
  104,
  7,
  'lowResPhoneToolbarButtonBacking',
  'lowResPhoneToolbarButtonStroke',
);
export const NOUN_SPEAKER_BUTTON = disc(40, 3.5, 'nounSpeakerBacking', 'nounSpeakerStroke');

export const ICON_AND_TEXT_BUTTON = {
  ...pill(177, 41, 2.5, 'fixedIconAndTextButton'),
  textX: 43,
  textStyle: label(23),
  iconX: 6,
  iconY: null,
};
export const LARGE_ICON_AND_TEXT_BUTTON = {
  ...pill(215, 76, 3.5, 'largeFixedIconAndTextButton'),
  textX: 64,
  textStyle: label(32),
  iconX: 14,
  iconY: null,
};
/** Large enough for the fingers of a five-year-old. */
export const FIXED_TEXT_BUTTON = { ...pill(132, 48, 3, 'fixedTextButton'), textStyle: { fontSize: 24 } };
export const BACK_BTN_ICON_BACKING = disc(40, 0, 'uiBackBtnBacking');
