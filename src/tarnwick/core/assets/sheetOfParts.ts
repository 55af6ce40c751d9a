/**
 * Some sheets come as the parts of a figure and the places where its frames have them: hundreds of frames are then a few
 * kilobytes on the line. Here they become the picture that the sheet's list of frames speaks of.
 */
type Rectangle = readonly [x: number, y: number, width: number, height: number];
/** As SVG writes it. */
type Place = readonly [a: number, b: number, c: number, d: number, x: number, y: number];
/** A part, and the outline beyond which it does not show. */
type Layer = readonly [part: number, ...Place] | readonly [part: number, ...Place, outline: string, ...Place];
export type Build = {
  /** Of the sheet, in pixels. */
  size: readonly [width: number, height: number];
  /** Where each part lies in the image. */
  parts: readonly Rectangle[];
  /** Frames by their rectangle on the sheet, with their parts from back to front. */
  drawn: readonly { frame: Rectangle; layers: readonly Layer[] }[];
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
    for (const [index, a, b, c, d, e, f, outline, ...place] of layers) {
      const [x, y, wide, high] = parts[index] as Rectangle;
      brush.save();
      if (outline) {
        brush.setTransform(...(place as Place));
        brush.clip(new Path2D(outline));
      }
      brush.setTransform(a, b, c, d, e, f);
      brush.drawImage(image, x, y, wide, high, 0, 0, wide, high);
      brush.restore();
    }
    brush.restore();
  }
  return createImageBitmap(canvas);
}
