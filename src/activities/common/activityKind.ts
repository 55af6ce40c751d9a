import type { GameContent, TupperwareLayout } from './gameContent';

/** Games played with a list of words, with the codes of their engine views. */
const wordGames = {
  VAVERIZA_MULTIPLE_CHOICE: 'smc',
  VAVERIZA_SENTENCE: 'ss',
  CODE_PHRASE: 'cp',
  GOBBLE: 'gbl',
  SPELLING_DIAGNOSTICS: 'sd',
  MEMORY_GAME: 'mem',
  FEED_WORD_MONSTOR: 'fwm',
  BUBBLES: 'fw',
  FLASH_CARD: 'fc',
  CANNON_CHAOS: 'wb',
  SPELL_THIS_WORD: 'stw',
  WORD_MORPH: 'wmorph',
  ABRA_CRAB_DABRA: 'sw',
} as const;
/** Games played with sounds. */
const soundGames = { WHACK_A_MUNK: 'wam', SOUND_TRAIN: 'st', MONSTER_CHEF: 'mc' } as const;
const engineKinds = { ...wordGames, ...soundGames } as const;
const pageKinds = {
  SPELL_TEST: 'spell_test',
  VIDEO: 'video',
  COMPREHENSION: 'comprehension',
  NONE: 'none',
} as const;
const kindCodes = { ...engineKinds, ...pageKinds, TUPPERWARE: 'tupperware' } as const;

export type EngineKind = keyof typeof engineKinds;
/** Which player an activity has; an exercise brings its document. */
export type ActivityKind =
  | { name: EngineKind | keyof typeof pageKinds }
  | { name: 'TUPPERWARE'; content: string; layout: TupperwareLayout };

/** The code of a kind; for activities of the engine, that of their view. */
export const kindToString = ({ name }: ActivityKind): string => kindCodes[name];
export const isEngineKind = ({ name }: ActivityKind) => Object.hasOwn(engineKinds, name);

/** It shows none of what was done before, so its counts begin anew, too. */
export const startsAnew = ({ name }: ActivityKind) => name === 'MEMORY_GAME';

/** Content may name these, but nothing plays them. */
const withoutPlayer = ['GOBBLE', 'WORD_MORPH', 'COMPREHENSION', 'NONE'];
export const hasPlayer = ({ name }: ActivityKind) => !withoutPlayer.includes(name);

const kindsOfWordLists = { ...wordGames, SPELL_TEST: pageKinds.SPELL_TEST };
function kindOfWordGame(code: string | null): ActivityKind {
  const names = Object.keys(kindsOfWordLists) as (keyof typeof kindsOfWordLists)[];
  return { name: names.find((name) => kindsOfWordLists[name] === code) ?? 'NONE' };
}

export function getActivityKind(content: GameContent): ActivityKind {
  switch (content.__typename) {
    case 'WordGameData':
      return kindOfWordGame(content.kind);
    case 'TupperwareData':
      return { name: 'TUPPERWARE', content: content.content, layout: content.layout };
    case 'WhackAMunkData':
      return { name: 'WHACK_A_MUNK' };
    case 'SoundTrainData':
      return { name: 'SOUND_TRAIN' };
    case 'MonsterChefData':
      return { name: 'MONSTER_CHEF' };
    case 'VideoData':
      return { name: 'VIDEO' };
    case 'ComprehensionPlaceholderData':
      return { name: 'COMPREHENSION' };
    case 'UnkownGameType':
      return { name: 'NONE' };
  }
}
