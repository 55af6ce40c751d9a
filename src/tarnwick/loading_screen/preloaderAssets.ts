import { loading_screen } from '#art';
import { image } from '../core/assets/assetDescriptors';
import { CORE_ASSETS } from '../core/assets/coreAssets';
import { createInlineSVG, createInlineSVGsForObj } from '../ui/inlineSvg';
import { BOTTOM_RING_ART, buildTopRingArt, LAND_ART } from './preloaderArt';
import {
  PLAY_BTN_DIMENSIONS,
  START_EXERCISE_ICON,
  TOP_RING_BLUE_COLOUR,
  TOP_RING_GREEN_COLOUR,
} from './preloaderLayout';

export const PRELOADER_PLANET_LOADING = 'preloaderPlanetLoading.png';
export const PRELOADER_PLANET_LOADED = 'preloaderPlanetLoaded.png';
export const PRELOADER_TOP_RING_BLUE = 'preloaderTopRingBlue';
export const PRELOADER_TOP_RING_GREEN = 'preloaderTopRingGreen';
export const PRELOADER_BOTTOM_RING = 'preloaderBottomRing';
export const PRELOADER_LAND = 'preloaderLand';

const planet = (key: keyof typeof loading_screen.images) => image(key, loading_screen.images[key]);

/** What the loading screen cannot begin without. */
export const PRE_PRELOADER_ASSETS = [
  ...CORE_ASSETS,
  planet(PRELOADER_PLANET_LOADING),
  createInlineSVG({ assetKey: PRELOADER_TOP_RING_BLUE, svg: buildTopRingArt(TOP_RING_BLUE_COLOUR) }),
  createInlineSVG({ assetKey: PRELOADER_TOP_RING_GREEN, svg: buildTopRingArt(TOP_RING_GREEN_COLOUR) }),
  createInlineSVG({ assetKey: PRELOADER_BOTTOM_RING, svg: BOTTOM_RING_ART }),
  createInlineSVG({ assetKey: PRELOADER_LAND, svg: LAND_ART }),
];

/** What it needs for its play button. */
export const PRELOADER_ASSETS = [
  planet(PRELOADER_PLANET_LOADED),
  ...createInlineSVGsForObj(PLAY_BTN_DIMENSIONS),
  ...createInlineSVGsForObj(START_EXERCISE_ICON),
];
