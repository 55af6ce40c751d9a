import { createMotions } from '../../common/motions';
import type { Point } from '../../common/pointHelpers';
import { createCoreFactory } from '../../core/componentFactories';
import type { Context } from '../../core/context';
import { makePiece } from '../common/pieces';
import { heightOfWord, wordStyle } from './layout';

const LAYER = 600;
/** In the upper box, and where it has its place in the sentence. */
export const WORD_COLOUR = '#096999';
export const PLACED_COLOUR = '#05354D';
const ENTER = 0.75; // seconds

type NewWord = { clean: string; fontSize: number; width: number; home: Point; delay: number };

/** Pops up at its home in the upper box. */
export function createWord(context: Context, { clean, fontSize, width, home, delay }: NewWord) {
  const { entityApi } = context.engine;
  const style = { ...wordStyle(fontSize), textColour: WORD_COLOUR };
  const id = createCoreFactory(context).createText({ text: clean, style, ...home, layer: LAYER });
  const size = { width, height: heightOfWord(fontSize) };
  makePiece(context, id, { name: clean, ...size });
  entityApi.addComponent(id, ['travel', { type: 'sjWord', params: { clean } }]);
  entityApi.getComponent(id, 'hitTest').state.enabled = false; // until it has popped up
  createMotions(context).popIn(id, size, { delay, duration: ENTER });
}
