/**
 * How far the students are when the school begins. Missions go by their ids. A number is the score of a finished
 * activity; "started" one with its first question answered.
 */
export type Start = {
  open?: { id: string; scores?: (number | 'started')[]; startsInDays?: number; dueInDays?: number }[];
  done?: {
    /** The mission's. */
    id: string;
    /** A list holds the scores of several tries. */
    scores: (number | number[])[];
    daysAgo: number;
    isChestOpen?: boolean;
    wasAssigned?: boolean;
  }[];
  /** Everything of the student's year and the years before. */
  hasDoneAll?: boolean;
  gems?: number;
  /** Common tiles, then rare and mythic ones. */
  tiles?: [string, string, string];
  hasBonusChest?: boolean;
  hasPlacementTest?: boolean;
  isNew?: boolean;
  /** Days since the last sign-in; without them the student never came. */
  loginDaysAgo?: number;
};

export const progress: Record<string, Start> = {
  journey: {
    open: [
      { id: 'year2-long-a-rain-and-play', dueInDays: 3, scores: [90, 'started'] },
      { id: 'year2-the-grand-tour-of-sh-and-ch', dueInDays: 9, scores: [100, 75, 60, 'started'] },
      { id: 'year2-words-for-telling-stories' },
      { id: 'year2-days-of-the-week', scores: [55] },
      { id: 'year2-green-trees-and-dreams' },
      { id: 'year2-don-t-and-can-t', scores: [70] },
      { id: 'year2-quick-look-back' },
      { id: 'year2-the-box-that-hums' },
      { id: 'year1-pop-' },
      { id: 'year1-tug-' },
      { id: 'year2-hic-' },
      { id: 'year3-a-pear-of-wheels' },
      { id: 'year2-rain-trays-and-cake', scores: [95, 80] },
    ],
    done: [
      { id: 'year1-short-a', scores: [100, 90, 95, 88], daysAgo: 40, isChestOpen: true },
      { id: 'year1-first-words', scores: [80, [55, 75], 70], daysAgo: 31 },
      { id: 'year1-short-i', scores: [[30, 60], 70, [40, 80, 65], 58], daysAgo: 16 },
      { id: 'year1-short-o', scores: [100, 100, 90, 92], daysAgo: 6 },
    ],
    loginDaysAgo: 0.1,
    gems: 42,
    tiles: ['aabcddeeeghiilmnoprssttu', 'aeks', 'z'],
    hasBonusChest: true,
  },
  secondary: {
    open: [
      { id: 'year7-words-of-science', scores: [85, 'started'] },
      { id: 'year7-tricky-words', dueInDays: 4, scores: [92, 85, 'started'] },
      { id: 'year7-sound-alike-again' },
      { id: 'year7-undo-redo-discover', dueInDays: 9 },
      { id: 'year7-sentences-at-work' },
      { id: 'year7-two-letters' },
      { id: 'year7-deep-sleepers' },
      { id: 'year7-tomorrow-s-news' },
      { id: 'year7-the-letter-that-said-nothing' },
      { id: 'year4-words-with-jobs' },
      { id: 'year7-maps-and-journeys' },
    ],
    done: [
      { id: 'year6-the-great-mix', scores: [95, 90, 86, 91], daysAgo: 5 },
      { id: 'year6-make-your-case', scores: [78, 84, 90], daysAgo: 13, isChestOpen: true, wasAssigned: true },
      { id: 'year6-around-the-globe', scores: [100, 95, 90], daysAgo: 21, isChestOpen: true },
      { id: 'year6-read-it-with-feeling', scores: [100, 70, 65], daysAgo: 34, isChestOpen: true },
      { id: 'year6-letters-left-out', scores: [85, 80], daysAgo: 48, isChestOpen: true, wasAssigned: true },
    ],
    loginDaysAgo: 0.9,
    gems: 0,
    tiles: ['aaabcdeeeefghhiiklmnnooopprrssstttuwy', 'aeiknot', 'qz'],
    hasBonusChest: true,
  },
  newcomer: { hasPlacementTest: true, isNew: true, gems: 0, tiles: ['', '', ''] },
  luca: { hasPlacementTest: true, isNew: true, gems: 0, tiles: ['', '', ''] },
  mina: {
    open: [
      { id: 'year1-short-a' },
      { id: 'year1-first-words' },
      { id: 'year1-short-i' },
      { id: 'year1-pop-' },
    ],
    isNew: true,
    gems: 0,
    tiles: ['', '', ''],
  },
  locked: {
    open: [
      { id: 'year3-bright-nights', dueInDays: 2 },
      { id: 'year3-loud-clowns-in-town', dueInDays: 5 },
      { id: 'year3-silent-letters' },
      { id: 'year3-a-house-on-its-back' },
    ],
    done: [{ id: 'year2-days-of-the-week', scores: [70, 85, 80], daysAgo: 12 }],
    loginDaysAgo: 1.2,
  },
  empty: { gems: 5 },
  finished: {
    hasDoneAll: true,
    loginDaysAgo: 0.4,
    gems: 180,
    tiles: ['abcdefghijklmnopqrstuvwxyz', 'aeiou', 'xyz'],
  },
  tane: { hasDoneAll: true, loginDaysAgo: 3, gems: 0, tiles: ['abcdefghijklmnopqrstuvwxyz', 'aeiou', 'xyz'] },
  /** One short mission is left. */
  hugo: {
    open: [{ id: 'year4-four-big-words' }],
    done: [
      { id: 'year4-station-to-station', scores: [90, [70, 90], 80], daysAgo: 20, isChestOpen: true },
      { id: 'year4-sound-alike', scores: [80, 90, 70, [60, 70]], daysAgo: 4, isChestOpen: true },
    ],
    loginDaysAgo: 2,
  },
  elif: { gems: 0, tiles: ['aeilmnorst', '', ''] },
};
