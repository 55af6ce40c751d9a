import { defineSystem } from '../../../core/declare';
import { CLICK, ENTER_PRESSED, REVEAL_FEEDBACK } from '../../../ui';
import { type CreateSystem, gameOf, type PrefixWith, questionsOf, SLEEP } from '../activity';
import { DEFAULT_TAGS as tags } from './typedAnswerStyles';

/** One mark of a typed answer: `order` shows it, Continue leaves the word. */
const createFeedback =
  (id: string, order: string, show: (uiState: Components['uiState'], word: string) => void) =>
  (prefix: PrefixWith<'exit'>): CreateSystem =>
  ({ engine }) =>
    defineSystem({
      id: `${prefix}_${id}`,
      entities: [],
      singleton: [{ name: 'uiState', component: 'uiState' }],
      system({ uiState }) {
        const game = gameOf(engine, prefix);
        const { state } = game;
        if (state.feedbackState === order) {
          show(uiState, questionsOf(engine, prefix).getCurrentWordStr());
          state.feedbackState = 'waitForContinueBtnClick';
        } else if (state.feedbackState === 'waitForContinueBtnClick') {
          uiState.onEvent(tags.continueBtn, [CLICK, ENTER_PRESSED], () => {
            uiState.hide(tags.continueBtn);
            state.feedbackState = SLEEP; // a second press must not leave the next word too
            game.setGlobalState('exit');
          });
        }
      },
    });

export const createCorrectFeedback = createFeedback(
  'correct_feedback',
  'showCorrectAnswerFeedback',
  (uiState) => uiState.show(tags.correctIcon),
);

export const createWrongFeedback = createFeedback(
  'wrong_feedback',
  'showWrongAnswerFeedback',
  (uiState, word) => {
    uiState.show(tags.wrongIcon);
    uiState.notify(tags.feedback, REVEAL_FEEDBACK, word);
  },
);
