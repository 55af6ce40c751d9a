/** Page elements that lie over the canvas, in the view's own overlay. That begins directly below the canvas. */
import type { TarnwickMeta } from '../context';
import type { Display } from './drawnObjects';

type Camera = Components['camera']['state'];

export const leftOf = ({ x }: Display, { xScale }: Camera, meta: TarnwickMeta) =>
  x * xScale + meta.deltaWidthBetweenContainerDivAndCanvasDiv / 2;
export const topOf = ({ y }: Display, { xScale, actualHeight }: Camera) => y * xScale - actualHeight;

/** Their text takes the tint; without one it is black. */
export function colourOf(tint?: Components['tint']) {
  const hex = tint?.state.hex ?? 0;
  if (tint) tint.state.hexUpdated = false;
  return `#${hex.toString(16).padStart(6, '0')}`;
}
