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
  const spoken: string[] = [];
  const vocalSound = view.singleton('vocalSound');
  const { add } = vocalSound;
  const note = (key: string) => {
    spoken.push(key);
    add(key);
  };
  Object.assign(vocalSound, { add: note });

  const play = {
    ...view,
    step: () => game.state.globalState,
    /** Keys of all that was said after the instruction, in order. */
    spoken,
    word: () => questions.getCurrentWordStr(),
    skipIntro: () => view.tap('popupSkipBtn'),
    /** Waits through look, say and cover until the field takes letters. */
    waitToWrite() {
      for (let tenths = 0; game.state.userInputState !== 'waitForCheckBtnClick'; tenths += 1) {
        if (tenths > 200) throw new Error(`The field never took letters: ${JSON.stringify(game.state)}`);
        view.run(0.1);
      }
    },
    /** Types as a child does, marks with Enter and goes on. */
    answer(text: string) {
      play.waitToWrite();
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
