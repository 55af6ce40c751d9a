import { type Container, Sprite, Texture } from 'pixi.js';
import { pixelDensity } from '../canvas/pixelDensity';
import { defineSystem } from '../declare';
import { logError } from '../logger';
import { applyTint, copyDisplay, isNewFor, pixelsFor, removeDeleted, writeSize } from './drawnObjects';
import { rasteriseSvg } from './rasteriseSvg';

/** Draws vector images at the canvas's own resolution, and again when that changes. */
export const create = () =>
  defineSystem({
    id: 'renderSVG',
    singleton: [
      { name: 'camera', component: 'camera' },
      { name: 'render', component: 'render' },
      { name: 'assets', component: 'assets' },
    ],
    entities: [{ name: 'svgs', components: ['display', 'svg'], optional: ['tint'] }],
    deleted: [{ name: 'deleted', components: ['display', 'svg'] }],
    state: { raster: new WeakMap<Container, string>() },
    system({ camera, render, assets, svgs, deleted, state }) {
      const { drawnSVGs } = render.state;
      const { stage, yScale } = camera.state;
      if (!stage) return;
      removeDeleted(drawnSVGs, deleted);
      for (const { id, display, svg, tint } of svgs) {
        drawnSVGs[id] ??= stage.addChild(new Sprite());
        const sprite = drawnSVGs[id];
        const scale = pixelsFor(display.state, yScale);
        const raster = `${scale}@${pixelDensity()}x`; // enlarging the page changes both, but not their product
        if (isNewFor(state.raster, sprite, raster) || sprite.texture === Texture.EMPTY)
          sprite.texture = textureOf(assets, svg.state.svgKey ?? '', { scale, raster }, id) ?? Texture.EMPTY;
        const { x, y, pivotX, pivotY } = display.state;
        copyDisplay(sprite, display.state, scale);
        // It grows and turns about its pivot, which keeps its place.
        sprite.pivot.set(pivotX * scale, pivotY * scale);
        sprite.position.set(x + pivotX, y + pivotY);
        writeSize(sprite, display.state);
        applyTint(sprite, tint);
      }
    },
  });

function textureOf(
  { state }: Components['assets'],
  key: string,
  { scale, raster }: { scale: number; raster: string },
  entityID: string,
) {
  const { rasterizedSvgs, svgString } = state;
  const cacheKey = `${key}_rescale_${raster}`;
  const svg = svgString[key];
  if (!svg && !rasterizedSvgs[cacheKey]) {
    logError('SvgString not found:', key, 'entity:', entityID);
    logError('Currently cached svgStrings are:', Object.keys(svgString));
    return;
  }
  rasterizedSvgs[cacheKey] ??= rasteriseSvg(svg ?? '', scale);
  return rasterizedSvgs[cacheKey];
}
