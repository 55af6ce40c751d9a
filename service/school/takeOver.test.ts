import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Sqlite from 'libsql';
import { expect, test } from 'vitest';
import { removeFolder } from '../testing';
import { openSchool } from './school';

test('results of before are reckoned anew once: all of them, or none', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'quorvel-school-'));
  (await openSchool(folder, true)).close();
  const disk = new Sqlite(join(folder, 'school.db'));
  const read = () => [
    disk.prepare('PRAGMA user_version').raw().get(),
    disk.prepare('SELECT id, record FROM results ORDER BY id').raw().all(),
  ];
  const open = async () => (await openSchool(folder, false)).close();
  const asNew = read();

  disk.exec("PRAGMA user_version = 1; UPDATE results SET record = '[]'");
  const before = read();
  disk.exec(`CREATE TRIGGER full BEFORE UPDATE ON results WHEN OLD.id = (SELECT max(id) FROM results)
    BEGIN SELECT RAISE(ABORT, 'no room'); END`);
  await expect(open()).rejects.toThrow('no room');
  expect(read()).toEqual(before);

  disk.exec('DROP TRIGGER full');
  await open();
  expect(read()).toEqual(asNew);

  disk.exec("UPDATE results SET record = '[]'");
  await open();
  expect(read(), 'nobody reckons them again').toEqual([asNew[0], before[1]]);
  disk.close();
  removeFolder(folder);
});
