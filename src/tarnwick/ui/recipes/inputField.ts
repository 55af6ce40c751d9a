import {
  createClick,
  createHitTest,
  createInputTextComponent,
  createTexture,
} from '../../core/componentFactories';
import { TYPE_RECT } from '../../core/components/hitTestTypes';
import type { InputTextStyle } from '../../core/components/inputText';
import { createUITextField } from '../uiComponentFactories';
import { input } from '../uiConstants';
import { addBacking, addOutline, buildStrip } from './strip';
import { type FieldBox, fieldTextColour, placeInField } from './text';
import { type ColouredStyle, coloursOf, composeWidget, mergeStyles, type WidgetRequest } from './widget';

const pressable = (width: number) => [
  createClick(),
  createHitTest({ type: TYPE_RECT, width, height: input.height }),
];

export type InputBackingStyle = ColouredStyle & { width: number };

/** The white frame behind an answer: its outline lies on it, a little inside its edge. */
export function inputBackingRecipe(request: WidgetRequest<InputBackingStyle>) {
  const style = mergeStyles<InputBackingStyle>({ invertedColours: true }, request.style);
  const { width } = style;
  const { primary, secondary } = coloursOf(style);
  const { recipe, add } = composeWidget(request, style, pressable(width));
  const backing = buildStrip({
    x: 0,
    y: 0,
    width,
    height: input.height,
    left: { width: input.leftWidth, drawable: createTexture(input.leftTexture) },
    right: { width: input.rightWidth, drawable: createTexture(input.rightTexture) },
  });
  const inset = (input.height - input.strokeHeight) / 2;
  const outline = buildStrip({
    x: inset,
    y: inset,
    width: width - 2 * inset,
    height: input.strokeHeight,
    left: { width: input.strokeLeftWidth, drawable: createTexture(input.strokeLeftTexture) },
    middle: createTexture(input.strokeMiddleTexture),
    right: { width: input.strokeLeftWidth, drawable: createTexture(input.strokeRightTexture) },
  });
  addBacking(add, backing, primary, 1);
  addOutline(add, outline, secondary, 2);
  return recipe;
}

export type InputTextWidgetStyle = ColouredStyle &
  FieldBox & { width: number; textStyle?: Partial<InputTextStyle> };

/** The page's text field that lies in the frame. */
export function inputTextRecipe(request: WidgetRequest<InputTextWidgetStyle>) {
  const own = { textStyle: { placeholder: '' }, invertedColours: true };
  const style = mergeStyles<InputTextWidgetStyle>(own, request.style);
  const { x, y, width, height } = placeInField(style);
  const { recipe, add } = composeWidget(request, style, pressable(style.width));
  add('text', {
    marker: createUITextField(),
    tint: fieldTextColour(style),
    layer: 1,
    x,
    y,
    drawable: createInputTextComponent({ ...style.textStyle, width, height }),
  });
  return recipe;
}
