import { quadEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { goHome, handled, lift, PIECE, type Piece, setOpen } from '../common/pieces';
import { sound } from './assets';
import { currentSquare, placeOfSquare } from './squares';
import { TIN_SIZE } from './tins';
import { isSamePhoneme } from './words';

const HELD_SCALE = 1.1;
const WAY_HOME = 0.1; // seconds
const TINK = { assetKey: sound('tink'), volume: 0.5 };
/** The place of the next sound swells, to show where the can may go. */
const CALL = { scale: 1.1, duration: 0.2 };
const WHILE_HELD = 300; // times: longer than anybody holds a can
const AFTER_TAP = 3;
const HOP = { height: 60, duration: 0.25 };

/** Towards the stove and back: that is where it wants to be put. */
function hop({ piece, position, layer, tween }: Piece) {
  if (tween.hasTweenForComp('position')) return;
  layer.state.layer = piece.state.homeLayer + 1;
  piece.state.isLanding = true;
  const props = { repeatCount: 2, reflect: true, ease: quadEasing.easeOut };
  const values = { y: position.state.y - HOP.height };
  tween.add({ target: position, duration: HOP.duration, values, props });
}

/** A tapped can says its sound and shows the way; one that is put on the stove is the answer. */
export const answer = (context: Context) => {
  const motions = createMotions(context);
  function rest(questions: Components['mcQuestionData']) {
    const square = currentSquare(questions);
    const { getComponent } = context.engine.entityApi;
    getComponent(square, 'tween').clearAll();
    getComponent(square, 'scale').setScale(1);
    getComponent(square, 'position').move(placeOfSquare(questions, questions.getPhonemeIndex()));
  }
  function call(questions: Components['mcQuestionData'], times: number) {
    rest(questions);
    motions.pulse(currentSquare(questions), TIN_SIZE, CALL.scale, { ...CALL, times });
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
        call(questions, AFTER_TAP);
        hop(tapped);
      }
      if (lifted) {
        lift(lifted, HELD_SCALE);
        call(questions, WHILE_HELD);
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
