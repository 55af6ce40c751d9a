import type { Instance } from '../../../core/declare';
import { defineGameState, SLEEP } from '../../common/activity';

const fcGameState = defineGameState('fcGameState', {
  stepLabelState: SLEEP,
  characterState: SLEEP,
  feedbackState: SLEEP,
});
export default fcGameState;

declare global {
  interface Components {
    fcGameState: Instance<typeof fcGameState>;
  }
}
