import type { Point } from '../../../common/pointHelpers';
import { logError } from '../../../core/logger';
import { shuffleClean } from '../../../dictionary';
import type { WordGameContent } from '../../../student/activityProps';
import { shuffledWords } from '../activity';

/** So many letters have room on the stage. */
const MOST_LETTERS = 20;
/** A word such as "eel" has few orders, and "oo" only one. */
const MOST_TRIES = 10;

type Seed = number | string;

/** The words in play order, but for those that are too long. */
export const spellableWords = (content: WordGameContent, seed: Seed) =>
  shuffledWords(content, seed).filter(({ wordObj: { name } }) => {
    const hasRoom = name.trim().length <= MOST_LETTERS;
    if (!hasRoom) logError(name, `exceeds the maximum length of ${MOST_LETTERS} characters - skipping word`);
    return hasRoom;
  });

/** An order in which the letters show neither the word itself nor anything bad, as far as there is one. */
export function mixLetters(
  word: string,
  read: (letters: readonly string[]) => string,
  bannedWords: readonly string[],
) {
  let order = shuffleClean([...word], read, bannedWords);
  for (let tries = 1; tries < MOST_TRIES && read(order) === word; tries += 1)
    order = shuffleClean([...word], read, bannedWords);
  return order;
}

export type RowShape = {
  /** Of one slot, and the gap to the next. */
  width: number;
  gap: number;
  /** Kept free at both edges of the stage: a longer row is made smaller. */
  edge: number;
  /** The line on which the row lies, however large it is. */
  middleY: number;
  /** The upper left corner of a letter in its slot: from the slot's left edge, and from the line. */
  letter: Point;
};

/** Side by side in the middle of the stage. */
export function laySlots(count: number, stageWidth: number, { width, gap, edge, middleY, letter }: RowShape) {
  const fullWidth = count * width + (count - 1) * gap;
  const scale = Math.min(1, (stageWidth - 2 * edge) / fullWidth);
  const left = (stageWidth - fullWidth * scale) / 2;
  const slots = Array.from({ length: count }, (_, i) => ({
    x: left + (i * (width + gap) + letter.x) * scale,
    y: middleY + letter.y * scale,
  }));
  return { slots, scale };
}

/**
 * Which slots give their letters on to the next so that `from` becomes free, the farthest first; none where no free
 * slot follows.
 */
export function slotsToPush(isTaken: readonly boolean[], from: number, way: 1 | -1) {
  const run: number[] = [];
  let slot = from;
  for (; isTaken[slot]; slot += way) run.unshift(slot);
  return slot in isTaken ? run : [];
}
