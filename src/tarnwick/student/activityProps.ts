import type { OutfitRecord } from '../characters/avatar';

/** What every word activity gets from the page that hosts it. */
export type Clip = { source: string };
export type Picture = { source: string };
export type SentenceWord = { id: string; name: string; audio?: Clip | null };
export type ExampleSentence = {
  id: string;
  text: string;
  words: readonly SentenceWord[];
  fullTextAudio?: Clip | null;
};
/** A sound and how it is written; "a_e" where a silent e makes it long. */
export type Phoneme = { name: string; audio: Clip };
export type WordRecord = {
  id: string;
  name: string;
  audio?: Clip | null;
  image?: Picture | null;
  exampleSentence?: ExampleSentence | null;
  phonemes?: readonly Phoneme[];
  distractorPhonemes?: readonly Phoneme[];
};

/** Which picture begins with, contains or ends with a sound? */
export type StationQuestion = {
  phoneme: Phoneme & { location: string };
  words: readonly {
    name: string;
    isCorrect: boolean;
    image: Picture;
    /** The word, and its sound at the asked place. */
    audio: Clip & { phonemeSource: string };
  }[];
};
/** Which cards show the sound that is heard? */
export type WhackQuestion = Phoneme & {
  phonemes: readonly { name: string; isCorrect: boolean; isFlipped: boolean }[];
};
/** A game reads one of the lists; the others are empty. */
export type WordGameContent = {
  words: readonly WordRecord[];
  stations?: readonly { questions: readonly StationQuestion[] }[];
  questions?: readonly WhackQuestion[];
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
  /** Empty where nobody needs to know who plays. */
  currentStudent: Partial<CurrentStudent>;
  wordGameContent: WordGameContent;
  extraVocals: readonly ExtraVocal[];
  /** Where a resumed activity goes on, from 0. */
  questionIndex: number | null;
  numCorrect: number | null;
  activityMetadata: { title: string };
  /** Fixes the order of the words. */
  seed?: number | string;
  /** What letters side by side must not spell; without an address the packaged list counts. */
  bannedWordsURL?: string;
};
