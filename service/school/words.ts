import { type WordList, wordLists } from '../seeds/wordLists';

export type Word = { name: string; sentence: string };

export const linesOf = (list: string) =>
  list
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);

const sentences = new Map<string, string>();
for (const list of Object.values(wordLists))
  for (const line of linesOf(list)) {
    const end = line.indexOf(':');
    if (end > 0) sentences.set(line.slice(0, end), line.slice(end + 1).trim());
  }

const wordOf = (line: string): Word => {
  const name = line.split(':', 1)[0] ?? '';
  return { name, sentence: sentences.get(name) ?? '' };
};

/** Every word that the school knows, by its lower-case spelling. */
export const wordStore = new Map(
  [...sentences].map(([name, sentence]) => [name.toLowerCase(), { name, sentence }]),
);

/** The words of a list of the curriculum, or of spellings from the store. */
export const wordsOfList = (list: WordList | readonly string[]) =>
  typeof list === 'string'
    ? linesOf(wordLists[list]).map(wordOf)
    : list.flatMap((name) => wordStore.get(name.toLowerCase()) ?? []);

/** A word without the signs around it: `"Good` gives `Good`, `baker.` gives `baker`. */
export const withoutSigns = (piece: string) => piece.replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, '');
