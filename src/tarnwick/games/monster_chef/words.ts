import type { Phoneme, WordGameContent, WordRecord } from '../../student/activityProps';
import { onBoards, shuffledWords, wordClip } from '../common/activity';

export const CANS_IN_A_ROW = 9;
const MOST_CANS = 2 * CANS_IN_A_ROW;

/** "a_e" is one sound: the a at its place, and an e at the end of the word that nobody hears. */
const SILENT_E = '_e';
export const hasSilentE = (phoneme: string) => phoneme.includes(SILENT_E);
export const withoutSilentE = (phoneme: string) => phoneme.split(SILENT_E, 1)[0] ?? '';

const plain = (phoneme: string) => phoneme.trim().toLowerCase();
export const isSamePhoneme = (a: string, b: string) => plain(a) === plain(b);

/** One question for each sound of a word; a word without sounds can't be cooked. */
export function deal(content: WordGameContent, seed: number | string) {
  const sounds = shuffledWords(content, seed).map(({ wordObj }) =>
    (wordObj.phonemes ?? []).map((phoneme) => ({ wordObj, phoneme })),
  );
  return onBoards(sounds.filter(({ length }) => length > 0));
}

/** What stands on the shelves: the sounds of the word and, as far as there is room, others to mislead. */
export function cansFor({ phonemes = [], distractorPhonemes = [] }: WordRecord): readonly Phoneme[] {
  const isWithSilentE = phonemes.some(({ name }) => hasSilentE(name));
  const others = distractorPhonemes.filter(({ name }) => isWithSilentE || !hasSilentE(name));
  return [...phonemes, ...others.slice(0, Math.max(0, MOST_CANS - phonemes.length))];
}

/** A feedback names the sound before, so the whole word is needed, wherever the game is resumed. */
export const clipsOf = (question: { wordObj: WordRecord }) => [
  ...wordClip(question),
  ...cansFor(question.wordObj).map(({ audio }) => audio.source),
];
