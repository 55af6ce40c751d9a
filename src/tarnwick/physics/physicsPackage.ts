import { definePackage } from '../core/definePackage';
import { create as boxCalculations } from './boxCalculations';
import { physicsComponents } from './components';

/** A view with bodies registers it first: what the rest of the frame shows and judges is the step just made. */
export const physicsPackage = definePackage({
  systems: [boxCalculations],
  components: physicsComponents,
  singletons: ['box2DData'],
});
