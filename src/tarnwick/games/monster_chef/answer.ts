import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { createMotions } from '../common/motions';
import { goHome, handled, lift, PIECE, setOpen } from '../common/pieces';
import { sound } from './assets';
import { currentSquare, placeOfSquare } from './squares';
import { TIN_SIZE } from './tins';
import { isSamePhoneme } from './words';

const HELD_SCALE = 1.1;
const WAY_HOME = 0.1; // seconds
const TINK = { assetKey: sound('tink'), volume: 0.5 };
/** The place of the next sound, as long as a can is held: longer than anybody holds one. */
const CALL = { scale: 1.1, duration: 0.2, times: 300 };

/** A tapped can says its sound; one that is put on the stove is the answer. */
export const answer = (context: Context) => {
  const motions = createMotions(context);
  function rest(questions: Components['mcQuestionData']) {
    const square = currentSquare(questions);
    const { getComponent } = context.engine.entityApi;
    getComponent(square, 'tween').clearAll();
    getComponent(square, 'scale').setScale(1);
    getComponent(square, 'position').move(placeOfSquare(questions, questions.getPhonemeIndex()));
  }

  return defineSystem({
    id: 'mc_letter_can_drag_and_drop',
    singleton: [
      { name: 'game', component: 'mcGameState' },
      { name: 'questions', component: 'mcQuestionData' },
      { name: 'soundEffect', component: 'soundEffect' },
    ],
    entities: [
      { name: 'cans', components: ['mcLetterCan', ...PIECE] },
      { name: 'stoves', components: ['piecePlace', 'hitTest'] },
    ],
    system({ game, questions, soundEffect, cans, stoves }) {
      const { tapped, lifted, dropped, zone } = handled(cans, stoves);
      if (tapped) {
        questions.state.canClip = tapped.mcLetterCan.state.clip;
        game.state.vocalState = 'hearCan';
      }
      if (lifted) {
        lift(lifted, HELD_SCALE);
        motions.pulse(currentSquare(questions), TIN_SIZE, CALL.scale, CALL);
      }
      if (!dropped) return;
      rest(questions);
      if (!zone) return goHome(dropped, WAY_HOME);

      setOpen(cans, false);
      soundEffect.add(TINK);
      const { phoneme, clip } = dropped.mcLetterCan.state;
      questions.state.canClip = clip;
      questions.setCurrentEnteredAnswer(phoneme);
      const isRight = isSamePhoneme(phoneme, questions.getCurrentPhoneme().name);
      if (isRight)
        game.state.answer = questions.isFirstAttemptForThisQuestion() ? 'rightAtOnce' : 'rightAtLast';
      else {
        game.state.answer = 'wrong';
        questions.addWrongAnswer(phoneme);
      }
      game.state.pouredCan = dropped.id;
      game.setGlobalState('submitAnswer');
    },
  });
};
