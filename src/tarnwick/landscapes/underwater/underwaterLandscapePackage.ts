import { createPreload } from '../../core/assets/preloadSystem';
import { definePackage } from '../../core/definePackage';
import { createAmbience } from '../../games/common/effects';
import { ASSETS, UNDERWATER_LOOP } from './assets';
import { create as background } from './systems/background';
import { create as bubbles } from './systems/bubbles';

const soundEffects = createAmbience('underwater', { loops: [{ assetKey: UNDERWATER_LOOP, volume: 0.1 }] });

/** A calm sea with rising bubbles; it lives by itself once the view has launched. */
export const underwaterLandscapePackage = definePackage({
  systems: [createPreload('underwater_preload', ASSETS), background, bubbles, soundEffects],
});
