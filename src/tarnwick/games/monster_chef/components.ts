import { defineComponent, defineTag, type Instance, type Tag } from '../../core/declare';
import type { Phoneme } from '../../student/activityProps';
import {
  boardHelpers,
  currentQuestion,
  defineGameState,
  defineQuestionList,
  orders,
  type Question,
} from '../common/activity';
import { openingState } from '../common/opening';
import type { PotSkin } from './cookwareEffects';
import { hasSilentE } from './words';

/** How a can came to be poured. */
type Answer = 'rightAtOnce' | 'rightAtLast' | 'wrong' | 'shown';

const mcGameState = defineGameState('mcGameState', {
  ...openingState,
  globalState: orders(
    'skipEstablishingShot',
    'showWordMonsterIntro',
    'skipWordMonsterIntro',
    'setupNextWord',
    'hearWord',
    'submitAnswer',
    'correctAnswer',
    'wrongAnswer',
    'reenable',
    'showExpectedAnswer',
    'cleanupPhonemeSection',
    'setupNextPhoneme',
    'deliverWordToWordMonster',
    'skipDeliverWordToWordMonster',
    'cleanupWordSection',
    'incrementWordIndex',
  ),
  wordMonsterIntroState: orders(
    'showWordMonsterIntro',
    'waitForWordMonsterIntroComplete',
    'skipWordMonsterIntro',
  ),
  backgroundState: orders(
    'init',
    'panToKitchen',
    'waitForPanToKitchenComplete',
    'panToDiningArea',
    'showKitchen',
  ),
  backgroundSoundEffectsState: orders(
    'init',
    'startWordMonsterIntroSounds',
    'panToKitchen',
    'panToDiningArea',
    'activityComplete',
  ),
  characterState: orders('showCorrectAnswerFeedback', 'showWrongAnswerFeedback'),
  letterCanState: orders('setupNextWord', 'reenable'),
  letterSquareState: orders('setupNextWord', 'reenable'),
  feedbackState: orders(
    'startTimer',
    'updateTimer',
    'waitForBossyETweenComplete',
    'waitForBossyERestComplete',
    'waitForPourPhonemesComplete',
    'showFeedback',
    'waitForFeedbackComplete',
  ),
  vocalState: orders(
    'hearWord',
    'hearCan',
    'hearExpectedPhoneme',
    'hearBakedPhoneme',
    'hearDetailedPrompt',
    'hearWrongFeedback',
    'hearExpectedAnswerFeedback',
  ),
  bakedWordSummaryState: orders(
    'resetPhonemeSummary',
    'startNextPhonemeSummary',
    'waitForPhonemeSummaryComplete',
    'waitForWordSummaryComplete',
  ),
  mergedWordState: orders('deliverWordToWordMonster', 'skipDeliverWordToWordMonster'),
  cleanupState: orders('cleanupWordSection'),
  /** The can that is poured. */
  pouredCan: '',
  answer: 'wrong' as Answer,
});

/** A question is one sound of a word; the sounds of a word lie on one board. */
type SoundQuestion = Question & { phoneme: Phoneme; board: number };
type Questions = { data: Question[]; questionIndex: number };
const current = (state: Questions) => currentQuestion(state as never) as SoundQuestion;
const soundsOfWord = (state: Questions) =>
  (state.data as SoundQuestion[]).filter(({ board }) => board === current(state).board);

const MOST_TRIES = 2; // for each sound

const mcQuestionData = defineQuestionList('mcQuestionData', {
  state: {
    /** What the can says that was tapped or poured last. */
    canClip: '',
    /** The sound of the word that is heard while the word is baked. */
    bakedPhoneme: 0,
  },
  helpers: {
    getCurrentWord: (state) => current(state).wordObj,
    getCurrentPhoneme: (state) => current(state).phoneme,
    getPhonemes: (state) => soundsOfWord(state).map(({ phoneme }) => phoneme),
    getPhonemeIndex: boardHelpers.getWordIndex,
    isThereAnotherPhonemeForThisWord: boardHelpers.isThereAnotherWordForThisBoard,
    getCurrentWordNum: (state) => current(state).board + 1,
    getNumberOfWords: ({ data }) => ((data.at(-1) as SoundQuestion | undefined)?.board ?? -1) + 1,
    hasSilentE: (state) => soundsOfWord(state).some(({ phoneme }) => hasSilentE(phoneme.name)),
    /** In percent. */
    getAccuracyForThisWord(state) {
      const sounds = soundsOfWord(state);
      const slips = sounds.reduce((sum, { wrongResponsesAr }) => sum + wrongResponsesAr.length, 0);
      return 100 * (1 - slips / (MOST_TRIES * sounds.length));
    },
  },
});

const mcLetterCan = defineComponent({ type: 'mcLetterCan', state: { phoneme: '', clip: '' } });
const mcLetterSquare = defineTag('mcLetterSquare');
/** The word when it is done. */
const mcMergedWord = defineTag('mcMergedWord');
const mcKitchen = defineTag('mcKitchen');
const mcDiningArea = defineTag('mcDiningArea');

const mcCookware = defineComponent({
  type: 'mcCookware',
  state: {
    skin: 'pot1' as PotSkin,
    /** Where letters fall in, in the kitchen. */
    pourX: 0,
    pourY: 0,
  },
});

export const components = [
  mcGameState,
  mcQuestionData,
  mcLetterCan,
  mcLetterSquare,
  mcMergedWord,
  mcKitchen,
  mcDiningArea,
  mcCookware,
];

declare global {
  interface Components {
    mcGameState: Instance<typeof mcGameState>;
    mcQuestionData: Instance<typeof mcQuestionData>;
    mcLetterCan: Instance<typeof mcLetterCan>;
    mcLetterSquare: Tag;
    mcMergedWord: Tag;
    mcKitchen: Tag;
    mcDiningArea: Tag;
    mcCookware: Instance<typeof mcCookware>;
    /** The kinds of the two figures with poses. */
    mcPot: Tag;
    mcWordMonster: Tag;
  }
}
