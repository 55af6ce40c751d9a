import { createMotions } from '../../common/motions';
import { createCoreFactory, createHitTest, createTween } from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { createBigButton } from '../../hud';
import { CHECK_BTN, CLICK, ENTER_PRESSED, entityQueries } from '../../ui';
import { SLEEP } from '../common/activity';
import { flyAndLie, goHome, handled, hasPoppedUp, lift, PIECE, setOpen } from '../common/pieces';
import { CLOUD_EDGE, HALVES, type Half } from './assets';

/** On the stage at 1024 by 768: the places for the two halves, a little apart. */
const PLACES = { start: { x: 159, y: 592 }, end: { x: 377, y: 592 } };
const PLACE_LAYER = 55;
const PLACE = { width: 192, height: 94 };
/** Whatever is let go so near to the lower edge of the stage goes into its place. */
const DROP_ZONE = { height: 250, layer: 60 };
const CHECK = { x: 252.5, y: 677, layer: 150 };

const SELECTED_CARD_TWEEN_DUR = 0.2;
const PULSE = { scale: 1.05, duration: 0.2, times: 3 };

type Card = EntityView<'jigCard' | (typeof PIECE)[number]>;

export function createPlaces(context: Context, camera: Components['camera']) {
  const { createSprite, createContainer } = createCoreFactory(context);
  const { addComponent } = context.engine.entityApi;
  const { virtualWidth: width, virtualHeight } = camera.state;
  const zone = createContainer({ y: virtualHeight - DROP_ZONE.height, layer: DROP_ZONE.layer });
  addComponent(zone, ['jigDropZone', createHitTest({ type: TYPE_RECT, width, height: DROP_ZONE.height })]);
  for (const half of ['start', 'end'] as const) {
    const place = {
      x: camera.translateX(PLACES[half].x + CLOUD_EDGE.x),
      y: camera.translateY(PLACES[half].y + CLOUD_EDGE.y),
    };
    const id = createSprite({ texture: HALVES[half].place, ...place, layer: PLACE_LAYER });
    addComponent(id, [{ type: 'jigPlace', params: { half } }, createTween()]);
  }
  const check = { ...CHECK, x: camera.translateX(CHECK.x), y: camera.translateY(CHECK.y) };
  createBigButton(context, CHECK_BTN, check);
}

/** One half of each kind is chosen, by a tap or by dragging it down; Check joins and marks them. */
export const choosing = (context: Context) => {
  const { pulse } = createMotions(context);

  return defineSystem({
    id: 'jig_card_clicks',
    singleton: [
      { name: 'game', component: 'jigGameState' },
      { name: 'questions', component: 'jigQuestionData' },
      { name: 'hotStreakCounter', component: 'hotStreakCounter' },
      { name: 'uiState', component: 'uiState' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [
      { name: 'cards', components: ['jigCard', ...PIECE] },
      { name: 'places', components: ['jigPlace', 'visible', 'tween'] },
      { name: 'zones', components: ['jigDropZone', 'hitTest'] },
    ],
    system({ game, questions, hotStreakCounter, uiState, camera, cards, places, zones }) {
      const { state } = game;
      if (state.cardState !== 'enable') return;
      const { entered } = questions.state;
      const chosen = (half: Half) =>
        cards.find(({ jigCard }) => jigCard.state.isChosen && jigCard.state.half === half);

      function goBack(card: Card) {
        const { half, isChosen } = card.jigCard.state;
        if (isChosen) entered[half] = '';
        card.jigCard.state.isChosen = false;
        goHome(card, SELECTED_CARD_TWEEN_DUR);
      }
      function choose(card: Card) {
        const { half, letters } = card.jigCard.state;
        const other = chosen(half);
        if (other && other !== card) goBack(other);
        card.jigCard.state.isChosen = true;
        entered[half] = letters;
        const { x, y } = PLACES[half];
        const place = { x: camera.translateX(x), y: camera.translateY(y) };
        flyAndLie(card, place, SELECTED_CARD_TWEEN_DUR);
      }
      function mark() {
        const answer = entered.start + entered.end;
        Object.assign(entered, { start: '', end: '' });
        questions.setCurrentEnteredAnswer(answer);
        const isFirst = questions.isFirstAttemptForThisQuestion();
        if (answer.toLowerCase() !== questions.getCurrentWordStr().toLowerCase()) {
          questions.addWrongAnswer(answer);
          hotStreakCounter.reset();
          game.setGlobalState('wrongAnswer');
        } else {
          if (isFirst) hotStreakCounter.increment();
          game.setGlobalState(isFirst ? 'correctAnswerOnFirstAttempt' : 'correctAnswerOnRepeatAttempt');
        }
        setOpen(cards, false);
        for (const { visible } of places) visible.state.visible = false;
        uiState.hide(CHECK_BTN);
        state.cardState = SLEEP;
      }

      for (const card of cards) setOpen([card], hasPoppedUp(card));
      const { tapped, lifted, dropped, zone } = handled(cards, zones);
      if (lifted) {
        const { half } = lifted.jigCard.state;
        if (lifted.jigCard.state.isChosen) entered[half] = '';
        lifted.jigCard.state.isChosen = false;
        lift(lifted);
        const place = places.find(({ jigPlace }) => jigPlace.state.half === half);
        if (place?.tween.isComplete()) pulse(place.id, PLACE, PULSE.scale, PULSE);
      }
      if (tapped?.jigCard.state.isChosen) goBack(tapped);
      else if (tapped) choose(tapped);
      else if (dropped && zone) choose(dropped);
      else if (dropped) goBack(dropped);
      if (tapped || dropped || cards.some(entityQueries.isDragging)) state.promptState = 'startPromptTimer';

      for (const { jigPlace, visible } of places)
        visible.state.visible = !chosen(jigPlace.state.half)?.tween.isComplete();
      if (entered.start && entered.end) uiState.show(CHECK_BTN);
      else uiState.hide(CHECK_BTN);
      uiState.onEvent(CHECK_BTN, [CLICK, ENTER_PRESSED], () => {
        if (entered.start && entered.end) mark();
      });
    },
  });
};
