import { BUTTON_NAMES } from '../../../common/commonGameTexts';
import { QUICKSAND_BOLD_ASSET_KEY, QUICKSAND_BOLD_FILE } from '../../../core';
import { createKeyChoices } from '../../../ui';
import { createDriver, createTipCloser } from '../../common';
import { iconsFor } from '../activityKinds';
import { ASSETS, NON_ESSENTIAL_ASSETS } from '../assets';
import { carousel } from '../carousel';
import { LOCKED_ACTIVITY_POPUP } from '../popups';
import { activityClicks } from './activityClicks';
import { activityCreation } from './activityCreation';
import { activitySkinner } from './activitySkinner';
import { background } from './background';
import { character } from './character';
import { chestCreation } from './chestCreation';
import { game } from './game';
import { missionTitleScroll } from './missionTitleScroll';
import { prompt } from './prompt';
import { soundEffects } from './soundEffects';
import { speechBubbleCreation } from './speechBubbleCreation';
import { speechBubbleUpdater } from './speechBubbleUpdater';
import { uiLayout } from './uiLayout';

const driver = createDriver('jas', {
  assets: ({ engine }) => [...ASSETS, ...iconsFor(engine.getSingleton('jasData').state.activities)],
  fonts: { [QUICKSAND_BOLD_ASSET_KEY]: QUICKSAND_BOLD_FILE },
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
