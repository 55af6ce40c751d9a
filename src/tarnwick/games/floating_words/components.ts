import { defineComponent, type Instance } from '../../core/declare';
import { defineGameState, defineQuestionList, orders } from '../common/activity';
import { wordChoiceState } from '../common/word_choice';

const fwGameState = defineGameState('fwGameState', {
  ...wordChoiceState,
  globalState: orders('correctAnswer', 'wrongAnswer', 'setupNextQuestion', 'enable'),
  bubbleState: orders('init', 'setupNextQuestion'),
  vocalState: orders('hearWord'),
});
const fwQuestionData = defineQuestionList('fwQuestionData');

const fwBubble = defineComponent({
  type: 'fwBubble',
  state: {
    /** Of all bubbles so far, from 0. */
    number: 0,
    /** It has been wholly on the stage, and will not leave it again. */
    hasEntered: false,
  },
});

export const components = [fwGameState, fwQuestionData, fwBubble];

declare global {
  interface Components {
    fwGameState: Instance<typeof fwGameState>;
    fwQuestionData: Instance<typeof fwQuestionData>;
    fwBubble: Instance<typeof fwBubble>;
  }
}
