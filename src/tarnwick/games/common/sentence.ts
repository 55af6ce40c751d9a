import { sanitise } from '../../core/helpers/stringUtils';
import type { ExampleSentence } from '../../student/activityProps';

/** "Cat," is "cat". */
export const isSame = (piece: string, word: string) => sanitise(piece) === sanitise(word);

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
