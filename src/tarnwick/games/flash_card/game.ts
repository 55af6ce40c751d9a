import { generateSavingGameScorePopup, ZOZIREZI } from '../../popups';
import { createStepMachine } from '../common/activity';
import { lookCoverWriteSteps } from '../common/look_cover_write';

export const game = createStepMachine('fc', {
  scene: ['stepLabelState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({ character: ZOZIREZI }),
  steps: lookCoverWriteSteps,
});
