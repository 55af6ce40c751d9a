import type { ActivityProps, WordRecord } from '../activityProps';

/** Every clip that some activity asks for beside its words. */
const EXTRAS = ['intro', 'as in', 'promptFirstWord', 'promptNextWord', 'promptAfterWord'];

/** A word with a sentence, each of its words recorded. */
export const word = (name: string): WordRecord => ({
  id: `id-${name}`,
  name,
  audio: { source: `/words/${encodeURIComponent(name)}.mp3` },
  exampleSentence: {
    id: `sentence-${name}`,
    text: `I like ${name}.`,
    words: ['I', 'like', `${name}.`].map((part) => ({
      id: `id-${part}`,
      name: part,
      audio: { source: `/sentences/${encodeURIComponent(part)}.mp3` },
    })),
  },
});

/** What a page hands to a word activity, for tests and scenes. */
export const activityProps = ({
  words,
  ...more
}: { words: readonly (string | WordRecord)[] } & Partial<ActivityProps>): ActivityProps => ({
  currentStudent: { id: 'student', name: 'Ada', avatar: { items: [], skin: { tint: '0x90b541' } } },
  wordGameContent: { words: words.map((one) => (typeof one === 'string' ? word(one) : one)) },
  extraVocals: EXTRAS.map((name) => ({ name, audio: { source: `/extras/${encodeURIComponent(name)}.mp3` } })),
  questionIndex: 0,
  numCorrect: 0,
  activityMetadata: { title: 'Sea words' },
  seed: 7,
  ...more,
});
