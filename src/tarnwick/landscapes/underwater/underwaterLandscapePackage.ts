import { createPreload } from '../../core/assets/preloadSystem';
import { definePackage } from '../../core/definePackage';
import { ASSETS } from './assets';
import { create as background } from './systems/background';
import { create as bubbles } from './systems/bubbles';
import { create as soundEffects } from './systems/soundEffects';

/** A calm sea with rising bubbles; it lives by itself once the view has launched. */
export const underwaterLandscapePackage = definePackage({
  systems: [createPreload('underwater_preload', ASSETS), background, bubbles, soundEffects],
});
