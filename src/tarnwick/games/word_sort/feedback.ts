import { expoEasing } from '../../common/easing';
import { burst, STARS } from '../../common/effects';
import { createMotions } from '../../common/motions';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { UI_CORRECT_GREEN, UI_WRONG_RED } from '../../ui';
import { TRAVELLER } from '../common/travel';
import { backingOf, slotAt } from './board';
import { flights } from './flights';
import { isSameWord } from './questions';

const FLASH = { duration: 0.5, ease: expoEasing.easeOut }; // seconds, each way
const STAR_LAYER = 300;
/** The stars of the cave are golden by themselves. */
const GOLDEN_STARS = { ...STARS, config: { ...STARS.config, color: { start: '#ffffff', end: '#ffffff' } } };

/** A card that has landed turns green and stays, or red and flies back; after two wrong ones the right card comes by itself. */
export const feedback = (context: Context) => {
  const { entityApi } = context.engine;
  const { flashTint } = createMotions(context);

  return defineSystem({
    id: 'ws_feedback',
    singleton: [
      { name: 'game', component: 'wsGameState' },
      { name: 'questions', component: 'wsQuestionData' },
      { name: 'camera', component: 'camera' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
      { name: 'vocalSound', component: 'vocalSound' },
    ],
    entities: [
      { name: 'cards', components: ['wsCard', ...TRAVELLER] },
      { name: 'slots', components: ['wsSlot'] },
    ],
    system({ game, questions, camera, hotStreakCounter, vocalSound, cards, slots }) {
      for (const card of cards) {
        const { mark, slot, clip } = card.wsCard.state;
        const hasArrived = card.travel.state.stage === 'arrived';
        if (hasArrived && (mark === 'right' || mark === 'shown')) {
          flashTint(backingOf(card.id), UI_CORRECT_GREEN, FLASH);
          entityApi.destroyAllEntitiesInList(slots.filter(({ wsSlot }) => wsSlot.state.row === slot));
          vocalSound.clearPlaylist();
          vocalSound.add(clip);
          card.wsCard.state.mark = 'none';
          if (mark === 'shown') continue;
          hotStreakCounter.increment();
          const { rectWidth: width, rectHeight: height } = card.hitTest.state;
          burst(context, { ...card.position.state, width, height, layer: STAR_LAYER, kinds: [GOLDEN_STARS] });
        } else if (hasArrived && mark === 'wrong') {
          flashTint(backingOf(card.id), UI_WRONG_RED, FLASH);
          hotStreakCounter.reset();
        } else if (mark === 'wrong' && card.travel.state.stage === 'atRest') {
          if (!entityApi.getComponent(backingOf(card.id), 'tween').isComplete()) continue;
          Object.assign(card.wsCard.state, { mark: 'none', slot: -1 });
          flights.sendBack(context, card);
          if (!questions.hasMadeTooManyWrongAttempts()) {
            game.setGlobalState('waitForUserInput');
            continue;
          }
          const right = cards.find(
            ({ wsCard }) =>
              wsCard.state.slot < 0 && isSameWord(wsCard.state.word, questions.getCurrentWordStr()),
          );
          if (right) {
            Object.assign(right.wsCard.state, { mark: 'shown', slot });
            flights.send(context, right, slotAt(camera, slot, right.hitTest.state.rectWidth));
          }
          game.setGlobalState('incrementWordIndex');
        }
      }
    },
  });
};
