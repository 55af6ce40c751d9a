import { BUTTON_NAMES } from '../../common/commonGameTexts';
import { font } from '../../core/assets/assetDescriptors';
import {
  getDynamicFontURL,
  MUSEO_SANS_ROUNDED_500_ASSET_KEY,
  MUSEO_SANS_ROUNDED_500_FILE,
  QUICKSAND_BOLD_ASSET_KEY,
  QUICKSAND_BOLD_FILE,
} from '../../core/assets/fonts';
import { createKeyChoices } from '../../ui';
import { createDriver, createTipCloser } from '../common';
import * as load from './assets';
import { carousel } from './carousel';
import { COMPLETED_MISSION_POPUP, LOCKED_MISSION_POPUP } from './popups';
import { isEasterThemeEnabled, isRamadanThemeEnabled } from './switches';
import { background } from './systems/background';
import { backgroundAvatar } from './systems/backgroundAvatar';
import { diagClicks } from './systems/diagClicks';
import { diagCreation } from './systems/diagCreation';
import { game } from './systems/game';
import { hexlarkBtn } from './systems/hexlarkBtn';
import { loadingIncompleteMissionsPopup } from './systems/loadingIncompleteMissionsPopup';
import { mainAvatar } from './systems/mainAvatar';
import { missionClicks } from './systems/missionClicks';
import { missionCreation } from './systems/missionCreation';
import { missionSkinner } from './systems/missionSkinner';
import { noIncompleteMissionsSkinner } from './systems/noIncompleteMissionsSkinner';
import { prompt } from './systems/prompt';
import { receivedDataParser } from './systems/receivedDataParser';
import { soundEffects } from './systems/soundEffects';
import { uiLayout } from './systems/uiLayout';

const driver = createDriver('jms', {
  assets: ({ engine }) => [
    ...load.ASSETS,
    ...(engine.getSingleton('jmsData').isHexlarkEnabled() ? load.HEXLARK_BTN_ASSETS : []),
    ...(isEasterThemeEnabled() ? load.EASTER_ASSETS : []),
    ...(isRamadanThemeEnabled() ? load.RAMADAN_ASSETS : []),
    font(QUICKSAND_BOLD_ASSET_KEY, getDynamicFontURL(QUICKSAND_BOLD_FILE)),
    font(MUSEO_SANS_ROUNDED_500_ASSET_KEY, getDynamicFontURL(MUSEO_SANS_ROUNDED_500_FILE)),
  ],
  nonEssentialAssets: load.NON_ESSENTIAL_ASSETS,
});

/** In run order. */
export const systems = [
  game,
  createKeyChoices(BUTTON_NAMES),
  receivedDataParser,
  driver,
  background,
  carousel.creation,
  mainAvatar,
  backgroundAvatar,
  diagCreation,
  diagClicks,
  missionCreation,
  carousel.turning,
  missionClicks,
  missionSkinner,
  carousel.breadcrumbCreation,
  carousel.breadcrumbUpdater,
  uiLayout,
  soundEffects,
  loadingIncompleteMissionsPopup,
  noIncompleteMissionsSkinner,
  prompt,
  hexlarkBtn,
  createTipCloser('jms', 'jms_locked_mission_popup', LOCKED_MISSION_POPUP),
  createTipCloser('jms', 'jms_completed_mission_popup', COMPLETED_MISSION_POPUP),
];
