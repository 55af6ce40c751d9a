import { randomiseWithSeed } from '../../../core/helpers/arrayUtils';
import type { WordGameContent } from '../../../student/activityProps';
import { shuffledWords } from './listParser';
import { currentQuestion, type Question, type QuestionListState } from './questionList';

const DISTRACTORS = 3;

/**
 * Other words to stand beside the one asked for: the same at every launch with the same seed and list. What stands
 * there twice is no other word.
 */
export function distractorsFor(position: number, names: readonly string[], seed: number | string) {
  const others = [...new Set(names)].filter((name) => name !== names[position]);
  return randomiseWithSeed(others, `${seed}${position}`).slice(0, DISTRACTORS);
}

/** Deals each word with the other words that stand beside it. */
export function wordsWithDistractors(content: WordGameContent, seed: number | string) {
  const words = shuffledWords(content, seed);
  const names = words.map(({ wordObj }) => wordObj.name);
  return words.map((word, position) => ({ ...word, altWordsAr: distractorsFor(position, names, seed) }));
}

type Choice = Question & { altWordsAr: string[] };
/** Goes with `defineQuestionList` for words that are dealt so. */
export const distractorHelpers = {
  getCurrentAltWords: (state: QuestionListState) => [...(currentQuestion(state) as Choice).altWordsAr],
};
