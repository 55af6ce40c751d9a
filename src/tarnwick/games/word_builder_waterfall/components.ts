import type { Instance } from '../../core/declare';
import { defineGameState, defineQuestionList, orders } from '../common/activity';
import { letterState } from '../common/letter_slots';

const wbwGameState = defineGameState('wbwGameState', {
  ...letterState,
  globalState: orders('setupNextQuestion', 'correctAnswer', 'wrongAnswer', 'exit'),
  backgroundState: orders('init'),
  vocalState: orders('hearWordAndSentence'),
});
const wbwQuestionData = defineQuestionList('wbwQuestionData');

export const components = [wbwGameState, wbwQuestionData];

declare global {
  interface Components {
    wbwGameState: Instance<typeof wbwGameState>;
    wbwQuestionData: Instance<typeof wbwQuestionData>;
  }
}
