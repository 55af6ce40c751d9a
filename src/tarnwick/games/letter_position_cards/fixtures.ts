import type { TestView } from '../../testing';
import type { Step } from '../../testing/scene';
import { type LaunchOptions, launchActivity } from '../common/activity/fixtures';
import letterCards from './index';

const rowOf = ({ engine, component }: Pick<TestView, 'engine' | 'component'>) =>
  engine
    .getIDsOfFilteredEntities('wbcSmallCard')
    .map((id) => ({ id, ...component(id, 'wbcSmallCard').state }));

export async function playLetterCards(options: Omit<LaunchOptions, 'soundSeconds'>) {
  const play = await launchActivity(letterCards, 'wbc', { soundSeconds: 0.3, ...options });
  const letter = () => play.questions.getHeroLetter();
  const hidden = () => rowOf(play).filter(({ isFaceUp }) => !isFaceUp);
  const waitToChoose = () => {
    play.waitUntil(() => play.game.state.userInputState === 'checkForClick');
    play.run(0.1); // the step is over, and the cover of the instruction has gone
  };

  return {
    ...play,
    letter,
    hidden,
    waitToChoose,
    /** Chooses a place of the letter that is asked for, or of another one. */
    choose(isRight: boolean, which = 0) {
      waitToChoose();
      const card = hidden()
        .filter((each) => (each.letter === letter()) === isRight)
        .at(which);
      if (!card) throw new Error(`There is no such place for "${letter()}"`);
      play.tap(card.id);
      return card;
    },
  };
}

/** For the gallery: chooses a right place or a wrong one. */
export const choose =
  (isRight: boolean): Step =>
  (view) => {
    const letter = view.singleton('wbcQuestionData').getHeroLetter();
    const card = rowOf(view).find((each) => !each.isFaceUp && (each.letter === letter) === isRight);
    view.tap(card?.id ?? '');
  };
