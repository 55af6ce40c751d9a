import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import { boardHelpers, defineGameState, defineQuestionList, orders } from '../common/activity';
import type { Half } from './assets';

const jigGameState = defineGameState('jigGameState', {
  globalState: orders(
    'incrementWordIndex',
    'incrementBoardIndex',
    'setupNextBoard',
    'setupNextWord',
    'enable',
    'correctAnswerOnFirstAttempt',
    'correctAnswerOnRepeatAttempt',
    'wrongAnswer',
    'showExpectedAnswer',
    'cleanupWordSection',
    'cleanupBoardSection',
  ),
  backgroundState: orders('init'),
  cardState: orders('setupNextBoard', 'enable', 'cleanupBoardSection'),
  feedbackState: orders('showExpectedAnswerFeedback'),
  vocalState: orders('hearWord', 'hearDetailedPrompt'),
});

const jigQuestionData = defineQuestionList('jigQuestionData', {
  state: {
    /** What lies in the two places. */
    entered: { start: '', end: '' },
    /** Of all words; 0 until the first board is dealt. */
    fontSize: 0,
  },
  helpers: boardHelpers,
});

/** Half a word on half a cloud. */
const jigCard = defineComponent({
  type: 'jigCard',
  state: {
    half: 'start' as Half,
    letters: '',
    /** In its place below, or on the way there. */
    isChosen: false,
  },
});

/** Where a half of that kind goes. */
const jigPlace = defineComponent({ type: 'jigPlace', state: { half: 'start' as Half } });

/** Near the lower edge of the stage. */
const jigDropZone = defineTag('jigDropZone');

/** A whole word; the list shows them in the order in which they were joined. */
const jigMergedWord = defineComponent({ type: 'jigMergedWord', state: { isInList: false } });

/** Where one will rest in the list. */
const jigWordPlace = defineTag('jigWordPlace');

export const components = [
  jigGameState,
  jigQuestionData,
  jigCard,
  jigPlace,
  jigDropZone,
  jigMergedWord,
  jigWordPlace,
];

declare global {
  interface Components {
    jigGameState: Instance<typeof jigGameState>;
    jigQuestionData: Instance<typeof jigQuestionData>;
    jigCard: Instance<typeof jigCard>;
    jigPlace: Instance<typeof jigPlace>;
    jigDropZone: Tag;
    jigMergedWord: Instance<typeof jigMergedWord>;
    jigWordPlace: Tag;
  }
}
