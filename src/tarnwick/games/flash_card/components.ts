import type { Instance } from '../../core/declare';
import { defineGameState, defineQuestionList } from '../common/activity';
import { lookCoverWriteState } from '../common/look_cover_write';

const fcGameState = defineGameState('fcGameState', lookCoverWriteState);
const fcQuestionData = defineQuestionList('fcQuestionData');

export const components = [fcGameState, fcQuestionData];

declare global {
  interface Components {
    fcGameState: Instance<typeof fcGameState>;
    fcQuestionData: Instance<typeof fcQuestionData>;
  }
}
