import { definePackage } from '../core/declare';
import darkCover from './components/darkCover';
import popup from './components/popup';
import savingGamePopupComponent from './components/savingGamePopup';
import { create as popupButtonClicks } from './systems/popupButtonClicks';
import { create as popupCreation } from './systems/popupCreation';
import { create as popupElapsedDurationIncrementer } from './systems/popupElapsedDurationIncrementer';
import { create as popupHtmlElementHider } from './systems/popupHtmlElementHider';
import { create as popupPreload } from './systems/popupPreload';
import { create as popupShake } from './systems/popupShake';
import { create as savingGamePopup } from './systems/savingGamePopup';

/** Every view with popups registers it last. */
export const popupsPackage = definePackage({
  systems: [
    popupPreload,
    popupCreation,
    popupElapsedDurationIncrementer,
    popupButtonClicks,
    popupShake,
    popupHtmlElementHider,
    savingGamePopup,
  ],
  components: [darkCover, popup, savingGamePopupComponent],
});
