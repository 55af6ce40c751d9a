import { startView, type TestOptions } from '../../testing';
import type { ActivityProps } from '../common/activityProps';
import { typedAnswerTags as tags } from '../common/typed_answer';
import flashCard from './index';

/** Plays the real game by frame time, from the press of its play button. */
export async function playFlashCard(props: ActivityProps, options: Partial<TestOptions<ActivityProps>> = {}) {
  const view = startView(flashCard, { ...options, props });
  await view.launch();
  const game = view.singleton('fcGameState');
  const questions = view.singleton('fcQuestionData');

  const play = {
    ...view,
    step: () => game.state.globalState,
    word: () => questions.getCurrentWordStr(),
    skipIntro: () => view.tap('popupSkipBtn'),
    /** Waits through look, say and cover until the field takes letters. */
    waitToWrite: () => view.until(() => game.state.userInputState === 'waitForCheckBtnClick'),
    /** Types as a child does, marks with Enter and goes on with Enter. */
    async answer(text: string) {
      await play.waitToWrite();
      view.run(0.5);
      view.type(text);
      view.run(0.1);
      view.key('Enter');
      view.run(1);
      const isLast = !questions.isThereAnotherQuestion();
      view.tap(tags.continueBtn);
      view.run(isLast ? 3 : 0.2);
    },
  };
  return play;
}
