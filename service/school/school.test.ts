/** What a school remembers, whatever happens to its service. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import Sqlite from 'libsql';
import { expect, test, vi } from 'vitest';
import { buildForNode } from '../../scripts/buildForNode.mjs';
import { findAccount } from '../seeds/people';
import { learningEvent, listen, readDisk, renew, SEND_EVENT, signIn, startSchool } from '../testing';

const newFolder = () => mkdtempSync(join(tmpdir(), 'quorvel-school-'));
const arcade = (userId: string, verb: 'purchase' | 'submit', details: object, id?: string) => ({
  event: JSON.stringify(learningEvent(userId, 'game', verb, details, { game: 'arcade', id })),
});
const oneGem = { currency: 'gems', amount: 1 };
async function gemsOf({ ask, userId }: Awaited<ReturnType<typeof signIn>>) {
  const query = `{ currentStudent(userId: "${userId}") { gems } }`;
  return (await ask<{ currentStudent: { gems: number } }>(query)).data.currentStudent.gems;
}

test('a service that is killed at work has kept every answer it gave, and nothing by halves', async () => {
  const dataFolder = newFolder();
  const service = await buildForNode('service/index.ts', 'killed');
  const run = `const { startService } = await import(${JSON.stringify(service)});
    console.log((await startService({ port: 0, dataFolder: ${JSON.stringify(dataFolder)} })).origin);`;
  const answered: Record<string, number> = {}; // the last score of each student that the service has taken

  for (const answers of [40, 90, 150]) {
    const running = spawn(process.execPath, ['--input-type=module', '-e', run], {
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    const origin = String((await once(running.stdout, 'data'))[0]).trim();
    const work = ['journey', 'poppy', 'secondary', 'tane', 'lena', 'kofi'].map(async (account) => {
      const { ask, userId } = await signIn(origin, account);
      for (let score = (answered[userId] ?? 0) + 1; ; score += 1) {
        expect((await ask(SEND_EVENT, arcade(userId, 'submit', { score }))).errors).toBeUndefined();
        answered[userId] = score;
      }
    });
    const count = () => Object.values(answered).reduce((sum, each) => sum + each, 0);
    await vi.waitFor(() => expect(count()).toBeGreaterThan(answers), { timeout: 60_000 });
    running.kill('SIGKILL');
    await Promise.allSettled(work);

    const kept = readDisk<{ userId: string; score: number; events: number }>(
      { dataFolder },
      `SELECT userId, record ->> '$.arcadeScores.score' AS score, count(*) AS events
        FROM students JOIN events ON userId = students.id GROUP BY userId`,
    );
    expect(kept).toHaveLength(6);
    for (const { userId, score, events } of kept) {
      expect(score).toBe(events);
      expect(score).toBeGreaterThanOrEqual(answered[userId] ?? 0);
      answered[userId] = score;
    }
  }
});

test('what could not be saved has not happened, and is done once when it is asked for again', async () => {
  const school = await startSchool();
  const ari = await signIn(school.origin, 'journey');
  const gems = await gemsOf(ari);
  const pushed = listen(
    school.origin,
    ari.accessToken,
    'subscription($userId: String!) { changedGemsBalance(userId: $userId) }',
    { userId: ari.userId },
  );
  const push = pushed.next();
  await pushed.isListening;
  const purchase = arcade(ari.userId, 'purchase', oneGem);

  const disk = new Sqlite(join(school.dataFolder, 'school.db'));
  disk.exec("CREATE TRIGGER full BEFORE UPDATE ON students BEGIN SELECT RAISE(ABORT, 'no room'); END");
  expect((await ari.ask(SEND_EVENT, purchase)).errors).toHaveLength(1);
  expect(await gemsOf(ari)).toBe(gems);
  disk.exec('DROP TRIGGER full');

  for (const _ of [1, 2]) expect((await ari.ask(SEND_EVENT, purchase)).errors).toBeUndefined();
  expect(await gemsOf(ari)).toBe(gems - 1);
  expect(await push).toEqual({ changedGemsBalance: gems - 1 });
  expect(readDisk(school, 'SELECT event FROM events')).toEqual([purchase]);
  await pushed.stop();
  await school.stop();
});

test('a school that was kept in a JSON file goes on in the database, and is taken over once', async () => {
  const dataFolder = newFolder();
  const userId = findAccount('journey')?.userId ?? '';
  const old = {
    nextId: 5000,
    sessions: { 'a cookie': { userId, mark: 'a mark', since: Date.now() } },
    students: { [userId]: { gems: 30, countedEvents: ['sent before'] } },
  };
  writeFileSync(join(dataFolder, 'school.json'), JSON.stringify(old));
  for (const gems of [30, 29]) {
    const { origin, close } = await startSchool({ dataFolder });
    expect((await renew(origin, `session_${new URL(origin).port}=a cookie`)).error).toBe('');
    const ari = await signIn(origin, 'journey');
    expect(await gemsOf(ari)).toBe(gems);
    for (const id of ['sent before', undefined])
      await ari.ask(SEND_EVENT, arcade(userId, 'purchase', oneGem, id));
    await close();
  }
});
