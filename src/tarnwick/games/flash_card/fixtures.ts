import type { TestOptions } from '../../testing';
import { launchActivity } from '../common/activity/fixtures';
import type { ActivityProps } from '../common/activityProps';
import { typedAnswerTags as tags } from '../common/typed_answer';
import flashCard from './index';

export async function playFlashCard(props: ActivityProps, options: Partial<TestOptions<ActivityProps>> = {}) {
  const play = await launchActivity(flashCard, 'fc', { ...options, props });
  /** Through look, say and cover, until the field takes letters. */
  const waitToWrite = () => play.waitUntil(() => play.component(tags.inputText, 'visible').state.visible);

  return {
    ...play,
    waitToWrite,
    /** Types as a child does, marks with Enter and goes on. */
    answer(text: string) {
      waitToWrite();
      play.run(0.5);
      play.type(text);
      play.run(0.1);
      play.key('Enter');
      play.run(1);
      const isLast = !play.questions.isThereAnotherQuestion();
      play.tap(tags.continueBtn);
      play.run(isLast ? 3 : 0.2);
    },
  };
}
