import { type Container, Text, type TextStyle } from 'pixi.js';
import { pixelDensity } from '../canvas/pixelDensity';
import type { CanvasTextStyle } from '../components/text';
import { defineSystem } from '../declare';
import {
  applyTint,
  copyDisplay,
  isNewFor,
  pixelsFor,
  placeInBox,
  removeDeleted,
  writeSize,
} from './drawnObjects';
import { countFontArrivals } from './fontArrivals';
import { toRendererStyle } from './textStyle';

/** Gives how far the middle of a text has risen that was drawn smaller to stay in its box. */
function fitIntoBox(drawn: Text, { shrinkToFit, maxWidth, alignV }: CanvasTextStyle) {
  if (!shrinkToFit || drawn.width <= maxWidth) return 0;
  const { width, height, scale } = drawn;
  scale.set((scale.x * maxWidth) / width, (scale.y * maxWidth) / width);
  return alignV === 'top' ? (height - drawn.height) / 2 : 0;
}

/** On a fine screen the renderer draws a trimmed text too far to the left, and too high, by part of its padding. */
const driftOf = ({ padding, trim }: TextStyle) => (trim ? padding / pixelDensity() - padding : 0);

/** Draws texts in web fonts at the canvas's own resolution, and again when that, or the font, changes. */
export const create = () =>
  defineSystem({
    id: 'renderText',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'render', component: 'render' },
    ],
    entities: [{ name: 'texts', components: ['display', 'text'], optional: ['tint'] }],
    deleted: [{ name: 'deleted', components: ['display', 'text'] }],
    state: { scales: new WeakMap<Container, number>(), fonts: new WeakMap<Container, number>() },
    system({ camera, render, texts, deleted, state }) {
      const { drawnTexts } = render.state;
      const { stage, yScale } = camera.state;
      if (!stage) return;
      removeDeleted(drawnTexts, deleted);
      for (const { id, display, text, tint } of texts) {
        drawnTexts[id] ??= stage.addChild(new Text());
        const drawn = drawnTexts[id];
        drawn.text = text.state.text;
        const scale = pixelsFor(display.state, yScale);
        const hasNewScale = isNewFor(state.scales, drawn, scale);
        const hasNewFonts = isNewFor(state.fonts, drawn, countFontArrivals());
        if (hasNewScale || hasNewFonts || text.state.styleUpdated)
          drawn.style = toRendererStyle(text.state.style, scale);
        drawn.pivot.set(driftOf(drawn.style));
        text.state.textUpdated = false;
        text.state.styleUpdated = false;
        copyDisplay(drawn, display.state, scale);
        const rise = fitIntoBox(drawn, text.state.style);
        writeSize(drawn, display.state);
        placeInBox(drawn, display.state, text.state);
        drawn.y += rise;
        applyTint(drawn, tint);
      }
    },
  });
