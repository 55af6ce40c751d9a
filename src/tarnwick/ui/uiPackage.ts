import { definePackage } from '../core/definePackage';
import { uiComponents } from './components';
import { uiSystems } from './systems';

/** Registered after the core and the loading screen, before the view's own packages. */
export const uiPackage = definePackage({
  systems: uiSystems,
  components: uiComponents,
  singletons: ['uiState'],
});
