import type { TestView } from '../../../testing';

type Play = Pick<TestView, 'engine' | 'component' | 'tap'> & {
  word(): string;
  waitUntil(holds: () => boolean): void;
};

/** Plays a game in which one of several words is tapped. */
export function wordChoicesOf(play: Play) {
  const choices = () =>
    play.engine.getIDsOfFilteredEntities('wordChoice').map((id) => ({
      id,
      word: play.component(id, 'wordChoice').state.word,
      isOpen: play.component(id, 'hitTest').state.enabled,
    }));
  const waitToChoose = () => play.waitUntil(() => choices().some(({ isOpen }) => isOpen));
  return {
    choices,
    waitToChoose,
    /** Taps the word that is asked for, or another one. */
    choose(isRight: boolean) {
      waitToChoose();
      const choice = choices().find(({ word }) => (word === play.word()) === isRight);
      if (!choice) throw new Error('There is no such word');
      play.tap(choice.id);
      return choice.word;
    },
  };
}
