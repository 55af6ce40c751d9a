import { sizeForAll } from '../../../common/textEstimator';
import type { Context } from '../../../core/context';
import type { TextStyle } from '../../../core/render/textStyle';

/** Words lie in the middle of a box; `widest` is the room that is free for them there. */
type Place = { width: number; height: number; widest: number; largest: number };

/** For the sake of one very long word nobody reads tiny ones. */
const SMALLEST = 36;

/** Plain black letters in the middle of a card. A little space keeps those apart that would melt into one, as in "fi". */
const wordStyle = ({ width, height }: Place, fontSize: number) =>
  ({
    fontSize,
    letterSpacing: fontSize / 25,
    textColour: '#000000',
    alignH: 'center',
    alignV: 'center',
    trim: false, // all on one line of writing, whatever their letters
    maxWidth: width,
    maxHeight: height,
  }) satisfies Partial<TextStyle>;

/** Writes all words as large as the longest allows; only one that is very long gets a smaller size of its own. */
export function createWordStyles(
  context: Pick<Context, 'engine'>,
  words: readonly string[],
  place: Place,
  camera: Components['camera'],
) {
  const styleAt = (fontSize: number) => wordStyle(place, fontSize);
  const sizeFor = (texts: readonly string[], largest: number) =>
    sizeForAll(context, texts, styleAt, { ...place, largest }, camera);
  const shared = Math.max(SMALLEST, sizeFor(words, place.largest));
  return (word: string) => styleAt(sizeFor([word], shared));
}
