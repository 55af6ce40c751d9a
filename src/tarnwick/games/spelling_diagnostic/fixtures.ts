import type { ActivityProps } from '../../student/activityProps';
import type { TestOptions } from '../../testing';
import { launchActivity, word } from '../common/activity/fixtures';
import type { Batch } from './components';
import spellingDiagnostic from './index';

/** What the host hands over while the test is taken. */
export const batchOf = (...names: string[]): Batch => ({
  wordGameContent: { words: names.map((name) => word(name)) },
});
export const THE_END: Batch = { status: 'finished' };

export async function takeTest(
  props: ActivityProps,
  options: Partial<TestOptions<ActivityProps>> = {},
  view = spellingDiagnostic,
) {
  const play = await launchActivity(view, 'sd', { ...options, props });
  const isAsked = () => play.game.state.userInputState === 'waitForCheckBtnClick';
  const answered = () => play.questions.state.answered.length;

  return {
    ...play,
    send: (...batches: Batch[]) => {
      for (const batch of batches) play.render(batch as ActivityProps);
    },
    /** Types as a child does, and has it checked with Enter. */
    async answer(text: string) {
      await play.until(isAsked);
      play.run(0.2);
      play.type(text);
      play.run(0.1);
      const before = answered();
      play.key('Enter');
      await play.until(() => answered() > before);
    },
    hasEmptyField: () =>
      document.activeElement instanceof HTMLInputElement && document.activeElement.value === '',
    asked: () => play.host.payloadsOf('onQuestionStarted').map((each) => (each as { name: string }).name),
    /** Every answer that the host was told, in order. */
    told: () =>
      play.host.calls
        .filter(({ name }) => name === 'onQuestionPassed' || name === 'onQuestionFailed')
        .map(({ name, payload }) => {
          const { name: asked, answers } = payload as { name: string; answers: string };
          return `${name === 'onQuestionPassed' ? 'right' : 'wrong'} ${asked}: ${answers}`;
        }),
    /** Seen only while the student waits for words. */
    isWaiting: () => play.engine.entityApi.hasEntity('loadQuestionsPopup'),
  };
}
