import { withStraightQuotes } from '../../straightQuotes';

/** An apostrophe within belongs to the word: "ll" alone would be spelled out. */
const WORDS = /[\p{L}\p{N}_]+(?:'[\p{L}\p{N}_]+)*/gu;

/** The word of a text around a place in it, in small letters: "We’ll" at 4 is "we'll", and "Cat's" at 1 is "cat". */
export function wordAround(text: string, place: number) {
  const words = [...withStraightQuotes(text).matchAll(WORDS)];
  const word = words.find(({ 0: { length }, index }) => index <= place && place <= index + length)?.[0] ?? '';
  return word.toLowerCase().replace(/'s$/, '');
}

/** The word under the pointer, or none beside the words. */
export function wordAt(x: number, y: number) {
  const caret = caretAt(x, y);
  if (!(caret?.node instanceof Text)) return '';
  const line = document.createRange();
  line.selectNodeContents(caret.node);
  const isOnText = [...line.getClientRects()].some(
    ({ left, right, top, bottom }) => left <= x && x <= right && top <= y && y <= bottom,
  );
  return isOnText ? wordAround(caret.node.data, caret.offset) : '';
}

/** Older Safaris know the second way only. */
function caretAt(x: number, y: number) {
  if ('caretPositionFromPoint' in document) {
    const position = document.caretPositionFromPoint(x, y);
    return position && { node: position.offsetNode, offset: position.offset };
  }
  const range = (document as Document).caretRangeFromPoint(x, y);
  return range && { node: range.startContainer, offset: range.startOffset };
}
