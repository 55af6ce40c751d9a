import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import { currentQuestion, defineGameState, defineQuestionList, orders } from '../common/activity';
import { clipOfPiece } from '../common/sentence';

const ssGameState = defineGameState('ssGameState', {
  globalState: orders(
    'setupNextQuestion',
    'enterVaveriza',
    'look',
    'wrongAnswer',
    'correctAnswer',
    'vaverizaOffStage',
  ),
  backgroundState: orders('init', 'setupNextQuestion'),
  characterState: orders('enter', 'leave'),
  heroWordState: orders('show'),
  sentenceState: orders('show', 'reveal'),
  readingState: orders('read'),
  /** Words can be heard, and the card taken. */
  userInputState: orders('waitForInteract'),
  vocalState: orders('hearWord', 'hearSentenceWord'),
});

const ssQuestionData = defineQuestionList('ssQuestionData', {
  state: { currentSentenceWord: '' },
  helpers: {
    /** As it stands in the sentence. */
    setCurrentSentenceWord(state, piece: string) {
      state.currentSentenceWord = piece;
    },
    getCurrentSentence: (state) => currentQuestion(state).wordObj.exampleSentence?.text ?? '',
    getCurrentSentenceWordAudioKey: (state) =>
      clipOfPiece(state.currentSentenceWord, currentQuestion(state).wordObj.exampleSentence),
  },
});

/** The card with the word. */
const ssHeroWord = defineComponent({
  type: 'ssHeroWord',
  state: {
    /** Of its text, at full size. */
    fontSize: 0,
    width: 0,
    height: 0,
    /** The Vaveriza no longer holds it. */
    letGo: false,
  },
});

const ssSentenceWord = defineComponent({
  type: 'ssSentenceWord',
  state: {
    /** In the sentence, from 0. */
    index: 0,
    /** As it stands there, with its signs. */
    piece: '',
    /** The upper edge of its line, from that of the first. */
    yPos: 0,
    /** At full size. */
    width: 0,
    height: 0,
  },
});
/** The card belongs here. */
const ssDestWord = defineTag('ssDestWord');

const ssClickToSkip = defineTag('ssClickToSkip');

export const components = [
  ssGameState,
  ssQuestionData,
  ssHeroWord,
  ssSentenceWord,
  ssDestWord,
  ssClickToSkip,
];

declare global {
  interface Components {
    ssGameState: Instance<typeof ssGameState>;
    ssQuestionData: Instance<typeof ssQuestionData>;
    ssHeroWord: Instance<typeof ssHeroWord>;
    ssSentenceWord: Instance<typeof ssSentenceWord>;
    ssDestWord: Tag;
    ssClickToSkip: Tag;
  }
}
