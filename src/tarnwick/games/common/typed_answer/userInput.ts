import { defineSystem } from '../../../core/declare';
import { CLICK, ENTER_PRESSED, FADE_IN, FADE_OUT, FOCUS_INPUT_TEXT, UPDATED } from '../../../ui';
import { type CreateSystem, gameOf, type PrefixWith, questionsOf, SLEEP } from '../activity';
import { isSpeltRight, showAnswer, showMark } from './marking';
import { DEFAULT_TAGS as tags } from './typedAnswerStyles';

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

/**
 * Covers the word ("cover"), opens the field ("write"), takes what is typed ("waitForCheckBtnClick"), and marks it
 * when the student asks for it: then the game is at "correctAnswer" or "wrongAnswer". A silent one gives no sign of
 * whether the answer was right, and the game goes on by itself.
 */
export const createUserInput =
  (prefix: PrefixWith<'correctAnswer' | 'wrongAnswer'>, { isSilent = false } = {}): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_user_input`,
      entities: [],
      singleton: [
        { name: 'uiState', component: 'uiState' },
        { name: 'hotStreakCounter', component: 'hotStreakCounter' },
      ],
      system({ uiState, hotStreakCounter }) {
        const game = gameOf(engine, prefix);
        const questions = questionsOf(engine, prefix);

        function mark() {
          const answer = questions.getCurrentEnteredAnswer();
          if (!answer || game.state.userInputState === SLEEP) return;
          const isRight = isSpeltRight(answer, questions.getCurrentWordStr());
          showAnswer(uiState, answer);
          if (isRight) questions.state.numCorrect += 1;
          else questions.addWrongAnswer(answer);
          if (!isSilent) {
            showMark(uiState, isRight);
            if (isRight) hotStreakCounter.increment();
            else hotStreakCounter.reset();
          }
          game.state.userInputState = SLEEP;
          game.setGlobalState(isRight ? 'correctAnswer' : 'wrongAnswer');
        }

        if (game.state.userInputState === 'cover') {
          cover(uiState);
          game.state.userInputState = SLEEP;
        } else if (game.state.userInputState === 'write') {
          write(uiState);
          game.state.userInputState = 'waitForCheckBtnClick';
        } else if (game.state.userInputState === 'waitForCheckBtnClick') {
          uiState.onEvent(tags.inputText, UPDATED, ({ body }) => {
            questions.setCurrentEnteredAnswer(body.trim());
            if (questions.getCurrentEnteredAnswer()) uiState.show(tags.checkBtn);
            else uiState.hide(tags.checkBtn);
          });
          uiState.onEvent(tags.checkBtn, CLICK, mark);
          // Who types fast or has a slow computer is done before the button shows.
          uiState.onEvent(tags.inputText, ENTER_PRESSED, mark);
        }
      },
    });
