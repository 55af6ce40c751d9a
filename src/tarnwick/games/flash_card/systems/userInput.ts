import { defineSystem } from '../../../core/declare';
import { CLICK, ENTER_PRESSED, FADE_IN, FADE_OUT, FOCUS_INPUT_TEXT, UPDATED } from '../../../ui';
import { SLEEP } from '../../common/activity';
import { isSpeltRight, showMark, typedAnswerTags as tags } from '../../common/typed_answer';

type UIState = Components['uiState'];

function cover(uiState: UIState) {
  uiState.notify(tags.enteredText, FADE_OUT);
  uiState.notify(tags.inputCover, FADE_IN);
}
function write(uiState: UIState) {
  uiState.notify(tags.inputCover, FADE_OUT);
  uiState.notify(tags.inputText, FADE_IN);
  uiState.notify(tags.inputText, FOCUS_INPUT_TEXT);
}

/** Covers the word, takes what is typed, and marks it when the student asks for it. */
export const userInput = () =>
  defineSystem({
    id: 'fc_user_input',
    entities: [],
    singleton: [
      { name: 'game', component: 'fcGameState' },
      { name: 'questions', component: 'fcQuestionData' },
      { name: 'uiState', component: 'uiState' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
    ],
    system({ game, questions, uiState, hotStreakCounter }) {
      const { state } = game;
      if (state.userInputState === 'cover') {
        cover(uiState);
        state.userInputState = SLEEP;
      } else if (state.userInputState === 'write') {
        write(uiState);
        state.userInputState = 'waitForCheckBtnClick';
      } else if (state.userInputState === 'waitForCheckBtnClick') {
        uiState.onEvent(tags.inputText, UPDATED, ({ body }) => {
          questions.setCurrentEnteredAnswer(body.trim());
          if (questions.getCurrentEnteredAnswer()) uiState.show(tags.checkBtn);
          else uiState.hide(tags.checkBtn);
        });
        uiState.onEvent(tags.checkBtn, [CLICK, ENTER_PRESSED], () => {
          questions.state.needsToMarkAnswer = true;
        });
      }
      if (!questions.state.needsToMarkAnswer) return;
      questions.state.needsToMarkAnswer = false;

      const answer = questions.getCurrentEnteredAnswer();
      if (!answer) return;
      const isRight = isSpeltRight(answer, questions.getCurrentWordStr());
      showMark(uiState, answer, isRight);
      if (isRight) {
        questions.state.numCorrect += 1;
        hotStreakCounter.increment();
      } else hotStreakCounter.reset();
      state.userInputState = SLEEP;
      game.setGlobalState(isRight ? 'correctAnswer' : 'wrongAnswer');
    },
  });
