import {
  createAlpha,
  createDisplay,
  createLayer,
  createPosition,
  createScale,
  createTextComponent,
  createTexture,
  createTint,
  createTween,
  createVisible,
} from '../../core/componentFactories';
import type { CanvasTextStyle } from '../../core/components/text';
import { createUIComponent, createUIImage, createUITextField } from '../uiComponentFactories';
import { input } from '../uiConstants';
import {
  type ColouredStyle,
  composeWidget,
  mergeStyles,
  type PlacedStyle,
  placeWithin,
  type Recipe,
  swatchOf,
  type WidgetRequest,
} from './widget';

export type TextStyle = PlacedStyle & {
  text?: string;
  textStyle?: Partial<CanvasTextStyle>;
  textColour?: string;
  /** Of the box in which the text is aligned; without one it is aligned to its position. */
  width?: number;
};

const textDefaults = {
  textStyle: { fontSize: 60, alignH: 'center', alignV: 'center' },
  textColour: 'black',
  width: 0,
} satisfies TextStyle;

/** One text on the canvas. Without a text there is no entity. */
export function textRecipe({ tag, id, style, userData, components }: WidgetRequest<TextStyle>): Recipe {
  const { text, textStyle, textColour, width, x, y, layer, visible, alpha } = mergeStyles<TextStyle>(
    textDefaults,
    style,
  );
  if (!text) return {};
  const own = [
    createDisplay(),
    createScale(),
    createTween(),
    createUIComponent({ tag, userData }),
    createLayer(layer),
    createTint(textColour),
    createVisible(visible),
    createAlpha(alpha),
    createPosition({ x, y }),
    createTextComponent({ text, style: { ...textStyle, maxWidth: width } }),
  ];
  return { text: { id: id ?? tag, components: [...own, ...components] } };
}

export type ImageStyle = PlacedStyle & {
  texture: string;
  scaleX?: number;
  scaleY?: number;
  tint?: string | null;
};

/** One sprite. */
export function imageRecipe({ tag, id, style, userData, components }: WidgetRequest<ImageStyle>): Recipe {
  const { texture, scaleX, scaleY, tint, x, y, layer, visible, alpha } = style ?? ({} as ImageStyle);
  const own = [
    createDisplay(),
    createTween(),
    createUIComponent({ tag, userData }),
    createUIImage(),
    createScale({ scaleX, scaleY }),
    createLayer(layer),
    createVisible(visible),
    createAlpha(alpha),
    createTint(tint),
    createPosition({ x, y }),
    createTexture(texture),
  ];
  return { image: { id: id ?? tag, components: [...own, ...components] } };
}

/** The box of a text that lies in an answer field. Null centres it; its size is that of the field. */
export type FieldBox = {
  width?: number;
  textWidth?: number | null;
  textHeight?: number | null;
  textX?: number | null;
  textY?: number | null;
};
const FIELD_TEXT_MARGIN = 15;

/** Both what is typed in an answer field and what is shown in its place lie here. */
export function placeInField({ width = 0, textWidth, textHeight, textX = 0, textY = 0 }: FieldBox) {
  const size = { width: textWidth ?? width - FIELD_TEXT_MARGIN, height: textHeight ?? input.height };
  return {
    ...size,
    x: placeWithin(width, size.width, textX),
    y: placeWithin(input.height, size.height, textY),
  };
}

/** Texts in a field have the colour of its frame, or of its decoration when the colours are not inverted. */
export const fieldTextColour = (style: ColouredStyle) =>
  style.invertedColours ? swatchOf(style).defaultColour : swatchOf(style).decoratorColour;

export type DynamicTextStyle = ColouredStyle &
  FieldBox & { text?: string; textStyle?: Partial<CanvasTextStyle> };

/** Shows an answer where it was typed. */
export function dynamicTextRecipe(request: WidgetRequest<DynamicTextStyle>) {
  const style = mergeStyles<DynamicTextStyle>({ text: '.', invertedColours: true }, request.style);
  const { x, y } = placeInField(style);
  const { recipe, add } = composeWidget(request, style);
  add('text', {
    marker: createUITextField(),
    tint: fieldTextColour(style),
    layer: 1,
    x,
    y,
    drawable: createTextComponent({ text: style.text, style: style.textStyle }),
  });
  return recipe;
}
