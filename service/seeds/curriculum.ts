import { activityKinds, playedKinds } from '../../src/activityKinds';
import { exerciseTitle } from './exercises';
import type { KitchenSet } from './kitchen';
import type { TrainSet } from './train';
import type { WhackSet } from './whack';
import type { WordList } from './wordLists';
import type { YearLevel } from './years';

type Strand =
  'Phonics' | 'Spelling' | 'SightWords' | 'Grammar' | 'Comprehension' | 'ReadingFluency' | 'Writing';
/** What the games with sounds instead of words are played with. */
type Sounds = TrainSet | WhackSet | KitchenSet;
type ChestKind = 'BLANK' | 'COMMON' | 'GEM' | 'MYTHIC' | 'RARE';
export type Kind = keyof typeof playedKinds;

export type CurriculumActivity = {
  ref: string;
  kind: Kind;
  title: string;
  isAssessment: boolean;
  /** A list of the curriculum, or the words themselves. */
  list: WordList | readonly string[];
  sounds?: Sounds;
  /** The name of its text in `exercises/`. */
  exercise?: string;
  /** It has gone from the curriculum, and nothing is left to play it with. */
  isLost?: boolean;
};
export type CurriculumMission = {
  ref: string;
  year: YearLevel;
  strand: Strand;
  title: string;
  chest: ChestKind;
  list: CurriculumActivity['list'];
  activities: CurriculumActivity[];
};

export const contentKindOf = (kind: Kind) => activityKinds[kind].content ?? 'word_list';
const isLesson = ({ kind }: CurriculumActivity) => activityKinds[kind].teaches === true;

/** What children have done lies under these ids. */
function refuseTwins(ids: string[], where: string) {
  const twin = ids.find((id, place) => ids.indexOf(id) !== place);
  if (twin) throw new Error(`${where} has the id "${twin}" twice: each needs one of its own.`);
}

/**
 * `id` stays as it is, whatever else changes: what children have done lies under it. `play` names the activities in order,
 * exercises as "2-tupperware:name"; a star makes one the mission's test. Number and game are an activity's own id, which
 * stays, too: what joins, or takes another's place, has a number that was never there. `sounds` are for all games that
 * need some, or for each by its id. Lessons come first, as on the student's page.
 */
function mission(
  id: string,
  year: YearLevel,
  strand: Strand,
  title: string,
  chest: ChestKind,
  list: WordList,
  play: string,
  sounds?: Sounds | Record<string, Sounds>,
): CurriculumMission {
  const activities = play.split(' ').map((entry): CurriculumActivity => {
    const [ownId = '', exercise] = entry.replace('*', '').split(':');
    const kind = ownId.replace(/^\d+-/, '') as Kind;
    if (kind === ownId || !Object.hasOwn(playedKinds, kind))
      throw new Error(
        `The mission "${title}" has "${entry}": a number and a game of src/activityKinds.ts are wanted, as in "3-smc".`,
      );
    return {
      ref: `${id}-${ownId}`,
      kind,
      title: exercise ? exerciseTitle(exercise) : playedKinds[kind].title,
      isAssessment: entry.endsWith('*'),
      list,
      sounds: typeof sounds === 'string' ? sounds : sounds?.[ownId],
      exercise,
    };
  });
  refuseTwins(
    play.split(' ').map((entry) => entry.replace(/-.*/, '')),
    `The mission "${title}"`,
  );
  const lessons = activities.filter(isLesson);
  const rest = activities.filter((activity) => !isLesson(activity));
  return { ref: id, year, strand, title, chest, list, activities: [...lessons, ...rest] };
}

