import { BUTTON_NAMES } from '../../../common/commonGameTexts';
import {
  MUSEO_SANS_ROUNDED_500_ASSET_KEY,
  MUSEO_SANS_ROUNDED_500_FILE,
  QUICKSAND_BOLD_ASSET_KEY,
  QUICKSAND_BOLD_FILE,
} from '../../../core';
import { createKeyChoices } from '../../../ui';
import { createDriver, createTipCloser } from '../../common';
import * as load from '../assets';
import { carousel } from '../carousel';
import { COMPLETED_MISSION_POPUP, LOCKED_MISSION_POPUP } from '../popups';
import { isEasterThemeEnabled, isRamadanThemeEnabled } from '../switches';
import { background } from './background';
import { backgroundAvatar } from './backgroundAvatar';
import { diagClicks } from './diagClicks';
import { diagCreation } from './diagCreation';
import { game } from './game';
import { hexlarkBtn } from './hexlarkBtn';
import { loadingIncompleteMissionsPopup } from './loadingIncompleteMissionsPopup';
import { mainAvatar } from './mainAvatar';
import { missionClicks } from './missionClicks';
import { missionCreation } from './missionCreation';
import { missionSkinner } from './missionSkinner';
import { noIncompleteMissionsSkinner } from './noIncompleteMissionsSkinner';
import { prompt } from './prompt';
import { receivedDataParser } from './receivedDataParser';
import { soundEffects } from './soundEffects';
import { uiLayout } from './uiLayout';

const driver = createDriver('jms', {
  assets: ({ engine }) => [
    ...load.ASSETS,
    ...(engine.getSingleton('jmsData').isHexlarkEnabled() ? load.HEXLARK_BTN_ASSETS : []),
    ...(isEasterThemeEnabled() ? load.EASTER_ASSETS : []),
    ...(isRamadanThemeEnabled() ? load.RAMADAN_ASSETS : []),
  ],
  fonts: {
    [QUICKSAND_BOLD_ASSET_KEY]: QUICKSAND_BOLD_FILE,
    [MUSEO_SANS_ROUNDED_500_ASSET_KEY]: MUSEO_SANS_ROUNDED_500_FILE,
  },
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
