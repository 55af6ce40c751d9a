/**
 * The catalogue of activities: one row for each kind, under the code that the service has for it. Pages, engine and
 * service take from it whatever they know of a kind. It imports nothing, so that each of them can.
 */

/** What activities are played with. */
export const contentKinds = [
  ...['audio', 'custom_word_list', 'example_sentence', 'monster_chef', 'not_set', 'phonics', 'sound_train'],
  ...['tupperware', 'video', 'whack_a_munk', 'word', 'word_list'],
] as const;
export type ContentKind = (typeof contentKinds)[number];

type Played = {
  /** What the pages' code calls it. */
  name: string;
  /** What activities are called that have no name of their own. */
  title: string;
  /** Who plays in it, by the picture's name in the art room `activity_select`. */
  picture: string;
  /** What older students see instead, by its name in the art room `missions`. */
  olderPicture?: string;
  /** If it is not played with a list of words. */
  content?: ContentKind;
  /** It stands before practice and tests. */
  teaches?: true;
  /** The journey shows a tick where others have their best score. */
  hasScore?: false;
  /** It reports no answers: pages say only that it is done, and a mission's mark comes from the others. */
  hasMarks?: false;
  /** Nobody goes on where they left it. */
  startsAnew?: true;
  /** Students take its sentences word by word; elsewhere they only hear them. */
  takesSentencesApart?: true;
};
type Game = Played & {
  /** Where it stands in `tarnwick/games`. Its view has the kind's code. */
  folder: string;
  /** The file that speaks its instruction to students who play with a list of their own. */
  instruction?: string;
  /** The school year from which they find it there: in what comes before, capitals and full stops are still new. */
  fromYear?: number;
};

/** Students see those that take their own lists in this order. */
export const games = {
  fc: {
    name: 'FLASH_CARD',
    title: 'Look, Say, Cover, Write',
    folder: 'flash_card',
    picture: 'FCIcon',
    olderPicture: 'fc_icon',
    instruction: 'flash-card-instruction',
  },
  stw: {
    name: 'SPELL_THIS_WORD',
    title: 'Spell This Word',
    folder: 'spelling_rocket',
    picture: 'STWIcon',
    olderPicture: 'stw_icon',
    instruction: 'spell-this-word-instruction',
  },
  ss: {
    name: 'VAVERIZA_SENTENCE',
    title: 'Vaveriza School',
    folder: 'word_in_sentence',
    picture: 'SSIcon',
    olderPicture: 'ss_icon',
    instruction: 'vaveriza-sentence-instruction',
    teaches: true,
    hasScore: false,
    takesSentencesApart: true,
  },
  fwm: {
    name: 'FEED_WORD_MONSTOR',
    title: 'Feed the Word Monster',
    folder: 'feed_word_monster',
    picture: 'FWMIcon',
    olderPicture: 'fwm_icon',
    instruction: 'feed-word-monster-instruction',
  },
  smc: {
    name: 'VAVERIZA_MULTIPLE_CHOICE',
    title: 'Find the Vaveriza',
    folder: 'vaveriza_multiple_choice',
    picture: 'SMCIcon',
    olderPicture: 'smc_icon',
    instruction: 'vaveriza-multiple-choice-instruction',
  },
  cp: {
    name: 'CODE_PHRASE',
    title: 'Code Phrase',
    folder: 'code_phrase',
    picture: 'CPIcon',
    olderPicture: 'cp_icon',
    instruction: 'code-phrase-instruction-2',
    fromYear: 3,
  },
  wb: {
    name: 'CANNON_CHAOS',
    title: 'Cannon Chaos',
    folder: 'word_builder',
    picture: 'WBIcon',
    olderPicture: 'wb_icon',
    instruction: 'word-builder-instruction',
  },
  fw: {
    name: 'BUBBLES',
    title: 'Bubbles',
    folder: 'floating_words',
    picture: 'FWIcon',
    instruction: 'fw-instruction',
  },
  sw: {
    name: 'ABRA_CRAB_DABRA',
    title: 'Abra Crab Dabra',
    folder: 'static_words',
    picture: 'SWIcon',
    olderPicture: 'sw_icon',
    instruction: 'sw-instruction',
  },
  mem: {
    name: 'MEMORY_GAME',
    title: 'Memory Game',
    folder: 'memory_game',
    picture: 'MEMIcon',
    instruction: 'mem-instruction',
    hasScore: false,
    startsAnew: true,
  },
  sd: {
    name: 'SPELLING_DIAGNOSTICS',
    title: 'Spelling Check',
    folder: 'spelling_diagnostic',
    picture: 'SDIcon',
  },
  st: {
    name: 'SOUND_TRAIN',
    title: 'Sound Train',
    folder: 'sound_train',
    picture: 'STIcon',
    olderPicture: 'st_icon',
    content: 'sound_train',
  },
  wam: {
    name: 'WHACK_A_MUNK',
    title: 'Whack-a-Munk',
    folder: 'whack_a_munk',
    picture: 'WAMIcon',
    content: 'whack_a_munk',
    hasMarks: false,
    startsAnew: true,
  },
  mc: {
    name: 'MONSTER_CHEF',
    title: 'Monster Chef',
    folder: 'monster_chef',
    picture: 'MCIcon',
    olderPicture: 'mc_icon',
    content: 'monster_chef',
  },
} as const satisfies Record<string, Game>;

/** Played by pages of their own. */
const pages = {
  Instructional: {
    name: 'VIDEO',
    title: 'Watch',
    picture: 'VideoIcon',
    content: 'video',
    teaches: true,
    hasMarks: false,
  },
  spell_test: {
    name: 'SPELL_TEST',
    title: 'Spelling Test',
    picture: 'SpellTestIcon',
    takesSentencesApart: true,
  },
  tupperware: {
    name: 'TUPPERWARE',
    title: 'Exercise',
    picture: 'SDIcon',
    content: 'tupperware',
    hasScore: false,
  },
} as const satisfies Record<string, Played>;

/** All that a mission can hold. */
export const playedKinds = { ...games, ...pages };

/** The service has codes for more, which nothing plays. */
const unplayed = {
  Lesson: { picture: 'SDIcon', hasScore: false },
  gbl: { name: 'GOBBLE' },
  post_test: {},
  pre_test: {},
  wmorph: { name: 'WORD_MORPH' },
} as const satisfies Record<string, Partial<Played>>;

const allKinds = { ...playedKinds, ...unplayed };

export type KindCode = keyof typeof allKinds;
type Row = (typeof allKinds)[KindCode];
/** A row of any kind: each field with all that stands there somewhere. */
export type Kind = { [Field in keyof Game]?: Extract<Row, { [Same in Field]: unknown }>[Field] };
export const activityKinds: Record<KindCode, Kind> = allKinds;

const byLowerCase = new Map(
  Object.entries(activityKinds).map(([code, kind]) => [code.toLowerCase(), kind] as const),
);
/** In large and small letters; nothing for a code that nobody knows. */
export const findKind = (code: string) => byLowerCase.get(code.toLowerCase());
export const hasMarks = (code: string) => findKind(code)?.hasMarks !== false;
