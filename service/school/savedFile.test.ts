import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, test, vi } from 'vitest';
import { savedFile } from './savedFile';

const folder = mkdtempSync(join(tmpdir(), 'quorvel-saved-'));
afterAll(() => rmSync(folder, { recursive: true }));

test('what was changed before a save is on the disk after it', async () => {
  const path = join(folder, 'counter.json');
  const file = savedFile<{ count: number }>(path);
  const value = { count: 0 };
  const saves = Array.from({ length: 50 }, async () => {
    const count = ++value.count;
    await file.save(value);
    expect(JSON.parse(readFileSync(path, 'utf8')).count).toBeGreaterThanOrEqual(count);
  });
  await Promise.all(saves);
});

test('a file that cannot be read is set aside, not written over', async () => {
  const path = join(folder, 'broken.json');
  writeFileSync(path, '{"students":');
  const complain = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(await savedFile(path).load()).toBeUndefined();
  expect(complain).toHaveBeenCalledOnce();
  expect(readFileSync(`${path}.unreadable`, 'utf8')).toBe('{"students":');
});
