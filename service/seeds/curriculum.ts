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
};
export type CurriculumMission = {
  ref: string;
  year: YearLevel;
  strand: Strand;
  title: string;
  chest: ChestKind;
  activities: CurriculumActivity[];
};

export const contentKindOf = (kind: Kind) => activityKinds[kind].content ?? 'word_list';
const isLesson = ({ kind }: CurriculumActivity) => activityKinds[kind].teaches === true;

/**
 * `play` names the activities in order, exercises as "tupperware:name"; a star makes one the mission's test. Each may
 * have sounds of its own. Lessons come first, as on the student's page. Year and title stay as they are: what children
 * have done lies under them.
 */
function mission(
  year: YearLevel,
  strand: Strand,
  title: string,
  chest: ChestKind,
  list: WordList,
  play: string,
  sounds?: Sounds | readonly Sounds[],
): CurriculumMission {
  // what children have done lies under the monster's first name
  const ref = `${year}-${title.replace('Word Monster', 'Dodo Vidured')}`
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-');
  const activities = play.split(' ').map((entry, place): CurriculumActivity => {
    const [kind, exercise] = entry.replace('*', '').split(':') as [Kind, string?];
    if (!Object.hasOwn(playedKinds, kind))
      throw new Error(`The mission "${title}" has no game "${kind}": src/activityKinds.ts lists them all.`);
    const isAssessment = entry.endsWith('*');
    return {
      ref: `${ref}-${place + 1}-${kind}`,
      kind,
      title: exercise ? exerciseTitle(exercise) : playedKinds[kind].title,
      isAssessment,
      list,
      sounds: typeof sounds === 'string' ? sounds : sounds?.[place],
      exercise,
    };
  });
  const lessons = activities.filter(isLesson);
  const rest = activities.filter((activity) => !isLesson(activity));
  return { ref, year, strand, title, chest, activities: [...lessons, ...rest] };
}

