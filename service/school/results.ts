/** What pages read of many students at once. It is written with each answer, in the same change. */
import { missionAccuracy } from './marks';
import type { Attendance, Result, ResultRow, SchoolState, StudentMission, StudentRecord } from './state';

type Completed = StudentMission & { completedAt: number };
const isCompleted = (mission: StudentMission): mission is Completed => mission.completedAt !== null;

const byDate = ([, , a]: ResultRow, [, , b]: ResultRow) => a - b;

function rowOf(mission: Completed): ResultRow {
  const { id, ref, completedAt, activities } = mission;
  const tries = Math.max(1, ...activities.map(({ finished }) => finished.length));
  const best = missionAccuracy(mission) ?? 0;
  const first = missionAccuracy(mission, ([score = 0]) => score) ?? 0;
  const latest = missionAccuracy(mission, (scores) => scores.at(-1) ?? 0) ?? 0;
  return [id, ref, completedAt, tries, first, best, latest];
}
/** What reports are told of these missions, the earliest first. Those that are not completed have no marks yet. */
export const resultRows = (missions: readonly StudentMission[]) =>
  missions.filter(isCompleted).map(rowOf).sort(byDate);

/** The earliest first. */
export const resultsOf = ({ results }: SchoolState, userId: string) =>
  (results.get(userId) ?? []).map(
    ([missionId, ref, completedAt, tries, first, best, latest]): Result => ({
      missionId,
      ref,
      completedAt,
      tries,
      first,
      best,
      latest,
    }),
  );

/** After anything that changes the marks of missions. */
export function noteResults({ results }: SchoolState, userId: string, missions: readonly StudentMission[]) {
  const news = resultRows(missions);
  if (news.length === 0) return;
  const changed = new Set(news.map(([missionId]) => missionId));
  const others = (results.get(userId) ?? []).filter(([missionId]) => !changed.has(missionId));
  results.set(userId, [...others, ...news].sort(byDate));
}

/** Days begin on a quarter of an hour, wherever on earth the teacher is. */
const QUARTER = 15 * 60 * 1000;

/** Who has answered something was there. */
export function noteAnswers({ attendance }: SchoolState, userId: string, times: readonly number[]) {
  const { quarters, lastLogin } = attendance.get(userId) ?? { quarters: [], lastLogin: null };
  const all = new Set([...quarters, ...times.map((time) => Math.floor(time / QUARTER))]);
  if (all.size > quarters.length)
    attendance.set(userId, { lastLogin, quarters: [...all].sort((a, b) => a - b) });
}

export function noteSignIn({ attendance }: SchoolState, userId: string, time: number) {
  const { quarters } = attendance.get(userId) ?? { quarters: [] };
  attendance.set(userId, { lastLogin: time, quarters });
}

/** A mission that has just been completed moves to its kind. */
export function complete(state: SchoolState, mission: StudentMission) {
  const completedAt = Date.now();
  mission.completedAt = completedAt;
  state.missions.delete(String(mission.id));
  state.completedMissions.set(String(mission.id), mission);
  noteResults(state, mission.userId, [mission]);
  noteAnswers(state, mission.userId, [completedAt]);
}

/** Whether the student was there within the range, whose start belongs to it and whose end does not. */
export const wasThere = ({ quarters }: Attendance, { start, end }: { start: number; end: number }) =>
  quarters.some((quarter) => start < (quarter + 1) * QUARTER && quarter * QUARTER < end);

/** A student who comes with all that was done before. */
export type Newcomer = {
  record: StudentRecord;
  missions: StudentMission[];
  lastLogin: number | null;
  /** Times at which questions were answered. */
  answeredAt: number[];
};

export function enrol(state: SchoolState, { record, missions, lastLogin, answeredAt }: Newcomer) {
  const { userId } = record;
  state.students.set(userId, record);
  for (const mission of missions)
    (isCompleted(mission) ? state.completedMissions : state.missions).set(String(mission.id), mission);
  noteResults(state, userId, missions);
  if (lastLogin !== null) noteSignIn(state, userId, lastLogin);
  noteAnswers(state, userId, [...answeredAt, ...missions.flatMap(({ completedAt }) => completedAt ?? [])]);
}
