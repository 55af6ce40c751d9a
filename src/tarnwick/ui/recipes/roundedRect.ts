import { createTexture } from '../../core/componentFactories';
import { createUIBacking } from '../uiComponentFactories';
import {
  roundedRectBottomLeft,
  roundedRectBottomRight,
  roundedRectTopLeft,
  roundedRectTopRight,
} from '../uiConstants';
import { buildStrip, type Piece } from './strip';
import { composeWidget, type PlacedStyle, type WidgetRequest } from './widget';

type Corner = { texture: string; width: number; height: number };

export type RoundedRectStyle = PlacedStyle & {
  width: number;
  height: number;
  bgColour: string;
  // Null makes the corner square.
  topLeft?: Corner | null;
  topRight?: Corner | null;
  bottomLeft?: Corner | null;
  bottomRight?: Corner | null;
};

const end = (corner: Corner | null) =>
  corner ? { width: corner.width, drawable: createTexture(corner.texture) } : undefined;

/** A filled panel: a row with the upper corners, the body, and a row with the lower corners. */
export function roundedRectRecipe(request: WidgetRequest<RoundedRectStyle>) {
  const corners = {
    topLeft: roundedRectTopLeft,
    topRight: roundedRectTopRight,
    bottomLeft: roundedRectBottomLeft,
    bottomRight: roundedRectBottomRight,
  };
  const style = { ...corners, ...request.style } as typeof corners & RoundedRectStyle;
  const { width, height, bgColour } = style;
  const row = roundedRectTopLeft.height;
  const { recipe, add } = composeWidget(request, style, [], false);
  const addPiece = (name: string, piece: Piece | undefined) =>
    piece && add(name, { ...piece, marker: createUIBacking(), tint: bgColour, layer: 0 });

  const top = { left: end(style.topLeft), right: end(style.topRight) };
  const upper = buildStrip({ x: 0, y: 0, width, height: row, ...top });
  const body = buildStrip({ x: 0, y: row, width, height: height - 2 * row });
  const bottom = { left: end(style.bottomLeft), right: end(style.bottomRight) };
  const lower = buildStrip({ x: 0, y: height - row, width, height: row, ...bottom });
  addPiece('topLeft', upper.left);
  addPiece('top', upper.middle);
  addPiece('topRight', upper.right);
  addPiece('middle', body.middle);
  addPiece('bottomLeft', lower.left);
  addPiece('bottom', lower.middle);
  addPiece('bottomRight', lower.right);
  return recipe;
}
