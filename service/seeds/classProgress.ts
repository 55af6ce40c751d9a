import { numberOf } from '../ids';
import { curriculum } from './curriculum';
import type { Student } from './people';
import type { Start } from './progress';

const HOUR = 1 / 24; // in days
const ASSIGNED_AT_MOST = 7;

/** A number from 0 to 1, the same one in every school. */
const chance = (student: Student, what: string) => (numberOf(`${student.account} ${what}`) % 1000) / 1000;
const score = (value: number) => Math.min(100, Math.max(20, Math.round(value / 10) * 10));

/** Up to three tries at an activity: whoever has not done well tends to try again. */
function tries(student: Student, what: string) {
  const skill = 96 - 46 * chance(student, 'skill') ** 1.6;
  const first = score(skill + 36 * chance(student, `${what} first`) - 18);
  const list = [first];
  for (const round of [2, 3])
    if ((list.at(-1) ?? 0) < 85 && chance(student, `${what} again ${round}`) < 0.3)
      list.push(score(first + 40 * chance(student, `${what} round ${round}`) - 10));
  return list;
}

/** The first open missions are under way, with something left to play in each. */
function halfDone(student: Student, place: number, activityCount: number) {
  const wish = Math.floor(4 * chance(student, `half done ${place}`)) - 2 * place;
  const count = Math.min(wish, activityCount - 1);
  const scores = Array.from({ length: Math.max(0, count) }, (_, i) =>
    score(60 + 40 * chance(student, `${i}`)),
  );
  return count < 0 ? [] : [...scores, 'started' as const];
}

/** Classmates without a story of their own have months of missions behind them, most of them lately. */
export function classProgress(student: Student): Start {
  const own = curriculum.findIndex(({ year }) => year === student.year);
  const missions = curriculum.slice(Math.max(0, own - 6));
  const doneCount = 4 + Math.floor(9 * chance(student, 'done'));
  const rhythm = 2 + 2.4 * chance(student, 'rhythm');
  const isAway = chance(student, 'away') < 0.07;
  const daysAway = isAway ? 16 + 12 * chance(student, 'days away') : 0.4 + 4 * chance(student, 'pause');
  const assignedCount =
    student.account === 'finn' ? ASSIGNED_AT_MOST : Math.max(0, Math.floor(6 * chance(student, 'tasks')) - 2);

  const done = missions.slice(0, doneCount).map(({ ref: id, activities }, place) => ({
    id,
    scores: activities.map(({ ref }) => tries(student, ref)),
    daysAgo: daysAway + rhythm * (doneCount - 1 - place) ** 1.45,
    isChestOpen: true,
    wasAssigned: chance(student, `${id} was given`) < 0.3,
  }));
  const open = missions
    .slice(doneCount, doneCount + Math.max(3, assignedCount))
    .map(({ ref, activities }, place) => ({
      id: ref,
      scores: halfDone(student, place, activities.length),
      ...(place < assignedCount && { dueInDays: 3 + 4 * place }),
      ...(place < assignedCount && place > 1 && { startsInDays: 2 * place }),
    }));
  return { done, open, loginDaysAgo: isAway ? daysAway : Math.min(daysAway, 2 * HOUR + daysAway / 2) };
}
