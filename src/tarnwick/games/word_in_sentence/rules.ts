import { isSame } from '../common/sentence';

/** Signs stay with their words. */
export const piecesOf = (sentence: string) => sentence.split(' ').filter(Boolean);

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
