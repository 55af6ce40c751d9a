import type { TestView } from './startView';

/** Reads the colour at a place of the stage: six digits, or "none" where nothing is drawn. */
export async function readPixels(view: TestView) {
  const picture = await createImageBitmap(await (await fetch(await view.picture())).blob());
  const canvas = new OffscreenCanvas(picture.width, picture.height);
  const context = canvas.getContext('2d', { willReadFrequently: true }) as OffscreenCanvasRenderingContext2D;
  context.drawImage(picture, 0, 0);
  const { xScale, yScale } = view.singleton('camera').state;
  return (x: number, y: number) => {
    const [red = 0, green = 0, blue = 0, alpha] = context.getImageData(x * xScale, y * yScale, 1, 1).data;
    if (alpha === 0) return 'none';
    return [red, green, blue].map((part) => part.toString(16).padStart(2, '0')).join('');
  };
}
