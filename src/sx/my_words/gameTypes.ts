import { activity_select } from '#art';
import { SUPPORT_AUDIO_URL } from '../../settings';
import { gameTitles } from '../../tarnwick/games/titles';

const { images } = activity_select;

/** The spoken instructions. There is one voice for every country. */
const vocal = (name: string, file: string) => ({
  id: name,
  name,
  audio: { source: `${SUPPORT_AUDIO_URL}/audio/extra-vocals/en-au/${file}.mp3` },
});

const game = (id: keyof typeof gameTitles, picture: string, intro: string) => ({
  id,
  name: gameTitles[id],
  picture,
  extraVocals: [vocal('as in', 'as-in'), vocal('intro', intro)],
});

/** The games that can be played with any list, in the order in which students see them. */
export const gameTypes = [
  game('fc', images.FCIcon, 'flash-card-instruction'),
  game('stw', images.STWIcon, 'spell-this-word-instruction'),
  game('ss', images.SSIcon, 'vaveriza-sentence-instruction'),
  game('fwm', images.FWMIcon, 'feed-word-monster-instruction'),
  game('smc', images.SMCIcon, 'vaveriza-multiple-choice-instruction'),
  game('cp', images.CPIcon, 'code-phrase-instruction-2'),
  game('wb', images.WBIcon, 'word-builder-instruction'),
  game('fw', images.FWIcon, 'fw-instruction'),
  game('sw', images.SWIcon, 'sw-instruction'),
  game('mem', images.MEMIcon, 'mem-instruction'),
];
export type GameType = (typeof gameTypes)[number];
