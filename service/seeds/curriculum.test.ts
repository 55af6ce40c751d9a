import { expect, test } from 'vitest';
import { activityContent } from '../school/content';
import { curriculum } from './curriculum';

test('every activity of every mission has something to be played with', () => {
  const same = (path: string) => path;
  const empty = curriculum.flatMap(({ title, activities }) =>
    activities
      .filter((each) => 'error' in activityContent(each, { spoken: same, sound: same, asset: same }))
      .map(({ kind, sounds }) => `"${title}": ${kind} has no sounds called "${sounds}"`),
  );
  expect(empty).toEqual([]);
});
