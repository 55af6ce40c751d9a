import { Server } from 'node:net';
import { expect, onTestFinished, test, vi } from 'vitest';
import { runService } from './command';
import { startSchool } from './testing';

/** What a start says that fails at this port. */
async function lastWords(port: number) {
  const say = vi.spyOn(console, 'error').mockImplementation(() => {});
  const exit = vi.spyOn(process, 'exit').mockImplementation(() => {
    throw new Error('It ends.');
  });
  vi.stubEnv('PORT', `${port}`);
  vi.stubEnv('DATA', 'our school');
  onTestFinished(() => {
    vi.unstubAllEnvs();
    for (const spy of [say, exit]) spy.mockRestore();
  });
  await expect(runService()).rejects.toThrow('It ends.');
  return say.mock.calls.join();
}

test('whose port is taken is led to the same school at another one', async () => {
  const other = await startSchool();
  onTestFinished(other.stop);
  const port = Number(new URL(other.origin).port);
  expect(await lastWords(port)).toContain(`npm start -- --data="our school" --port=${port + 1}`);
});

test('whose port Windows keeps for itself is led to one far from it', async () => {
  const listen = vi.spyOn(Server.prototype, 'listen').mockImplementation(function (this: Server) {
    const refused = Object.assign(new Error('listen EACCES'), { code: 'EACCES', syscall: 'listen' });
    process.nextTick(() => this.emit('error', refused));
    return this;
  });
  onTestFinished(() => listen.mockRestore());
  expect(await lastWords(4000)).toContain('npm start -- --data="our school" --port=5000');
});
