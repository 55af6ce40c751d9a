import { type LaunchOptions, launchActivity } from '../common/activity/fixtures';
import wordSort from './index';

export async function playWordSort(options: Omit<LaunchOptions, 'soundSeconds'>) {
  const play = await launchActivity(wordSort, 'ws', { soundSeconds: 0.3, ...options });
  const cards = () =>
    play.engine
      .getIDsOfFilteredEntities('wsCard')
      .map((id) => ({ id, ...play.component(id, 'wsCard').state }));
  const isOpen = ({ id }: { id: string }) => play.component(id, 'hitTest').state.enabled;
  /** In the left column, ready to be chosen. */
  const open = () => cards().filter(isOpen);

  return {
    ...play,
    open,
    /** Words that lie at the right, from above. */
    sorted: () =>
      cards()
        .filter(({ slot }) => slot >= 0)
        .sort((a, b) => a.slot - b.slot)
        .map(({ word }) => word),
    /** The card that is next, or one that is not. */
    cardWith(isRight: boolean) {
      const find = () =>
        open().find(({ word }) => (word.toLowerCase() === play.word().toLowerCase()) === isRight);
      play.waitUntil(() => find() !== undefined);
      return find() as ReturnType<typeof open>[number];
    },
  };
}
