import type { IconRecord } from '../ui';
import type { CHARACTER_STYLES } from './characterStyles';

export type PopupCharacter = keyof typeof CHARACTER_STYLES;

/** `y` and `layer` are relative to the popup. */
export type PopupButton = {
  tag: string;
  text: string;
  width: number;
  y: number;
  layer: number;
  icon?: IconRecord;
  invertedColours?: boolean;
};

/** Another backing than the standard one; places in units of the 1024 by 768 layout. */
export type CustomAppearance = {
  texture: string;
  backingX: number;
  backingY: number;
  backingW?: number;
  buttonY?: number;
};

/** Durations in seconds. The game finds its popup again by `id`. */
export type PopupSpec = {
  id: string;
  headerStr?: string;
  bodyStr?: string;
  character?: PopupCharacter | undefined;
  buttons?: readonly PopupButton[];
  minDuration?: number | undefined;
  maxDuration?: number;
  fadeDarkCoverIn?: boolean | undefined;
  fadeDarkCoverOut?: boolean;
  customAppearance?: CustomAppearance;
  showResultsScreen?: boolean;
};
