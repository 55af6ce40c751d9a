import { Text, type TextStyleOptions } from 'pixi.js';
import type { CanvasTextStyle } from '../components/text';

export type { CanvasTextStyle as TextStyle };

/** Letters of the school fonts reach beyond what the renderer measures: by so much of their size at most. */
const OVERSHOOT = 0.35;

/** The renderer's own style for a text that is drawn at a scale and shown at its inverse: so it stays sharp. */
export function toRendererStyle(style: CanvasTextStyle, scale: number): TextStyleOptions {
  return {
    fontFamily: style.fontFamily,
    fontSize: style.fontSize * scale,
    fontStyle: style.fontStyle as NonNullable<TextStyleOptions['fontStyle']>,
    fontWeight: String(style.fontWeight) as NonNullable<TextStyleOptions['fontWeight']>,
    fill: style.fill,
    letterSpacing: style.letterSpacing,
    align: style.alignH,
    wordWrap: style.wordWrap,
    wordWrapWidth: style.maxWidth * scale,
    trim: style.trim,
    padding: Math.ceil(style.fontSize * scale * OVERSHOOT),
    ...(style.lineHeight && { lineHeight: style.lineHeight * scale }),
    ...(style.strokeThickness > 0 && {
      stroke: { color: style.stroke, width: style.strokeThickness * scale, join: 'round' },
    }),
    ...(style.dropShadow && {
      dropShadow: {
        color: style.dropShadowColor,
        alpha: style.dropShadowAlpha,
        blur: style.dropShadowBlur,
        distance: style.dropShadowDistance * scale,
        angle: style.dropShadowAngle ?? Math.PI / 6,
      },
    }),
  };
}

/** The size in stage units at which a text will be drawn. */
export function measureText(text: string, style: CanvasTextStyle, scale: number, renderScale: number) {
  const drawn = new Text({ text, style: toRendererStyle(style, renderScale) });
  const { width, height } = drawn.getSize();
  drawn.destroy();
  return { width: (width * scale) / renderScale, height: (height * scale) / renderScale };
}
