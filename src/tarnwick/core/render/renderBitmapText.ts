import { BitmapText, type Container, type TextStyleOptions } from 'pixi.js';
import type { BitmapTextStyle } from '../components/bitmapText';
import { defineSystem } from '../declare';
import { applyTint, copyDisplay, isNewFor, placeInBox, removeDeleted, writeSize } from './drawnObjects';

/** Draws texts from the glyphs of bitmap fonts. Of their style only the sizes change later, with the stage. */
export const create = () =>
  defineSystem({
    id: 'renderBitmapText',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'render', component: 'render' },
    ],
    entities: [{ name: 'texts', components: ['display', 'bitmapText'], optional: ['tint'] }],
    deleted: [{ name: 'deleted', components: ['display', 'bitmapText'] }],
    state: { scales: new WeakMap<Container, number>() },
    system({ camera, render, texts, deleted, state }) {
      const { drawnBitmapTexts } = render.state;
      const { stage, yScale } = camera.state;
      if (!stage) return;
      removeDeleted(drawnBitmapTexts, deleted);
      for (const { id, display, bitmapText, tint } of texts) {
        const { text, style } = bitmapText.state;
        drawnBitmapTexts[id] ??= stage.addChild(new BitmapText({ style: toRendererStyle(style, yScale) }));
        const drawn = drawnBitmapTexts[id];
        drawn.text = text;
        bitmapText.state.textUpdated = false;
        if (isNewFor(state.scales, drawn, yScale)) {
          drawn.style.fontSize = style.fontSize * yScale;
          drawn.style.wordWrapWidth = style.maxWidth * yScale;
        }
        copyDisplay(drawn, display.state, yScale);
        writeSize(drawn, display.state);
        placeInBox(drawn, display.state, bitmapText.state);
        applyTint(drawn, tint);
      }
    },
  });

const toRendererStyle = (style: BitmapTextStyle, scale: number): TextStyleOptions => ({
  fontFamily: style.fontName,
  fontSize: style.fontSize * scale,
  letterSpacing: style.letterSpacing,
  align: style.alignH,
  wordWrap: style.maxWidth > 0,
  wordWrapWidth: style.maxWidth * scale,
});
