import { expect, test } from 'vitest';
import { students } from '../seeds/people';
import { beginStudent } from './begin';
import { isActivityDone } from './marks';

test('whoever joins the school has something left to play in each open mission', () => {
  let nextId = 1;
  const finished = students.flatMap((student) =>
    beginStudent(student, () => nextId++)
      .missions.filter(
        ({ completedAt, activities }) => completedAt === null && activities.every(isActivityDone),
      )
      .map(({ ref }) => `${student.account} ${ref}`),
  );
  expect(finished).toEqual([]);
});
