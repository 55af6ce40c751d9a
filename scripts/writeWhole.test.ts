import { mkdtempSync, readdirSync, readFileSync, renameSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, onTestFinished, test, vi } from 'vitest';
import { writeWhole } from './writeWhole.mjs';

vi.mock('node:fs', async (load) => {
  const fs = await load<typeof import('node:fs')>();
  return { ...fs, renameSync: vi.fn(fs.renameSync) };
});

const refuse = (code: string) => () => {
  throw Object.assign(new Error(`${code}: operation not permitted, rename`), { code });
};

test('a file that a virus scanner holds for a moment is there all the same, and whole', () => {
  const folder = mkdtempSync(join(tmpdir(), 'quorvel-write-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  vi.mocked(renameSync).mockImplementationOnce(refuse('EPERM')).mockImplementationOnce(refuse('EBUSY'));
  writeWhole(join(folder, 'word.mp3'), 'castle');
  expect(readdirSync(folder)).toEqual(['word.mp3']);
  expect(readFileSync(join(folder, 'word.mp3'), 'utf8')).toBe('castle');
});
