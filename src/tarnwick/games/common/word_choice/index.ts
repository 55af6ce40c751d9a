import { definePackage } from '../../../core/definePackage';
import { wordChoice } from './components';

export { wordChoiceSteps } from './steps';
export { createWordChoices, wordChoiceState } from './wordChoices';
export { createWordStyles } from './wordStyle';
export const wordChoicePackage = definePackage({ components: [wordChoice] });
