import { DOUBLE_CLICK_SECONDS } from '../common/pressTime';
import { defineComponent, type Instance } from '../core/declare';
import { logWarning } from '../core/logger';
import type { CustomAppearance, PopupButton, PopupCharacter, PopupSpec } from './popupSpec';

/** The cover behind a popup. */
export const darkCover = defineComponent({
  type: 'darkCover',
  state: {},
});

const TAKEN_FROM_SPEC = [
  'headerStr',
  'bodyStr',
  'character',
  'buttons',
  'minDuration',
  'maxDuration',
  'fadeDarkCoverIn',
  'fadeDarkCoverOut',
] as const satisfies readonly (keyof PopupSpec)[];

export const popup = defineComponent({
  type: 'popup',
  state: {
    headerStr: null as string | null,
    bodyStr: null as string | null,
    character: null as PopupCharacter | null,
    buttons: [] as PopupButton[],
    /** Tags of the buttons that were pressed; a press stays for one frame. */
    buttonClicks: [] as string[],
    maxDuration: null as number | null,
    minDuration: 0,
    elapsedDuration: 0,
    deafFor: DOUBLE_CLICK_SECONDS,
    initialised: false,
    needsToBeDeleted: false,
    fadeDarkCoverIn: true,
    fadeDarkCoverOut: true,
    darkCoverID: null as string | null,
    /** Where the backing rests between two shakes. */
    origX: 0,
    origY: 0,
    customAppearance: null as CustomAppearance | null,
  },
  init(state, spec: PopupSpec) {
    for (const name of TAKEN_FROM_SPEC) {
      const value = spec[name];
      if (value != null && value !== '') Object.assign(state, { [name]: value });
    }
    if (spec.customAppearance) state.customAppearance = { ...spec.customAppearance };
  },
  helpers: {
    /** The second half of a double click was meant for what stood there before. */
    takesPresses: (state) => state.deafFor <= 0,
    hasBeenOnScreenForMinDuration: (state) => state.elapsedDuration >= state.minDuration,
    hasBeenOnScreenForMaxDuration(state) {
      if (state.maxDuration !== null) return state.elapsedDuration >= state.maxDuration;
      logWarning('popup.maxDuration not set before calling hasBeenOnScreenForMaxDuration()');
      return false;
    },
    markForDeletion(state, fadeDarkCoverOut = true) {
      state.needsToBeDeleted = true;
      state.fadeDarkCoverOut = fadeDarkCoverOut;
    },
  },
});

/** On the popup that ends an activity: the host hears once that it may go on. */
export const savingGamePopup = defineComponent({
  type: 'savingGamePopup',
  state: { hasToldHostToKillTarnwick: false, showResultsScreen: true },
  init(state, spec: { showResultsScreen?: boolean }) {
    state.showResultsScreen = spec.showResultsScreen ?? true;
  },
});

declare global {
  interface Components {
    darkCover: Instance<typeof darkCover>;
    popup: Instance<typeof popup>;
    savingGamePopup: Instance<typeof savingGamePopup>;
  }
}
