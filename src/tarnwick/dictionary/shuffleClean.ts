import { duplicateThenRandomise, isStringInArray } from '../core/helpers/arrayUtils';
import { getAllSubstrings } from '../core/helpers/stringUtils';

const MOST_TRIES = 100; // some lists spell something in every order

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
    const hits = getAllSubstrings(read(order)).filter((run) => isStringInArray(bannedWords, run)).length;
    if (hits < best.hits) best = { order, hits };
  }
  return best.order;
}
