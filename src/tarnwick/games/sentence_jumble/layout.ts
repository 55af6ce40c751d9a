import { createTextEstimator } from '../../common/textEstimator';
import type { Context } from '../../core/context';
import { layLines } from '../common/sentence';

/** On the stage at 1024 by 768: the boxes, and the room for text in them. */
export const BOX = {
  upper: { x: 29, y: 128, width: 966, height: 314 },
  lower: { x: 29, y: 492, width: 966, height: 248 },
};
const MARGIN = 16;
const TEXT_WIDTH = BOX.upper.width - 2 * MARGIN;

/** As large as both boxes allow. */
const FONT_SIZES = [60, 55, 50, 45, 42, 40, 37, 35, 32, 29, 27, 25, 23, 21, 20, 18, 16, 14, 12];
const MEASURED_AT = 100;
const LINE = 1.165; // of the font size
const GAP = 0.29;

export const wordStyle = (fontSize: number) => ({ fontSize, alignH: 'left', trim: false }) as const;

/** How wide each text would be at a font size of 1. */
export function measureWords(context: Context, texts: readonly string[], camera: Components['camera']) {
  const { estimateInitialDimensions } = createTextEstimator(context);
  const style = wordStyle(MEASURED_AT);
  return texts.map((text) => estimateInitialDimensions(text, style, 1, camera).width / MEASURED_AT);
}

type Box = keyof typeof BOX;
/** Where words lie in a box, in the 1024 by 768 layout. */
export function placesIn(box: Box, widths: readonly number[], fontSize: number) {
  const { places } = layLines(
    widths.map((width) => width * fontSize),
    GAP * fontSize,
    TEXT_WIDTH,
  );
  const { x, y } = BOX[box];
  return places.map((place) => ({
    x: x + MARGIN + Math.round(place.x),
    y: y + MARGIN + Math.round(place.line * LINE * fontSize),
  }));
}

export function fontSizeFor(bank: readonly number[], sentence: readonly number[]) {
  const fits = (box: Box, widths: readonly number[]) => (fontSize: number) => {
    const last = placesIn(box, widths, fontSize).at(-1);
    const isTooWide = widths.some((width) => width * fontSize > TEXT_WIDTH);
    return !isTooWide && (last?.y ?? 0) + LINE * fontSize <= BOX[box].y + BOX[box].height - MARGIN / 2;
  };
  const isRight = (size: number) => fits('upper', bank)(size) && fits('lower', sentence)(size);
  return FONT_SIZES.find(isRight) ?? 12;
}
export const heightOfWord = (fontSize: number) => LINE * fontSize;
