export { createStepActor } from './actor';
export { STEP_ICON_ASSETS } from './stepIcons';
export { createStepLabels } from './stepLabels';
export { lookCoverWriteState, lookCoverWriteSteps, lookCoverWriteWaits } from './steps';
