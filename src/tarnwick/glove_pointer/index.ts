import { createPreload } from '../core/assets/preloadSystem';
import { definePackage } from '../core/definePackage';
import { ASSETS } from './assets';
import glovePointer from './glovePointer';
import { glovePointerCreation } from './glovePointerCreation';

export { createGlovePointerFactory } from './glovePointerFactory';
export * from './glovePointerTypes';

export const glovePointerPackage = definePackage({
  systems: [createPreload('glove_preload', ASSETS), glovePointerCreation],
  components: [glovePointer],
});
