import type { TestOptions } from '../../testing';
import { launchActivity } from '../common/activity/fixtures';
import type { ActivityProps } from '../common/activityProps';
import { typedAnswerTags as tags } from '../common/typed_answer';
import spellingRocket from './index';

export async function playSpellingRocket(
  props: ActivityProps,
  options: Partial<TestOptions<ActivityProps>> = {},
) {
  const play = await launchActivity(spellingRocket, 'stw', { ...options, props });
  const mark = (text: string) => {
    play.waitUntil(() => play.game.state.userInputState === 'waitForCheckBtnClick');
    play.run(0.2);
    play.type(text);
    play.run(0.1);
    play.key('Enter');
  };
  return {
    ...play,
    mark,
    /** Types as a child does, marks with Enter and goes on. */
    answer(text: string) {
      mark(text);
      play.run(0.5);
      play.tap(tags.continueBtn);
      play.run(0.1);
    },
  };
}