/** In the order in which students meet them. */
// biome-ignore format: a mission is a line
export const curriculum: CurriculumMission[] = [
  mission('year1-short-a', 'Year1', 'Phonics', 'Short a: cat and map', 'COMMON', 'short a', '1-smc 2-fc 3-fw 4-wam 5-stw*', 'b, d, p and g'),
  mission('year1-first-words', 'Year1', 'SightWords', 'First words', 'GEM', 'first words', '1-smc 2-fc 3-mem'),
  mission('year1-short-i', 'Year1', 'Phonics', 'Short i: pin and fish', 'COMMON', 'short i', '1-smc 2-fc 3-wb 4-wam 5-stw*', 'short vowels'),
  mission('year1-short-o', 'Year1', 'Phonics', 'Short o: dog and box', 'RARE', 'short o', '1-fc 2-smc 3-fwm 4-wam 5-stw*', 'letters that look alike'),
  mission('year1-short-e', 'Year1', 'Phonics', 'Short e: bed and pen', 'COMMON', 'short e', '1-smc 2-fc 3-st', 'first sounds'),
  mission('year1-short-u', 'Year1', 'Phonics', 'Short u: sun and bus', 'GEM', 'short u', '1-smc 2-fc 3-mc 4-stw*', 'short o and short u'),
  mission('year1-words-we-see-everywhere', 'Year1', 'SightWords', 'Words we see everywhere', 'MYTHIC', 'sight words one', '1-fc 2-smc 3-sw'),
  mission('year1-breakfast-for-the-dodo-vidured', 'Year1', 'Phonics', 'Breakfast for the Word Monster', 'COMMON', 'short a', '1-mc 2-mc 3-mc', { '1-mc': 'short a', '2-mc': 'short e and short i', '3-mc': 'two consonants side by side' }),
  mission('year1-pop-', 'Year1', 'Comprehension', 'Pop!', 'GEM', 'first words', '1-tupperware:pop 2-tupperware:listen-closely'),
  mission('year1-all-aboard', 'Year1', 'Phonics', 'All aboard', 'GEM', 'short a', '1-st 2-st', { '1-st': 'last sounds', '2-st': 'k and short a' }),
  mission('year1-tug-', 'Year1', 'Comprehension', 'Tug!', 'GEM', 'short u', '1-tupperware:tug'),

  mission('year2-long-a-rain-and-play', 'Year2', 'Phonics', 'Long a: rain and play', 'COMMON', 'long a', '1-smc 2-fc 3-wam 4-smc*', 'long a and long e'),
  mission('year2-the-grand-tour-of-sh-and-ch', 'Year2', 'Phonics', 'Sh and ch: ship and chat', 'MYTHIC', 'sh and ch', '1-smc 2-fc 3-fw 4-mem 5-ss 6-fwm 7-sw 8-wb 9-wam 10-mc 11-st 12-stw*', 'sh and ch'),
  mission('year2-words-for-telling-stories', 'Year2', 'SightWords', 'Words for telling stories', 'GEM', 'sight words two', '1-fc 2-smc 3-mem'),
  mission('year2-days-of-the-week', 'Year2', 'Spelling', 'Days of the week', 'RARE', 'days of the week', '1-fc 2-smc 3-stw*'),
  mission('year2-green-trees-and-dreams', 'Year2', 'Phonics', 'Long e: tree and dream', 'COMMON', 'ee and ea', '1-smc 2-fc 3-fw 4-wam 5-stw*', 'first long vowels'),
  mission('year2-don-t-and-can-t', 'Year2', 'Grammar', "Don't and can't", 'COMMON', 'words with an apostrophe', '1-smc 2-fc*'),
  mission('year2-magic-circles', 'Year2', 'Spelling', 'Magic circles', 'RARE', 'soft g and c', '1-fc 2-smc 3-wb 4-wam', 'c, k, ck, qu and x'),
  mission('year2-quick-look-back', 'Year2', 'SightWords', 'Quick look back', 'BLANK', 'sight words one', '1-smc 2-fc 3-sd'),
  mission('year2-lunch-for-the-dodo-vidured', 'Year2', 'Phonics', 'Lunch for the Word Monster', 'COMMON', 'long a', '1-mc 2-mc 3-mc 4-mc', { '1-mc': 'the silent e', '2-mc': 'long a', '3-mc': 'ar, or and ir', '4-mc': 'six sounds' }),
  mission('year2-hic-', 'Year2', 'Comprehension', 'Hic!', 'RARE', 'sh and ch', '1-tupperware:hic 2-tupperware:what-am-i*'),
  mission('year2-two-trains', 'Year2', 'Phonics', 'Two trains', 'GEM', 'sh and ch', '1-st 2-st 3-Instructional', { '1-st': 'sh and ch', '2-st': 'w, ee and ai' }),
  mission('year2-the-box-that-hums', 'Year2', 'Comprehension', 'The box that hums', 'RARE', 'more than one', '1-tupperware:a-parcel-for-number-nine 2-tupperware:one-goose-two-geese'),
  mission('year2-rain-trays-and-cake', 'Year2', 'Spelling', 'Rain, trays and cake', 'RARE', 'long a: ai, ay, a-e', '1-fc 2-smc 3-spell_test*'),

  mission('year3-bright-nights', 'Year3', 'Phonics', 'Long i: night and sky', 'COMMON', 'igh, ie and y', '1-smc 2-fc 3-wam 4-stw*', 'long i and long o'),
  mission('year3-loud-clowns-in-town', 'Year3', 'Phonics', 'Ou and ow: cloud and town', 'GEM', 'ou and ow', '1-fc 2-smc 3-fw 4-wam 5-stw*', 'ow, ou, oi, oy and aw'),
  mission('year3-silent-letters', 'Year3', 'Spelling', 'Silent letters', 'RARE', 'silent letters', '1-fc 2-smc 3-ss 4-wam 5-stw*', 'silent letters'),
  mission('year3-more-than-one', 'Year3', 'Grammar', 'More than one', 'COMMON', 'more than one', '1-smc 2-fc 3-mem'),
  mission('year3-plants-and-animals', 'Year3', 'Spelling', 'Plants and animals', 'MYTHIC', 'plants and animals', '1-fc 2-smc 3-cp 4-stw*'),
  mission('year3-a-house-on-its-back', 'Year3', 'Comprehension', 'A house on its back', 'GEM', 'plants and animals', '1-smc 2-tupperware:how-a-snail-mends-its-house*'),
  mission('year3-a-pear-of-wheels', 'Year3', 'Comprehension', 'A Pear of Wheels', 'RARE', 'sound alike', '1-tupperware:a-pear-of-wheels'),
  mission('year3-dinner-for-the-dodo-vidured', 'Year3', 'Phonics', 'Dinner for the Word Monster', 'COMMON', 'silent letters', '1-mc 2-mc', { '1-mc': 'silent letters', '2-mc': 'words that end in -le' }),
  mission('year3-the-late-train', 'Year3', 'Phonics', 'The late train', 'GEM', 'ou and ow', '1-st 2-st', { '1-st': 'oa and ow', '2-st': 'er and air' }),

  mission('year4-station-to-station', 'Year4', 'Spelling', 'Station to station', 'COMMON', 'endings with -tion', '1-fc 2-smc 3-stw*'),
  mission('year4-sound-alike', 'Year4', 'Spelling', 'Sound alike', 'RARE', 'sound alike', '1-smc 2-fc 3-ss 4-wam 5-stw*', 'vowels with r'),
  mission('year4-words-with-jobs', 'Year4', 'Grammar', 'Words with jobs', 'GEM', 'sound alike', '1-tupperware:words-with-jobs'),
  mission('year4-sounds-the-same', 'Year4', 'Spelling', 'Sounds the same', 'GEM', 'sound alike', '1-tupperware:same-sound-other-word'),
  mission('year4-four-big-words', 'Year4', 'Spelling', 'Four big words', 'MYTHIC', 'big words', '1-fc 2-smc'),

  mission('year5-undo-and-redo', 'Year5', 'Grammar', 'Undo and redo', 'COMMON', 'prefixes un-, re- and dis-', '1-fc 2-smc 3-stw*'),
  mission('year5-famous-and-dangerous', 'Year5', 'Spelling', 'Famous and dangerous', 'RARE', 'endings with -ous', '1-fc 2-smc 3-stw*'),
  mission('year5-possible-or-horrible', 'Year5', 'Spelling', 'Possible or horrible', 'COMMON', 'endings with -able and -ible', '1-smc 2-fc 3-cp 4-stw*'),
  mission('year5-because-although-unless', 'Year5', 'Comprehension', 'Because, although, unless', 'COMMON', 'linking words', '1-ss 2-fc 3-smc'),
  mission('year5-one-goose-two-geese', 'Year5', 'Grammar', 'One goose, two geese', 'GEM', 'more than one', '1-smc 2-fc 3-mem'),
  mission('year5-receipts-and-ceilings', 'Year5', 'Spelling', 'Receipts and ceilings', 'MYTHIC', 'i before e', '1-fc 2-smc 3-wb 4-stw*'),
  mission('year5-wild-places', 'Year5', 'ReadingFluency', 'Wild places', 'COMMON', 'plants and animals', '1-Instructional 2-smc 3-fc'),
  mission('year5-patience-and-silence', 'Year5', 'Spelling', 'Patience and silence', 'RARE', 'endings with -ance and -ence', '1-fc 2-fw 3-stw*'),
  mission('year5-pancakes-for-all', 'Year5', 'Spelling', 'Pancakes for all', 'GEM', 'words with a tricky spot', '1-fc 2-smc 3-spell_test*'),

  mission('year6-the-great-mix', 'Year6', 'Spelling', 'The great mix', 'MYTHIC', 'the great mix', '1-smc 2-fc 3-fw 4-wam 5-stw*', 'oo, ew, ue and u_e'),
  mission('year6-double-trouble', 'Year6', 'Spelling', 'Double trouble', 'COMMON', 'double letters', '1-fc 2-smc 3-stw*'),
  mission('year6-far-and-small', 'Year6', 'Spelling', 'Far and small', 'RARE', 'greek roots', '1-smc 2-fc 3-cp 4-stw*'),
  mission('year6-twelve-on-a-bench', 'Year6', 'Comprehension', 'Twelve on a bench', 'GEM', 'feelings', '1-tupperware:the-penguins-bench'),
  mission('year6-inside-the-words', 'Year6', 'Spelling', 'Inside the words', 'GEM', 'greek roots', '1-tupperware:inside-the-words'),
  mission('year6-around-the-globe', 'Year6', 'Comprehension', 'Around the globe', 'COMMON', 'words of geography', '1-ss 2-smc 3-fc'),
  mission('year6-make-your-case', 'Year6', 'Writing', 'Make your case', 'MYTHIC', 'words for arguing', '1-fc 2-ss 3-stw*'),
  mission('year6-quick-on-the-draw', 'Year6', 'SightWords', 'Quick on the draw', 'GEM', 'linking words', '1-smc 2-mem 3-fc'),
  mission('year6-letters-left-out', 'Year6', 'Grammar', 'Letters left out', 'COMMON', 'words with an apostrophe', '1-smc 2-fc*'),
  mission('year6-borrowed-words', 'Year6', 'Spelling', 'Borrowed words', 'RARE', 'words from other languages', '1-fc 2-smc 3-wb 4-stw*'),
  mission('year6-read-it-with-feeling', 'Year6', 'ReadingFluency', 'Read it with feeling', 'COMMON', 'feelings', '1-Instructional 2-smc 3-fc'),
  mission('year6-next-stop-tion', 'Year6', 'Spelling', 'Next stop, -tion', 'BLANK', 'endings with -tion', '1-smc 2-fc'),
  mission('year6-soft-and-hard', 'Year6', 'Phonics', 'Soft g and c: giant and city', 'COMMON', 'soft g and c', '1-smc 2-fc 3-stw*'),

  mission('year7-sentences-at-work', 'Year7', 'Grammar', 'Sentences at work', 'RARE', 'tricky words', '1-tupperware:join-the-sentences 2-tupperware:the-missing-cake*'),
  mission('year7-two-letters', 'Year7', 'Comprehension', 'Two letters', 'GEM', 'feelings', '1-tupperware:two-letters-about-a-tree'),
  mission('year7-deep-sleepers', 'Year7', 'Comprehension', 'Deep sleepers', 'RARE', 'feelings', '1-tupperware:asleep-more-or-less*'),
  mission('year7-tomorrow-s-news', 'Year7', 'Comprehension', 'Tomorrow’s News', 'MYTHIC', 'feelings', '1-tupperware:tomorrows-news'),
  mission('year7-the-letter-that-said-nothing', 'Year7', 'Comprehension', 'The Letter That Said Nothing', 'RARE', 'silent letters', '1-tupperware:the-letter-that-said-nothing'),
  mission('year7-words-of-science', 'Year7', 'Spelling', 'Words of science', 'COMMON', 'science words', '1-fc 2-smc 3-stw*'),
  mission('year7-tricky-words', 'Year7', 'Spelling', 'Tricky words', 'RARE', 'tricky words', '1-smc 2-fc 3-cp 4-stw*'),
  mission('year7-undo-redo-discover', 'Year7', 'Grammar', 'Undo, redo, discover', 'COMMON', 'prefixes un-, re- and dis-', '1-fc 2-smc'),
  mission('year7-sound-alike-again', 'Year7', 'Spelling', 'Sound alike again', 'MYTHIC', 'sound alike', '1-ss 2-fc 3-smc 4-stw*'),
  mission('year7-maths-in-words', 'Year7', 'Spelling', 'Maths in words', 'COMMON', 'words of mathematics', '1-fc 2-smc 3-stw*'),
  mission('year7-feelings-on-paper', 'Year7', 'Writing', 'Feelings on paper', 'GEM', 'feelings', '1-fc 2-smc 3-mem'),
  mission('year7-cause-and-effect', 'Year7', 'Comprehension', 'Cause and effect', 'RARE', 'linking words', '1-ss 2-fc 3-smc'),
  mission('year7-able-and-willing', 'Year7', 'Spelling', 'Able and willing', 'COMMON', 'endings with -able and -ible', '1-smc 2-fc 3-wb 4-stw*'),
  mission('year7-roots-and-branches', 'Year7', 'Spelling', 'Roots and branches', 'MYTHIC', 'greek roots', '1-fc 2-cp 3-smc 4-stw*'),
  mission('year7-at-first-sight', 'Year7', 'SightWords', 'At first sight', 'GEM', 'double letters', '1-smc 2-mem 3-fc'),
  mission('year7-the-last-word', 'Year7', 'Writing', 'The last word', 'RARE', 'words for arguing', '1-ss 2-fc 3-stw*'),
  mission('year7-maps-and-journeys', 'Year7', 'ReadingFluency', 'Maps and journeys', 'COMMON', 'words of geography', '1-Instructional 2-smc 3-fc'),
  mission('year7-one-or-many', 'Year7', 'Grammar', 'One or many', 'COMMON', 'more than one', '1-smc 2-fc'),
  mission('year7-letters-nobody-hears', 'Year7', 'Spelling', 'Letters nobody hears', 'RARE', 'silent letters', '1-fc 2-smc 3-cp 4-stw*'),
  mission('year7-words-on-the-move', 'Year7', 'Spelling', 'Words on the move', 'COMMON', 'words from other languages', '1-smc 2-fc 3-wb'),
  mission('year7-one-sound-three-spellings', 'Year7', 'Phonics', 'Long i: high, tie and fly', 'COMMON', 'igh, ie and y', '1-smc 2-fc 3-stw*'),
  mission('year7-exceptions-to-the-rule', 'Year7', 'Spelling', 'Exceptions to the rule', 'RARE', 'i before e', '1-fc 2-smc 3-stw*'),
  mission('year7-everything-at-once', 'Year7', 'Spelling', 'Everything at once', 'MYTHIC', 'the great mix', '1-smc 2-fc 3-fw 4-cp 5-stw*'),
];
refuseTwins(
  curriculum.map(({ ref }) => ref),
  'The curriculum',
);
