import type { ActivityProps } from '../../student/activityProps';
import { activityProps, type LaunchOptions, launchActivity, word } from '../common/activity/fixtures';
import codePhrase from './index';

const phrases = [
  'The cat sleeps.',
  'Our map is old.',
  "Frogs don't bark.",
  '"Hello," said Mia.',
  'It rains!',
  'Can you swim?',
  'We sang.',
  'The pond is deep.',
  'A fox ran by.',
];
/** So many words, each with its phrase. */
export const spyProps = (count: number, more: Partial<ActivityProps> = {}) =>
  activityProps({ words: phrases.slice(0, count).map((phrase, i) => word(`word${i}`, phrase)), ...more });

export async function playCodePhrase(props: ActivityProps, options: Partial<LaunchOptions> = {}) {
  const play = await launchActivity(codePhrase, 'cp', { soundSeconds: 0.5, ...options, props });
  const waitToWrite = () => play.waitUntil(() => play.game.state.userInputState === 'waitForCheckBtnClick');
  const { getCurrentPhraseText: phrase } = play.questions;

  /** Types as a child does and presses Check. */
  function write(text: string | (() => string)) {
    waitToWrite();
    play.run(0.2);
    play.type(typeof text === 'string' ? text : text());
    play.run(0.1);
    play.tap('checkBtn');
    play.run(0.5);
  }
  return {
    ...play,
    waitToWrite,
    phrase,
    write,
    writeRight: () => write(phrase),
    /** Without its full stop, and on. */
    writeWrong() {
      write(() => phrase().slice(0, -1));
      play.tap('continueBtn');
      play.run(0.1);
    },
    skipIntro() {
      play.waitUntil(() => play.engine.hasEntity('introPopup'));
      play.run(0.5);
      play.skipIntro();
    },
    pause() {
      play.tap('pauseBtn');
      play.run(6);
      play.tap('pauseMenuContinueBtn');
    },
  };
}
