import { generateSavingGameScorePopup } from '../../popups';
import {
  ACTIVITY_COMPLETED,
  createStepMachine,
  type Play,
  QUESTION_FAILED,
  QUESTION_PASSED,
  QUESTION_STARTED,
} from '../common/activity';

type Sentence = Play<'sj'>;

const isLastWord = ({ questions }: Sentence) =>
  questions.state.wordIndex + 1 >= questions.getSentence().pieces.length;

/** The activity is completed with the first answer to the very last word. */
function decide(play: Sentence) {
  const { questions, tell } = play;
  if (questions.state.isDecided || !isLastWord(play) || questions.isThereAnotherQuestion()) return;
  questions.state.isDecided = true;
  tell(ACTIVITY_COMPLETED);
}
function goOn(play: Sentence) {
  play.next(isLastWord(play) ? 'cleanupBoardSection' : 'incrementWordIndex');
}

export const game = createStepMachine('sj', {
  scene: ['backgroundState', 'uiLayoutState'],
  firstStep: 'setupNextQuestion',
  savingPopup: generateSavingGameScorePopup({}),
  steps: {
    setupNextQuestion({ state, questions, tell, next }) {
      Object.assign(questions.state, { wordIndex: 0, numWrongThisWord: 0 });
      state.uiLayoutState = 'setupNextQuestion';
      state.boardState = 'setupNextQuestion';
      state.vocalState = 'hearSentence';
      state.speakerState = 'enableSpeakerBtn';
      tell(QUESTION_STARTED);
      next('setupNextWord');
    },
    setupNextWord({ state }) {
      state.promptState = 'startPromptTimer';
    },
    /** The next word can be chosen while this one is still on its way. */
    correctAnswer(play) {
      if (isLastWord(play) && play.questions.isFirstAttemptForThisQuestion()) play.tell(QUESTION_PASSED);
      decide(play);
      goOn(play);
    },
    wrongAnswer(play) {
      if (!play.questions.state.isDecided) play.tell(QUESTION_FAILED);
      decide(play);
    },
    /** The right word has come by itself. */
    expectedAnswerShown: goOn,
    incrementWordIndex({ questions, next }) {
      questions.state.wordIndex += 1;
      questions.state.numWrongThisWord = 0;
      next('setupNextWord');
    },
    cleanupBoardSection({ state }) {
      state.promptState = 'stopPromptTimer';
      state.speakerState = 'disableSpeakerBtn';
      state.boardState = 'cleanupBoardSection';
    },
  },
});
