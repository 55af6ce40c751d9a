import Sqlite from 'libsql';
import { afterEach, expect, test, vi } from 'vitest';
import { eventLog } from './eventLog';

afterEach(() => {
  vi.useRealTimers();
});

test('the log forgets what is old bit by bit, and nothing else', () => {
  vi.useFakeTimers({ toFake: ['Date'], now: 1000 });
  const events = eventLog(new Sqlite(':memory:'));
  for (let id = 0; id < 1200; id += 1) events.add('ari', `old ${id}`, '{}');
  vi.setSystemTime(2000);
  events.add('ari', 'new', '{}');
  let rounds = 0;
  while (events.forgetBefore(2000)) rounds += 1;
  expect(rounds).toBeGreaterThan(1);
  expect(['old 0', 'old 1199', 'new'].map((id) => events.has('ari', id))).toEqual([false, false, true]);
});
