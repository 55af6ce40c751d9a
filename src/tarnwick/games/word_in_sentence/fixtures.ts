import { type LaunchOptions, launchActivity } from '../common/activity/fixtures';
import wordInSentence from './index';

const CARD = 'heroWord';

export async function playWordInSentence(options: LaunchOptions) {
  const play = await launchActivity(wordInSentence, 'ss', { soundSeconds: 0.3, ...options });
  const hasCard = () => play.engine.entityApi.hasEntity(CARD);
  const waitForCard = () => play.waitUntil(hasCard);
  /** The pieces of the sentence, by the ids of their entities. */
  const pieces = () =>
    play.engine
      .getIDsOfFilteredEntities('ssSentenceWord')
      .map((id) => ({ id, ...play.component(id, 'ssSentenceWord').state }));

  return {
    ...play,
    CARD,
    hasCard,
    waitForCard,
    pieces,
    placeOfCard: () => play.component(CARD, 'position').state,
    /** Drops the card on a piece of the sentence, as it stands there, or on the stage. */
    drop(on: string | { x: number; y: number }) {
      waitForCard();
      play.run(0.1);
      const piece = pieces().find((each) => each.piece === on);
      play.drag(CARD, piece?.id ?? on);
      play.run(0.1);
    },
  };
}
