import { createPreload } from '../../core/assets/preloadSystem';
import { definePackage } from '../../core/definePackage';
import { ASSETS } from './assets';
import { create as background } from './systems/background';
import { create as bubbles } from './systems/bubbles';

/** A lake of lava with a bridge to stand on; whatever stands in it firmly shakes with the scene. */
export const lavaLandscapePackage = definePackage({
  systems: [createPreload('lava_preload', ASSETS), background, bubbles],
});
