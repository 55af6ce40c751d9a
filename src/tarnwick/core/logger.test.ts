import { afterEach, expect, test, vi } from 'vitest';
import { getLogLevel, logStyledError, logStyledInfo, logWarning } from './logger';

afterEach(() => vi.restoreAllMocks());

test.each([
  ['', 0],
  ['Debug', 4],
  ['loud', undefined],
])('the level "%s" counts as %s', (name, level) => {
  expect(getLogLevel(name)).toBe(level);
});

test('errors print, whatever is less important waits to be asked for', () => {
  const lines = [vi.spyOn(console, 'log'), vi.spyOn(console, 'warn')].map((each) => each.mockReturnValue());
  logStyledError('lost');
  logStyledInfo('dispatch: onExit()');
  logWarning('odd');
  expect(lines.map((each) => each.mock.calls.length)).toEqual([1, 0]);
});
