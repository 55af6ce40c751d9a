import { logError } from '../../core/logger';
import { shuffleClean } from '../../dictionary';
import type { WordGameContent } from '../../student/activityProps';
import { shuffledWords } from '../common/activity';

const MAX_WORD_LENGTH = 20;

/** Longer words would make cards that nobody can read, and an empty one none at all. */
export const deal = (content: WordGameContent, seed: number | string) =>
  shuffledWords(content, seed).filter(({ wordObj }) => {
    const name = wordObj.name.trim();
    const isTooLong = name.length > MAX_WORD_LENGTH;
    if (isTooLong)
      logError(`${name} exceeds the maximum length of ${MAX_WORD_LENGTH} characters - skipping word`);
    return name && !isTooLong;
  });

/** Places in a word that have a card; two words keep the gap between them. */
export const placesIn = (word: string) =>
  [...word].flatMap((letter, place) => (letter.trim() ? [place] : []));

/** All that can be read before the word is complete: the big card, and the open cards side by side at each turn. */
function readOnTheWay(word: string, order: readonly number[]) {
  const letters = [...word];
  const open = new Set<number>();
  const runs = order.slice(0, -1).map((place) => {
    open.add(place);
    let [start, end] = [place, place + 1];
    while (open.has(start - 1)) start -= 1;
    while (open.has(end)) end += 1;
    return letters.slice(start, end).join('');
  });
  return [order.map((place) => letters[place]).join(''), ...runs].join(' ');
}

/** The places of a word in the order in which their letters are asked for. */
export const orderOfLetters = (word: string, bannedWords: readonly string[]) =>
  shuffleClean(placesIn(word), (order) => readOnTheWay(word, order), bannedWords);

/** "_ a _": what the student said with one card, and nothing of the cards before. */
export const answerWith = (word: string, letter: string, place: number) =>
  [...word].map((_, each) => (each === place ? letter : '_')).join(' ');
