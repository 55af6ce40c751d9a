/** Records that several pages of missions share. */

import { makeOptionalAvatar, playerEquipped } from '../../app/avatar';
import { g } from '../../app/graphql';

export const avatar = g.field('', playerEquipped, 'avatarB');
export const chest = g.oneOf('Chest', ['BLANK', 'COMMON', 'GEM', 'MYTHIC', 'RARE']);
export const studentActivity = g.object('NonOptionalStudentActivity', {
  id: g.int,
  complete: g.boolean,
  assessment: g.boolean,
  activity: g.object('Activity', { id: g.int, title: g.maybe(g.string), kind: g.maybe(g.string) }),
  attemptAggregates: g.maybe(g.object('StudentAttemptAggregate', { bestScore: g.int })),
  currentAttempt: g.object('StudentActivityAttempt', { id: g.int, numComplete: g.int }),
});

type Assignable = { teacherAssignmentId: string | null };
export const isAssigned = ({ teacherAssignmentId }: Assignable) => teacherAssignmentId !== null;

/** While a teacher's missions are open, the student's own are locked, and stand behind them. */
export function withLocks<Mission extends Assignable, Shown>(
  missions: readonly Mission[],
  show: (mission: Mission, isLocked: boolean) => Shown,
) {
  const assigned = missions.filter(isAssigned);
  const own = missions.filter((mission) => !isAssigned(mission));
  const areLocked = assigned.length > 0;
  return [...assigned.map((each) => show(each, false)), ...own.map((each) => show(each, areLocked))];
}

type Student = { name: string | null; avatar: Parameters<typeof makeOptionalAvatar>[0] };

export const makeCurrentStudent = ({ name, avatar }: Student) =>
  withoutEmpty({ name: name ?? '', avatar: makeOptionalAvatar(avatar), schoolFont: 'aus_default' });

type Filled<T> = {
  [K in keyof T as null extends T[K] ? never : undefined extends T[K] ? never : K]: T[K];
} & {
  [K in keyof T]?: NonNullable<T[K]>;
};

/** Engine views take a missing value for a missing member, never a null. */
export const withoutEmpty = <T extends object>(record: T) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => value != null)) as Filled<T>;
