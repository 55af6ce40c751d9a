import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { isInside } from '../../core/input/clickAndDragDetection';
import { markChoice } from '../common/activity';
import { goHome, handled, lift, setOpen } from '../common/pieces';
import { wagonOf } from './carts';
import { TRAIN } from './engine';
import { showSpeaker, TOP_CART } from './platform';
import { BOTTOM_CARTS, letRest, letSwell, nextPlace, sendAboard } from './train';

const IN_HAND = 1.1;

/** Seconds. */
const WAY_HOME = 0.1;
const WAY_ABOARD = 0.1;
const RED_FLASHES = { duration: 0.2, times: 3 };
const RED = '#FF0000';

/** A tap lets a cart say its word; let go over the train it is an answer. */
export const loading = (context: Context) => {
  const { getComponent } = context.engine.entityApi;

  return defineSystem({
    id: 'st_loading',
    singleton: [
      { name: 'game', component: 'stGameState' },
      { name: 'questions', component: 'stQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
      { name: 'pointer', component: 'pointerInput' },
    ],
    entities: [{ name: 'platform', components: [...TOP_CART] }, BOTTOM_CARTS],
    system({ game, questions, hotStreakCounter, pointer, platform, train }) {
      const open = platform.filter(({ hitTest }) => hitTest.state.enabled);
      const { tapped, lifted, dropped, zone } = handled(open, train);
      const next = nextPlace(train);
      if (tapped) {
        questions.state.cartClips = [tapped.stCart.state.load?.word.audio.source ?? ''];
        game.state.vocalState = 'hearCart';
        if (next) letSwell(context, next); // where it may go
      }
      if (lifted) {
        lift(lifted, IN_HAND);
        showSpeaker(context, lifted, false);
        if (next) letSwell(context, next);
      }
      if (!dropped) return;
      if (next) letRest(next);
      // Over a full cart or the engine, it is meant for the next empty one.
      const { x, y } = pointer.state.mouse;
      const parts = [getComponent(TRAIN, 'hitTest'), ...train.map(({ hitTest }) => hitTest)];
      const isOverTrain = x !== null && y !== null && parts.some((part) => isInside(part, x, y));
      const place = zone ?? (isOverTrain && !dropped.piece.state.wasPutBack ? next : undefined);
      const word = dropped.stCart.state.load?.word;
      if (!place || !word) {
        showSpeaker(context, dropped, true);
        return goHome(dropped, WAY_HOME);
      }
      if (markChoice({ game, questions, hotStreakCounter }, word.name, word.isCorrect) === 'right') {
        setOpen(platform, false);
        dropped.scale.setScale(1);
        sendAboard(dropped, place, WAY_ABOARD);
      } else {
        showSpeaker(context, dropped, true);
        hotStreakCounter.reset();
        const wagon = wagonOf(dropped.id);
        getComponent(wagon, 'tween').clearAll(); // it may still be red from the last try
        getComponent(wagon, 'tint').clearTint();
        createMotions(context).flashTint(wagon, RED, RED_FLASHES);
        goHome(dropped, WAY_HOME);
        if (questions.hasMadeTooManyWrongAttempts()) setOpen(platform, false);
      }
    },
  });
};
