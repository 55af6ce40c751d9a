import { pressTime } from '../../common/pressTime';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import {
  CHECK_BTN,
  CLICK,
  CONTINUE_BTN,
  ENTER_PRESSED,
  INPUT_TEXT,
  UI_CORRECT_GREEN,
  UI_WRONG_RED,
} from '../../ui';
import { SLEEP } from '../common/activity';
import { SKIP_AREA, setEnabled } from './panel';
import { showExpected, showWritten } from './phraseText';
import { slipsIn, tidied } from './rules';

/** At least so many; who still talks is heard out. */
const RIGHT_SECONDS = 2;
/** The second half of a double click on Check was not meant for what follows. */
const DOUBLE_CLICK_SECONDS = 0.3;

/** Right: green, and on it goes. Wrong: the right phrase is shown with what was missing, until Continue. */
export const feedback = (context: Context) =>
  defineSystem({
    id: 'cp_feedback',
    entities: [],
    singleton: [
      { name: 'game', component: 'cpGameState' },
      { name: 'questions', component: 'cpQuestionData' },
      { name: 'uiState', component: 'uiState' },
    ],
    state: { seconds: 0 },
    system({ game, questions, uiState, state: memory }, dt) {
      const { state } = game;
      const answer = questions.getCurrentEnteredAnswer();
      memory.seconds += pressTime(dt);

      function wasPressed(tag: string) {
        let isPressed = false;
        uiState.onEvent(tag, [CLICK, ENTER_PRESSED], () => {
          isPressed = memory.seconds >= DOUBLE_CLICK_SECONDS;
        });
        return isPressed;
      }
      function leave() {
        state.feedbackState = SLEEP;
        game.setGlobalState('exit');
      }

      switch (state.feedbackState) {
        case 'showCorrectAnswerFeedback':
          memory.seconds = 0;
          uiState.hide(INPUT_TEXT);
          uiState.show(SKIP_AREA);
          showWritten(context, { text: answer, colour: UI_CORRECT_GREEN });
          state.feedbackState = 'waitForCorrectFeedbackComplete';
          break;
        case 'waitForCorrectFeedbackComplete': {
          const isOver = memory.seconds >= RIGHT_SECONDS && state.dialogueState === SLEEP;
          if (wasPressed(SKIP_AREA) || isOver) leave();
          break;
        }
        case 'showWrongAnswerFeedback': {
          memory.seconds = 0;
          const phrase = tidied(questions.getCurrentPhraseText());
          const slips = slipsIn(answer, phrase);
          for (const tag of [INPUT_TEXT, CHECK_BTN]) uiState.hide(tag);
          uiState.show(CONTINUE_BTN);
          setEnabled(context, CONTINUE_BTN, true);
          showWritten(context, { text: answer, colour: UI_WRONG_RED, slips: slips.answer });
          showExpected(context, { text: phrase, colour: UI_CORRECT_GREEN, slips: slips.phrase });
          state.feedbackState = 'waitForContinueBtnClick';
          break;
        }
        case 'waitForContinueBtnClick':
          if (wasPressed(CONTINUE_BTN)) leave();
      }
    },
  });
