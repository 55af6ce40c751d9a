import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import type { StationQuestion } from '../../student/activityProps';
import {
  boardHelpers,
  currentQuestion,
  defineGameState,
  defineQuestionList,
  orders,
  type Question,
} from '../common/activity';
import { openingState } from '../common/opening';
import type { PropKind } from './props';
import type { TrainWord } from './stations';

const stGameState = defineGameState('stGameState', {
  ...openingState,
  globalState: orders(
    'skipEstablishingShot',
    'setupNextQuestion',
    'correctAnswerOnFirstAttempt',
    'correctAnswerOnRepeatAttempt',
    'wrongAnswer',
    'showExpectedAnswer',
    'exit',
    'handleArrivalAtHouse',
    'setupNextStation',
    'handleArrivalAtNextStation',
  ),
  journeyState: orders('init', 'rideToHouse', 'rideToStation', 'riding'),
  trainState: orders('init', 'setupNextQuestion'),
  platformState: orders('setupNextQuestion', 'exit'),
  signState: orders('setupNextQuestion', 'exit', 'openQuestion'),
  feedbackState: orders('showExpectedAnswerFeedback', 'waitForFeedbackComplete'),
  deliveryState: orders('greet', 'unload', 'celebrate'),
  vocalState: orders(
    'hearQuestion',
    'hearPhoneme',
    'hearCart',
    'hearDetailedPrompt',
    'hearCorrectFeedback',
    'hearWrongFeedback',
    'hearExpectedAnswerFeedback',
  ),
  /** Of the train, in stage units for a sixtieth of a second. */
  speed: 0,
  /** Somebody holds the engine down. */
  isHurried: false,
});

type TrainQuestion = Question & StationQuestion;
type Questions = { data: Question[]; questionIndex: number };
const current = (state: Questions) => currentQuestion(state as never) as TrainQuestion;

const stQuestionData = defineQuestionList('stQuestionData', {
  state: {
    /** What the cart says that was tapped or unloaded last. */
    cartClips: [] as string[],
  },
  helpers: {
    getCurrentPhoneme: (state) => current(state).phoneme,
    getCurrentWords: (state) => current(state).words,
    /** On the cart that was dropped last. */
    getEnteredWord(state) {
      const { words, enteredAnswer } = current(state);
      return words.find(({ name }) => name === enteredAnswer) as TrainWord;
    },
    getQuestionsOfStation: (state) => boardHelpers.getQuestionsForThisBoard(state) as TrainQuestion[],
    getPlaceInStation: boardHelpers.getWordIndex,
    isThereAnotherForThisStation: boardHelpers.isThereAnotherWordForThisBoard,
  },
});

export type Load = { word: TrainWord; letters: string };

/** A cart of the platform or of the train, and the picture in it. */
const stCart = defineComponent({ type: 'stCart', state: { load: null as Load | null } });
/** Stands on the platform, until it is seen on the train in place of the one that it goes to. */
const stTopCart = defineComponent({ type: 'stTopCart', state: { goesTo: '' } });
/** Of the train; its place is behind the engine. */
const stBottomCart = defineComponent({ type: 'stBottomCart', state: { homeX: 0, homeY: 0 } });

/** Of a cart's wheel: they turn with the train. */
const stSpokes = defineTag('stSpokes');

const stSign = defineTag('stSign');

/** What the train rides past: it hangs in the world, which moves. */
const stSection = defineComponent({
  type: 'stSection',
  state: { kind: 'station' as 'station' | 'landscape' | 'house' },
});
/** Something beside the line that answers a tap. */
const stProp = defineComponent({ type: 'stProp', state: { kind: 'bigTree' as PropKind } });

export const components = [
  stGameState,
  stQuestionData,
  stCart,
  stTopCart,
  stBottomCart,
  stSpokes,
  stSign,
  stSection,
  stProp,
];

declare global {
  interface Components {
    stGameState: Instance<typeof stGameState>;
    stQuestionData: Instance<typeof stQuestionData>;
    stCart: Instance<typeof stCart>;
    stTopCart: Instance<typeof stTopCart>;
    stBottomCart: Instance<typeof stBottomCart>;
    stSpokes: Tag;
    stSign: Tag;
    stSection: Instance<typeof stSection>;
    stProp: Instance<typeof stProp>;
    /** The kinds of the figures with poses. */
    stEngine: Tag;
    stEngineer: Tag;
    stPointsman: Tag;
    stTruck: Tag;
  }
}
