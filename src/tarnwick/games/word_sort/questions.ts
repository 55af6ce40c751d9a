import type { WordGameContent, WordRecord } from '../../student/activityProps';
import { onBoards, shuffledWords, splitIntoBoards, wordClip } from '../common/activity';

const MAX_WORDS_PER_SCREEN = 9;

/** Capitals do not matter; otherwise characters count by their codes. */
export const isSameWord = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();
const byAlphabet = (a: { wordObj: WordRecord }, b: { wordObj: WordRecord }) => {
  const [one, other] = [a.wordObj.name.toLowerCase(), b.wordObj.name.toLowerCase()];
  return one === other ? 0 : one < other ? -1 : 1;
};

/** Boards of equal size, each in alphabetical order; a word knows the one before it, for the prompt. */
export function deal(content: WordGameContent, seed: number | string) {
  const boards = splitIntoBoards(shuffledWords(content, seed), MAX_WORDS_PER_SCREEN).map((words) =>
    words.sort(byAlphabet).map((word, index, sorted) => ({ ...word, previous: sorted[index - 1] })),
  );
  return onBoards(boards);
}
export type Dealt = ReturnType<typeof deal>[number];

export const clips = (question: Dealt) => [
  ...wordClip(question),
  ...(question.previous ? wordClip(question.previous) : []),
];
