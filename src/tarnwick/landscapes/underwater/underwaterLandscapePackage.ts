import { definePackage } from '../../core/declare';
import { create as background } from './systems/background';
import { create as bubbles } from './systems/bubbles';
import { create as preload } from './systems/preload';
import { create as soundEffects } from './systems/soundEffects';

/** A calm sea with rising bubbles; it lives by itself once the view has launched. */
export const underwaterLandscapePackage = definePackage({
  systems: [preload, background, bubbles, soundEffects],
});
