import { BUTTON_NAMES } from '../../common/commonGameTexts';
import { font } from '../../core/assets/assetDescriptors';
import { getDynamicFontURL, QUICKSAND_BOLD_ASSET_KEY, QUICKSAND_BOLD_FILE } from '../../core/assets/fonts';
import { createKeyChoices } from '../../ui';
import { createDriver, createTipCloser } from '../common';
import { ASSETS, NON_ESSENTIAL_ASSETS } from './assets';
import { carousel } from './carousel';
import { iconsFor } from './kindIcons';
import { LOCKED_ACTIVITY_POPUP } from './popups';
import { activityClicks } from './systems/activityClicks';
import { activityCreation } from './systems/activityCreation';
import { activitySkinner } from './systems/activitySkinner';
import { background } from './systems/background';
import { character } from './systems/character';
import { chestCreation } from './systems/chestCreation';
import { game } from './systems/game';
import { missionTitleScroll } from './systems/missionTitleScroll';
import { prompt } from './systems/prompt';
import { soundEffects } from './systems/soundEffects';
import { speechBubbleCreation } from './systems/speechBubbleCreation';
import { speechBubbleUpdater } from './systems/speechBubbleUpdater';
import { uiLayout } from './systems/uiLayout';

const driver = createDriver('jas', {
  assets: ({ engine }) => [
    ...ASSETS,
    ...iconsFor(engine.getSingleton('jasData').state.activities),
    font(QUICKSAND_BOLD_ASSET_KEY, getDynamicFontURL(QUICKSAND_BOLD_FILE)),
  ],
  nonEssentialAssets: NON_ESSENTIAL_ASSETS,
});

/** In run order. */
export const systems = [
  game,
  createKeyChoices(BUTTON_NAMES),
  driver,
  background,
  character,
  carousel.creation,
  carousel.turning,
  activityCreation,
  activityClicks,
  activitySkinner,
  chestCreation,
  uiLayout,
  carousel.breadcrumbCreation,
  carousel.breadcrumbUpdater,
  speechBubbleCreation,
  speechBubbleUpdater,
  soundEffects,
  prompt,
  createTipCloser('jas', 'jas_locked_activity_popup', LOCKED_ACTIVITY_POPUP),
  missionTitleScroll,
];
