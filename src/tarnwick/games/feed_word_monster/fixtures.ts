import type { ActivityProps } from '../../student/activityProps';
import { launchActivity } from '../common/activity/fixtures';
import feedWordMonster from './index';

export const MOUTH = { x: 640, y: 250 };

export async function playFeeding(props: ActivityProps, options: { isPausedAlways?: boolean } = {}) {
  const play = await launchActivity(feedWordMonster, 'fwm', { props, soundSeconds: 0.3, ...options });
  /** The cards that can be fed. */
  const cards = () =>
    play.engine
      .getIDsOfFilteredEntities('fwmSmallCard')
      .map((id) => ({ id, ...play.component(id, 'fwmSmallCard').state }))
      .filter(({ id }) => play.component(id, 'hitTest').state.enabled);
  const waitForCards = () => play.waitUntil(() => cards().length > 0);
  function cardWith(isRight: boolean) {
    waitForCards();
    const card = cards().find(({ word }) => (word === play.word()) === isRight);
    if (!card) throw new Error('There is no such card');
    return card;
  }

  return {
    ...play,
    cards,
    cardWith,
    waitForCards,
    /** What the Word Monster does. */
    move: () =>
      play.component(play.engine.getIDsOfFilteredEntities('fwmWordMonster')[0] ?? '', 'fwmWordMonster').state
        .move,
    tapCard(isRight: boolean) {
      const { id, word } = cardWith(isRight);
      play.tap(id);
      return word;
    },
    dragCard(isRight: boolean) {
      const { id, word } = cardWith(isRight);
      play.drag(id, MOUTH);
      return word;
    },
  };
}
