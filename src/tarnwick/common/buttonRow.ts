import type { Context } from '../core/context';
import { createUIFactory, ICON_AND_TEXT_BUTTON, type IconRecord, type Swatch } from '../ui';

/** The least height at which a finger finds a button, in pixels of the page. */
const FINGER = 44;

/** How much larger than elsewhere buttons of some height are on this screen. */
export function buttonScale(
  { tarnwick }: Pick<Context, 'tarnwick'>,
  height: number = ICON_AND_TEXT_BUTTON.height,
) {
  const { isTablet, actualHeight, virtualHeight } = tarnwick.meta;
  return isTablet ? Math.max(1, (FINGER * virtualHeight) / (height * actualHeight)) : 1;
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
  const { width, height } = ICON_AND_TEXT_BUTTON;
  const scale = buttonScale(context);
  const step = width * scale + gap;
  const x = (tarnwick.meta.virtualWidth + gap) / 2 + step * (index - count / 2);
  createUIFactory({ engine }).createFixedIconAndTextButton(tag, { style: { ...look, x, y, layer } });

  const { getComponent } = engine.entityApi;
  getComponent(tag, 'scale').setScale(scale);
  Object.assign(getComponent(tag, 'hitTest').state, { rectWidth: width * scale, rectHeight: height * scale });
  getComponent(`${tag}_text`, 'text').state.needsToInheritAncestorScaleForTextAlignment = true;
}
