import { sanitise } from '../../core/helpers/stringUtils';
import type { ExampleSentence } from '../common/activityProps';

/** Signs stay with their words. */
export const piecesOf = (sentence: string) => sentence.split(' ').filter(Boolean);

/** "Cat," is "cat". */
const isSame = (piece: string, word: string) => sanitise(piece) === sanitise(word);

/** Where the word belongs: wherever the sentence has it, else the whole sentence takes it. */
export function placesFor(word: string, pieces: readonly string[]) {
  const isGap = pieces.map((piece) => isSame(piece, word));
  const hasGap = isGap.includes(true);
  return pieces.map((piece, i) => ({
    piece,
    isGap: Boolean(isGap[i]),
    isPlace: !hasGap || Boolean(isGap[i]),
  }));
}

/** Some pieces have no recording, and stay silent. */
export const clipOfPiece = (piece: string, sentence: ExampleSentence | null | undefined) =>
  sentence?.words.find(({ name }) => isSame(name, piece))?.audio?.source;

/** Lines of words, each with a gap after it; a word that fills a line alone may run past its end. */
export function layLines(widths: readonly number[], gap: number, limit: number) {
  let [x, line, width] = [0, 0, 0];
  const places = widths.map((own) => {
    if (x > 0 && x + own + gap > limit) {
      x = 0;
      line += 1;
    }
    const place = { x, line };
    x += own + gap;
    width = Math.max(width, x);
    return place;
  });
  return { places, width, lines: line + 1 };
}

type Area = { x: number; y: number; hitTestWidth: number; hitTestHeight: number };
/** Edges that touch are enough. */
export const touch = (a: Area, b: Area) =>
  a.x <= b.x + b.hitTestWidth &&
  b.x <= a.x + a.hitTestWidth &&
  a.y <= b.y + b.hitTestHeight &&
  b.y <= a.y + a.hitTestHeight;
