import { createMotions } from '../../common/motions';
import { createPartsOf } from '../../common/parts';
import type { Point } from '../../common/pointHelpers';
import { createCoreFactory, createTween } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { makePiece } from '../common/pieces';
import { SLIP_END, SLIP_MIDDLE } from './assets';
import { lettersOnSlip, wordStyle } from './layout';

const LAYERS = { empty: 300, word: 600 };
/** On its slip, and written in the sentence. */
export const WORD_COLOUR = '#096999';
export const PLACED_COLOUR = '#05354D';
const EMPTY_COLOUR = '#EADCC2';
/** Seconds. */
const ENTER = 0.75;
const WRITE = 0.3;

/** Of the pictures of a slip, which are as high as letters of this size need. */
const PICTURE = { end: 16, middle: 8, height: 76 };
const SLIP = ['middle', 'left', 'right'] as const;

type Slip = { width: number; height: number };
type NewWord = Slip & { clean: string; fontSize: number; home: Point; delay?: number };

/** Both ends lie over what is between them, so that no seam shows. */
function drawSlip(context: Context, id: string, { width, height }: Slip, tint = '#FFFFFF') {
  const parts = createPartsOf(context, id);
  const scale = height / PICTURE.height;
  const end = PICTURE.end * scale;
  const length = width - 2 * end + 2;
  const middle = {
    texture: SLIP_MIDDLE,
    layer: 0,
    x: end - 1,
    scaleX: length / PICTURE.middle,
    scaleY: scale,
  };
  parts.sprite('middle', { ...middle, tint });
  parts.sprite('left', { texture: SLIP_END, scale, tint, layer: 1 });
  parts.sprite('right', { texture: SLIP_END, x: width, scaleX: -scale, scaleY: scale, tint, layer: 1 });
}

/** Under each word lies an empty slip, on which it is written again: there is always one more. */
export function createEmptySlip(
  context: Context,
  { home, delay, ...size }: Slip & { home: Point; delay: number },
) {
  const { addComponent, getComponent } = context.engine.entityApi;
  const id = createCoreFactory(context).createContainer({ ...home, alpha: 0, layer: LAYERS.empty });
  drawSlip(context, id, size, EMPTY_COLOUR);
  addComponent(id, ['sjEmptySlip', createTween()]);
  const target = getComponent(id, 'alpha');
  const props = { delay: delay + WRITE };
  getComponent(id, 'tween').add({ target, duration: WRITE, values: { alpha: 1 }, props });
}

export const lettersOf = (id: string) => `${id}_letters`;

/** A word on a slip at its home in the upper box: it pops up there, or comes without a fuss where there was one. */
export function createWord(context: Context, { clean, fontSize, home, delay, ...size }: NewWord) {
  const { entityApi } = context.engine;
  const id = createCoreFactory(context).createContainer({ ...home, layer: LAYERS.word });
  drawSlip(context, id, size);
  const style = { ...wordStyle(fontSize), textColour: WORD_COLOUR };
  const letters = { text: clean, style, ...lettersOnSlip(fontSize), layer: 2 };
  createPartsOf(context, id).text('letters', letters);
  for (const part of [lettersOf(id), ...SLIP.map((name) => `${id}_${name}`)])
    entityApi.addComponent(part, createTween());
  makePiece(context, id, { name: clean, ...size });
  entityApi.addComponent(id, ['travel', { type: 'sjWord', params: { clean } }]);
  entityApi.getComponent(id, 'hitTest').state.enabled = false; // until it has popped up
  if (delay !== undefined) {
    createMotions(context).popIn(id, size, { delay, duration: ENTER });
    return;
  }
  const alpha = entityApi.getComponent(id, 'alpha');
  alpha.state.alpha = 0;
  entityApi.getComponent(id, 'tween').add({ target: alpha, duration: WRITE, values: { alpha: 1 } });
}

/** The word is written now: its slip is needed no more. */
export function dropSlip({ engine }: Context, id: string) {
  const { getComponent } = engine.entityApi;
  for (const part of SLIP.map((name) => `${id}_${name}`)) {
    const target = getComponent(part, 'alpha');
    getComponent(part, 'tween').add({ target, duration: WRITE, values: { alpha: 0 } });
  }
}
