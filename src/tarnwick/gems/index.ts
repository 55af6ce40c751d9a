import { createPreload } from '../core/assets/preloadSystem';
import { definePackage } from '../core/definePackage';
import { DEFAULT_ASSETS } from './assets';
import { components } from './components';
import { gemSkinner } from './gemSkinner';
import { gemSparkle } from './gemSparkle';

export { GEM } from './assets';
export { GEM_ARTWORK_ORIG_H, GEM_ARTWORK_ORIG_W } from './components';
export { createGemFactory, createSparklingGem } from './gemFactory';

export const gemPackage = definePackage({
  systems: [createPreload('gem_preload', DEFAULT_ASSETS), gemSkinner, gemSparkle],
  components,
});
