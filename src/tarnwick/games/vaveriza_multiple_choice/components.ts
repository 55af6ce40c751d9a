import { defineComponent, type Instance } from '../../core/declare';
import { defineGameState, defineQuestionList, distractorHelpers, orders } from '../common/activity';

const smcGameState = defineGameState('smcGameState', {
  globalState: orders(
    'setupNextQuestion',
    'enterVaverizas',
    'waitForUserAnswer',
    'correctAnswerOnFirstAttempt',
    'correctAnswerOnRepeatAttempt',
    'wrongAnswer',
    'exitVaverizas',
    'exit',
  ),
  backgroundState: orders('init', 'setupNextQuestion'),
  characterState: orders(
    'enterVaverizas',
    'enter',
    'waitForEnterComplete',
    'waitForUserAnswer',
    'exitVaverizas',
    'waitForExitComplete',
  ),
  feedbackState: orders('waitForEndOfCorrectAnswerFeedback'),
  vocalState: orders('playHeroWord'),
});

const smcQuestionData = defineQuestionList('smcQuestionData', { helpers: distractorHelpers });

/** The word on a card. */
const smcText = defineComponent({ type: 'smcText', state: { word: '' } });

const smcVaveriza = defineComponent({
  type: 'smcVaveriza',
  state: {
    word: '',
    /** It was clicked, or the question was decided: no more clicks. */
    isLocked: false,
    /** What it reacts to. */
    mark: 'none' as 'none' | 'right' | 'wrong',
  },
});

export const components = [smcGameState, smcQuestionData, smcText, smcVaveriza];

declare global {
  interface Components {
    smcGameState: Instance<typeof smcGameState>;
    smcQuestionData: Instance<typeof smcQuestionData>;
    smcText: Instance<typeof smcText>;
    smcVaveriza: Instance<typeof smcVaveriza>;
  }
}
