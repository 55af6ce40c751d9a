import { definePackage } from '../../../core/definePackage';
import { sceneryCloud } from './clouds';
import scenery from './scenery';

export { createSceneryClouds } from './clouds';
export { addToScenery, createSlidingScenery } from './slidingScenery';
export const sceneryPackage = definePackage({ components: [scenery, sceneryCloud] });
