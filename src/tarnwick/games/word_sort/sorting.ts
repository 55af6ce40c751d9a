import { cubicEasing } from '../../common/easing';
import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { entityQueries } from '../../ui';
import { handled, setOpen } from '../common/pieces';
import { TRAVELLER, type Traveller } from '../common/travel';
import { slotAt } from './board';
import { flights } from './flights';
import { isSameWord } from './questions';

/** A card that is let go right of here has been chosen. */
const DROP_ZONE_RATIO = 0.4;

/** The place for the card in the hand. */
const PULSE = { scale: 1.05, duration: 0.2, times: 4, ease: cubicEasing.easeOut };

const canBeTaken = ({ travel, tween }: Traveller) => travel.state.stage === 'inHand' || tween.isComplete();

/** A card is chosen by a tap, or dragged to the right column; it flies to the next empty place and is marked at once. */
export const sorting = (context: Context) => {
  const { pulse } = createMotions(context);

  return defineSystem({
    id: 'ws_sorting',
    singleton: [
      { name: 'game', component: 'wsGameState' },
      { name: 'questions', component: 'wsQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'pointerInput', component: 'pointerInput' },
    ],
    entities: [
      { name: 'cards', components: ['wsCard', ...TRAVELLER] },
      { name: 'slots', components: ['wsSlot', 'tween', 'position', 'scale', 'display'] },
    ],
    system({ game, questions, camera, pointerInput, cards, slots }) {
      const { state } = game;
      const isOpen = state.globalState === 'waitForUserInput' && !state.globalStateUpdated;
      const left = cards.filter(({ wsCard }) => wsCard.state.slot < 0);
      setOpen(cards, false);
      if (isOpen) setOpen(left.filter(canBeTaken), true);
      const { tapped, lifted, dropped } = handled(left);

      const row = cards.findIndex((_, row) => !cards.some(({ wsCard }) => wsCard.state.slot === row));
      const slot = slots.find(({ wsSlot }) => wsSlot.state.row === row);
      if (lifted) {
        flights.lift(context, lifted);
        if (slot) pulse(slot.id, slot.display.state, PULSE.scale, PULSE);
      }
      if (tapped || left.some(entityQueries.isDragging)) state.promptState = 'startPromptTimer';
      if (dropped && slot) {
        slot.tween.clearAll();
        slot.position.move(slot.wsSlot.state);
        slot.scale.setScale(1);
      }

      const isDroppedIn =
        dropped &&
        pointerInput.state.mouse.onCamera &&
        dropped.position.state.x >= camera.state.virtualWidth * DROP_ZONE_RATIO;
      const chosen = isOpen ? (tapped ?? (isDroppedIn ? dropped : undefined)) : undefined;
      if (chosen) {
        setOpen(cards, false); // until the next word is asked for
        const { word } = chosen.wsCard.state;
        const isRight = isSameWord(word, questions.getCurrentWordStr());
        Object.assign(chosen.wsCard.state, { slot: row, mark: isRight ? 'right' : 'wrong' });
        flights.send(context, chosen, slotAt(camera, row, chosen.hitTest.state.rectWidth));
        questions.setCurrentEnteredAnswer(word);
        if (!isRight) questions.addWrongAnswer(word);
        game.setGlobalState(isRight ? 'correctAnswer' : 'wrongAnswer');
      } else if (dropped) {
        const { homeX: x, homeY: y } = dropped.piece.state;
        flights.send(context, dropped, { x, y });
      }
    },
  });
};
