import type { JWK } from 'jose';
import type { Session } from '../identity/sessions';
import type { CurriculumMission } from '../seeds/curriculum';
import type { MissionTemplate } from '../seeds/missionTemplates';
import type { Records } from './records';

/**
 * One try at an activity that is under way. `results` holds a question's outcome by its number, counted from 0; open are
 * those that were handed in without an answer.
 */
export type Attempt = {
  id: number;
  questionIndex: number;
  /** A saved exercise as the client wrote it, and when. */
  exercise: { text: string; at: number } | null;
  results: Record<number, { passed: boolean; at: number; isOpen?: boolean }>;
};

/** What remains of an attempt that has ended. */
export type EndedAttempt = {
  id: number;
  questionIndex: number;
  correct: number;
  /** All questions up to the last that was answered. */
  complete: number;
  /** Those among them that were not: an older tab may still bring an answer. */
  skipped?: number[];
};

export type StudentActivity = {
  id: number;
  /** Reference of the curriculum activity. */
  ref: string;
  current: Attempt;
  finished: EndedAttempt[];
};

export type StudentMission = {
  id: number;
  /** The student's. */
  userId: string;
  /** Reference of the curriculum mission. */
  ref: string;
  /** `startsAt` is the time that the teacher chose, if any. */
  assignment: { id: string; teacherId: string; startsAt?: number | null } | null;
  /** The learning sequence gave it before a teacher assigned it, and has it back afterwards. */
  isInSequence?: boolean;
  /** Times in milliseconds; the mission shows from the first to the second. */
  showsFrom: number;
  showsUntil: number | null;
  completedAt: number | null;
  activities: StudentActivity[];
};

export type Rarity = 'COMMON' | 'RARE' | 'MYTHIC';
export type Tile = { id: string; name: string; rarity: Rarity };
export type Chest = {
  id: string;
  kind: Rarity | 'GEM';
  tiles: Tile[];
  gems: number;
  /** The mission that earned it; null for a bonus. */
  missionId: number | null;
};

/** Which words a placement test has asked, and what the student wrote. */
export type PlacementTest = {
  id: string;
  /** The words that are being asked; the next are chosen when all of them are answered. */
  batch: string[];
  answers: { name: string; response: string }[];
  isOver: boolean;
};

/** What reports tell of a completed mission. Its scores are those that the first, best and latest tries came to. */
export type Result = {
  missionId: number;
  ref: string;
  completedAt: number;
  tries: number;
  first: number;
  best: number;
  latest: number;
};

/** Its values in this order: half as long, for pages that read those of a whole school. */
export type ResultRow = [
  missionId: number,
  ref: string,
  completedAt: number,
  tries: number,
  first: number,
  best: number,
  latest: number,
];

/** When a student was here: the last sign-in, and each quarter of an hour since 1970 in which questions were answered. */
export type Attendance = { lastLogin: number | null; quarters: number[] };

/** Saved as it is: a field that joins it is optional, for the records of before have none. */
export type StudentRecord = {
  userId: string;
  chests: Chest[];
  gems: number;
  tiles: Tile[];
  /** Item ids of the wardrobe. */
  owns: string[];
  wears: string[];
  skin: string;
  seenBefore: string[];
  placementTest: PlacementTest | null;
  /** Best arcade score by game. */
  arcadeScores: Record<string, number>;
  /** The film that was asked for last: events of the video player name none. */
  lastOpenedActivityId: number | null;
};

/** A user's own list of words. */
export type OwnWordList = {
  id: string;
  ownerId: string;
  name: string;
  status: 'Private' | 'Shared' | 'Archived';
  /** Spellings of the word store, in lower case. */
  words: string[];
  createdAt: number;
  /** Given to students as a mission: it can no longer be edited. */
  isAssigned: boolean;
};

/**
 * A template with the words of a list, both as they were when the mission was given. Those of before read the words in the
 * list, and have the template from the day on which the school first kept it.
 */
export type WordListMission = {
  templateId: string;
  listId: string;
  name?: string;
  words?: string[];
  template?: MissionTemplate;
};

/** A sheet that a teacher prints for a student. The texts are as they stand on it. */
export type Certificate = {
  kind: 'LEADERBOARD' | 'PARTICIPATION';
  name: string;
  points: number;
  date: string;
};

/** A word that a teacher misses in the word store. */
export type WordRequest = { userId: string; name: string; sentence: string; at: number };

/** What holds for the whole school. */
type Settings = { schoolYearCommencesMonth: number };

/** All that changes while the service runs; everything else stands in the seeds. */
export type SchoolState = {
  signingKeys: Records<JWK>;
  settings: Records<Settings>;
  sessions: Records<Session>;
  counters: Records<{ next: number }>;
  students: Records<StudentRecord>;
  /** To be done, or run out; whoever answers a question writes one of them, and no year of work. */
  missions: Records<StudentMission>;
  completedMissions: Records<StudentMission>;
  /** A student's, the earliest first: pages about a whole school read nothing else of what was completed. */
  results: Records<ResultRow[]>;
  attendance: Records<Attendance>;
  wordLists: Records<OwnWordList>;
  wordRequests: Records<WordRequest>;
  /** By the reference of their assignment. */
  wordListMissions: Records<WordListMission>;
  certificates: Records<Certificate>;
  /** All that the curriculum has ever held, by the missions' references: what goes from the seeds keeps its name here. */
  curriculum: Records<CurriculumMission>;
};
