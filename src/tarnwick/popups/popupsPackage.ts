import { createPreload } from '../core/assets/preloadSystem';
import { definePackage } from '../core/definePackage';
import { DEFAULT_ASSETS } from './characterStyles';
import { darkCover, popup, savingGamePopup as savingGamePopupComponent } from './components';
import { carouselSlide, helpModal } from './help_modal/components';
import { helpModalButtonClicks, helpModalCarousel, helpModalCreation } from './help_modal/systems';
import { create as popupButtonClicks } from './systems/popupButtonClicks';
import { create as popupCreation } from './systems/popupCreation';
import { create as popupElapsedDurationIncrementer } from './systems/popupElapsedDurationIncrementer';
import { create as popupHtmlElementHider } from './systems/popupHtmlElementHider';
import { create as popupShake } from './systems/popupShake';
import { create as savingGamePopup } from './systems/savingGamePopup';

/** Every view with popups registers it last. */
export const popupsPackage = definePackage({
  systems: [
    createPreload('popup_preload', DEFAULT_ASSETS),
    popupCreation,
    helpModalCreation,
    helpModalCarousel,
    popupElapsedDurationIncrementer,
    popupButtonClicks,
    helpModalButtonClicks,
    popupShake,
    popupHtmlElementHider,
    savingGamePopup,
  ],
  components: [darkCover, popup, helpModal, carouselSlide, savingGamePopupComponent],
});
