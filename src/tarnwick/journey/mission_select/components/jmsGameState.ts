import type { Instance } from '../../../core/declare';
import { defineSceneState, SLEEP } from '../../common';

export const GO_TO_MISSION = 'goToMission';
export const GO_TO_DIAG = 'goToDiag';
export const CHECK_FOR_NEW_MISSIONS = 'checkForNewMissions';

const jmsGameState = defineSceneState('jmsGameState', {
  mainAvatarState: SLEEP,
  backgroundAvatarState: SLEEP,
  diagState: SLEEP,
  missionCreationState: SLEEP,
  missionClickState: SLEEP,
  hexlarkBtnState: SLEEP,
});
export default jmsGameState;

declare global {
  interface Components {
    jmsGameState: Instance<typeof jmsGameState>;
  }
}
