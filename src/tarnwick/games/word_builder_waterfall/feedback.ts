import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { UI_CORRECT_GREEN, UI_WRONG_RED } from '../../ui';
import { SLEEP } from '../common/activity';
import { LETTER, lettersInRow, showRightWord, textOf } from '../common/letter_slots';
import { STONES } from './stones';

const RIGHT_WORD = { y: 250, delay: 0.9 };
/** The letters stand on water now. */
const outlined = (fill: string) => ({ fill, stroke: '#ffffff', strokeThickness: 7, textColour: '#ffffff' });

/** Each letter is green or red; above a wrong word stands the right one. */
export const feedback = (context: Context) =>
  defineSystem({
    id: 'wbw_feedback',
    singleton: [
      { name: 'game', component: 'wbwGameState' },
      { name: 'questions', component: 'wbwQuestionData' },
    ],
    entities: [{ name: 'letters', components: LETTER }],
    system({ game: { state }, questions, letters }) {
      const step = state.feedbackState;
      if (step === SLEEP) return;
      state.feedbackState = SLEEP;
      const { getComponent } = context.engine.entityApi;
      const word = questions.getCurrentWordStr();
      lettersInRow(letters).forEach(({ id, slotLetter }, place) => {
        const isRight = slotLetter.state.letter === word[place];
        getComponent(textOf(id), 'text').updateStyle(outlined(isRight ? UI_CORRECT_GREEN : UI_WRONG_RED));
        getComponent(textOf(id), 'tint').clearTint();
      });
      if (step !== 'showWrongAnswerFeedback') return;
      const { y, delay } = RIGHT_WORD;
      showRightWord(context, STONES, { word, y, paint: outlined(UI_CORRECT_GREEN), delayOf: () => delay });
    },
  });
