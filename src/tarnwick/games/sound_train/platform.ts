import { createChild } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { defineSystem, type EntityView } from '../../core/declare';
import { duplicateThenRandomise } from '../../core/helpers/arrayUtils';
import { createUIFactory } from '../../ui';
import { SLEEP } from '../common/activity';
import { flyTo, makePiece, PIECE, setOpen } from '../common/pieces';
import { CART, createCart, fillCart } from './carts';
import type { Load } from './components';

const STEP = CART.width + 50;
/** Their wheels stand on the upper line. */
const Y = 180;
const REACH = { min: 145, max: 600 };
const SPEAKER = { x: 146, y: -5, layer: 5, isButton: false };

const ROLL = 0.4; // seconds

export const TOP_CART = ['stTopCart', 'stCart', ...PIECE] as const;
export type TopCart = EntityView<(typeof TOP_CART)[number]>;

const speakerOf = (cart: string) => `${cart}_speaker`;
/** The icon tells that a cart says its word; a cart in the hand has none. */
export function showSpeaker({ engine: { entityApi } }: Context, { id }: TopCart, isShown: boolean) {
  entityApi.getComponent(speakerOf(id), 'visible').state.visible = isShown;
}

/** The words of a question roll in on the upper line, and what is left of them rolls out as the next ones come. */
export const platform = (context: Context) => {
  const { entityApi } = context.engine;

  function createTopCart(load: Load, x: number, rollsFrom: number) {
    const id = createCart(context, { x, y: Y });
    fillCart(context, id, load);
    const touchable = { width: CART.width - 1, height: CART.height };
    makePiece(context, id, { name: load.word.name, ...touchable, y: REACH, needsPlace: true });
    entityApi.addComponent(id, 'stTopCart');
    const style = SPEAKER;
    const components = [createChild(id)];
    createUIFactory(context).createNounSpeakerButton('cartSpeaker', { id: speakerOf(id), style, components });
    const position = entityApi.getComponent(id, 'position');
    position.move({ x: x - rollsFrom });
    entityApi.getComponent(id, 'tween').add({ target: position, duration: ROLL, values: { x } });
  }

  return defineSystem({
    id: 'st_platform',
    singleton: [
      { name: 'game', component: 'stGameState' },
      { name: 'questions', component: 'stQuestionData' },
      { name: 'camera', component: 'camera' },
    ],
    entities: [{ name: 'carts', components: [...TOP_CART] }],
    system({ game: { state }, questions, camera, carts }) {
      const step = state.platformState;
      state.platformState = SLEEP;
      const { virtualWidth } = camera.state;
      if (step === 'exit') {
        setOpen(carts, false);
        for (const cart of carts) {
          flyTo(cart, { x: cart.position.state.x + virtualWidth, y: Y }, ROLL);
          entityApi.removeComponent(cart.id, 'stTopCart');
          entityApi.addComponent(cart.id, 'killOnTweenComplete');
        }
      } else if (step === 'setupNextQuestion') {
        const words = duplicateThenRandomise(questions.getCurrentWords());
        const letters = questions.getCurrentPhoneme().name;
        const width = words.length * STEP - (STEP - CART.width);
        const left = (virtualWidth - width) / 2;
        for (const [i, word] of words.entries())
          createTopCart({ word, letters }, left + i * STEP, left + width);
      }
    },
  });
};
