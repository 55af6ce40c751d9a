const LETTERS_BEFORE = /[\p{L}\p{N}_]*$/u;
const LETTERS_AFTER = /^[\p{L}\p{N}_]*/u;

/** The word of a text around a place in it, in small letters: "Cat's" at 1 is "cat". */
export const wordAround = (text: string, place: number) =>
  `${LETTERS_BEFORE.exec(text.slice(0, place))}${LETTERS_AFTER.exec(text.slice(place))}`.toLowerCase();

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
