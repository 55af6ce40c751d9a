import { playedKinds } from '../../src/activityKinds';
import {
  type CurriculumActivity,
  type CurriculumMission,
  contentKindOf,
  curriculum,
  type Kind,
} from '../seeds/curriculum';
import { wordLists } from '../seeds/wordLists';
import type { Attempt, SchoolState, StudentActivity, StudentMission } from './state';

type NewId = () => number;

/** A mission of the curriculum, or one that a teacher made of a word list. */
export type KnownMission = Omit<CurriculumMission, 'year'> & {
  madeOf?: { templateId: string; listId: string };
  /** It has gone from the curriculum: who has it can finish it, and nobody else is given it. */
  isPast?: boolean;
};

const missionsByRef = new Map<string, KnownMission>();
const activitiesByRef = new Map<string, CurriculumActivity>();
const isKind = (code: string): code is Kind => Object.hasOwn(playedKinds, code);

function addActivities(activities: readonly CurriculumActivity[]) {
  for (const activity of activities) if (isKind(activity.kind)) activitiesByRef.set(activity.ref, activity);
}
export function addMission(mission: KnownMission) {
  missionsByRef.set(mission.ref, mission);
  addActivities(mission.activities);
}
curriculum.forEach(addMission);
export const findMission = (ref: string) => missionsByRef.get(ref);
export const findActivity = (ref: string) => activitiesByRef.get(ref) ?? readRef(ref);

/** One that has gone from the curriculum can still be played if words are all it needs. */
function pastActivity(
  { ref, kind, title, isAssessment }: Omit<CurriculumActivity, 'list'>,
  list: CurriculumActivity['list'] = [],
): CurriculumActivity {
  const needsMore = isKind(kind) && !['word_list', 'video'].includes(contentKindOf(kind));
  const hasWords = typeof list === 'string' ? Object.hasOwn(wordLists, list) : list.length > 0;
  return { ref, kind, title, isAssessment, list, isLost: needsMore || !hasWords };
}

/** A mission as the curriculum had it: what has gone since keeps its name. */
export function addPastMission(past: CurriculumMission) {
  const known = missionsByRef.get(past.ref);
  const activities = past.activities
    .filter(({ ref }) => !activitiesByRef.has(ref))
    .map((activity) => pastActivity(activity, (known ?? past).list));
  if (known) addActivities(activities);
  else addMission({ ...past, activities, isPast: true });
}

/** The mission with whose reference this one begins. */
const missionOf = (ref: string): KnownMission | undefined =>
  missionsByRef.get(ref) ?? (ref.includes('-') ? missionOf(ref.slice(0, ref.lastIndexOf('-'))) : undefined);

/** What had gone before the school kept its curriculum tells its game by the end of its reference: "3-smc". */
function readRef(ref: string): CurriculumActivity | undefined {
  const kind = /-\d+-(\w+)$/.exec(ref)?.[1] ?? '';
  if (!isKind(kind)) return undefined;
  const mission = missionOf(ref);
  const isAssessment = mission?.activities.some((each) => each.kind === kind && each.isAssessment) ?? false;
  return pastActivity({ ref, kind, title: playedKinds[kind].title, isAssessment }, mission?.list);
}

/** Nothing is left to play it with. */
export function isLost({ ref }: Pick<StudentActivity, 'ref'>) {
  const known = findActivity(ref);
  return !known || known.isLost === true;
}

export const newAttempt = (newId: NewId): Attempt => ({
  id: newId(),
  questionIndex: 0,
  exercise: null,
  results: {},
});

export const newMission = (
  { ref, activities }: Pick<KnownMission, 'ref' | 'activities'>,
  userId: string,
  newId: NewId,
  more: Partial<StudentMission> = {},
): StudentMission => ({
  id: newId(),
  userId,
  ref,
  assignment: null,
  showsFrom: Date.now(),
  showsUntil: null,
  completedAt: null,
  activities: activities.map(({ ref }) => ({
    id: newId(),
    ref,
    current: newAttempt(newId),
    finished: [],
  })),
  ...more,
});

/** What is finished can't run out any more. */
const hasEnded = ({ showsUntil, completedAt }: StudentMission, now: number) =>
  completedAt === null && showsUntil !== null && showsUntil <= now;

/** What a teacher asked for and has not run out. */
export const assignmentOf = (mission: StudentMission, now = Date.now()) =>
  mission.assignment && !hasEnded(mission, now) ? mission.assignment : null;

/** What students know of it: until the day that the teacher chose, the mission is for them what it was before. */
export const assignmentToday = (mission: StudentMission, now = Date.now()) =>
  (mission.assignment?.startsAt ?? 0) <= now ? assignmentOf(mission, now) : null;

/** Missions to do now or on a later day, if anything is left to play in them. */
export const missionsToCome = ({ missions }: SchoolState, userId: string, now = Date.now()) =>
  missions
    .of(userId)
    .filter((mission) => findMission(mission.ref) && (!hasEnded(mission, now) || mission.isInSequence))
    .filter(({ activities }) => !activities.every(isLost));

/** Those that the student sees already. */
export const openMissions = (state: SchoolState, userId: string, now = Date.now()) =>
  missionsToCome(state, userId, now).filter(({ showsFrom }) => showsFrom <= now);

export const allMissions = ({ missions, completedMissions }: SchoolState, userId: string) => [
  ...completedMissions.of(userId),
  ...missions.of(userId),
];

/** The latest first. */
export const completedMissions = (state: SchoolState, userId: string) =>
  state.completedMissions
    .of(userId)
    .filter(({ ref }) => findMission(ref))
    .sort((a, b) => (b.completedAt ?? 0) - (a.completedAt ?? 0));

/**
 * The student's own record of a mission to do, new if there is none. One that has run out or was taken back is there
 * again, with all that was played.
 */
export function takeUp({ missions }: SchoolState, userId: string, mission: KnownMission, newId: NewId) {
  const before = missions.of(userId).find(({ ref }) => ref === mission.ref);
  if (before) return before;
  const added = newMission(mission, userId, newId);
  missions.set(String(added.id), added);
  return added;
}

export const isLocked = (state: SchoolState, userId: string) =>
  openMissions(state, userId).some((mission) => assignmentToday(mission) !== null);

type OwnActivity = { mission: StudentMission; activity: StudentActivity };

export function findOwnActivity(
  { missions, completedMissions }: SchoolState,
  userId: string,
  activityId: number,
): OwnActivity | undefined {
  for (const kind of [missions, completedMissions])
    for (const mission of kind.of(userId))
      for (const activity of mission.activities) if (activity.id === activityId) return { mission, activity };
  return undefined;
}

/** The student's own mission, whether it is completed or not. */
export function findOwnMission({ missions, completedMissions }: SchoolState, userId: string, id: number) {
  const mission = missions.get(String(id)) ?? completedMissions.get(String(id));
  return mission?.userId === userId ? mission : undefined;
}
