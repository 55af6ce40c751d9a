import { createSvgComponent, createTexture } from '../../core/componentFactories';
import { createUIIcon } from '../uiComponentFactories';
import type { IconRecord } from '../uiTypes';
import { type ColouredStyle, coloursOf, composeWidget, mergeStyles, type WidgetRequest } from './widget';

export type IconStyle = ColouredStyle & { icon: IconRecord; iconScale?: number };

/** What an icon shows: a frame of a sheet or its vector art. */
export function iconDrawable(icon: IconRecord, complaint: string) {
  if ('texture' in icon) return createTexture(icon.texture);
  if (!icon.svgs?.icon) throw new Error(complaint);
  return createSvgComponent(icon.svgs.icon.svgKey);
}

/** An icon in the colour of a button's decoration. */
export function iconRecipe(request: WidgetRequest<IconStyle>) {
  const style = mergeStyles<IconStyle>({ iconScale: 1 }, request.style);
  const complaint = `Icon does not have a texture or svg: ${request.tag}`;
  const { recipe, add } = composeWidget(request, style);
  add('icon', {
    marker: createUIIcon(),
    tint: coloursOf(style).secondary,
    layer: 2,
    scale: style.iconScale,
    drawable: iconDrawable(style.icon, complaint),
  });
  return recipe;
}
