import { createTextEstimator } from '../../common/textEstimator';
import type { Context } from '../../core/context';
import { layLines } from '../common/sentence';

/** On the stage at 1024 by 768: the boxes, and the room for text in them. */
export const BOX = {
  upper: { x: 29, y: 128, width: 966, height: 314 },
  lower: { x: 29, y: 492, width: 966, height: 248 },
};
const MARGIN = 16;
const BEAM = 24; // along the upper and the lower edge of the upper box
const TEXT_WIDTH = BOX.upper.width - 2 * MARGIN;

/** As large as both boxes allow. */
const FONT_SIZES = [60, 55, 50, 45, 42, 40, 37, 35, 32, 29, 27, 25, 23, 21, 20, 18, 16, 14, 12];
const MEASURED_AT = 100;
/** Of the font size: of written words, and of the slips on which they lie until they are written. */
const LINE = 1.165;
const GAP = 0.29;
const FOOT = 0.983; // where the ruled line runs
const SLIP = { side: 0.2, above: 0.035, height: 1.267, gap: 0.15 };

export const wordStyle = (fontSize: number) => ({ fontSize, alignH: 'left', trim: false }) as const;

/** How wide each text would be at a font size of 1. */
export function measureWords(context: Context, texts: readonly string[], camera: Components['camera']) {
  const { estimateInitialDimensions } = createTextEstimator(context);
  const style = wordStyle(MEASURED_AT);
  return texts.map((text) => estimateInitialDimensions(text, style, 1, camera).width / MEASURED_AT);
}

/** Of the slip for a word that is so wide at a font size of 1, and where its letters begin. */
export const slipFor = (width: number, fontSize: number) => ({
  width: (width + 2 * SLIP.side) * fontSize,
  height: SLIP.height * fontSize,
});
export const lettersOnSlip = (fontSize: number) => ({ x: SLIP.side * fontSize, y: SLIP.above * fontSize });
export const widthOnSlip = (width: number, fontSize: number) => width / fontSize - 2 * SLIP.side;

/** Where the slips lie in the upper box, in the 1024 by 768 layout: line by line, all in the middle. */
export function homesFor(widths: readonly number[], fontSize: number) {
  const slips = widths.map((width) => slipFor(width, fontSize).width);
  const gap = SLIP.gap * fontSize;
  const { places, lines } = layLines(slips, gap, TEXT_WIDTH + gap);
  const row = SLIP.height * fontSize + gap;
  const { x, y, width, height } = BOX.upper;
  const top = y + (height - lines * row + gap) / 2;
  return places.map((place) => {
    const ends = places.map((each, i) => (each.line === place.line ? each.x + (slips[i] ?? 0) : 0));
    return {
      x: Math.round(x + (width - Math.max(...ends)) / 2 + place.x),
      y: Math.round(top + place.line * row),
    };
  });
}

/** Where the words of a sentence are written in the lower box, likewise. */
export function placesFor(widths: readonly number[], fontSize: number) {
  const { places } = layLines(
    widths.map((width) => width * fontSize),
    GAP * fontSize,
    TEXT_WIDTH,
  );
  const { x, y } = BOX.lower;
  return places.map((place) => ({
    x: x + MARGIN + Math.round(place.x),
    y: y + MARGIN + Math.round(place.line * LINE * fontSize),
  }));
}
export const footOf = (place: { y: number }, fontSize: number) => place.y + FOOT * fontSize;

/** The lines that are ruled in the lower box, from its corner. */
export function ruledLines(fontSize: number) {
  const count = Math.floor((BOX.lower.height - MARGIN * 1.5) / (LINE * fontSize));
  const heights = Array.from({ length: count }, (_, i) => MARGIN + Math.round((i * LINE + FOOT) * fontSize));
  return { x: MARGIN, width: TEXT_WIDTH, heights };
}

export function fontSizeFor(bank: readonly number[], sentence: readonly number[]) {
  const isRight = (size: number) => {
    const slip = Math.max(...bank.map((width) => slipFor(width, size).width));
    const written = Math.max(...sentence) * size;
    const slipsEnd = (homesFor(bank, size).at(-1)?.y ?? 0) + SLIP.height * size;
    const wordsEnd = (placesFor(sentence, size).at(-1)?.y ?? 0) + LINE * size;
    const lowerEdge = ({ y, height }: typeof BOX.upper) => y + height;
    return (
      Math.max(slip, written) <= TEXT_WIDTH &&
      slipsEnd <= lowerEdge(BOX.upper) - BEAM &&
      wordsEnd <= lowerEdge(BOX.lower) - MARGIN / 2
    );
  };
  return FONT_SIZES.find(isRight) ?? 12;
}
