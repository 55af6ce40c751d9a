import { activity_select } from '#art';
import type { TextureOf } from '../../core/assets/art';
import { font, image, sfx, spriteSheet } from '../../core/assets/assetDescriptors';
import { CORE_ASSETS } from '../../core/assets/coreAssets';
import { getDynamicFontURL, MIKADO_ASSET_KEY, MIKADO_FILE } from '../../core/assets/fonts';
import { ELDER_WORD_SMITH_ASSETS } from '../../popups';
import { UI_ASSETS } from '../../ui';
import { SOUND_ASSETS, speechBubbleAssets } from '../common';
import { carousel } from './carousel';
import { SHAPE_ASSETS } from './tileShapes';

type Texture = TextureOf<typeof activity_select>;
type Picture = keyof typeof activity_select.images;
type Sound = keyof typeof activity_select.sounds;

export const BG_LEFT = 'bgLeft.png' satisfies Texture;
export const BACK_RING = 'backRing.png' satisfies Texture;
export const PLANET = 'jasPlanet.png' satisfies Texture;
export const CYLINDER_FRONT = 'cylinderFront.png' satisfies Texture;
export const FRONT_RING = 'frontRing.png' satisfies Texture;
export const PLANET_GLOW = 'planetGlow.png' satisfies Texture;
export const TITLE_GRADIENT = 'titleGradient.png' satisfies Picture;
export const CLOUD = 'jasCloud.png' satisfies Texture;
export const FLOOR_SHADOW = 'floorShadow.png' satisfies Texture;
export const TICK = 'tick.png' satisfies Texture;
export const MISSION_TITLE_MASK = 'missionTitleMask' satisfies Picture;

export const ELDER_THEME_MUSIC = 'elderThemeMusic' satisfies Sound;
export const PORTAL_LOOP = 'portalLoop' satisfies Sound;
export const PORTAL_WARP = 'portalWarp' satisfies Sound;

/** The scene waits for these. */
export const ASSETS = [
  ...CORE_ASSETS,
  ...UI_ASSETS,
  ...([MISSION_TITLE_MASK, TITLE_GRADIENT] as const).map((key) => image(key, activity_select.images[key])),
  ...Object.values(activity_select.sheets).map((sheet) => spriteSheet(sheet.json, sheet.image)),
  ...carousel.assets,
  ...speechBubbleAssets('jas'),
  ...SHAPE_ASSETS,
  font(MIKADO_ASSET_KEY, getDynamicFontURL(MIKADO_FILE)), // the back button's
  ...ELDER_WORD_SMITH_ASSETS,
];

/** These come in behind the start. */
export const NON_ESSENTIAL_ASSETS = [
  ...SOUND_ASSETS,
  ...Object.entries(activity_select.sounds).map(([key, url]) => sfx(key, url)),
];
