import { chunkEvenly, isStringInArray, randomise } from '../../core/helpers/arrayUtils';
import { shuffleClean } from '../../dictionary';
import type { WordGameContent } from '../../student/activityProps';
import { onBoards, shuffledWords } from '../common/activity';

const MIN_WORDS_PER_SCREEN = 2;
const MAX_WORDS_PER_SCREEN = 4;
const MAX_LETTERS = 20;

/** Boards of even size. A word that no card can show fails the launch, not the picture. */
export function deal(content: WordGameContent, seed: number | string) {
  const words = shuffledWords(content, seed);
  const names = words.map(({ wordObj }) => wordObj.name.trim());
  const short = names.find((name) => name.length < 2);
  if (short !== undefined) throw new Error(`Jigsaw: Words must be two letters or longer. ${short}`);
  const long = names.find((name) => name.length > MAX_LETTERS);
  if (long) throw new Error(`Max word length for this game is ${MAX_LETTERS} chars. Word: '${long}'`);
  const boards = words.length > 0 ? chunkEvenly(words, MIN_WORDS_PER_SCREEN, MAX_WORDS_PER_SCREEN) : [];
  return onBoards(boards);
}

/** Cut as near to its middle as neither half is a banned word; where every cut makes one, before its last letter. */
export function cutWord(name: string, bannedWords: readonly string[]) {
  const middle = Math.floor(name.length / 2);
  const cuts = Array.from({ length: name.length - 1 }, (_, i) => (i < middle ? middle - i : i + 1));
  const halvesAt = (cut: number) => ({ start: name.slice(0, cut), end: name.slice(cut) });
  const isClean = ({ start, end }: ReturnType<typeof halvesAt>) =>
    ![start, end].some((half) => isStringInArray(bannedWords, half));
  return cuts.map(halvesAt).find(isClean) ?? halvesAt(name.length - 1);
}

/** In any order, but no row reads as a banned word. */
export function layOut(halves: readonly ReturnType<typeof cutWord>[], bannedWords: readonly string[]) {
  const starts = randomise(halves.map(({ start }) => start));
  const ends = shuffleClean(
    halves.map(({ end }) => end),
    (order) => order.map((end, row) => `${starts[row]}${end}`).join(' '),
    bannedWords,
  );
  return { starts, ends };
}
