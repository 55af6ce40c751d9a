import type { ViewEntry } from '../../../core/context';
import { startView, type TestOptions } from '../../../testing';
import type { ActivityProps, WordRecord } from '../activityProps';
import { gameOf, type Prefix, questionsOf } from './activitySystem';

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

/** Plays a real activity by frame time, from the press of its play button. */
export async function launchActivity<P extends Prefix>(
  activity: ViewEntry<ActivityProps>,
  prefix: P,
  { props, ...options }: TestOptions<ActivityProps>,
) {
  const view = startView(activity, { ...options, props });
  await view.launch();
  const game = gameOf(view.engine, prefix);
  const questions = questionsOf(view.engine, prefix);

  const spoken: string[] = [];
  const vocalSound = view.singleton('vocalSound');
  const { add } = vocalSound;
  const note = (key: string) => {
    spoken.push(key);
    add(key);
  };
  Object.assign(vocalSound, { add: note });

  return {
    ...view,
    game,
    questions,
    /** Keys of all that was said after the instruction, in order. */
    spoken,
    word: () => questions.getCurrentWordStr(),
    skipIntro: () => view.tap('popupSkipBtn'),
    waitUntil(holds: () => boolean) {
      for (let tenths = 0; !holds(); tenths += 1) {
        if (tenths > 200) throw new Error(`Waited in vain: ${JSON.stringify(game.state)}`);
        view.run(0.1);
      }
    },
  };
}
