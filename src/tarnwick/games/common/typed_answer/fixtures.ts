import type { ViewEntry } from '../../../core/context';
import type { ActivityProps } from '../../../student/activityProps';
import type { TestOptions } from '../../../testing';
import type { Prefix } from '../activity';
import { activityProps, launchActivity } from '../activity/fixtures';
import { typedAnswerTags as tags } from './index';

type Options = Partial<TestOptions<ActivityProps>>;

/** How a test starts a game in which words are typed. */
export const playerOf =
  <P extends Prefix>(activity: ViewEntry<ActivityProps>, prefix: P) =>
  async (props: ActivityProps, options: Options = {}) => {
    const play = await launchActivity(activity, prefix, { ...options, props });
    /** Until the field takes letters. */
    const waitToWrite = () => play.waitUntil(() => play.component(tags.inputText, 'visible').state.visible);
    function mark(text: string) {
      waitToWrite();
      play.run(0.5);
      play.type(text);
      play.run(0.1);
      play.key('Enter');
    }
    return {
      ...play,
      waitToWrite,
      /** Types as a child does and marks with Enter. */
      mark,
      /** And goes on. */
      answer(text: string) {
        mark(text);
        play.run(1);
        play.tap(tags.continueBtn);
        play.run(0.2);
      },
    };
  };

/** A whole game, every other answer right, that is paused for a while after some of its frames. */
export async function playWithPauses(
  start: ReturnType<typeof playerOf>,
  words: string[],
  isPausedAfter: (frame: number) => boolean,
) {
  let frame = 0;
  let canPause = false; // the loading screen has no pause, and a pause none within it
  function afterFrame() {
    if (!canPause) return;
    frame += 1;
    if (!isPausedAfter(frame)) return;
    canPause = false;
    play.engine.pauseEngine();
    play.run(0.2);
    play.engine.resumeEngine();
    canPause = true;
  }
  const play = await start(activityProps({ words }), { afterFrame, frameRate: 15 });
  canPause = true;
  play.skipIntro();
  for (const number of words.keys()) play.answer(number % 2 ? 'wrong' : play.word());
  play.run(6);
  play.leave();
  return { heard: { told: play.host.calls, spoken: play.spoken }, frames: frame };
}
