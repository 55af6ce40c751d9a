import { createPartsOf } from '../../common/parts';
import { createCoreFactory, createRotation, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { picture } from './assets';
import type { Load } from './components';
import { LAYERS } from './layers';

type Stage = Pick<Context, 'engine'>;

export const CART = { width: 181, height: 240 };
const WAGON_Y = 160;
/** The picture in its crate. */
const PICTURE = { x: 22, y: 22, scale: 0.8, layer: 3 };
const EMPTY_ALPHA = 0.4;
/** From the cart's corner. */
const SPOKES = { left: 25, right: 118, y: 197, size: 38 };

export const wagonOf = (cart: string) => `${cart}_wagon`;
export const pictureOf = (cart: string) => `${cart}_picture`;

function showAs(isFull: boolean, { engine: { entityApi } }: Stage, cart: string) {
  const wagon = wagonOf(cart);
  const texture = isFull ? picture('populatedCart.png') : picture('emptyCartFill.png');
  entityApi.getComponent(wagon, 'texture').updateTexture(texture);
  entityApi.getComponent(wagon, 'alpha').state.alpha = isFull ? 1 : EMPTY_ALPHA;
  entityApi.getComponent(`${cart}_outline`, 'visible').state.visible = !isFull;
  for (const part of ['crate', 'leftSpokes', 'rightSpokes'])
    entityApi.getComponent(`${cart}_${part}`, 'visible').state.visible = isFull;
}

export function fillCart(context: Stage, cart: string, load: Load) {
  showAs(true, context, cart);
  createPartsOf(context, cart).sprite('picture', { texture: load.word.image.source, ...PICTURE });
  context.engine.entityApi.getComponent(cart, 'stCart').state.load = load;
}

export function emptyCart(context: Stage, cart: string) {
  showAs(false, context, cart);
  context.engine.entityApi.destroy(pictureOf(cart));
  context.engine.entityApi.getComponent(cart, 'stCart').state.load = null;
}

/** An empty cart is the outline of one; a full one bears a crate with a picture. */
export function createCart(context: Stage, place: { x: number; y: number }) {
  const cart = createCoreFactory(context).createContainer({ ...place, layer: LAYERS.carts });
  context.engine.entityApi.addComponent(cart, 'stCart');
  const { sprite } = createPartsOf(context, cart);
  const wagon = sprite('wagon', { texture: picture('emptyCartFill.png'), y: WAGON_Y });
  context.engine.entityApi.addComponent(wagon, createTween());
  sprite('outline', { texture: picture('emptyCartStroke.png'), y: WAGON_Y });
  sprite('crate', { texture: picture('woodenCrate.png'), layer: 2 });
  for (const side of ['left', 'right'] as const) {
    const place = { x: SPOKES[side], y: SPOKES.y, layer: 2 };
    const spokes = sprite(`${side}Spokes`, { texture: picture('cartSpokes.png'), ...place });
    const pivot = { pivotX: SPOKES.size / 2, pivotY: SPOKES.size / 2 };
    context.engine.entityApi.addComponent(spokes, ['stSpokes', createRotation(pivot)]);
  }
  showAs(false, context, cart);
  return cart;
}
