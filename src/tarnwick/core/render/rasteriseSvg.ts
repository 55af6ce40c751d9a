import { CanvasSource, Rectangle, Texture } from 'pixi.js';
import { withVectorPicture } from '../assets/vectorPictures';
import { pixelDensity } from '../canvas/pixelDensity';

/** The size that the text of a vector image gives it; the browser tells it only once the image is decoded. */
function sizeOf(svg: string) {
  const tag = svg.match(/<svg[^>]*>/)?.[0] ?? '';
  const measure = (name: string) =>
    Number.parseFloat(tag.match(new RegExp(`\\s${name}="([^"]*)"`))?.[1] ?? '');
  const [, , boxWidth = 1, boxHeight = 1] = (tag.match(/\sviewBox="([^"]*)"/)?.[1] ?? '')
    .split(/[\s,]+/)
    .map(Number);
  return { width: measure('width') || boxWidth, height: measure('height') || boxHeight };
}

/**
 * Draws a percent-encoded vector image at its own size times the scale. The texture has its size at once and its
 * picture when the browser has read it.
 */
export function rasteriseSvg(encodedSvg: string, scale: number): Texture {
  const size = sizeOf(decodeURIComponent(encodedSvg));
  const [width, height] = [size.width * scale, size.height * scale];
  const canvas = document.createElement('canvas');
  const resolution = pixelDensity();
  canvas.width = Math.ceil(width * resolution);
  canvas.height = Math.ceil(height * resolution);
  const source = new CanvasSource({ resource: canvas, resolution });
  const draw = () =>
    withVectorPicture(encodedSvg, (picture) => {
      canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
      source.update();
    });
  draw();
  canvas.addEventListener('contextrestored', draw); // graphics that fail take the drawing with them
  // The picture fills whole pixels: a half-empty one at its edge would show as a seam between two pieces.
  return new Texture({ source, orig: new Rectangle(0, 0, width, height) });
}
