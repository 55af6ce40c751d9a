/**
 * Some sheets come as the parts of a figure and the places where its frames have them: hundreds of frames are then a few
 * kilobytes on the line. Here they become the picture that the sheet's list of frames speaks of.
 */
type Rectangle = readonly [x: number, y: number, width: number, height: number];
/** As SVG writes it. */
type Place = readonly [a: number, b: number, c: number, d: number, x: number, y: number];
export type Build = {
  /** Of the sheet, in pixels. */
  size: readonly [width: number, height: number];
  /** Where each part lies in the image. */
  parts: readonly Rectangle[];
  /** Frames by their rectangle on the sheet, with their parts from back to front. */
  drawn: readonly { frame: Rectangle; layers: readonly (readonly [part: number, ...Place])[] }[];
};

export function putTogether(image: CanvasImageSource, { size: [width, height], parts, drawn }: Build) {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const brush = canvas.getContext('2d');
  if (!brush) throw new Error('There is no memory for a sheet');
  brush.imageSmoothingQuality = 'medium';
  for (const { frame, layers } of drawn) {
    brush.save();
    brush.beginPath();
    brush.rect(...frame);
    brush.clip();
    for (const [index, ...place] of layers) {
      const [x, y, wide, high] = parts[index] as Rectangle;
      brush.setTransform(...place);
      brush.drawImage(image, x, y, wide, high, 0, 0, wide, high);
    }
    brush.restore();
  }
  return createImageBitmap(canvas);
}
