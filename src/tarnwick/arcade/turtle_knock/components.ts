import { orders } from '../../common/orders';
import { defineStepState } from '../../common/steps';
import { defineTag, type Instance, type Tag } from '../../core/declare';
import { tkData } from './data';
import { tkPob } from './pobs/pob';

/** What the systems of a play are told to do. Each sets its own back to "sleep" when it has done it. */
export const subStates = () => ({
  backgroundState: orders('init', 'setupRound'),
  levelState: orders('setupRound', 'startTimer', 'updateTimer', 'waitForBonusPointsComplete'),
  cannonballState: orders('fireCannonball'),
  cameraState: orders('setupRound', 'startRound', 'waitForPanningPreviewComplete'),
  driftState: orders('setupRound', 'drift'),
  uiLayoutState: orders('init'),
  userInputState: orders('startRound', 'checkForUserInput', 'endRound'),
  popupState: orders('levelComplete', 'levelFailed', 'updateTimer'),
  soundEffectState: orders('init', 'setupRound', 'levelComplete', 'levelFailed', 'stopGame'),
});

/** Singleton: the step that the play is at, and the orders that follow from it. */
const tkGameState = defineStepState('tkGameState', {
  globalState: orders(
    'init',
    'setupRound',
    'runPreStep',
    'startRound',
    'fireCannonball',
    'endRound',
    'levelFailed',
    'levelComplete',
    'exitGameEarly',
  ),
  ...subStates(),
});

/** What a round sets up anew: scenery, sea, boat and cannon. */
const tkBackground = defineTag('tkBackground');
const tkCannon = defineTag('tkCannon');

export const components = [tkGameState, tkData, tkPob, tkBackground, tkCannon];

declare global {
  interface Components {
    tkGameState: Instance<typeof tkGameState>;
    tkBackground: Tag;
    tkCannon: Tag;
  }
}