/** In the order in which students meet them. */
export const curriculum: CurriculumMission[] = [
  mission('Year1', 'Phonics', 'Short a', 'COMMON', 'short a', 'smc fc fw wam stw*', 'b, d, p and g'),
  mission('Year1', 'SightWords', 'First words', 'GEM', 'first words', 'smc fc mem'),
  mission('Year1', 'Phonics', 'Short i', 'COMMON', 'short i', 'smc fc wb wam stw*', 'short vowels'),
  mission('Year1', 'Phonics', 'Short o', 'RARE', 'short o', 'fc smc fwm wam stw*', 'letters that look alike'),
  mission('Year1', 'Phonics', 'Short e', 'COMMON', 'short e', 'smc fc st', 'first sounds'),
  mission('Year1', 'Phonics', 'Short u', 'GEM', 'short u', 'smc fc mc stw*', 'short o and short u'),
  mission('Year1', 'SightWords', 'Words we see everywhere', 'MYTHIC', 'sight words one', 'fc smc sw'),
  mission('Year1', 'Phonics', 'Breakfast for the Word Monster', 'COMMON', 'short a', 'mc mc mc', [
    'short a',
    'short e and short i',
    'two consonants side by side',
  ]),
  mission('Year1', 'Comprehension', 'Pop!', 'GEM', 'first words', 'tupperware:pop tupperware:listen-closely'),
  mission('Year1', 'Phonics', 'All aboard', 'GEM', 'short a', 'st st', ['last sounds', 'k and short a']),
  mission('Year1', 'Comprehension', 'Tug!', 'GEM', 'short u', 'tupperware:tug'),

  mission(
    'Year2',
    'Phonics',
    'Long a: rain and play',
    'COMMON',
    'long a',
    'smc fc wam smc*',
    'long a and long e',
  ),
  mission(
    'Year2',
    'Phonics',
    'The grand tour of sh and ch',
    'MYTHIC',
    'sh and ch',
    'smc fc fw mem ss fwm sw wb wam mc st stw*',
    'sh and ch',
  ),
  mission('Year2', 'SightWords', 'Words for telling stories', 'GEM', 'sight words two', 'fc smc mem'),
  mission('Year2', 'Spelling', 'Days of the week', 'RARE', 'days of the week', 'fc smc stw*'),
  mission(
    'Year2',
    'Phonics',
    'Green trees and dreams',
    'COMMON',
    'ee and ea',
    'smc fc fw wam stw*',
    'first long vowels',
  ),
  mission('Year2', 'Grammar', "Don't and can't", 'COMMON', 'words with an apostrophe', 'smc fc*'),
  mission(
    'Year2',
    'Spelling',
    'Magic circles',
    'RARE',
    'soft g and c',
    'fc smc wb wam',
    'c, k, ck, qu and x',
  ),
  mission('Year2', 'SightWords', 'Quick look back', 'BLANK', 'sight words one', 'smc fc sd'),
  mission('Year2', 'Phonics', 'Lunch for the Word Monster', 'COMMON', 'long a', 'mc mc mc mc', [
    'the silent e',
    'long a',
    'ar, or and ir',
    'six sounds',
  ]),
  mission('Year2', 'Comprehension', 'Hic!', 'RARE', 'sh and ch', 'tupperware:hic tupperware:what-am-i*'),
  mission('Year2', 'Phonics', 'Two trains', 'GEM', 'sh and ch', 'st st Instructional', [
    'sh and ch',
    'w, ee and ai',
  ]),
  mission(
    'Year2',
    'Comprehension',
    'The box that hums',
    'RARE',
    'more than one',
    'tupperware:a-parcel-for-number-nine tupperware:one-goose-two-geese',
  ),
  mission('Year2', 'Spelling', 'Rain, trays and cake', 'RARE', 'long a: ai, ay, a-e', 'fc smc spell_test*'),

  mission(
    'Year3',
    'Phonics',
    'Bright nights',
    'COMMON',
    'igh, ie and y',
    'smc fc wam stw*',
    'long i and long o',
  ),
  mission(
    'Year3',
    'Phonics',
    'Loud clowns in town',
    'GEM',
    'ou and ow',
    'fc smc fw wam stw*',
    'ow, ou, oi, oy and aw',
  ),
  mission(
    'Year3',
    'Spelling',
    'Silent letters',
    'RARE',
    'silent letters',
    'fc smc ss wam stw*',
    'silent letters',
  ),
  mission('Year3', 'Grammar', 'More than one', 'COMMON', 'more than one', 'smc fc mem'),
  mission('Year3', 'Spelling', 'Plants and animals', 'MYTHIC', 'plants and animals', 'fc smc cp stw*'),
  mission(
    'Year3',
    'Comprehension',
    'A house on its back',
    'GEM',
    'plants and animals',
    'smc tupperware:how-a-snail-mends-its-house*',
  ),
  mission('Year3', 'Comprehension', 'A Pear of Wheels', 'RARE', 'sound alike', 'tupperware:a-pear-of-wheels'),
  mission('Year3', 'Phonics', 'Dinner for the Word Monster', 'COMMON', 'silent letters', 'mc mc', [
    'silent letters',
    'words that end in -le',
  ]),
  mission('Year3', 'Phonics', 'The late train', 'GEM', 'ou and ow', 'st st', ['oa and ow', 'er and air']),

  mission('Year4', 'Spelling', 'Station to station', 'COMMON', 'endings with -tion', 'fc smc stw*'),
  mission('Year4', 'Spelling', 'Sound alike', 'RARE', 'sound alike', 'smc fc ss wam stw*', 'vowels with r'),
  mission('Year4', 'Grammar', 'Words with jobs', 'GEM', 'sound alike', 'tupperware:words-with-jobs'),
  mission('Year4', 'Spelling', 'Sounds the same', 'GEM', 'sound alike', 'tupperware:same-sound-other-word'),
  mission('Year4', 'Spelling', 'Four big words', 'MYTHIC', 'big words', 'fc smc'),

  mission('Year5', 'Grammar', 'Undo and redo', 'COMMON', 'prefixes un-, re- and dis-', 'fc smc stw*'),
  mission('Year5', 'Spelling', 'Famous and dangerous', 'RARE', 'endings with -ous', 'fc smc stw*'),
  mission(
    'Year5',
    'Spelling',
    'Possible or horrible',
    'COMMON',
    'endings with -able and -ible',
    'smc fc cp stw*',
  ),
  mission('Year5', 'Comprehension', 'Because, although, unless', 'COMMON', 'linking words', 'ss fc smc'),
  mission('Year5', 'Grammar', 'One goose, two geese', 'GEM', 'more than one', 'smc fc mem'),
  mission('Year5', 'Spelling', 'Receipts and ceilings', 'MYTHIC', 'i before e', 'fc smc wb stw*'),
  mission('Year5', 'ReadingFluency', 'Wild places', 'COMMON', 'plants and animals', 'Instructional smc fc'),
  mission('Year5', 'Spelling', 'Patience and silence', 'RARE', 'endings with -ance and -ence', 'fc fw stw*'),
  mission('Year5', 'Spelling', 'Pancakes for all', 'GEM', 'words with a tricky spot', 'fc smc spell_test*'),

  mission(
    'Year6',
    'Spelling',
    'The great mix',
    'MYTHIC',
    'the great mix',
    'smc fc fw wam stw*',
    'oo, ew, ue and u_e',
  ),
  mission('Year6', 'Spelling', 'Double trouble', 'COMMON', 'double letters', 'fc smc stw*'),
  mission('Year6', 'Spelling', 'Far and small', 'RARE', 'greek roots', 'smc fc cp stw*'),
  mission('Year6', 'Comprehension', 'Twelve on a bench', 'GEM', 'feelings', 'tupperware:the-penguins-bench'),
  mission('Year6', 'Spelling', 'Inside the words', 'GEM', 'greek roots', 'tupperware:inside-the-words'),
  mission('Year6', 'Comprehension', 'Around the globe', 'COMMON', 'words of geography', 'ss smc fc'),
  mission('Year6', 'Writing', 'Make your case', 'MYTHIC', 'words for arguing', 'fc ss stw*'),
  mission('Year6', 'SightWords', 'Quick on the draw', 'GEM', 'linking words', 'smc mem fc'),
  mission('Year6', 'Grammar', 'Letters left out', 'COMMON', 'words with an apostrophe', 'smc fc*'),
  mission('Year6', 'Spelling', 'Borrowed words', 'RARE', 'words from other languages', 'fc smc wb stw*'),
  mission('Year6', 'ReadingFluency', 'Read it with feeling', 'COMMON', 'feelings', 'Instructional smc fc'),
  mission('Year6', 'Spelling', 'Next stop, -tion', 'BLANK', 'endings with -tion', 'smc fc'),
  mission('Year6', 'Phonics', 'Soft and hard', 'COMMON', 'soft g and c', 'smc fc stw*'),

  mission(
    'Year7',
    'Grammar',
    'Sentences at work',
    'RARE',
    'tricky words',
    'tupperware:join-the-sentences tupperware:the-missing-cake*',
  ),
  mission('Year7', 'Comprehension', 'Two letters', 'GEM', 'feelings', 'tupperware:two-letters-about-a-tree'),
  mission('Year7', 'Comprehension', 'Deep sleepers', 'RARE', 'feelings', 'tupperware:asleep-more-or-less*'),
  mission('Year7', 'Comprehension', 'Tomorrow’s News', 'MYTHIC', 'feelings', 'tupperware:tomorrows-news'),
  mission(
    'Year7',
    'Comprehension',
    'The Letter That Said Nothing',
    'RARE',
    'silent letters',
    'tupperware:the-letter-that-said-nothing',
  ),
  mission('Year7', 'Spelling', 'Words of science', 'COMMON', 'science words', 'fc smc stw*'),
  mission('Year7', 'Spelling', 'Tricky words', 'RARE', 'tricky words', 'smc fc cp stw*'),
  mission('Year7', 'Grammar', 'Undo, redo, discover', 'COMMON', 'prefixes un-, re- and dis-', 'fc smc'),
  mission('Year7', 'Spelling', 'Sound alike again', 'MYTHIC', 'sound alike', 'ss fc smc stw*'),
  mission('Year7', 'Spelling', 'Maths in words', 'COMMON', 'words of mathematics', 'fc smc stw*'),
  mission('Year7', 'Writing', 'Feelings on paper', 'GEM', 'feelings', 'fc smc mem'),
  mission('Year7', 'Comprehension', 'Cause and effect', 'RARE', 'linking words', 'ss fc smc'),
  mission(
    'Year7',
    'Spelling',
    'Able and willing',
    'COMMON',
    'endings with -able and -ible',
    'smc fc wb stw*',
  ),
  mission('Year7', 'Spelling', 'Roots and branches', 'MYTHIC', 'greek roots', 'fc cp smc stw*'),
  mission('Year7', 'SightWords', 'At first sight', 'GEM', 'double letters', 'smc mem fc'),
  mission('Year7', 'Writing', 'The last word', 'RARE', 'words for arguing', 'ss fc stw*'),
  mission(
    'Year7',
    'ReadingFluency',
    'Maps and journeys',
    'COMMON',
    'words of geography',
    'Instructional smc fc',
  ),
  mission('Year7', 'Grammar', 'One or many', 'COMMON', 'more than one', 'smc fc'),
  mission('Year7', 'Spelling', 'Letters nobody hears', 'RARE', 'silent letters', 'fc smc cp stw*'),
  mission('Year7', 'Spelling', 'Words on the move', 'COMMON', 'words from other languages', 'smc fc wb'),
  mission('Year7', 'Phonics', 'One sound, three spellings', 'COMMON', 'igh, ie and y', 'smc fc stw*'),
  mission('Year7', 'Spelling', 'Exceptions to the rule', 'RARE', 'i before e', 'fc smc stw*'),
  mission('Year7', 'Spelling', 'Everything at once', 'MYTHIC', 'the great mix', 'smc fc fw cp stw*'),
];
