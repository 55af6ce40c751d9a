import { expect, onTestFinished, test, vi } from 'vitest';
import { runService } from './command';
import { startSchool } from './testing';

test('whose port is taken is led to the same school at another one', async () => {
  const other = await startSchool();
  const port = Number(new URL(other.origin).port);
  const say = vi.spyOn(console, 'error').mockImplementation(() => {});
  const exit = vi.spyOn(process, 'exit').mockImplementation(() => {
    throw new Error('It ends.');
  });
  vi.stubEnv('PORT', `${port}`);
  vi.stubEnv('DATA', 'our school');
  onTestFinished(async () => {
    vi.unstubAllEnvs();
    for (const spy of [say, exit]) spy.mockRestore();
    await other.stop();
  });
  await expect(runService()).rejects.toThrow('It ends.');
  const advice = `npm start -- --data="our school" --port=${port + 1}`;
  expect(say).toHaveBeenCalledWith(expect.stringContaining(advice));
});
