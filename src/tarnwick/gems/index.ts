import { createPreload } from '../core/assets/preloadSystem';
import { definePackage } from '../core/definePackage';
import { DEFAULT_ASSETS } from './assets';
import gem from './gem';
import { gemSkinner } from './gemSkinner';
import { gemSparkle } from './gemSparkle';
import sparklingGem from './sparklingGem';

export { GEM } from './assets';
export * from './gemConstants';
export { createGemFactory, createSparklingGem } from './gemFactory';

export const gemPackage = definePackage({
  systems: [createPreload('gem_preload', DEFAULT_ASSETS), gemSkinner, gemSparkle],
  components: [gem, sparklingGem],
});
