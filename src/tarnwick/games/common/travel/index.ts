import { definePackage } from '../../../core/definePackage';
import { travel } from './components';

export * from './travel';
export const travelPackage = definePackage({ components: [travel] });
