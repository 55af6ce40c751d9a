import type { AnimationRecord } from '../core/components/animation';
import type { Colour } from '../core/components/tint';
import type { Swatch } from './uiPalettes';

// What widgets can be told by their tag. Each system of the kit heeds the names that it knows.
export const UPDATE_PROGRESS_BAR = 'UPDATE_PROGRESS_BAR';
export const UPDATE_PROGRESS_COLOUR = 'UPDATE_PROGRESS_COLOUR';
export const UPDATE_BACKING_COLOUR = 'UPDATE_BACKING_COLOUR';
export const UPDATE_TEXT_COLOUR = 'UPDATE_TEXT_COLOUR';
export const UPDATE_ICON_COLOUR = 'UPDATE_ICON_COLOUR';
export const UPDATE_STROKE_COLOUR = 'UPDATE_STROKE_COLOUR';
export const UPDATE_IMAGE_COLOUR = 'UPDATE_IMAGE_COLOUR';
export const UPDATE_SWATCH = 'UPDATE_SWATCH';
export const UPDATE_IMAGE = 'UPDATE_IMAGE';
export const UPDATE_TEXT = 'UPDATE_TEXT';
export const PLAY_ANIMATION = 'PLAY_ANIMATION';
export const CLEAR_INPUT_TEXT = 'CLEAR_INPUT_TEXT';
export const FOCUS_INPUT_TEXT = 'FOCUS_INPUT_TEXT';
export const BLUR_INPUT_TEXT = 'BLUR_INPUT_TEXT';
export const REVEAL_FEEDBACK = 'REVEAL_FEEDBACK';
export const FADE_IN = 'FADE_IN';
export const FADE_OUT = 'FADE_OUT';
export const SHOW_WITH_FULL_ALPHA = 'SHOW_WITH_FULL_ALPHA';
export const SHOW_WITH_ZERO_ALPHA = 'SHOW_WITH_ZERO_ALPHA';
export const ENABLE_ENTER_PRESS = 'ENABLE_ENTER_PRESS';
export const DISABLE_ENTER_PRESS = 'DISABLE_ENTER_PRESS';

export type Fade = { duration?: number; delay?: number }; // seconds

/** What each of them carries. */
export type NotificationValues = {
  [UPDATE_PROGRESS_BAR]: number; // percent
  [UPDATE_PROGRESS_COLOUR]: Colour;
  [UPDATE_BACKING_COLOUR]: Colour;
  [UPDATE_TEXT_COLOUR]: Colour;
  [UPDATE_ICON_COLOUR]: Colour;
  [UPDATE_STROKE_COLOUR]: Colour;
  [UPDATE_IMAGE_COLOUR]: Colour;
  [UPDATE_SWATCH]: Swatch;
  [UPDATE_IMAGE]: string; // a texture key
  /** Reaches texts on the canvas; page texts, such as those on popups, keep theirs. */
  [UPDATE_TEXT]: string | number;
  [PLAY_ANIMATION]: AnimationRecord;
  [CLEAR_INPUT_TEXT]: undefined;
  /** From now on the field holds the keyboard, until it is blurred. */
  [FOCUS_INPUT_TEXT]: undefined;
  [BLUR_INPUT_TEXT]: undefined;
  [REVEAL_FEEDBACK]: string;
  [FADE_IN]: Fade | undefined;
  /** Leaves the widget on the stage, unseen but clickable: hide it afterwards. */
  [FADE_OUT]: Fade | undefined;
  [SHOW_WITH_FULL_ALPHA]: undefined;
  [SHOW_WITH_ZERO_ALPHA]: undefined;
  [ENABLE_ENTER_PRESS]: undefined;
  [DISABLE_ENTER_PRESS]: undefined;
};
export type NotificationName = keyof NotificationValues;

/** A notification as a widget gets it: the name tells the type of the value. */
export type Notification = {
  [Name in NotificationName]: { name: Name; value: NotificationValues[Name] };
}[NotificationName];

/** A name and, where it carries one, its value. */
export type NotificationArguments = {
  [Name in NotificationName]: undefined extends NotificationValues[Name]
    ? [name: Name, value?: NotificationValues[Name]]
    : [name: Name, value: NotificationValues[Name]];
}[NotificationName];
