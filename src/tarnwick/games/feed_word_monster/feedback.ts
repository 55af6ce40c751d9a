import { cubicEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { goHome, PIECE } from '../common/pieces';
import { TEXT_COLOUR, wordOn } from './cards';
import { THROAT } from './feeding';

const WHITE = '#FFFFFF';
const WRONG = '#FC7575';
const GREY = { card: '#DBDBDB', text: '#ADADAD' };
const RIGHT = '#E9F44D';

/** Seconds. */
const BURP_WRONG_WORD_DUR = 0.2;
const GREY_OUT = { delay: 1, duration: 0.4 };
const REVEAL = { delay: 1.4, duration: 0.4 };
const SWELL = { scale: 1.25, duration: 0.35, ease: cubicEasing.easeOut };
const LAST_LOOK = 100 / 60;
const AS_IT_IS = { width: 0, height: 0 }; // texts grow about their middle by themselves

/** A wrong card is burped out and greyed; after the second one the right card shows itself. */
export const feedback = (context: Context) => {
  const { fadeTint, pulse } = createMotions(context);

  return defineSystem({
    id: 'fwm_feedback',
    singleton: [
      { name: 'game', component: 'fwmGameState' },
      { name: 'questions', component: 'fwmQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'vocalSound', component: 'vocalSound' },
    ],
    entities: [{ name: 'cards', components: ['fwmSmallCard', 'tint', 'visible', ...PIECE] }],
    state: atFirstAct(),
    system({ game, questions, camera, vocalSound, cards, state: progress }, dt) {
      const { state } = game;
      if (state.feedbackState !== 'showWrongAnswerFeedback') return;
      const word = questions.getCurrentWordStr();
      const wrong = cards.filter(({ fwmSmallCard }) => fwmSmallCard.state.isWrong);
      const right = cards.filter(({ fwmSmallCard }) => fwmSmallCard.state.word === word);
      function burpOut() {
        for (const card of wrong) {
          card.tint.setTint(WRONG);
          card.position.move({ x: camera.translateX(THROAT.x), y: camera.translateY(THROAT.y) });
          card.visible.state.visible = true;
          goHome(card, BURP_WRONG_WORD_DUR);
        }
      }
      function greyOut() {
        for (const { id, fwmSmallCard } of wrong) {
          fwmSmallCard.state.isWrong = false;
          fadeTint(id, WRONG, GREY.card, GREY_OUT);
          fadeTint(wordOn(id), TEXT_COLOUR, GREY.text, GREY_OUT);
        }
      }
      function reveal() {
        for (const { id, fwmSmallCard } of cards) {
          if (fwmSmallCard.state.isLocked || fwmSmallCard.state.word === word) continue;
          fadeTint(id, WHITE, GREY.card, GREY_OUT);
          fadeTint(wordOn(id), TEXT_COLOUR, GREY.text, GREY_OUT);
        }
        for (const { id } of right) fadeTint(id, WHITE, RIGHT, REVEAL);
      }

      const showRight = [
        reveal,
        () => entityQueries.areAllTweensComplete(right),
        () => {
          state.vocalState = 'hearWord';
        },
        () => vocalSound.state.hasPlaylistStarted || vocalSound.state.hasPlaylistFinished,
        () => {
          for (const { id } of right) pulse(wordOn(id), AS_IT_IS, SWELL.scale, SWELL);
        },
        () => vocalSound.state.hasPlaylistFinished,
        (seconds: number) => seconds >= LAST_LOOK,
      ];
      const isDecided = questions.hasMadeTooManyWrongAttempts();
      const burp = [burpOut, () => entityQueries.areAllTweensComplete(wrong), greyOut];
      if (!inTurn(progress, dt, isDecided ? [...burp, ...showRight] : burp)) return;
      state.feedbackState = SLEEP;
      game.setGlobalState(isDecided ? 'exitSmallWords' : 'dragSmallWords');
    },
  });
};
