import { backEasing } from '../../common/easing';
import { createPartsOf } from '../../common/parts';
import { createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { atFirstAct, inTurn } from '../common/inTurn';
import { emptyCart, pictureOf } from './carts';
import type { Load } from './components';
import { LAYERS } from './layers';
import { writeLetters } from './letters';
import { BOTTOM_CARTS } from './train';

/** From the house's corner. */
const BOARD = { x: 704, y: 412, layer: 5 };
const TRUCK = { x: 902, y: 220 };

/** Seconds. */
const LETTERS = { grow: 1, fade: 0.4 };
const FLIGHT = { delay: 0.6, duration: 0.8, fade: 0.4 };
const EACH = 2;
const CELEBRATION = 0.5;

const highUp = { ease: backEasing.customEaseOut(7) };

/** Picture by picture goes from the train into the truck, and its sound is read once more on the board. */
export const delivery = (context: Context) => {
  const { entityApi } = context.engine;

  function showLetters(house: string, letters: string) {
    const id = writeLetters(context, house, letters, { ...BOARD, scale: 0.1 });
    entityApi.addComponent(id, [createTween(), 'killOnTweenComplete']);
    const { add } = entityApi.getComponent(id, 'tween');
    const [scale, alpha] = [entityApi.getComponent(id, 'scale'), entityApi.getComponent(id, 'alpha')];
    add({ target: scale, duration: LETTERS.grow, values: { x: 1, y: 1 }, props: highUp });
    add({ target: alpha, duration: LETTERS.fade, values: { alpha: 0 }, props: { delay: LETTERS.grow } });
  }

  function throwIntoTruck(house: string, cart: string, { word }: Load) {
    const { state: from } = entityApi.getComponent(pictureOf(cart), 'display');
    const { state: corner } = entityApi.getComponent(house, 'display');
    const id = createPartsOf(context, house).sprite('item', {
      texture: word.image.source,
      x: from.x - corner.x,
      y: from.y - corner.y,
      scale: from.scaleX,
      layer: LAYERS.unloaded - LAYERS.house,
    });
    entityApi.addComponent(id, [createTween(), 'killOnTweenComplete']);
    const { add } = entityApi.getComponent(id, 'tween');
    const position = entityApi.getComponent(id, 'position');
    const { delay, duration, fade } = FLIGHT;
    add({ target: position, duration, values: { x: TRUCK.x }, props: { delay } });
    add({ target: position, duration, values: { y: TRUCK.y }, props: { delay, ...highUp } });
    const late = { delay: delay + duration - fade };
    add({ target: entityApi.getComponent(id, 'alpha'), duration: fade, values: { alpha: 0 }, props: late });
  }

  return defineSystem({
    id: 'st_delivery',
    singleton: [
      { name: 'game', component: 'stGameState' },
      { name: 'questions', component: 'stQuestionData' },
    ],
    entities: [
      BOTTOM_CARTS,
      { name: 'sections', components: ['stSection'] },
      { name: 'students', components: ['avatar', 'character'] },
      { name: 'trucks', components: ['stTruck', 'character'] },
    ],
    state: atFirstAct(),
    system({ game, questions, train, sections, students, trucks, state: progress }, dt) {
      const { state } = game;
      const house = sections.find(({ stSection }) => stSection.state.kind === 'house');
      if (state.deliveryState === 'greet') {
        for (const { character } of students) character.playCelebration();
        state.deliveryState = 'unload';
      } else if (state.deliveryState === 'unload') {
        const full = train.find(({ stCart }) => stCart.state.load);
        const unload = () => {
          const load = full?.stCart.state.load;
          if (!house || !load) return;
          showLetters(house.id, load.letters);
          throwIntoTruck(house.id, full.id, load);
          emptyCart(context, full.id);
          questions.state.cartClips = [load.word.audio.phonemeSource, load.word.audio.source];
          state.vocalState = 'hearCart';
        };
        const hasUnloaded = inTurn(progress, dt, [unload, (seconds) => seconds >= EACH]);
        if (hasUnloaded && !full) state.deliveryState = 'celebrate';
      } else if (state.deliveryState === 'celebrate') {
        const celebrate = () => {
          for (const { character } of trucks) character.playCelebration();
        };
        if (!inTurn(progress, dt, [celebrate, (seconds) => seconds >= CELEBRATION])) return;
        state.deliveryState = SLEEP;
        game.setGlobalState('setupNextStation');
      }
    },
  });
};
