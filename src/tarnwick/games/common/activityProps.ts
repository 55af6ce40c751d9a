import type { OutfitRecord } from '../../characters/avatar';

/** What every word activity gets from the page that hosts it. */
export type Clip = { source: string };
export type SentenceWord = { id: string; name: string; audio?: Clip | null };
export type ExampleSentence = {
  id: string;
  text: string;
  words: readonly SentenceWord[];
  fullTextAudio?: Clip | null;
};
export type WordRecord = {
  id: string;
  name: string;
  audio: Clip;
  exampleSentence?: ExampleSentence | null;
  phonemes?: readonly unknown[];
  distractorPhonemes?: readonly unknown[];
};
export type WordGameContent = {
  words: readonly WordRecord[];
  stations?: readonly unknown[];
  questions?: readonly unknown[];
};
export type ExtraVocal = { id?: string; name: string; audio: Clip };

export type CurrentStudent = {
  id: string;
  name: string;
  avatar?: OutfitRecord;
  percentToMaster?: number;
  percentToPass?: number;
  schoolFont?: string;
};

export type ActivityProps = {
  currentStudent: CurrentStudent;
  wordGameContent: WordGameContent;
  extraVocals: readonly ExtraVocal[];
  /** Where a resumed activity goes on, from 0. */
  questionIndex: number | null;
  numCorrect: number | null;
  activityMetadata: { title: string };
  /** Fixes the order of the words. */
  seed?: number | string;
};
