import { duplicateThenRandomise, isStringInArray } from '../core/helpers/arrayUtils';
import { getAllSubstrings } from '../core/helpers/stringUtils';

const MOST_TRIES = 100; // some lists spell something in every order

const countBad = (text: string, bannedWords: readonly string[]) =>
  getAllSubstrings(text).filter((run) => isStringInArray(bannedWords, run)).length;

/**
 * A shuffled copy in which no run of letters is a banned word, or the one with the fewest. `read` gives the text as a
 * child sees it, with blanks where it ends: rows, or things that stand apart.
 */
export function shuffleClean<T>(
  list: readonly T[],
  read: (order: readonly T[]) => string,
  bannedWords: readonly string[],
) {
  let best = { order: [...list], hits: Number.POSITIVE_INFINITY };
  for (let tries = 0; tries < MOST_TRIES && best.hits > 0; tries += 1) {
    const order = duplicateThenRandomise(list);
    const hits = countBad(read(order), bannedWords);
    if (hits < best.hits) best = { order, hits };
  }
  return best.order;
}

/** The list as it is, and shuffled only if it spells something bad. */
export const keepClean: typeof shuffleClean = (list, read, bannedWords) =>
  countBad(read(list), bannedWords) === 0 ? [...list] : shuffleClean(list, read, bannedWords);
