import { activity_select } from '#art';
import { SUPPORT_AUDIO_URL } from '../../settings';
import type { ViewCode } from '../../tarnwick/loadTarnwickView';

const { images } = activity_select;

/** The spoken instructions. There is one voice for every country. */
const vocal = (name: string, file: string) => ({
  id: name,
  name,
  audio: { source: `${SUPPORT_AUDIO_URL}/audio/extra-vocals/en-au/${file}.mp3` },
});

const game = (id: ViewCode, name: string, picture: string, intro: string) => ({
  id,
  name,
  picture,
  extraVocals: [vocal('as in', 'as-in'), vocal('intro', intro)],
});

/** The games that can be played with any list, in the order in which students see them. */
export const gameTypes = [
  game('fc', "Ruzu Zudude' Rozarira", images.FCIcon, 'flash-card-instruction'),
  game('stw', 'Ziduve Rederu', images.STWIcon, 'spell-this-word-instruction'),
  game('ss', 'Vaveriza School', images.SSIcon, 'vaveriza-sentence-instruction'),
  game('fwm', 'Vara Raru Zovezod', images.FWMIcon, 'feed-word-monster-instruction'),
  game('smc', 'Vaveriza Multiple Choice', images.SMCIcon, 'vaveriza-multiple-choice-instruction'),
  game('cp', 'Code Phrase', images.CPIcon, 'code-phrase-instruction-2'),
  game('wb', 'Viziza Rezud', images.WBIcon, 'word-builder-instruction'),
  game('fw', 'Bubbles', images.FWIcon, 'fw-instruction'),
  game('sw', 'Zazi-dizu-zeduv', images.SWIcon, 'sw-instruction'),
  game('mem', 'Memory Game', images.MEMIcon, 'mem-instruction'),
];
export type GameType = (typeof gameTypes)[number];
