import type { ViewEntry } from '../../../core/context';
import { warningWatchers } from '../../../core/logger';
import type { ActivityProps, WordRecord } from '../../../student/activityProps';
import { startView, type TestOptions, type TestView } from '../../../testing';
import { type AnyGame, type GameOf, gameOf, type Prefix, questionsOf } from './activitySystem';
import { INTRO_VOCAL } from './introPopup';
import { AS_IN_VOCAL } from './vocals';

/** A word with a sentence, each of its words recorded. */
export const word = (name: string, sentence = `I like ${name}.`): WordRecord => ({
  id: `id-${name}`,
  name,
  audio: { source: `/words/${encodeURIComponent(name)}.mp3` },
  exampleSentence: {
    id: `sentence-${name}`,
    text: sentence,
    words: sentence.split(' ').map((part) => ({
      id: `id-${part}`,
      name: part,
      audio: { source: `/sentences/${encodeURIComponent(part)}.mp3` },
    })),
  },
});

function pauseAlways(view: Pick<TestView, 'engine' | 'run'>) {
  const { engine, run } = view;
  view.run = (seconds) => {
    for (let frames = Math.round(seconds * 60); frames > 0; frames -= 1) {
      run(1 / 60);
      engine.pauseEngine();
      run(2 / 60);
      engine.resumeEngine();
    }
  };
}

type Request = Partial<ActivityProps> & {
  words?: readonly (string | WordRecord)[];
  /** The clips that the game requires beside its words, where the frame's own two are not all. */
  extras?: readonly { name: string }[];
};
const FRAME_EXTRAS = [INTRO_VOCAL, AS_IN_VOCAL];

/** What a page hands to a word activity, for tests and scenes. */
export const activityProps = ({ words = [], extras = FRAME_EXTRAS, ...more }: Request): ActivityProps => ({
  currentStudent: { id: 'student', name: 'Ada', avatar: { items: [], skin: { tint: '0x90b541' } } },
  wordGameContent: { words: words.map((one) => (typeof one === 'string' ? word(one) : one)) },
  extraVocals: extras.map(({ name }) => ({
    name,
    audio: { source: `/extras/${encodeURIComponent(name)}.mp3` },
  })),
  questionIndex: 0,
  numCorrect: 0,
  activityMetadata: { title: 'Sea words' },
  seed: 7,
  ...more,
});

/** A step or an event that nobody knows is only a warning for a child, and a mistake in a test. */
function refuseUnknownNames(...warning: unknown[]) {
  if (String(warning[0]).startsWith('Switch not found'))
    throw new Error(`${warning.join(': ')} is no step of the game and no event of the page`);
}

export type LaunchOptions = TestOptions<ActivityProps> & {
  /** The student pauses after every single frame. */
  isPausedAlways?: boolean;
};

/** Plays a real activity by frame time, from the press of its play button. */
export async function launchActivity<P extends Prefix>(
  activity: ViewEntry<ActivityProps>,
  prefix: P,
  { props, isPausedAlways, ...options }: LaunchOptions,
) {
  warningWatchers.add(refuseUnknownNames);
  const view = startView(activity, { ...options, props });
  await view.launch();
  if (isPausedAlways) pauseAlways(view);
  const game = gameOf(view.engine, prefix) as AnyGame & GameOf<P>;
  const questions = questionsOf(view.engine, prefix);

  const spoken: string[] = [];
  const vocalSound = view.singleton('vocalSound');
  const { add } = vocalSound;
  const note: typeof add = (key, group) => {
    spoken.push(key);
    add(key, group);
  };
  Object.assign(vocalSound, { add: note });

  return {
    ...view,
    game,
    questions,
    /** Keys of all that was said after the instruction, in order. */
    spoken,
    /** What the host has heard, such as "QuestionPassed 1 cat". */
    told: () =>
      view.host.calls
        .filter(({ name }) => /^on(Question|ActivityStarted|ActivityCompleted|ActivityReachedEnd)/.test(name))
        .map(({ name, payload }) => {
          const { question, answers } = { ...(payload as { question?: number; answers?: string }) };
          return [name.slice(2), question, answers].filter((part) => part !== undefined).join(' ');
        }),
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
