import { generateSavingGameScorePopup } from '../../popups';
import { createStepMachine } from '../common/activity';
import { lookCoverWriteSteps } from '../common/look_cover_write';

export const game = createStepMachine('fcu', {
  scene: ['stepLabelState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({}),
  steps: lookCoverWriteSteps,
});
