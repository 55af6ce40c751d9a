import type { Instance } from '../../../core/declare';
import { defineSceneState, SLEEP } from '../../common';

export const GO_TO_MISSION_SELECT = 'goToMissionSelect';
export const GO_TO_ACTIVITY = 'goToActivity';
export const CHECK_FOR_UPDATE = 'checkForUpdate';
export const WAIT_FOR_TWEEN_COMPLETE = 'waitForTweenComplete';

const jasGameState = defineSceneState('jasGameState', {
  characterState: SLEEP,
  activityState: SLEEP,
  chestState: SLEEP,
  missionTitleState: SLEEP,
  speechBubbleState: SLEEP,
});
export default jasGameState;

declare global {
  interface Components {
    jasGameState: Instance<typeof jasGameState>;
  }
}
