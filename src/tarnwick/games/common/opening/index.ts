export { fadeFromBlack, fadeToBlack, isFading } from './black';
export { createOpening } from './opening';
export { openingState } from './openingState';
export { createSkip } from './skip';
