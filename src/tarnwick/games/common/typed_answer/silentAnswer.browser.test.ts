import { afterEach, expect, test } from 'vitest';
import { COMMON_GAME_ASSETS } from '../../../common/commonGameAssets';
import type { Instance } from '../../../core/declare';
import { generateSavingGameScorePopup } from '../../../popups';
import { UI_ASSETS } from '../../../ui';
import * as frame from '../activity';
import { activityProps, launchActivity } from '../activity/fixtures';
import { createUserInput, createWordField, typedAnswerTags as tags } from './index';

// A test of spelling: nobody is named, no answer is praised, and the words have no numbers.

const quizGameState = frame.defineGameState('quizGameState', {});
const quizQuestionData = frame.defineQuestionList('quizQuestionData');
declare global {
  interface Components {
    quizGameState: Instance<typeof quizGameState>;
    quizQuestionData: Instance<typeof quizQuestionData>;
  }
}

const answerOf = (questions: Components['quizQuestionData']) => ({
  id: questions.getCurrentWordID(),
  name: questions.getCurrentWordStr(),
  answers: questions.getCurrentEnteredAnswer(),
});

const quiz = frame.defineActivity({
  prefix: 'quiz',
  components: [quizGameState, quizQuestionData],
  preloaderMessages: { loadingMsgsAr: ['Sharpening...'], loadCompleteMsgsAr: ['Ready?'] },
  pauseMenuInstruction: 'Spell.',
  systems: [
    frame.createStepMachine('quiz', {
      scene: ['uiLayoutState'],
      firstStep: 'setupNextQuestion',
      savingPopup: generateSavingGameScorePopup({}),
      opening: ({ next }) => next('startActivity'),
      steps: {
        setupNextQuestion({ state }) {
          state.uiLayoutState = 'setupNextQuestion';
          state.userInputState = 'waitForCheckBtnClick';
        },
        correctAnswer({ tell, next }) {
          tell(frame.QUESTION_PASSED);
          next('incrementQuestionIndex');
        },
        wrongAnswer({ tell, next }) {
          tell(frame.QUESTION_FAILED);
          next('incrementQuestionIndex');
        },
      },
    }),
    frame.createListParser('quiz', { requiredExtras: [] }),
    createUserInput('quiz', { isSilent: true }),
    createWordField('quiz', { placeholder: 'Listen and write', hasProgressBar: false }),
    frame.createDriver('quiz', { assets: [...UI_ASSETS, ...COMMON_GAME_ASSETS], terminateSeconds: 0.4 }),
    frame.createDispatch('quiz', {
      [frame.QUESTION_PASSED]: (dispatch, questions) => dispatch.questionPassed(answerOf(questions)),
      [frame.QUESTION_FAILED]: (dispatch, questions) => dispatch.questionFailed(answerOf(questions)),
    }),
  ],
});

let play: Awaited<ReturnType<typeof launchActivity<'quiz'>>>;
afterEach(() => play?.leave());

test('a silent answer is reported, and nothing tells the child whether it was right', async () => {
  const props = activityProps({ words: ['cat', 'dog'], currentStudent: {} });
  play = await launchActivity(quiz, 'quiz', { props });
  const answer = (text: string) => {
    play.waitUntil(() => play.game.state.userInputState === 'waitForCheckBtnClick');
    play.run(0.5);
    play.type(text);
    play.key('Enter'); // before the next frame shows the button
    play.run(1 / 60);
    expect(play.singleton('soundEffect').state.soundBits).toEqual({});
    play.run(0.1);
    for (const tag of [tags.correctIcon, tags.wrongIcon, tags.continueBtn])
      expect(play.component(tag, 'visible').state.visible, tag).toBe(false);
  };
  const first = play.word();
  answer(first.toUpperCase());
  answer('x');
  expect(play.host.payloadsOf('onQuestionPassed')).toEqual([
    { id: `id-${first}`, name: first, answers: first.toUpperCase() },
  ]);
  expect(play.host.payloadsOf('onQuestionFailed')).toHaveLength(1);
  play.run(3);
  expect(play.host.names().at(-1)).toBe('onActivityReachedEnd');
});
