import { createPartsOf } from '../../common/parts';
import { SCHOOL_FONT_AR } from '../../core/assets/fonts';
import { createChild, createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { TIN } from './assets';
import { KITCHEN } from './kitchen';

type Stage = Pick<Context, 'engine'>;

export const TIN_SIZE = { width: 95, height: 65 };
export const TIN_STEP = 108.625; // nine of them fill a shelf
const EDGE = 9; // free of letters

export const RIGHT = '#4cb963';
export const RIGHT_AT_LAST = '#FBAC35';
export const WRONG = '#DE5454';

export const LETTERS = {
  fontFamily: SCHOOL_FONT_AR,
  fontSize: 44,
  textColour: '#000000',
  alignH: 'center',
  alignV: 'center',
  trim: false,
} as const;

type Tin = { x: number; y: number; layer: number; tint?: string; text?: string };

/** A tin with a sound on it: the cans on the shelves, and the places of the word. */
export function createTin(context: Stage, id: string, { text = '', ...tin }: Tin) {
  const { entityApi } = context.engine;
  createCoreFactory(context).createSprite({ id, texture: TIN, ...tin });
  entityApi.addComponent(id, createChild(KITCHEN));
  const room = { maxWidth: TIN_SIZE.width - 2 * EDGE, maxHeight: TIN_SIZE.height, shrinkToFit: true };
  const style = { ...LETTERS, ...room };
  const label = createPartsOf(context, id).text('text', { text, style, x: EDGE, layer: 2 });
  entityApi.getComponent(label, 'text').state.needsToInheritAncestorScaleForTextAlignment = true;
}

const labelOf = ({ engine }: Stage, id: string) => engine.entityApi.getComponent(`${id}_text`, 'text');
export const textOf = (context: Stage, id: string) => labelOf(context, id).state.text;
export const write = (context: Stage, id: string, text: string) => labelOf(context, id).updateText(text);
export const paint = ({ engine }: Stage, id: string, colour: string) =>
  engine.entityApi.getComponent(id, 'tint').setTint(colour);
