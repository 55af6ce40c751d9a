/**
 * How far the students are when the school begins. Missions go by title. A number is the score of a finished
 * activity; "started" one with its first question answered.
 */
export type Start = {
  open?: { title: string; scores?: (number | 'started')[]; startsInDays?: number; dueInDays?: number }[];
  done?: {
    title: string;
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
      { title: 'Long a: rain and play', dueInDays: 3, scores: [90, 'started'] },
      { title: 'The grand tour of sh and ch', dueInDays: 9, scores: [100, 75, 60, 'started'] },
      { title: 'Words for telling stories' },
      { title: 'Days of the week', scores: [55] },
      { title: 'Green trees and dreams' },
      { title: "Don't and can't", scores: [70] },
      { title: 'Quick look back' },
      { title: 'The box that hums' },
      { title: 'Pop!' },
      { title: 'Tug!' },
      { title: 'Hic!' },
      { title: 'A Pear of Wheels' },
      { title: 'Rain, trays and cake', scores: [95, 80] },
    ],
    done: [
      { title: 'Short a', scores: [100, 90, 95, 88], daysAgo: 40, isChestOpen: true },
      { title: 'First words', scores: [80, [55, 75], 70], daysAgo: 31 },
      { title: 'Short i', scores: [[30, 60], 70, [40, 80, 65], 58], daysAgo: 16 },
      { title: 'Short o', scores: [100, 100, 90, 92], daysAgo: 6 },
    ],
    loginDaysAgo: 0.1,
    gems: 42,
    tiles: ['aabcddeeeghiilmnoprssttu', 'aeks', 'z'],
    hasBonusChest: true,
  },
  secondary: {
    open: [
      { title: 'Words of science', scores: [85, 'started'] },
      { title: 'Tricky words', dueInDays: 4, scores: [92, 85, 'started'] },
      { title: 'Sound alike again' },
      { title: 'Undo, redo, discover', dueInDays: 9 },
      { title: 'Sentences at work' },
      { title: 'Two letters' },
      { title: 'Deep sleepers' },
      { title: 'Tomorrow’s News' },
      { title: 'The Letter That Said Nothing' },
      { title: 'Words with jobs' },
      { title: 'Maps and journeys' },
    ],
    done: [
      { title: 'The great mix', scores: [95, 90, 86, 91], daysAgo: 5 },
      { title: 'Make your case', scores: [78, 84, 90], daysAgo: 13, isChestOpen: true, wasAssigned: true },
      { title: 'Around the globe', scores: [100, 95, 90], daysAgo: 21, isChestOpen: true },
      { title: 'Read it with feeling', scores: [100, 70, 65], daysAgo: 34, isChestOpen: true },
      { title: 'Letters left out', scores: [85, 80], daysAgo: 48, isChestOpen: true, wasAssigned: true },
    ],
    loginDaysAgo: 0.9,
    gems: 0,
    tiles: ['aaabcdeeeefghhiiklmnnooopprrssstttuwy', 'aeiknot', 'qz'],
    hasBonusChest: true,
  },
  newcomer: { hasPlacementTest: true, isNew: true, gems: 0, tiles: ['', '', ''] },
  luca: { hasPlacementTest: true, isNew: true, gems: 0, tiles: ['', '', ''] },
  mina: {
    open: [{ title: 'Short a' }, { title: 'First words' }, { title: 'Short i' }, { title: 'Pop!' }],
    isNew: true,
    gems: 0,
    tiles: ['', '', ''],
  },
  locked: {
    open: [
      { title: 'Bright nights', dueInDays: 2 },
      { title: 'Loud clowns in town', dueInDays: 5 },
      { title: 'Silent letters' },
      { title: 'A house on its back' },
    ],
    done: [{ title: 'Days of the week', scores: [70, 85, 80], daysAgo: 12 }],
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
    open: [{ title: 'Four big words' }],
    done: [
      { title: 'Station to station', scores: [90, [70, 90], 80], daysAgo: 20, isChestOpen: true },
      { title: 'Sound alike', scores: [80, 90, 70, [60, 70]], daysAgo: 4, isChestOpen: true },
    ],
    loginDaysAgo: 2,
  },
  elif: { gems: 0, tiles: ['aeilmnorst', '', ''] },
};
