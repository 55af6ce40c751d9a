import { expect, test } from 'vitest';

/** On Windows and macOS "./Chests" finds chests.ts, too. */
test('no module has the name of another in small or capital letters', () => {
  const files = Object.keys(import.meta.glob('/{src,service,art,gallery,tests}/**/*.{ts,tsx}'));
  const names = files.map((file) => file.replace(/\.tsx?$/, '').toLowerCase());
  expect(names).toContain('/src/main');
  expect(files.filter((_, i) => names.indexOf(names[i] ?? '') !== i)).toEqual([]);
});
