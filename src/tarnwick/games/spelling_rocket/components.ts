import type { Instance, Tag } from '../../core/declare';
import { defineGameState, defineQuestionList, orders } from '../common/activity';

const stwGameState = defineGameState('stwGameState', {
  globalState: orders('setupNextQuestion', 'correctAnswer', 'wrongAnswer', 'exit'),
  characterState: orders(
    'init',
    'setupNextQuestion',
    'correctAnswer',
    'wrongAnswer',
    'exit',
    'activityComplete',
  ),
  vocalState: orders('hearWordAndSentence'),
});
const stwQuestionData = defineQuestionList('stwQuestionData');

export const components = [stwGameState, stwQuestionData];

declare global {
  interface Components {
    rocket: Tag;
    stwGameState: Instance<typeof stwGameState>;
    stwQuestionData: Instance<typeof stwQuestionData>;
  }
}
