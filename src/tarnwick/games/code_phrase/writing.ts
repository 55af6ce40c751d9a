import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { BLUR_INPUT_TEXT, CHECK_BTN, CLICK, ENTER_PRESSED, INPUT_TEXT, UPDATED } from '../../ui';
import { SLEEP } from '../common/activity';
import { setEnabled } from './panel';
import { isSamePhrase, tidied } from './rules';

/** Takes what is typed, and marks it when the student asks for it. */
export const writing = (context: Context) =>
  defineSystem({
    id: 'cp_user_input',
    entities: [],
    singleton: [
      { name: 'game', component: 'cpGameState' },
      { name: 'questions', component: 'cpQuestionData' },
      { name: 'uiState', component: 'uiState' },
    ],
    system({ game, questions, uiState }) {
      const { state } = game;
      if (state.userInputState !== 'waitForCheckBtnClick') return;
      uiState.onEvent(INPUT_TEXT, UPDATED, ({ body }) => {
        state.promptState = 'startPromptTimer';
        const answer = tidied(body);
        questions.setCurrentEnteredAnswer(answer);
        setEnabled(context, CHECK_BTN, answer !== '');
      });
      uiState.onEvent(CHECK_BTN, [CLICK, ENTER_PRESSED], () => {
        const answer = questions.getCurrentEnteredAnswer();
        if (!answer) return;
        const isRight = isSamePhrase(answer, questions.getCurrentPhraseText());
        if (isRight) questions.state.numCorrect += 1;
        else questions.addWrongAnswer(answer);
        setEnabled(context, CHECK_BTN, false);
        uiState.notify(INPUT_TEXT, BLUR_INPUT_TEXT);
        state.userInputState = SLEEP;
        game.setGlobalState(isRight ? 'correctAnswer' : 'wrongAnswer');
      });
    },
  });
