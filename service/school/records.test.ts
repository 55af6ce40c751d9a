import Sqlite from 'libsql';
import { expect, test } from 'vitest';
import { change } from './database';
import { records } from './records';

test('a change reaches records for which memory has no room, and takes all of them back when it fails', () => {
  const database = new Sqlite(':memory:');
  const counts = records<{ count: number }>(database, 'counts', 2);
  const ids = ['a', 'b', 'c', 'd'];
  const add = (more: number) => {
    for (const record of ids.map(counts.get)) if (record) record.count += more;
  };
  change(database, [counts], () => {
    for (const id of ids) counts.set(id, { count: 1 });
  });
  change(database, [counts], () => add(1));
  const fail = () => {
    add(5);
    throw new Error('no');
  };
  expect(() => change(database, [counts], fail)).toThrow('no');
  expect(ids.map((id) => counts.get(id)?.count)).toEqual([2, 2, 2, 2]);
});
