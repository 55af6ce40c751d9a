import { burst, STARS } from '../../common/effects';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { UI_CORRECT_GREEN, UI_WRONG_RED } from '../../ui';
import { SLEEP } from '../common/activity';
import { LETTER, lettersInRow, showRightWord, textOf } from '../common/letter_slots';
import { raiseSlab } from './slab';
import { STONES } from './stones';
import { leap } from './youngest';

const RIGHT_WORD = { y: 250, delay: 0.9 };
/** The letters stand on a stone of their own now. */
const outlined = (fill: string) => ({ fill, stroke: '#ffffff', strokeThickness: 7, textColour: '#ffffff' });

const SLAB_DELAY = 0.4; // the frogs have gone under
const STAR_ROOM = { width: 300, height: 60, layer: 45, kinds: [STARS] };

/** Each letter is green or red; above a wrong word stands the right one. */
export const feedback = (context: Context) =>
  defineSystem({
    id: 'wbw_feedback',
    singleton: [
      { name: 'game', component: 'wbwGameState' },
      { name: 'questions', component: 'wbwQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'letters', components: LETTER }],
    system({ game: { state }, questions, camera, letters }) {
      const { entityApi } = context.engine;
      const step = state.feedbackState;
      if (step === SLEEP) return;
      state.feedbackState = SLEEP;
      const word = questions.getCurrentWordStr();
      const row = lettersInRow(letters);
      row.forEach(({ id, slotLetter }, place) => {
        const isRight = slotLetter.state.letter === word[place];
        const text = entityApi.getComponent(textOf(id), 'text');
        text.updateStyle(outlined(isRight ? UI_CORRECT_GREEN : UI_WRONG_RED));
        entityApi.getComponent(textOf(id), 'tint').clearTint();
      });
      const half = STONES.size.height / 2;
      const [first] = row;
      const middleY = first ? first.position.state.y + half * first.scale.state.y : 0;
      const spelt = row.map(({ slotLetter }) => slotLetter.state.letter).join('');
      raiseSlab(context, { word: spelt, middleY, delay: SLAB_DELAY });
      if (step === 'showWrongAnswerFeedback') {
        const { y, delay } = RIGHT_WORD;
        raiseSlab(context, { word, middleY: y + half, delay: delay - SLAB_DELAY / 2 });
        const paint = outlined(UI_CORRECT_GREEN);
        showRightWord(context, STONES, { word, y, paint, delayOf: () => delay });
        return;
      }
      const x = (camera.state.virtualWidth - STAR_ROOM.width) / 2;
      burst(context, { ...STAR_ROOM, x, y: middleY - half });
      leap(context, camera);
    },
  });
