import { ROBOTO_AR } from '../../core/assets/fonts';
import {
  createHTMLTextComponent,
  createSvgComponent,
  createTextComponent,
} from '../../core/componentFactories';
import type { PageTextStyle } from '../../core/components/htmlText';
import { createUIBacking, createUIIcon, createUIStroke, createUITextField } from '../uiComponentFactories';
import type { DimensionRecord, IconRecord, SvgPart } from '../uiTypes';
import { iconDrawable } from './icon';
import {
  type ButtonStyle,
  buttonComponents,
  coloursOf,
  composeWidget,
  mergeStyles,
  placeWithin,
  type WidgetRequest,
} from './widget';

type FixedButtonStyle = ButtonStyle & {
  /** False builds a picture of the button that nobody can press. */
  isButton?: boolean;
};
export type FixedIconButtonStyle = FixedButtonStyle & {
  icon: IconRecord;
  iconScale?: number;
  iconX?: number | null;
  iconY?: number | null;
};
export type FixedTextButtonStyle = FixedButtonStyle & {
  text?: string;
  textStyle?: Partial<PageTextStyle>;
  textX?: number | null;
  /** False for a button on a popup: its label lies on the page, above the canvas. All others dim with their button. */
  isAllowedToBeHiddenByPopups?: boolean;
};
export type FixedIconAndTextButtonStyle = FixedTextButtonStyle & { icon: IconRecord };

const defaults = { invertedColours: false, isButton: true, enterPressEnabled: false, iconScale: 1 };
const labelDefaults = {
  ...defaults,
  isAllowedToBeHiddenByPopups: true,
  textStyle: { fontSize: 17, alignH: 'center', alignV: 'center', fontFamily: ROBOTO_AR },
} satisfies FixedTextButtonStyle;

function sizesOf<Sizes extends DimensionRecord>({ tag, hardcodedStyle }: WidgetRequest<unknown, Sizes>) {
  if (!hardcodedStyle?.svgs.backing) throw new Error(`Button has no sizes: ${tag}`);
  return { ...hardcodedStyle, backing: hardcodedStyle.svgs.backing };
}

/** Begins a button of a fixed size: a shape and, under it, a larger one that shows as its rim. */
function composeFixedButton(request: WidgetRequest<unknown>, style: FixedButtonStyle, needsRim: boolean) {
  const { width, height, backing, svgs } = sizesOf(request);
  if (needsRim && !svgs.stroke) throw new Error(`Button has no outline: ${request.tag}`);
  const { primary, secondary } = coloursOf(style);
  const own = style.isButton ? buttonComponents(width, height, style) : [];
  const widget = composeWidget(request, style, own);
  const drawable = ({ svgKey }: SvgPart) => createSvgComponent(svgKey);
  widget.add('backing', {
    marker: createUIBacking(),
    tint: primary,
    layer: 2,
    drawable: drawable(backing),
  });
  if (svgs.stroke)
    widget.add('stroke', {
      marker: createUIStroke(),
      tint: secondary,
      layer: 1,
      drawable: drawable(svgs.stroke),
    });

  return {
    recipe: widget.recipe,
    addIcon({ icon, iconX, iconY, iconScale }: FixedIconButtonStyle) {
      widget.add('icon', {
        marker: createUIIcon(),
        tint: secondary,
        layer: 3,
        x: placeWithin(width, icon.width, iconX),
        y: placeWithin(height, icon.height, iconY),
        scale: iconScale,
        drawable: iconDrawable(icon, `Button icon does not have a texture or svg: ${request.tag}`),
      });
    },
    addLabel({ text, textStyle, textX, isAllowedToBeHiddenByPopups }: FixedTextButtonStyle, layer: number) {
      // Beside an icon it has the room up to the pill's round end.
      const maxWidth = textX ? width - textX - height / 4 : width;
      const style = { ...textStyle, maxWidth, maxHeight: height };
      widget.add('text', {
        marker: createUITextField(),
        tint: secondary,
        layer,
        x: textX ?? 0,
        drawable: isAllowedToBeHiddenByPopups
          ? createTextComponent({ text, style: { ...style, trim: false } }) // all words stand on one line
          : createHTMLTextComponent({ text, style, isAllowedToBeHiddenByPopups }),
      });
    },
  };
}

/** A disc with an icon. */
export function fixedIconButtonRecipe(request: WidgetRequest<FixedIconButtonStyle>) {
  const style = mergeStyles<FixedIconButtonStyle>(defaults, request.style);
  const { recipe, addIcon } = composeFixedButton(request, style, false);
  addIcon(style);
  return recipe;
}

/** A white pill with a coloured rim and label; `invertedColours` false turns the colours round. */
export function fixedTextButtonRecipe(request: WidgetRequest<FixedTextButtonStyle>) {
  const own = { ...labelDefaults, invertedColours: true };
  const style = mergeStyles<FixedTextButtonStyle>(own, request.style, request.hardcodedStyle);
  const { recipe, addLabel } = composeFixedButton(request, style, true);
  addLabel(style, 3);
  return recipe;
}

/** A pill with an icon before its label. */
export function fixedIconAndTextButtonRecipe(request: WidgetRequest<FixedIconAndTextButtonStyle>) {
  const style = mergeStyles<FixedIconAndTextButtonStyle>(
    labelDefaults,
    request.style,
    request.hardcodedStyle,
  );
  const { recipe, addIcon, addLabel } = composeFixedButton(request, style, true);
  addLabel(style, 4);
  addIcon({ ...style, iconScale: 1 });
  return recipe;
}
