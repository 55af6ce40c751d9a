import { createTextComponent, createTexture } from '../../core/componentFactories';
import type { CanvasTextStyle } from '../../core/components/text';
import { createUIFeedback, createUITextField } from '../uiComponentFactories';
import { feedback } from '../uiConstants';
import { CORRECT_SWATCH } from '../uiPalettes';
import { addBacking, addOutline, buildStrip, widthOf } from './strip';
import { type ColouredStyle, coloursOf, composeWidget, mergeStyles, type WidgetRequest } from './widget';

export type FeedbackStyle = ColouredStyle & {
  height?: number;
  /** At least that of the ends. */
  width?: number;
  /** How far below its place the banner starts to slide in. */
  pokeY?: number;
  requiresBacking?: boolean;
  requiresStroke?: boolean;
  requiresLeftEnd?: boolean;
  requiresRightEnd?: boolean;
  textStyle?: Partial<CanvasTextStyle>;
  textX?: number | null;
  textY?: number | null;
};

const defaults = {
  x: 0,
  y: 0,
  height: feedback.height,
  width: 0,
  pokeY: 0,
  requiresBacking: true,
  requiresStroke: true,
  requiresLeftEnd: true,
  requiresRightEnd: true,
  swatch: CORRECT_SWATCH,
  textStyle: { fontSize: 60, alignH: 'center', alignV: 'center' },
} satisfies FeedbackStyle;

/** The first text; the message comes when the banner is revealed. */
const UNREVEALED_TEXT = 'batman';

const end = (isThere: boolean, texture: string, width: number) =>
  isThere ? { width, drawable: createTexture(texture) } : undefined;

/** The banner that slides out from behind an answer field. */
export function feedbackRecipe(request: WidgetRequest<FeedbackStyle>) {
  const style = mergeStyles<FeedbackStyle & typeof defaults>(defaults, request.style);
  const { height, requiresLeftEnd, requiresRightEnd, textX, textY } = style;
  const { primary, secondary } = coloursOf(style);
  const ends = {
    left: end(requiresLeftEnd, feedback.leftTexture, feedback.leftWidth),
    right: end(requiresRightEnd, feedback.rightTexture, feedback.rightWidth),
  };
  const width = Math.max(style.width, widthOf(ends));
  const backing = buildStrip({ x: 0, y: 0, width, height, ...ends });

  const rim = style.requiresStroke ? feedback.strokeLeftWidth - feedback.leftWidth : 0;
  const slide = createUIFeedback({ hiddenY: style.y + style.pokeY + rim, revealedY: style.y });
  const { recipe, add } = composeWidget(request, style, [slide]);

  if (style.requiresBacking) addBacking(add, backing, primary);
  if (style.requiresStroke) {
    const outerEnds = {
      left: end(requiresLeftEnd, feedback.strokeLeftTexture, feedback.strokeLeftWidth),
      right: end(requiresRightEnd, feedback.strokeRightTexture, feedback.strokeLeftWidth),
    };
    const outerWidth = backing.middleWidth + widthOf(outerEnds);
    const x = ends.left ? -rim : 0;
    const outline = buildStrip({ x, y: -rim, width: outerWidth, height: height + 2 * rim, ...outerEnds });
    addOutline(add, outline, secondary);
  }
  const x = textX ?? backing.middleX;
  const maxWidth = backing.middleX + backing.middleWidth - x;
  const textStyle = { ...style.textStyle, maxWidth, maxHeight: height };
  add('text', {
    marker: createUITextField(),
    tint: secondary,
    layer: 3,
    x,
    y: textY ?? 0,
    drawable: createTextComponent({ text: UNREVEALED_TEXT, style: textStyle }),
  });
  return recipe;
}
