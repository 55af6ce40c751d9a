import { type LaunchOptions, launchActivity } from '../common/activity/fixtures';
import type { Half } from './assets';
import jigsaw from './index';

export async function playJigsaw(options: Omit<LaunchOptions, 'soundSeconds'>) {
  const play = await launchActivity(jigsaw, 'jig', { soundSeconds: 0.3, ...options });
  const cards = () =>
    play.engine
      .getIDsOfFilteredEntities('jigCard')
      .map((id) => ({ id, ...play.component(id, 'jigCard').state }));
  const isOpen = ({ id }: { id: string }) => play.component(id, 'hitTest').state.enabled;
  const waitForTurn = () => play.waitUntil(() => cards().length > 0 && cards().every(isOpen));

  /** Two cards that spell the word, or a pair that spells none. */
  function pair(isRight: boolean) {
    waitForTurn();
    const of = (kind: Half) => cards().filter(({ half }) => half === kind);
    const pairs = of('start').flatMap((start) => of('end').map((end) => ({ start, end })));
    const word = play.word().toLowerCase();
    const found = pairs.find(
      ({ start, end }) => ((start.letters + end.letters).toLowerCase() === word) === isRight,
    );
    if (!found) throw new Error('There are no such halves');
    return found;
  }

  function check() {
    play.run(0.3);
    play.tap('checkBtn');
    play.run(0.1);
  }

  return {
    ...play,
    cards,
    check,
    pair,
    waitForTurn,
    wholeWords: () => play.engine.getIDsOfFilteredEntities('jigMergedWord'),
    answer(isRight: boolean) {
      const { start, end } = pair(isRight);
      for (const { id } of [start, end]) play.tap(id);
      check();
      return start.letters + end.letters;
    },
  };
}
