import type { TestView } from '../../testing';
import type { Step } from '../../testing/scene';
import { type LaunchOptions, launchActivity } from '../common/activity/fixtures';
import { createCards } from './board';
import memoryGame from './index';

/** The cards on the sail, in reading order. */
export const cardsOf = ({ engine, component }: Pick<TestView, 'engine' | 'component'>) =>
  engine.getIDsOfFilteredEntities('memCard').map((id) => ({ id, ...component(id, 'memCard').state }));

export async function playMemoryGame(options: Omit<LaunchOptions, 'soundSeconds'>) {
  const play = await launchActivity(memoryGame, 'mem', { soundSeconds: 0.3, ...options });
  const open = () => cardsOf(play).filter(({ id }) => play.component(id, 'hitTest').state.enabled);
  /** For all cards that lie face down. */
  function waitToChoose() {
    const down = () => cardsOf(play).filter(({ side }) => side === 'down').length;
    play.waitUntil(() => down() > 0 && open().length === down());
    play.run(0.1); // the cover of the instruction goes
  }

  /** Two cards that can be turned: of one word, or of two. */
  function findTwo(isPair: boolean) {
    waitToChoose();
    const [one, ...others] = open();
    const other = others.find(({ word }) => (word === one?.word) === isPair);
    if (!one || !other) throw new Error('There are no such cards');
    return [one, other] as const;
  }

  return {
    ...play,
    cards: () => cardsOf(play),
    open,
    waitToChoose,
    findTwo,
    turnTwo(isPair: boolean) {
      const two = findTwo(isPair);
      for (const { id } of two) play.tap(id);
      return two;
    },
  };
}

/** For the gallery: turns two cards, of one word or of two. */
export const turnTwo =
  (isPair: boolean): Step =>
  (view) => {
    const [first, ...others] = cardsOf(view).filter(({ side }) => side === 'down');
    view.tap(first?.id ?? '');
    view.run(0.5);
    view.tap(others.find(({ word }) => (word === first?.word) === isPair)?.id ?? '');
  };
/** Likewise all at once, only to look at them. */
export const turnAll: Step = (view) => {
  for (const { id } of cardsOf(view)) createCards(view).turn(id, true);
};
