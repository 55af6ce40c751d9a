import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import { boardHelpers, defineGameState, defineQuestionList, orders } from '../common/activity';
import { wordChoiceState } from '../common/word_choice';

const swGameState = defineGameState('swGameState', {
  ...wordChoiceState,
  globalState: orders(
    'incrementWordIndex',
    'incrementBoardIndex',
    'correctAnswer',
    'wrongAnswer',
    'setupNextBoard',
    'setupNextWord',
    'enable',
    'cleanupWordSection',
    'cleanupBoardSection',
  ),
  backgroundState: orders('init'),
  crabState: orders('setupNextBoard', 'cleanupBoardSection', 'waitForBoardCleanupComplete'),
  feedbackState: orders('waitForFeedbackComplete'),
  vocalState: orders('hearWord'),
});
const swQuestionData = defineQuestionList('swQuestionData', { helpers: boardHelpers });

const swCrab = defineComponent({
  type: 'swCrab',
  state: {
    /** Seconds until it gets bored again. */
    untilFidget: 0,
  },
});

/** On what the crab's feet leave in the sand. */
const swFootprints = defineTag('swFootprints');

export const components = [swGameState, swQuestionData, swCrab, swFootprints];

declare global {
  interface Components {
    swGameState: Instance<typeof swGameState>;
    swQuestionData: Instance<typeof swQuestionData>;
    swCrab: Instance<typeof swCrab>;
    swFootprints: Tag;
  }
}
