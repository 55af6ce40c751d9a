import { createMotions } from '../../common/motions';
import { createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { SLEEP } from '../common/activity';
import { flyTo, makePlace, setOpen } from '../common/pieces';
import { CART, createCart, fillCart, wagonOf } from './carts';
import type { Load } from './components';
import { createEngine, ENGINE } from './engine';
import { TOP_CART, type TopCart } from './platform';
import { placeName } from './texts';

/** A little wider than a cart: whoever lets go between two has put it on the train. */
const TOUCHABLE = { width: 190, height: 250 };

/** Seconds. */
const ROLL = 0.4;
const SWELLS = { duration: 0.2, times: 3 };
const GREEN_FLASHES = { duration: 0.2, times: 3 };
const GREEN = '#00FF00';

const BOTTOM_CART = ['stBottomCart', 'stCart', 'hitTest', 'position', 'scale', 'tween'] as const;
export type BottomCart = EntityView<(typeof BOTTOM_CART)[number]>;
/** In their order behind the engine. */
export const BOTTOM_CARTS = { name: 'train', components: [...BOTTOM_CART] } as const;

const isEmpty = ({ stCart }: BottomCart) => !stCart.state.load;
/** Where the next picture would go: only an empty cart is open, and only while nothing is on its way to it. */
export const nextPlace = (train: readonly BottomCart[]) => train.find(({ hitTest }) => hitTest.state.enabled);

/** The place for the picture swells while one is in the hand. */
export function letSwell(context: Context, place: BottomCart) {
  letRest(place);
  createMotions(context).pulse(place.id, CART, 1.05, SWELLS);
}
export function letRest({ tween, scale, position, stBottomCart: { state } }: BottomCart) {
  tween.clearAll();
  scale.setScale(1);
  position.move({ x: state.homeX, y: state.homeY });
}

/** It goes there by itself, and is seen on the train when it has arrived. */
export function sendAboard(cart: TopCart, place: BottomCart, seconds: number) {
  place.hitTest.state.enabled = false;
  cart.stTopCart.state.goesTo = place.id;
  flyTo(cart, place.position.state, seconds);
}

/** Whoever comes back in the middle of a station finds the pictures that were loaded there. */
function doneBefore(train: readonly BottomCart[], questions: Components['stQuestionData']): Load[] {
  const done =
    train.length > 0 ? [] : questions.getQuestionsOfStation().slice(0, questions.getPlaceInStation());
  return done.flatMap(({ words, phoneme }) => {
    const word = words.find(({ isCorrect }) => isCorrect);
    return word ? { word, letters: phoneme.name } : [];
  });
}

/** As many carts as the station has questions, each for one picture. */
export const train = (context: Context) => {
  const { entityApi } = context.engine;

  const rollTo = ({ position, tween }: Pick<BottomCart, 'position' | 'tween'>, x: number) =>
    tween.add({ target: position, duration: ROLL, values: { x } });

  function couple(place: number, { translateX, translateY }: Components['camera'], load?: Load) {
    const home = { homeX: translateX(ENGINE.x) - (place + 1) * CART.width, homeY: translateY(ENGINE.y) };
    const id = createCart(context, { x: -(place + 1) * CART.width, y: home.homeY });
    makePlace(context, id, { name: placeName(place + 1), ...TOUCHABLE });
    entityApi.addComponent(id, [{ type: 'stBottomCart', params: home }, createTween()]);
    const [position, tween] = [entityApi.getComponent(id, 'position'), entityApi.getComponent(id, 'tween')];
    rollTo({ position, tween }, home.homeX);
    if (!load) return;
    fillCart(context, id, load);
    entityApi.getComponent(id, 'hitTest').state.enabled = false;
  }
  function uncouple(cart: BottomCart, place: number) {
    cart.hitTest.state.enabled = false;
    rollTo(cart, -(place + 1) * CART.width);
    entityApi.removeComponent(cart.id, 'stBottomCart');
    entityApi.addComponent(cart.id, 'killOnTweenComplete');
  }

  return defineSystem({
    id: 'st_train',
    singleton: [
      { name: 'game', component: 'stGameState' },
      { name: 'questions', component: 'stQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [BOTTOM_CARTS, { name: 'platform', components: [...TOP_CART] }],
    system({ game: { state }, questions, camera, train, platform }) {
      const step = state.trainState;
      state.trainState = SLEEP;
      if (step === 'init') createEngine(context, camera);
      if (step === 'setupNextQuestion') {
        const { length } = questions.getQuestionsOfStation();
        for (const cart of train) setOpen([cart], isEmpty(cart));
        for (const [i, cart] of train.entries()) if (i >= length) uncouple(cart, i);
        for (let i = train.length; i < length; i += 1) couple(i, camera, doneBefore(train, questions)[i]);
      }

      for (const { id, stTopCart, stCart, tween } of platform) {
        const place = stTopCart.state.goesTo;
        if (!place || !stCart.state.load || tween.hasTweenForComp('position')) continue;
        fillCart(context, place, stCart.state.load);
        if (!questions.hasMadeTooManyWrongAttempts())
          createMotions(context).flashTint(wagonOf(place), GREEN, GREEN_FLASHES);
        entityApi.destroy(id);
      }
    },
  });
};
