import { mission_select } from '#art';
import { image, sfx, spriteSheet } from '../../core/assets/assetDescriptors';
import { CORE_ASSETS } from '../../core/assets/coreAssets';
import { ELDER_WORD_SMITH_ASSETS } from '../../popups';
import { createInlineSVG, createInlineSVGsForObj, UI_ASSETS } from '../../ui';
import { SOUND_ASSETS, speechBubbleAssets } from '../common';
import { HEXLARK_LOGO } from './art';
import * as icons from './cards/cardIcons';
import * as card from './cards/cardShapes';
import { carousel } from './carousel';
import { HEXLARK_BTN_DIMENSIONS } from './systems/hexlarkBtn';
import {
  ALL_DONE_ICON,
  NO_INCOMPLETE_ICON,
  NO_INCOMPLETE_MISSION_BLOCK,
} from './systems/noIncompleteMissionsSkinner';

const { land, things, easter, ramadan } = mission_select.sheets;
const sheet = (art: { json: string; image: string }) => spriteSheet(art.json, art.image);

/** The map waits for these. */
export const ASSETS = [
  ...CORE_ASSETS,
  ...UI_ASSETS,
  sheet(land),
  sheet(things),
  ...carousel.assets,
  ...speechBubbleAssets('jms'),
  ...[
    card.MISSION,
    card.AVERAGE_ACCURACY,
    card.METADATA_CARD_ONE_LINE,
    card.METADATA_CARD_TWO_LINE,
    card.METADATA_CARD_THREE_LINE,
    NO_INCOMPLETE_MISSION_BLOCK,
    NO_INCOMPLETE_ICON,
    ALL_DONE_ICON,
    ...icons.STRAND_ICONS,
  ].flatMap(createInlineSVGsForObj),
  createInlineSVG(icons.TEACHER_ASSIGNED_BACKING),
  createInlineSVG(icons.TEACHER_ASSIGNED_ICON),
  ...ELDER_WORD_SMITH_ASSETS,
];
export const EASTER_ASSETS = [sheet(easter)];
export const RAMADAN_ASSETS = [sheet(ramadan)];
export const HEXLARK_BTN_ASSETS = [
  image(HEXLARK_LOGO, mission_select.images[HEXLARK_LOGO]),
  ...createInlineSVGsForObj(HEXLARK_BTN_DIMENSIONS),
];

/** These come in behind the start. */
export const NON_ESSENTIAL_ASSETS = [
  ...SOUND_ASSETS,
  ...Object.entries(mission_select.sounds).map(([key, url]) => sfx(key, url)),
];
