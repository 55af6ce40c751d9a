import { logWarning } from '../../core/logger';
import type { WordGameContent, WordRecord } from '../../student/activityProps';
import { sentenceAudioOf, shuffledWords } from '../common/activity';

export const clipsOf = ({ wordObj }: { wordObj: WordRecord }) => sentenceAudioOf(wordObj.exampleSentence);

/** Only what is heard can be written: words without a phrase, or with one that nobody has recorded, are left out. */
export const deal = (content: WordGameContent, seed: number | string) =>
  shuffledWords(content, seed).filter((question) => {
    const isPlayable = Boolean(question.wordObj.exampleSentence?.text.trim()) && clipsOf(question).length > 0;
    if (!isPlayable) logWarning('Left out, for its phrase cannot be heard', question.wordObj.name);
    return isPlayable;
  });
