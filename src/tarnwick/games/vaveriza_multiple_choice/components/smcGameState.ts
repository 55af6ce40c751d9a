import type { Instance } from '../../../core/declare';
import { defineGameState, SLEEP } from '../../common/activity';

const smcGameState = defineGameState('smcGameState', {
  backgroundState: SLEEP,
  cloudState: SLEEP,
  characterState: SLEEP,
  feedbackState: SLEEP,
  speakerState: SLEEP,
});
export default smcGameState;

declare global {
  interface Components {
    smcGameState: Instance<typeof smcGameState>;
  }
}
