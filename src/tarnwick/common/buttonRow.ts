import type { Context } from '../core/context';
import { createUIFactory, ICON_AND_TEXT_BUTTON, type IconRecord, type Swatch } from '../ui';

/** The least height at which a finger finds a button, in pixels of the page. */
const FINGER = 44;
/** A phone held upright shows the stage so small that larger ones would cover it. */
const MOST_SCALE = 2.5;

/** How much larger than elsewhere buttons of some height are on this screen. */
export function buttonScale(
  { tarnwick }: Pick<Context, 'tarnwick'>,
  height: number = ICON_AND_TEXT_BUTTON.height,
) {
  const { isTablet, actualHeight, virtualHeight } = tarnwick.meta;
  const scale = (FINGER * virtualHeight) / (height * actualHeight);
  return isTablet ? Math.min(MOST_SCALE, Math.max(1, scale)) : 1;
}

/** A button of the widget kit, larger, with all that a finger finds of it; `byParent` is what makes it larger already. */
export function growButton({ engine }: Pick<Context, 'engine'>, id: string, scale: number, byParent = 1) {
  const { getComponent, hasComponent, hasEntity } = engine.entityApi;
  getComponent(id, 'scale').setScale(scale);
  const { state: area } = getComponent(id, 'hitTest');
  area.rectWidth *= scale * byParent;
  area.rectHeight *= scale * byParent;
  const label = `${id}_text`;
  if (!hasEntity(label)) return;
  const type = hasComponent(label, 'text') ? 'text' : 'htmlText';
  getComponent(label, type).state.needsToInheritAncestorScaleForTextAlignment = true;
}

type Button = {
  tag: string;
  text: string;
  icon: IconRecord;
  invertedColours?: boolean;
  swatch?: Swatch;
  enterPressEnabled?: boolean;
};
type Place = { index: number; of: number; gap: number; y: number; layer: number };

/** One of some buttons in a row about the middle of the stage. On a phone, where the stage is small, they are larger. */
export function createButtonInRow(
  context: Context,
  { tag, ...look }: Button,
  { index, of: count, gap, y, layer }: Place,
) {
  const { engine, tarnwick } = context;
  const scale = buttonScale(context);
  const step = ICON_AND_TEXT_BUTTON.width * scale + gap;
  const x = (tarnwick.meta.virtualWidth + gap) / 2 + step * (index - count / 2);
  createUIFactory({ engine }).createFixedIconAndTextButton(tag, { style: { ...look, x, y, layer } });
  growButton(context, tag, scale);
}
