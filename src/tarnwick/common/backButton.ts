import type { Context } from '../core/context';
import type { ComponentRequest } from '../core/declare';
import { BACK_BTN_CONTAINER, createUIBackBtnFactory } from '../ui';
import { buttonScale, growButton } from './buttonRow';

type BackButton = {
  id: string;
  layer: number;
  components: readonly ComponentRequest[];
  /** Where a larger one would cover something: only what a finger finds of it grows on. */
  mostScale?: number;
};

/** The way back in the stage's top left corner. On a phone it is larger. */
export function createBackButton(context: Context, { mostScale = Infinity, ...button }: BackButton) {
  createUIBackBtnFactory(context).createUIBackBtn(button);
  const scale = buttonScale(context, BACK_BTN_CONTAINER.height);
  const drawn = Math.min(scale, mostScale);
  growButton(context, button.id, drawn, scale / drawn);
}
