import { defineComponent, type Instance } from '../../core/declare';
import { boardHelpers, defineGameState, defineQuestionList, orders } from '../common/activity';
import { wordChoiceState } from '../common/word_choice';
import type { Team } from './assets';

const fwaGameState = defineGameState('fwaGameState', {
  ...wordChoiceState,
  globalState: orders(
    'incrementWordIndex',
    'incrementBoardIndex',
    'correctAnswer',
    'wrongAnswer',
    'setupNextBoard',
    'setupNextWord',
    'enable',
    'cleanupBoardSection',
  ),
  backgroundState: orders('init'),
  characterState: orders('setupNextBoard'),
  vocalState: orders('hearWord', 'hearPrompt'),
});
const fwaQuestionData = defineQuestionList('fwaQuestionData', {
  state: {
    team: 'fwaCroc' as Team,
    /** Of the prompts for a later word of a board: they take turns. */
    promptCount: 0,
  },
  helpers: boardHelpers,
});

const fwaCharacter = defineComponent({
  type: 'fwaCharacter',
  state: {
    /** Of all that have jumped so far, from 0. */
    number: 0,
  },
});

export const components = [fwaGameState, fwaQuestionData, fwaCharacter];

declare global {
  interface Components {
    fwaGameState: Instance<typeof fwaGameState>;
    fwaQuestionData: Instance<typeof fwaQuestionData>;
    fwaCharacter: Instance<typeof fwaCharacter>;
  }
}
