/**
 * The word store. Each line of `words.tsv` is a word, the school year in which it is learnt, its sounds ("-" where
 * spelling and sounds do not run side by side) and a sentence that holds it.
 */
import { type WordList, wordLists } from '../seeds/wordLists';
import lines from '../seeds/words.tsv?raw';

export type Word = { name: string; sentence: string };

export const linesOf = (list: string) =>
  list
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);

/** Every word that the school knows, by its lower-case spelling. */
export const wordStore = new Map(
  linesOf(lines).map((line): [string, Word] => {
    const [name = '', , , sentence = ''] = line.split('\t');
    return [name.toLowerCase(), { name, sentence }];
  }),
);

/** The words of a list of the curriculum, or of spellings from the store. */
export const wordsOfList = (list: WordList | readonly string[]) =>
  (typeof list === 'string' ? wordLists[list].split(' ') : list).flatMap(
    (name) => wordStore.get(name.toLowerCase()) ?? [],
  );

/** A word without the signs around it: `"Good` gives `Good`, `baker.` gives `baker`. */
export const withoutSigns = (piece: string) => piece.replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, '');
