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
