import { pressedWords } from '../../pressedWords';

/** What is spoken at a place of a text. */
export const wordAround = (text: string, place: number) =>
  pressedWords(text).find(({ start, end }) => start <= place && place <= end)?.spoken ?? '';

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
