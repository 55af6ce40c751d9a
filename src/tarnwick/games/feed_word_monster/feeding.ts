import { backEasing } from '../../common/easing';
import { touch } from '../../common/pointHelpers';
import { defineSystem, type EntityView } from '../../core/declare';
import { entityQueries } from '../../ui';
import { markChoice, SLEEP } from '../common/activity';
import { flyTo, goHome, handled, lift, PIECE, setOpen } from '../common/pieces';

/** On the stage at 1024 by 768: whatever touches it goes in. */
const MOUTH = { x: 307, y: 80, width: 400, height: 300 };
/** Where a card flies to, and comes from when it is burped out. */
export const THROAT = { x: 370, y: 235 };

/** Seconds. */
const FLIGHT = 0.2;

function isAtMouth({ hitTest }: EntityView<'hitTest'>, { translateX, translateY }: Components['camera']) {
  const { x, y, width, height } = MOUTH;
  const mouth = { x: translateX(x), y: translateY(y), hitTestWidth: width, hitTestHeight: height };
  return touch(hitTest.state, mouth);
}

/** A card is fed by a tap, or dragged to the mouth, which opens for it. */
export const feeding = () =>
  defineSystem({
    id: 'fwm_drag_small_cards',
    singleton: [
      { name: 'game', component: 'fwmGameState' },
      { name: 'questions', component: 'fwmQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
      { name: 'camera', component: 'camera' },
      { name: 'pointerInput', component: 'pointerInput' },
    ],
    entities: [{ name: 'cards', components: ['fwmSmallCard', 'visible', ...PIECE] }],
    system({ game, questions, hotStreakCounter, camera, pointerInput, cards }) {
      const { state } = game;
      if (state.smallCardState === 'markAnswer') {
        const fed = cards.filter(({ fwmSmallCard }) => fwmSmallCard.state.isFed);
        if (!entityQueries.areAllTweensComplete(fed)) return;
        for (const { fwmSmallCard, visible } of fed) {
          fwmSmallCard.state.isFed = false;
          visible.state.visible = false;
        }
        state.smallCardState = SLEEP;
      }
      if (state.smallCardState !== 'dragSmallWords') return;

      const free = cards.filter(({ fwmSmallCard }) => !fwmSmallCard.state.isLocked);
      setOpen(free, true);
      const { tapped, lifted, dropped } = handled(free);
      const held = free.find(entityQueries.isDragging);
      if (lifted) {
        lift(lifted);
        state.watchedCard = lifted.id;
      }
      if (held) {
        state.promptState = 'startPromptTimer';
        state.characterState = isAtMouth(held, camera) ? 'openMouth' : 'closeMouth';
      }
      const isDroppedIn = dropped && pointerInput.state.mouse.onCamera && isAtMouth(dropped, camera);
      const eaten = tapped ?? (isDroppedIn ? dropped : undefined);
      if (eaten) {
        setOpen(cards, false);
        lift(eaten);
        flyTo(
          eaten,
          { x: camera.translateX(THROAT.x), y: camera.translateY(THROAT.y) },
          FLIGHT,
          backEasing.easeIn,
        );
        state.watchedCard = '';
        state.smallCardState = 'markAnswer';
        const mark = markChoice({ game, questions, hotStreakCounter }, eaten.fwmSmallCard.state.word);
        Object.assign(eaten.fwmSmallCard.state, { isFed: true, isLocked: true, isWrong: mark === 'wrong' });
      } else if (dropped) {
        goHome(dropped, FLIGHT);
        state.characterState = 'closeMouth';
      }
    },
  });
