import type { Instance } from '../../core/declare';
import { defineGameState, defineQuestionList } from '../common/activity';
import { lookCoverWriteState } from '../common/look_cover_write';

const fcuGameState = defineGameState('fcuGameState', lookCoverWriteState);
const fcuQuestionData = defineQuestionList('fcuQuestionData');

export const components = [fcuGameState, fcuQuestionData];

declare global {
  interface Components {
    fcuGameState: Instance<typeof fcuGameState>;
    fcuQuestionData: Instance<typeof fcuQuestionData>;
  }
}
