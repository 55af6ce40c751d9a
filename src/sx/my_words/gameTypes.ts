import { activity_select } from '#art';
import { games } from '../../activityKinds';
import { SUPPORT_AUDIO_URL } from '../../settings';

/** The spoken instructions. There is one voice for every country. */
const vocal = (name: string, file: string) => ({
  id: name,
  name,
  audio: { source: `${SUPPORT_AUDIO_URL}/audio/extra-vocals/en-au/${file}.mp3` },
});

/** The games that can be played with any list, in the order in which students see them. */
export const gameTypes = Object.entries(games).flatMap(([id, game]) =>
  'instruction' in game
    ? {
        id,
        name: game.title,
        picture: activity_select.images[game.picture],
        fromYear: 'fromYear' in game ? game.fromYear : 0,
        isSentenceWhole: !('takesSentencesApart' in game),
        extraVocals: [vocal('as in', 'as-in'), vocal('intro', game.instruction)],
      }
    : [],
);
export type GameType = (typeof gameTypes)[number];

/** The games for a student of "Year2", say. Who comes before the first year has no number; who has no year finds all. */
export const gamesFor = (yearLevel = 'Year12') =>
  gameTypes.filter(({ fromYear }) => fromYear <= Number(yearLevel.replace(/\D/g, '')));
