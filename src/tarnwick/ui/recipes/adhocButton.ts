import { ROBOTO_AR } from '../../core/assets/fonts';
import { createSvgComponent, createTextComponent } from '../../core/componentFactories';
import type { CanvasTextStyle } from '../../core/components/text';
import { createUIIcon, createUITextField } from '../uiComponentFactories';
import { adhocButton } from '../uiConstants';
import type { IconRecord } from '../uiTypes';
import { iconDrawable } from './icon';
import { addBacking, addOutline, buildStrip, type StripEnd, type StripEnds, widthOf } from './strip';
import {
  type ButtonStyle,
  buttonComponents,
  coloursOf,
  composeWidget,
  mergeStyles,
  placeWithin,
  type WidgetRequest,
} from './widget';

export type AdhocButtonStyle = ButtonStyle & {
  height?: number;
  /** Of the backing; at least that of the ends. */
  width?: number;
  requiresBacking?: boolean;
  requiresStroke?: boolean;
  /** Without one, that side is straight. */
  requiresLeftEnd?: boolean;
  requiresRightEnd?: boolean;
  strokeThickness?: number;
  text?: string;
  textStyle?: Partial<CanvasTextStyle>;
  textX?: number | null;
  icon?: IconRecord;
  iconScale?: number;
  iconX?: number | null;
};

const defaults = {
  height: adhocButton.height,
  requiresBacking: true,
  requiresStroke: true,
  requiresLeftEnd: true,
  requiresRightEnd: true,
  strokeThickness: adhocButton.strokeThickness,
  textStyle: { fontSize: 60, alignH: 'center', alignV: 'center', fontFamily: ROBOTO_AR },
  iconScale: 1,
  enterPressEnabled: true,
} satisfies AdhocButtonStyle;

/** The half discs of a button as high as asked; an outline's are concentric with them. */
function endsOf(style: typeof defaults, height: number): StripEnds {
  const scale = height / adhocButton.height;
  const end = ({ width, svgs }: typeof adhocButton.leftEnd): StripEnd => ({
    width: width * scale,
    scale,
    drawable: createSvgComponent(svgs.icon.svgKey),
  });
  return {
    left: style.requiresLeftEnd ? end(adhocButton.leftEnd) : undefined,
    right: style.requiresRightEnd ? end(adhocButton.rightEnd) : undefined,
  };
}

/** A button as wide and high as its caller wants it. */
export function adhocButtonRecipe(request: WidgetRequest<AdhocButtonStyle>) {
  const style = mergeStyles<AdhocButtonStyle & typeof defaults>(defaults, request.style);
  const { height, text, icon } = style;
  const { primary, secondary } = coloursOf(style);
  const ends = endsOf(style, height);
  const width = Math.max(style.width ?? 0, widthOf(ends));
  const backing = buildStrip({ x: 0, y: 0, width, height, ...ends });

  const rim = style.requiresStroke ? style.strokeThickness : 0;
  const place = { ...style, x: (style.x ?? 0) + rim, y: (style.y ?? 0) + rim };
  const { recipe, add } = composeWidget(request, place, buttonComponents(width, height, style));

  if (style.requiresBacking) addBacking(add, backing, primary);
  if (style.requiresStroke) {
    const outerHeight = height + 2 * rim;
    const outerEnds = endsOf(style, outerHeight);
    const outerWidth = backing.middleWidth + widthOf(outerEnds);
    const x = ends.left ? -rim : 0;
    const outline = buildStrip({ x, y: -rim, width: outerWidth, height: outerHeight, ...outerEnds });
    addOutline(add, outline, secondary);
  }
  if (text) {
    const textStyle = { ...style.textStyle, maxWidth: backing.middleWidth, maxHeight: height };
    add('text', {
      marker: createUITextField(),
      tint: secondary,
      layer: 4,
      x: style.textX ?? backing.middleX,
      drawable: createTextComponent({ text, style: textStyle }),
    });
  }
  if (icon)
    add('icon', {
      marker: createUIIcon(),
      tint: secondary,
      layer: 3,
      x: placeWithin(width, icon.width, style.iconX),
      y: placeWithin(height, icon.height),
      scale: style.iconScale,
      drawable: iconDrawable(icon, `Button icon does not have a texture or svg: ${request.tag}`),
    });
  return recipe;
}
